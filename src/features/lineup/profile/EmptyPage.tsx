import { StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { NoData, NoDataTheme } from '@/ui/kit/NoData';

/** What a page says that has nothing to show. As wide as the screen, however wide the page is. */
export const EmptyPage = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <NoData theme={NoDataTheme.None} text={text} style={styles.box} textStyle={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  page: { width, alignItems: 'center' },
  box: { flex: 0, width: 200, marginTop: 30, backgroundColor: 'white' },
  text: { color: '#ced1d3' },
});
