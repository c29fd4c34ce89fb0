import { Image, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { createDateTimeString } from '@/foundation/dates';
import type { GamesGroupingDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Selector } from '@/ui/kit/forms/Selector';
import { useClock } from '@/ui/kit/hooks/useClock';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, radius, space, text } from '@/ui/kit/theme';

export const SLATE_HEIGHT = 92;

type Props = Pick<ViewProps, 'onLayout'> & {
  slate: GamesGroupingDto;
  isSelected: boolean;
  onPress: () => void;
};

/** The games of one slate, side by side. */
export function SlateCard({ slate, isSelected, onPress, onLayout }: Props) {
  const { games = [], gamesMap, startTime } = slate;
  const start = useClock(() => createDateTimeString(startTime));
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${start}开赛，${games.length}场比赛`}
      style={[styles.card, isSelected && styles.selected]}
      onPress={onPress}
      onLayout={onLayout}
    >
      {games.map(({ uniqueId, dateTime }, index) => {
        const { team1Logo, team2Logo, vsChar } = gamesMap?.[uniqueId] ?? {};
        return (
          <View key={uniqueId} style={[styles.game, index > 0 && styles.divided]}>
            <Text style={styles.quiet}>
              <DateTime time={dateTime} />
            </Text>
            <View style={styles.sides}>
              <Image source={team1Logo} resizeMode="contain" style={styles.logo} />
              <Text style={styles.quiet}>{vsChar}</Text>
              <Image source={team2Logo} resizeMode="contain" style={styles.logo} />
            </View>
          </View>
        );
      })}
      <Selector isSelected={isSelected} checkIconRadius={11} iconSize={12} style={styles.check} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SLATE_HEIGHT,
    marginVertical: space.s,
    borderWidth: 2,
    borderColor: colors.light.card,
    borderRadius: radius.m,
    backgroundColor: colors.light.card,
  },
  selected: { borderColor: colors.action },
  game: { alignItems: 'center', gap: space.s, paddingHorizontal: space.m },
  divided: { borderLeftWidth: 1, borderColor: colors.light.line },
  sides: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  logo: { width: 34, height: 34 },
  quiet: { ...text.small, color: colors.light.quiet },
  check: { position: 'absolute', top: -space.s, left: -space.s },
});
