import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

const VALUE_SIZE = onPhone(18, 20);
const PERCENT_SIZE = Math.floor(VALUE_SIZE / 2);
const RATE_COLOR = colors.hues.bronze;

type Props = {
  /** The caption above the value. A missing caption still takes up its line. */
  above?: string;
  below?: ReactNode;
  children?: ReactNode;
};

/** One of the figures side by side below a player's name. */
export const KeyFigure = ({ above, below, children }: Props) => (
  <View style={styles.cell}>
    <Text numberOfLines={1} style={styles.caption}>
      {above}
    </Text>
    <View style={styles.value}>{children}</View>
    {below && typeof below !== 'string' ? (
      below
    ) : (
      <Text numberOfLines={1} style={styles.caption}>
        {below}
      </Text>
    )}
  </View>
);

export const Value = ({
  color,
  value,
  style,
}: {
  color: string;
  value?: number | string;
  style?: TextStyle;
}) => <Text style={[styles.figure, { color }, style]}>{value}</Text>;

type RateProps = {
  caption: string;
  /** The unit: matches (场), which can end in a draw, or games (局), which can't. */
  unit: '场' | '局';
  total?: number | null;
  wins?: number | null;
};

/** A win rate with its totals. Losses are shown only for games, which have no draws. */
export function WinningRate({ caption, unit, total, wins }: RateProps) {
  const isKnown = total != null && wins != null;
  const losses = isKnown && unit === '局' ? total - wins : undefined;
  return (
    <KeyFigure
      above={caption}
      below={
        <Text numberOfLines={1} style={styles.caption}>
          {total != null && losses === undefined ? `${total}${unit}` : null}
          {total != null && wins != null ? <Text style={styles.won}>{wins}</Text> : null}
          {isKnown ? '胜' : null}
          {losses === undefined ? null : (
            <>
              <Text style={styles.lost}>{losses}</Text>负
            </>
          )}
        </Text>
      }
    >
      {isKnown ? (
        <Text style={[styles.figure, { color: RATE_COLOR }]}>
          {total ? Math.round((wins / total) * 100) : 0}
          <Text style={styles.percent}>%</Text>
        </Text>
      ) : null}
    </KeyFigure>
  );
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 2,
    borderLeftWidth: 1,
    borderLeftColor: colors.lines.faint,
  },
  caption: { ...fonts.regular, fontSize: 12, lineHeight: 17, color: colors.greys.figure },
  value: { minHeight: 28, alignItems: 'center', justifyContent: 'center' },
  figure: { ...fonts.semibold, fontSize: VALUE_SIZE, lineHeight: 28 },
  percent: { fontSize: PERCENT_SIZE, lineHeight: PERCENT_SIZE },
  won: { color: colors.hues.win },
  lost: { color: colors.accent },
});
