import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScoreBoardTournament } from '@/features/lobby';
import type { ScheduleDay, ScheduleTournament } from '@/foundation/records';
import { getSportsSchedule } from '@/service/endpoints/schedules';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { colors } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { leagues } from '../leagues';
import { IconTabBar } from '../widgets/IconTabBar';
import { LoadedList } from '../widgets/LoadedList';
import { DayHeader } from './DayHeader';
import { NoSchedule } from './NoSchedule';

const ScheduleLeagueTabs = Object.values(leagues);
const TIME_SPAN = { beforeInHours: 20, afterInDays: 14 };

/** A day's header, or one of its tournaments. */
type Row = { key: string; day: ScheduleDay; tournament?: ScheduleTournament };

const toRows = (day: ScheduleDay): Row[] => [
  { key: day.key, day },
  ...day.data.map((tournament, index) => ({ key: `${day.key}_${index}`, day, tournament })),
];
const keyOf = (row: Row) => row.key;

/** The live and upcoming games of one league at a time, day by day. */
export function SportsSchedule({ initialSportsId, jump }: ScreenProps<'News.SportsSchedule'>) {
  const initialPage = ScheduleLeagueTabs.findIndex(tab => tab.sportsId === initialSportsId);
  const [page, setPage] = useState(Math.max(0, initialPage));
  const { sportsId } = ScheduleLeagueTabs[page];
  const schedule = useRequest(
    getSportsSchedule,
    { sportsId, ...TIME_SPAN, disableLoadingMask: true },
    { reloadOnReturn: true },
  );
  const gamesMap = schedule.data?.gamesMap;
  const days = schedule.data?.asArray[0]?.data;
  const rows = useMemo(() => days?.flatMap(toRows) ?? [], [days]);

  const openGame = useStableCallback((source: string) =>
    jump('Community.WebViewContainer', { source, title: '' }),
  );
  const renderRow = useCallback(
    ({ item: { day, tournament } }: { item: Row }) =>
      tournament ? (
        <ScoreBoardTournament tournament={tournament} gamesMap={gamesMap} onPressGame={openGame} />
      ) : (
        <DayHeader day={day} />
      ),
    [gamesMap, openGame],
  );

  return (
    <View style={styles.page}>
      <IconTabBar tabs={ScheduleLeagueTabs} index={page} onPress={setPage} style={styles.tabs} />
      <LoadedList
        request={schedule}
        rows={rows}
        keyExtractor={keyOf}
        renderItem={renderRow}
        stickyHeaderIndices={rows.flatMap((row, index) => (row.tournament ? [] : index))}
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        showsVerticalScrollIndicator={false}
        noDataView={<NoSchedule />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { height: ws(128), backgroundColor: colors.dark.card },
});
