import { StyleSheet, View } from 'react-native';
import { getPlayerGameTimeInMinutes } from '@/foundation/playerDisplay';
import { SvgIcons } from '@/ui/icons';
import { UiUtils } from '@/ui/kit/contest/UiUtils';
import { onPhone } from '@/ui/kit/contest/units';
import { colors } from '@/ui/kit/theme';

type Props = { sportsId?: number; gameRemainingMinutes: number };

/** How long a player's game still runs. E-sports have no clock to fill a bar with. */
export function TimeRemainingUi({ sportsId = 0, gameRemainingMinutes: minutes }: Props) {
  const length = getPlayerGameTimeInMinutes(sportsId);
  return (
    <View style={styles.row}>
      {SvgIcons.StopWatch(minutes > 0 ? colors.accent : '#dce4ea', 13, 14)}
      {length
        ? UiUtils.renderSimpleProgressBar(
            minutes,
            length,
            colors.accent,
            '#dde4ea',
            onPhone(130, 140),
            17,
          )
        : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
