/*
 * Draws one game's statistics as rows of label and value cells, with a round picture beside them
 * unless the position is the LOL team one. `getPlayerGameStatistic` supplies a flat list, which is
 * cut into rows of equal length before rendering. Styling comes in three layers, later ones
 * winning: the layout in `styles`, the default sheet, then the caller's `styleCustom`. Nothing is
 * kept in state, so the output follows from the props alone.
 */
import { Image, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { getSportsTypeLogo } from '@/foundation/appUtils';
import { PlayerPositionConstants } from '@/foundation/codes/sports';
import { getPlayerGameStatistic } from '@/foundation/playerStatistics';
import type { MatchGamePlayerDto } from '@/foundation/records';
import { FadeIn } from '@/ui/kit/appearing/FadeIn';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

const defaults = {
  rootContainer: {
    flexDirection: 'row',
    alignItems: 'stretch',
    justifyContent: 'center',
  } as ViewStyle,
  noChampionStatsGridMarginLeft: 15,
  labelTextColor: colors.greys.label,
  labelFontSize: 12,
  valueTextColor: colors.greys.figure,
  valueFontSize: 12,
  valueFontWeight: 'bold' as TextStyle['fontWeight'],
};

/** Creates the `styleCustom` sheet for `MatchGamePlayerStatisticGrid`. */
export function createStyleMatchGamePlayerStatisticGrid(overrides: Partial<typeof defaults> = {}) {
  // A key passed explicitly as `undefined` also replaces its default, because the spread copies
  // it; leave a key out to keep the default.
  const theme = { ...defaults, ...overrides };
  // Only the exact string 'bold' selects the bold family. A weight such as '700' keeps the normal
  // number font and sets `fontWeight` on it.
  const isBold = theme.valueFontWeight === 'bold';
  return StyleSheet.create({
    rootContainer: theme.rootContainer,
    noChampionStatsGrid: { marginLeft: theme.noChampionStatsGridMarginLeft },
    label: { color: theme.labelTextColor, fontSize: theme.labelFontSize },
    value: {
      // The condensed font has a separate bold family; `fontWeight` would smear it.
      ...(isBold ? fonts.numberBold : { ...fonts.number, fontWeight: theme.valueFontWeight }),
      color: theme.valueTextColor,
      fontSize: theme.valueFontSize,
    },
  });
}

/**
 * Derived from the factory's result, so a style added there can be overridden through
 * `styleCustom` without touching this type.
 */
export type GameGridSheet = ReturnType<typeof createStyleMatchGamePlayerStatisticGrid>;

type Props = {
  sportsId: number;
  position?: string;
  /** Undefined when the player sat out the game. */
  matchGamePlayer?: MatchGamePlayerDto;
  championImageDiameter: number;
  isDarkTheme?: boolean;
  styleCustom?: Partial<GameGridSheet>;
};

/**
 * Built once when the module loads and shared by every grid, so it has to stay below `defaults`,
 * which the factory reads.
 */
const defaultSheet = createStyleMatchGamePlayerStatisticGrid();

/** One game of an e-sports match: the champion played and the scoring statistics. */
export function MatchGamePlayerStatisticGrid(props: Props) {
  const { sportsId, position, matchGamePlayer, styleCustom } = props;
  const isTeam = position === PlayerPositionConstants.LOL.Team;
  const items = getPlayerGameStatistic(sportsId, position, matchGamePlayer?.statistic);
  const inRow = isTeam ? 3 : 2;
  // The last row is filled up to full length so that its cells keep the same width as those above.
  // With 5 items and 2 in a row, there are ceil(5 / 2) = 3 rows, and the last reads `items[4]` and
  // `items[5]`; the latter is undefined and renders as an empty cell. No items give no rows.
  const rows = Array.from({ length: Math.ceil(items.length / inRow) }, (_, row) =>
    Array.from({ length: inRow }, (_, column) => items[row * inRow + column]),
  );
  // `styles.label` holds the font family and the flex share, while the default sheet adds colour
  // and size. The caller's style stands last so that it can override both.
  const labelStyle = [styles.label, defaultSheet.label, styleCustom?.label];
  const valueStyle = [styles.value, defaultSheet.value, styleCustom?.value];

  return (
    <View style={[defaultSheet.rootContainer, styleCustom?.rootContainer]}>
      {isTeam ? null : (
        <View style={styles.championColumn}>
          <Champion
            photoUrl={matchGamePlayer?.championPhotoUrl}
            diameter={props.championImageDiameter}
            logo={getSportsTypeLogo(sportsId, props.isDarkTheme)}
          />
        </View>
      )}
      <View
        style={[
          styles.items,
          isTeam && [defaultSheet.noChampionStatsGrid, styleCustom?.noChampionStatsGrid],
        ]}
      >
        {rows.map((cells, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows never reorder
          <View key={row} style={styles.row}>
            {cells.map((item, column) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the cells never reorder
              <View key={column} style={styles.item}>
                <Text numberOfLines={1} style={labelStyle}>
                  {item?.label}
                </Text>
                <Text numberOfLines={1} style={valueStyle}>
                  {item?.value}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

type ChampionProps = {
  photoUrl?: string;
  diameter: number;
  logo: ReturnType<typeof getSportsTypeLogo>;
};

/**
 * A missing or empty `photoUrl` falls back to the logo. The radius is half the diameter, which
 * makes the square a circle: 47 gives 23.5.
 */
const Champion = ({ photoUrl, diameter, logo }: ChampionProps) => (
  // The key restarts the fade-in when the champion changes.
  <FadeIn key={photoUrl} duration={600}>
    <Image
      source={photoUrl ? { uri: photoUrl } : logo}
      resizeMode="cover"
      style={[styles.champion, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}
    />
  </FadeIn>
);

/**
 * The picture column and the items share the width 1 to 3; without the picture, the items take all
 * of it. Inside a cell, label and value share 3 to 2, though the label never drops below its
 * minimum width.
 */
const styles = StyleSheet.create({
  championColumn: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  champion: { borderWidth: 1, borderColor: colors.greys.figure },
  items: { flex: 3, justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 4 },
  item: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { ...fonts.regular, flex: 3, minWidth: ws(112), lineHeight: 18 },
  value: { flex: 2, lineHeight: 18 },
});
