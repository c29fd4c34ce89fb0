/*
 * Shows a lineup's points above a label that says what kind of number it is. The two come from
 * separate rule functions fed with the same `lineupPositions`, so the label fits the number only
 * while both functions agree on what counts as projected.
 */
import { StyleSheet, Text } from 'react-native';
import { checkProjected, getLineupProjectedOrAveragePoints } from '@/foundation/contestRules';
import type { LineupPositions } from '@/foundation/records';
import { colors, fonts } from '@/ui/kit/theme';

/** A lineup's expected points, labelled as a projection or an average. */
export const LineupPoints = ({ lineupPositions }: { lineupPositions?: LineupPositions }) => (
  <>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.points}>
      {getLineupProjectedOrAveragePoints(lineupPositions)}
    </Text>
    <Text numberOfLines={1} style={styles.kind}>
      {checkProjected(lineupPositions) ? '智能预测' : '阵容预估'}
    </Text>
  </>
);

const styles = StyleSheet.create({
  points: { ...fonts.numberBold, fontSize: 18, lineHeight: 22, color: colors.dark.text },
  kind: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: colors.dark.quiet },
});
