import { Image, StyleSheet, Text, View } from 'react-native';
import { getTicketIcon } from '@/ui/kit/contest/tables/ledgerIcons';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { TimeColumn } from '../common/TimeColumn';
import { keyOfEntry, type LedgerEntry } from './ledgerEntries';

/** The height includes the separator. */
const ROW_HEIGHT = 66;

function LedgerRow({ entry }: { entry: LedgerEntry }) {
  const { time, label, shownKind, amount, isDeduction } = entry;
  const icon = getTicketIcon(shownKind);
  return (
    <View style={styles.row}>
      <TimeColumn time={time} />
      <View style={styles.ring}>
        {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      </View>
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      <Text style={[styles.amount, !isDeduction && styles.credit]}>
        {`${isDeduction ? '-' : '+'}${amount}`}
      </Text>
    </View>
  );
}

/** Spread into an `ExListView` of ledger entries. */
export const ledgerRows = {
  renderItem: ({ item }: { item: LedgerEntry }) => <LedgerRow entry={item} />,
  keyExtractor: keyOfEntry,
  getItemLayout: getFixedRowLayout(ROW_HEIGHT),
  refreshable: false,
  ground: 'light',
} as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    marginHorizontal: 22,
    borderBottomWidth: 1,
    borderBottomColor: colors.light.ground,
  },
  ring: {
    width: 34,
    height: 34,
    marginLeft: space.xs,
    marginRight: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.round,
    borderColor: colors.light.line,
  },
  icon: { width: 13, height: 13 },
  label: { ...text.body, flex: 1, color: colors.light.text },
  amount: {
    ...fonts.numberBold,
    minWidth: 70,
    fontSize: 18,
    textAlign: 'right',
    color: colors.light.text,
  },
  credit: { color: colors.good },
});
