import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { ALL } from '@/ui/kit/refinement/labels';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { ledgerRows } from './LedgerRow';
import { SWITCH_BAR_HEIGHT } from './LedgerSwitch';
import type { LedgerEntry } from './ledgerEntries';

const MOST_ROWS_WITHOUT_DISCLAIMER = 10;

const noData = (
  <NoData
    theme={NoDataTheme.Light}
    imageSource={require('@/assets/no-data-point-log.png')}
    text="暂无明细"
  />
);

type Props = { entries: LedgerEntry[]; filterKey: string };

/** The ledger of one currency. Changing the filter scrolls it to the top. */
export const LedgerPage = memo(function LedgerPage({ entries, filterKey }: Props) {
  const shown = useMemo(
    () =>
      filterKey === ALL
        ? entries
        : entries.filter(({ isDeduction }) => isDeduction === (filterKey === 'out')),
    [entries, filterKey],
  );
  return (
    <ExListView
      key={filterKey}
      {...ledgerRows}
      mode={ExListViewMode.Local}
      dataSource={shown}
      pageSize={Number.POSITIVE_INFINITY}
      windowSize={3}
      contentContainerStyle={styles.rows}
      noDataView={noData}
      paginationAllLoadedView={
        shown.length > MOST_ROWS_WITHOUT_DISCLAIMER ? <Disclaimer /> : <View />
      }
    />
  );
});

const styles = StyleSheet.create({ rows: { paddingTop: SWITCH_BAR_HEIGHT } });
