import { StyleSheet, View } from 'react-native';
import type { UserPredictionDto } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { combiColors } from '../combi/combiColors';
import { barStyles, renderCorrectCount, renderReward } from './barParts';

const FIGURE = onPhone(26, 32);

/** Shows the number of correct answers and the winnings. A press opens the ranking page. */
export function AnswersBar({ entry, onPress }: { entry: UserPredictionDto; onPress: () => void }) {
  return (
    <Touchable accessibilityHint="查看排名" style={barStyles.bar} onPress={onPress}>
      <View style={styles.half}>{renderCorrectCount(entry.correctAnswer, FIGURE)}</View>
      <View style={styles.divider} />
      <View style={styles.half}>{renderReward('赢得', entry, FIGURE)}</View>
      <View style={styles.dots}>{SvgIcons.menuDots({ tintColor: combiColors.onViolet })}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center' },
  divider: {
    width: StyleSheet.hairlineWidth,
    height: ws(80),
    backgroundColor: combiColors.onViolet,
  },
  dots: { position: 'absolute', top: space.m, right: space.m },
});
