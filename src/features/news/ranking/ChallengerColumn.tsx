import { StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH } from '@/foundation/constants';
import type { ChallengeStatisticDto } from '@/foundation/records';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { palette } from '../palette';
import { AVATAR_SIZE, column, TERM_HEIGHT, type Term } from './comparisonLayout';

type Props = {
  side: 'left' | 'right';
  avatarUrl?: string;
  statistic?: ChallengeStatisticDto;
  terms: Term[];
};

/** One user's side of the comparison. The score comes from the server and isn't computed here. */
export function ChallengerColumn({ side, avatarUrl, statistic = {}, terms }: Props) {
  const { rankingPosition = 0, score = 0 } = statistic;
  const counts = terms.map(({ field }) => statistic[field] ?? 0);
  return (
    <View role="group" aria-label={side === 'left' ? '我' : '对手'} style={column.column}>
      <View style={[styles.badge, styles[side]]}>
        <Text style={styles.place}>No.{rankingPosition > 0 ? rankingPosition : CHINESE_DASH}</Text>
      </View>
      <View style={column.head}>
        <RoundPicture url={avatarUrl} diameter={AVATAR_SIZE} style={styles.avatar} />
        <Text style={styles.score}>{score}</Text>
        <Text style={styles.caption}>战力值</Text>
        <View style={styles.bar} />
      </View>
      {terms.map(({ label, weight }, index) => (
        <View key={label} style={index < terms.length - 1 && styles.term}>
          <View style={styles.capsule}>
            <Text style={styles.count}>
              {counts[index]} <Text style={styles.weight}>x {weight}</Text>
            </Text>
          </View>
        </View>
      ))}
      <View style={styles.division}>
        <Text style={styles.sign}>÷</Text>
        <View style={styles.rule} />
      </View>
      <Text style={styles.count}>{counts.join(' + ')}</Text>
    </View>
  );
}

const SIGN_WIDTH = 16;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    paddingHorizontal: space.m,
    paddingVertical: 3,
    backgroundColor: palette.gold,
  },
  left: { left: 0, borderBottomRightRadius: radius.l },
  right: { right: 0, borderBottomLeftRadius: radius.l },
  place: { ...fonts.numberBold, fontSize: 14, lineHeight: 18, color: colors.light.text },
  avatar: { backgroundColor: colors.dark.line },
  score: {
    ...fonts.numberBold,
    marginTop: space.m,
    fontSize: 22,
    lineHeight: 28,
    color: colors.dark.text,
  },
  caption: { ...text.small, color: colors.dark.quiet },
  bar: { width: 20, height: 2, marginTop: space.xs, backgroundColor: colors.accent },
  term: { height: TERM_HEIGHT },
  capsule: {
    minWidth: ws(140),
    height: 28,
    marginTop: space.xs,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    backgroundColor: colors.action,
  },
  count: { ...fonts.numberBold, fontSize: 17, color: colors.dark.text },
  weight: { ...fonts.number, fontSize: 12 },
  // The padding balances the sign, so that the rule stays centred under the counts.
  division: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: space.s,
    paddingRight: SIGN_WIDTH,
  },
  sign: { width: SIGN_WIDTH, fontSize: 18, color: colors.dark.text },
  rule: { width: ws(160), height: 1, backgroundColor: colors.dark.text },
});
