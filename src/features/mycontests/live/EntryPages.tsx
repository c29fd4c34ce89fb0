import { useMemo, useState } from 'react';
import { PlayerList, PlayerListDisplayMode, SelectIcon } from '@/features/lineup';
import { ContestStatus } from '@/foundation/codes/contests';
import { ContestStatusReverseMap } from '@/foundation/constants';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { useToast } from '@/ui/kit/hooks/useToast';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { toRows } from '../editing/lineupChanges';
import { RankingPage } from './RankingPage';
import type { EntryProps } from './types';

type Props = EntryProps & Pick<BaseScreenProps, 'navigator' | 'jump'>;

const rankingLabels: Record<number, string | undefined> = {
  [ContestStatus.Upcoming]: '参赛者',
  [ContestStatus.Full]: '参赛者',
  [ContestStatus.Live]: '排行榜',
  [ContestStatus.Completed]: '排行榜',
};

/** The lineup and the ranking, under their tabs. */
export function EntryPages({ entry, contest, navigator, jump }: Props) {
  const { status = 0, teamMap, gamesMap, sportsId } = contest;
  const [index, setIndex] = useState(0);
  const toast = useToast();
  const rows = useMemo(() => toRows(entry.lineupPositions ?? {}), [entry.lineupPositions]);

  const renderLineup = () => (
    <PlayerList
      type={
        status === ContestStatus.Live ? PlayerListDisplayMode.Live : PlayerListDisplayMode.Completed
      }
      selectIcon={status === ContestStatus.Canceled ? SelectIcon.None : SelectIcon.Score}
      dataSource={rows}
      teamMap={teamMap}
      gamesMap={gamesMap}
      sportsId={sportsId}
      navigator={navigator}
      parentScreenName={`LiveContest-${ContestStatusReverseMap[status]}`}
      onPressInjury={toast}
    />
  );
  const pages = [
    { key: 'lineup', render: renderLineup },
    { key: 'ranking', render: () => <RankingPage entry={entry} contest={contest} jump={jump} /> },
  ];
  return (
    <>
      <TabBar tabs={['我的阵容', rankingLabels[status] ?? '']} index={index} onPress={setIndex} />
      <TabPages pages={pages} index={index} onIndexChange={setIndex} />
    </>
  );
}
