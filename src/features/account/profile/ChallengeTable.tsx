import { StyleSheet, Text, View } from 'react-native';
import { SportCategoriesNameMap } from '@/foundation/codes/sports';
import { CHINESE_DASH } from '@/foundation/constants';
import type { ChallengeStatisticDto } from '@/foundation/records';
import { Crown } from '@/ui/icons/currency';
import { QualifyingDays } from '@/ui/kit/contest/labels/QualifyingDays';
import { colors, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';

/** One week's rank, qualifying days and power score per sport. */
export const ChallengeTable = ({ entries }: { entries: readonly ChallengeStatisticDto[] }) => (
  <>
    <View style={styles.head}>
      <View style={styles.sport} />
      <Text style={[styles.caption, styles.rank]}>排名</Text>
      <View style={styles.days} />
      <Text style={[styles.caption, styles.scoreCaption]}>战力值</Text>
    </View>
    {entries.map(({ sportCategory = 0, rankingPosition, qualifyingDays, score }) => (
      <View key={sportCategory} accessible style={styles.row}>
        <View style={styles.sport}>
          <View style={styles.dot} />
          <Text numberOfLines={1} style={styles.name}>
            {SportCategoriesNameMap[sportCategory]}
          </Text>
        </View>
        <View style={[styles.rank, styles.place]}>
          <Text style={styles.figure}>{rankingPosition || CHINESE_DASH}</Text>
          {rankingPosition === 1 ? Crown(11.5, 9.5) : null}
        </View>
        <View style={styles.days}>
          <QualifyingDays days={qualifyingDays} />
        </View>
        <View style={styles.score}>
          <Text numberOfLines={1} style={styles.figure}>
            {score}
          </Text>
        </View>
      </View>
    ))}
  </>
);

const SCORE_WIDTH = 72;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', marginTop: space.s },
  caption: { ...text.small, color: colors.light.quiet },
  scoreCaption: { width: SCORE_WIDTH, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_TARGET },
  sport: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  dot: { width: 5, height: 5, borderRadius: radius.round, backgroundColor: colors.unchecked },
  name: { ...text.body, flexShrink: 1, color: colors.light.text },
  rank: { width: 52 },
  place: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  figure: { ...fonts.numberBold, fontSize: 16, color: colors.light.text },
  days: { width: 56 },
  score: {
    width: SCORE_WIDTH,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.light.ground,
  },
});
