import { useMemo } from 'react';
import { PlayerList, PlayerListDisplayMode, SelectIcon } from '@/features/lineup';
import { ContestStatus } from '@/foundation/codes/contests';
import type { UserContestDto } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import { toRows } from '../editing/lineupChanges';
import { RemainingTime } from './RemainingTime';

type Props = {
  own: UserContestDto;
  other: UserContestDto;
  hideSalary?: boolean;
  navigator: Navigator;
};

/** Two lineups of one contest, slot by slot. */
export function ComparedLineups({ own, other, hideSalary, navigator }: Props) {
  const { status, teamMap, gamesMap } = own.contest ?? {};
  const rows = useMemo(() => {
    const others = toRows(other.lineupPositions ?? {});
    return toRows(own.lineupPositions ?? {}).map((row, i) => ({ ...row, attachPlayer: others[i] }));
  }, [own, other]);
  return (
    <PlayerList
      type={PlayerListDisplayMode.Comparison}
      selectIcon={SelectIcon.Score}
      dataSource={rows}
      contestStatus={status}
      teamMap={teamMap}
      gamesMap={gamesMap}
      attachGamesMap={other.contest?.gamesMap}
      hidePosition
      hideSalary={hideSalary}
      sportsId={own.sportsId}
      navigator={navigator}
      renderHeader={() =>
        status === ContestStatus.Live ? <RemainingTime own={own} other={other} /> : null
      }
    />
  );
}
