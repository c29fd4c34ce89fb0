import { StyleSheet, Text, View } from 'react-native';
import { IsLargePhone } from '@/foundation/constants';
import { getSumLineupGameTimeInMinutes } from '@/foundation/playerDisplay';
import type { UserContestDto } from '@/foundation/records';
import { StopWatch } from '@/ui/icons/watches';
import { ProgressBar } from '@/ui/kit/contest/labels/ProgressBar';
import { colors, fonts, space } from '@/ui/kit/theme';
import { hs, onPhone, ws } from '@/ui/kit/units';

const BAR_WIDTH = ws(IsLargePhone ? 470 : onPhone(600, 525));

/** The playing minutes left in two lineups. E-sports have no total, so their bars stay empty. */
export function RemainingTime({ own, other }: { own: UserContestDto; other: UserContestDto }) {
  const { sportsId, contest } = own;
  const [left, right] = [own.totalPlayerRemainingMinutes, other.totalPlayerRemainingMinutes];
  if (!sportsId || (left === undefined && right === undefined)) return null;
  const total = getSumLineupGameTimeInMinutes(sportsId, contest?.lineupTemplateId ?? 0) ?? 0;

  const renderBar = (minutes: number | undefined, rightToLeft: boolean) =>
    minutes === undefined ? (
      <View />
    ) : (
      <ProgressBar
        value={minutes}
        maximum={total}
        fillColor={colors.accent}
        trackColor={colors.light.line}
        width={BAR_WIDTH}
        height={hs(55)}
        rightToLeft={rightToLeft}
      >
        <View style={styles.label}>
          {StopWatch(colors.light.text, 11, 12)}
          <Text style={styles.minutes}>阵容剩余{minutes}分钟</Text>
        </View>
      </ProgressBar>
    );
  return (
    <View style={styles.row}>
      {renderBar(left, false)}
      {renderBar(right, true)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', height: hs(60), marginTop: 5 },
  label: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: onPhone(5, 10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
  },
  minutes: { ...fonts.regular, fontSize: onPhone(10, 12), color: colors.light.text },
});
