import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { generateContestName } from '@/foundation/contestRules';
import type { LineupViewModel } from '@/foundation/lineupViews';
import type { ContestDto } from '@/foundation/records';
import { AnalyticsInstance } from '@/foundation/startup';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { colors } from '@/ui/kit/theme';
import { toLineupPositions } from '../builder/slots';
import { useContestEntry } from '../builder/useContestEntry';
import { useEntryConfirmation } from '../builder/useEntryConfirmation';
import { LineupRow } from './LineupRow';
import { useSavedLineups } from './useSavedLineups';

const PAGE = 'ReuseLineup';
/** A deep link can open the screen without a contest. */
const NO_CONTEST: ContestDto = {};

type Props = ScreenProps<'Lobby.ReuseLineup'>;

/** Builds the entry's request body. Fields that this kind of contest lacks are omitted. */
function toEntry(
  { gamesGroupingId, contestPassword }: Props,
  contest: ContestDto,
  row: LineupViewModel,
) {
  const entry = {
    contestId: contest.id,
    sportsId: contest.sportsId,
    lineupPositions: toLineupPositions(row.lineup ?? [], { withMatch: true }),
    inviteCode: contestPassword || undefined,
    contestTemplateId: contest.contestTemplateId,
    gamesGroupingId,
    userDefinedContestType: contest.userDefinedContestType,
  };
  const given = Object.entries(entry).filter(([, value]) => value !== undefined);
  return Object.fromEntries(given) as typeof entry;
}

/** Enters a contest with a lineup that the user already has. */
export function ReuseLineup(props: Props) {
  const {
    contest = NO_CONTEST,
    gamesGroupingId,
    totalAvailableTimes,
    jump,
    onSetLineupPress,
  } = props;
  const title = props.title || (contest.sportsId ? generateContestName(contest) : undefined);
  const { status, load, rows, hasProjectedPoints } = useSavedLineups(gamesGroupingId);
  const confirmEntry = useEntryConfirmation();
  const { enter, isEntering: isBusy, joinedTimes } = useContestEntry({ ...props, contest, title });
  const [selectedId, setSelectedId] = useState<number>();

  const select = useStableCallback((row: LineupViewModel) => {
    if (!contest.sportsId || isBusy) return;
    setSelectedId(row.lineupId);
    AnalyticsInstance.trackEvent(PAGE, 'submitReuseLineup');
    const { lineup = [], lineupId } = row;
    confirmEntry({
      contest,
      joinedTimes,
      totalAvailableTimes,
      enter: () => enter({ data: toEntry(props, contest, row), lineup, lineupId }),
    });
  });

  const buildNew = () => {
    if (typeof onSetLineupPress === 'function') return onSetLineupPress();
    if (!contest.sportsId) return;
    AnalyticsInstance.trackEvent(PAGE, 'ExitReuseLineup');
    const { contestPassword } = props;
    jump('Lobby.SetLineup', { contest, title, joinedTimes, totalAvailableTimes, contestPassword });
  };

  const renderItem = useCallback(
    ({ item }: { item: LineupViewModel }) => (
      <LineupRow
        data={item}
        hasProjectedPoints={hasProjectedPoints}
        isSelected={item.lineupId === selectedId}
        onSelectLineupPress={isBusy ? undefined : select}
      />
    ),
    [hasProjectedPoints, selectedId, isBusy, select],
  );
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <Loadable
          status={status}
          hasData={rows.length > 0}
          ground="light"
          empty="暂无阵容"
          onRetry={load}
        >
          <ExListView
            mode={ExListViewMode.Local}
            ground="light"
            refreshable={false}
            dataSource={rows}
            keyExtractor={row => String(row.lineupId)}
            renderItem={renderItem}
            initialNumToRender={4}
          />
        </Loadable>
      </View>
      <SubmitFooter>
        <Button disabled={isBusy || !(contest.sportsId || onSetLineupPress)} onPress={buildNew}>
          创建新的阵容
        </Button>
      </SubmitFooter>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.light.card } });
