import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ChallengeStatisticDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { PillLabel } from '@/ui/kit/contest/labels/PillLabel';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { ChallengeTable } from './ChallengeTable';

type Props = { thisWeek?: ChallengeStatisticDto[]; lastWeek?: ChallengeStatisticDto[] };

const scored = (entries: ChallengeStatisticDto[] = []) => entries.filter(({ score }) => score);

/** Challenge-room results of this week and last week. Renders nothing if neither has a score. */
export function ChallengeRecord({ thisWeek, lastWeek }: Props) {
  const [shown, setShown] = useState(0);
  const weeks = [
    { label: '本周', entries: scored(thisWeek) },
    { label: '上周', entries: scored(lastWeek) },
  ];
  if (weeks.every(({ entries }) => entries.length === 0)) return null;
  const { entries } = weeks[shown];
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <PillLabel text="挑战赛战绩" />
        <View role="tablist" style={styles.weeks}>
          {weeks.map(({ label }, index) => (
            <Touchable
              key={label}
              role="tab"
              aria-selected={index === shown}
              style={styles.week}
              onPress={() => setShown(index)}
            >
              <Text style={[styles.label, index === shown && styles.chosen]}>{label}</Text>
              {index === shown ? <View style={styles.underline} /> : null}
            </Touchable>
          ))}
        </View>
      </View>
      {entries.length > 0 ? (
        <ChallengeTable entries={entries} />
      ) : (
        <View style={styles.none}>
          <Text style={styles.label}>没有战绩</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    backgroundColor: colors.light.card,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  weeks: { flexDirection: 'row', gap: space.xs },
  week: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...text.body, color: colors.light.quiet },
  chosen: { color: colors.light.text },
  underline: {
    position: 'absolute',
    bottom: 6,
    width: ws(55),
    height: 3,
    borderRadius: radius.round,
    backgroundColor: colors.accent,
  },
  none: {
    alignSelf: 'center',
    marginVertical: space.xl,
    paddingHorizontal: space.xl,
    paddingVertical: space.s,
    borderRadius: radius.round,
    backgroundColor: colors.light.ground,
  },
});
