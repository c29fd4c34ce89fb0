/*
 * Shows a stopwatch and, for sports with a known game length, a bar with the minutes left. The
 * length comes from the sport, and the bar measures the remaining minutes against it, so it
 * empties as the game goes on.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getPlayerGameTimeInMinutes } from '@/foundation/playerDisplay';
import { SvgIcons } from '@/ui/icons';
import { ProgressBar } from '@/ui/kit/contest/labels/ProgressBar';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

type Props = { sportsId?: number; gameRemainingMinutes: number };

const BAR_UNITS = onPhone(130, 140);

/** The minutes left in a player's game. E-sports have no game clock, so they get no bar. */
export function TimeRemainingUi({ sportsId = 0, gameRemainingMinutes: minutes }: Props) {
  // A length of 0 or undefined leaves just the stopwatch. At 0 minutes the stopwatch turns grey,
  // while a sport with a length still gets its bar, labelled 0.
  const length = getPlayerGameTimeInMinutes(sportsId);
  return (
    <View style={styles.row}>
      {SvgIcons.StopWatch(minutes > 0 ? colors.accent : '#dce4ea', 13, 14)}
      {length ? (
        <ProgressBar
          value={minutes}
          maximum={length}
          fillColor={colors.accent}
          trackColor="#dde4ea"
          width={BAR_UNITS}
          height={17}
          radius={10}
          roundAll
        >
          <Text style={styles.label}>{minutes} 分钟</Text>
        </ProgressBar>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: {
    ...fonts.semibold,
    position: 'absolute',
    top: 1,
    left: onPhone(5, 10),
    width: 60,
    fontSize: 11,
    lineHeight: 15,
    color: colors.light.text,
  },
});
