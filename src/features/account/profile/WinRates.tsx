import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { SportCategoriesMap } from '@/foundation/codes/sports';
import { throne } from '@/ui/icons/fields';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Rate = { sportCategory?: number; countOfContestEntry?: number; winningPercentage?: number };
type Props = { isOwn: boolean; rates: readonly Rate[] };

const groups: Partial<Record<number, { label: string; icon: ImageSourcePropType }>> = {
  [SportCategoriesMap.Basketball]: { label: '篮球', icon: icons.lobby.basketball },
  [SportCategoriesMap.Soccer]: { label: '足球', icon: icons.lobby.football },
  [SportCategoriesMap.Esports]: { label: '电竞', icon: icons['esports-white'] },
};

/** Entries and win rate per sports group. */
export const WinRates = ({ isOwn, rates }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      {throne()}
      <Text role="heading" style={styles.heading}>{`${isOwn ? '我' : 'TA'}的参赛胜率`}</Text>
    </View>
    {rates.map(renderRate)}
  </View>
);

function renderRate({ sportCategory = 0, countOfContestEntry = 0, winningPercentage = 0 }: Rate) {
  const group = groups[sportCategory];
  if (!group) return null;
  const percentage = Math.round(winningPercentage);
  return (
    <View key={sportCategory} accessible style={styles.row}>
      <Image source={group.icon} tintColor={colors.light.quiet} style={styles.icon} />
      <Text style={styles.label}>{group.label}</Text>
      <View style={styles.track}>
        <View style={[styles.filled, { width: `${percentage}%` }]} />
      </View>
      <Text style={styles.percentage}>{`${percentage}%`}</Text>
      <Text numberOfLines={1} style={styles.count}>{`参赛${countOfContestEntry}次`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    backgroundColor: colors.light.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: TOUCH_TARGET },
  heading: { ...text.heading, color: colors.light.text },
  icon: { width: 20, height: 20 },
  label: { ...text.body, color: colors.light.text },
  track: {
    width: ws(240),
    height: 8,
    overflow: 'hidden',
    borderRadius: radius.round,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
    backgroundColor: '#fafafc',
  },
  filled: { height: '100%', borderRadius: radius.round, backgroundColor: colors.hues.gold },
  percentage: { ...fonts.numberBold, fontSize: 16, color: colors.light.text },
  count: { ...text.small, flex: 1, textAlign: 'right', color: colors.light.quiet },
});
