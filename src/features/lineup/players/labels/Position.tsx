/*
 * Shows a player's position in two forms: a code over its name for full rows, and a vertical name
 * on a coloured tab. Both turn the raw sportsPosition into display text through the playerDisplay
 * helpers and fall back to the description that the caller passes. Missing input becomes an empty
 * string or sport 0, so neither form needs a position to render.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isESports } from '@/foundation/contestRules';
import { getPosition, getPositionZhCn } from '@/foundation/playerDisplay';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { PlayerListDisplayMode } from '../codes';

type Props = { sportsPosition?: string; positionDescZhCn?: string; sportsId?: number };

/** The code of a position between two dashes, over its name. */
export function Position(
  props: Props & { hasSelectedPlayer?: boolean; type?: PlayerListDisplayMode },
) {
  const { sportsPosition = '', sportsId = 0, type } = props;
  const code = getPosition(sportsPosition);
  // With || an empty translated name also gives way to the caller's description, which ?? would
  // not do.
  const label = getPositionZhCn(sportsPosition, sportsId) || props.positionDescZhCn;
  const color = props.hasSelectedPlayer ? styles.filled : styles.open;
  // Two alternative positions make a long code, which needs the smaller font.
  const isSmall = isESports(sportsId) || code.length > 3;
  return (
    <View
      style={[
        styles.full,
        type === PlayerListDisplayMode.Grid && styles.inGrid,
        type === PlayerListDisplayMode.Comparison && styles.inComparison,
      ]}
    >
      <Text numberOfLines={1} style={[styles.line, color, isSmall && styles.smallLine]}>
        -<Text style={fonts.numberBold}> {code} </Text>-
      </Text>
      <Text numberOfLines={1} style={[styles.label, color]}>
        {label}
      </Text>
    </View>
  );
}

/** A position's name, written vertically on a tab at the left edge of a row. */
export function PositionCompact({ sportsPosition = '', positionDescZhCn, sportsId = 0 }: Props) {
  // The final '' keeps the label a string, because it is spread into characters below and joined
  // with line breaks, one character per line. The aria-label holds the unbroken name for screen
  // readers.
  const label = getPositionZhCn(getPosition(sportsPosition), sportsId) || positionDescZhCn || '';
  return (
    <View accessible aria-label={label} style={styles.tab}>
      <Text style={styles.tabLabel}>{[...label].join('\n')}</Text>
    </View>
  );
}

/**
 * The tab is pulled left by this amount and its left padding grows by the same amount, so the text
 * starts 4.5 points from where the tab would begin without the shift. Change both together.
 */
const overEdge = ws(18);

const styles = StyleSheet.create({
  full: { width: 60, marginLeft: 10, alignItems: 'center' },
  inGrid: { marginLeft: 0, marginBottom: 7 },
  inComparison: { marginLeft: 0 },
  filled: { color: colors.light.text },
  open: { color: colors.disabled },
  line: { fontSize: 18, lineHeight: 22 },
  smallLine: { fontSize: 12 },
  label: { ...fonts.regular, fontSize: 10, lineHeight: 14 },
  tab: {
    width: ws(54),
    marginLeft: -overEdge,
    marginRight: 3,
    paddingLeft: overEdge + 4.5,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: colors.action,
  },
  tabLabel: {
    ...fonts.regular,
    width: 9,
    fontSize: 9,
    lineHeight: 11,
    textAlign: 'center',
    color: colors.onAction,
  },
});
