import { StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { NoData } from '@/ui/kit/feedback/NoData';
import { colors } from '@/ui/kit/theme';

/** A profile tab's empty state. It is screen-wide, even inside the wider statistics table. */
export const EmptyPage = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <NoData text={text} style={styles.box} textStyle={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  page: { width, alignItems: 'center' },
  box: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', width: 200, marginTop: 30 },
  text: { color: colors.light.quiet },
});
