import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserPointLogs } from '@/service/endpoints/user';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { ALL } from '@/ui/kit/refinement/labels';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { FilterPicker, useFilterKey } from '../common/FilterPicker';
import { LedgerPage } from './LedgerPage';
import { LedgerSwitch, SWITCH_BAR_HEIGHT } from './LedgerSwitch';
import { splitLedger } from './ledgerEntries';

const FIELD = 'AccountRecord';

const filters = [
  { key: ALL, value: '全部类型' },
  { key: 'out', value: '支出' },
  { key: 'in', value: '收入' },
];

const renderFilter = () => <FilterPicker field={FIELD} labels={filters} />;

/** The ledger: every credit and debit of tickets and of gold coins. */
export function AccountRecord({ navigator, initialPage }: ScreenProps<'Setting.AccountRecord'>) {
  const { data, status, reload } = useRequest(getUserPointLogs, {
    pageNo: 1,
    pageSize: 1000,
    disableLoadingMask: true,
  });
  const ledger = useMemo(() => splitLedger(data ?? []), [data]);
  const filterKey = useFilterKey(FIELD);
  const [index, setIndex] = useState(initialPage === 1 ? 1 : 0);

  const pages = (['tickets', 'coins'] as const).map(key => ({
    key,
    render: () => <LedgerPage entries={ledger[key]} filterKey={filterKey} />,
  }));
  return (
    <View style={styles.fill}>
      <NavBar navigator={navigator} title="明细" renderRightButton={renderFilter} />
      <View style={styles.fill}>
        <Loadable
          status={status}
          hasData={!!data}
          onRetry={reload}
          empty="暂无明细"
          ground="light"
          style={styles.belowSwitch}
        >
          <TabPages pages={pages} index={index} onIndexChange={setIndex} />
        </Loadable>
        <LedgerSwitch index={index} onChange={setIndex} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  belowSwitch: { marginTop: SWITCH_BAR_HEIGHT },
});
