import { StyleSheet, Text, View } from 'react-native';
import type { ScheduleDay } from '@/foundation/records';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

export const DayHeader = ({ day }: { day: ScheduleDay }) => (
  <View style={styles.header}>
    <View style={styles.accent} />
    <Text role="heading" style={styles.text}>
      {day.gameDate}
    </Text>
    <Text style={styles.text}>{day.gameWeek}</Text>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(77),
    borderBottomWidth: 2,
    borderColor: '#1D1F2C',
    backgroundColor: colors.grounds.panel,
  },
  accent: { width: 1, height: 10, marginHorizontal: ws(35), backgroundColor: colors.accent },
  text: { ...fonts.regular, marginRight: 10, fontSize: 13, color: colors.dark.text },
});
