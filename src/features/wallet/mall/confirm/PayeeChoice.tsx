import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { mallColors, viewModelStyles } from '../look';

type Props = { label: string; isChosen: boolean; onChoose: () => void };

export function PayeeChoice({ label, isChosen, onChoose }: Props) {
  return (
    <Touchable role="radio" aria-checked={isChosen} style={styles.row} onPress={onChoose}>
      <View style={styles.circle}>{isChosen ? <View style={styles.dot} /> : null}</View>
      <Text style={[viewModelStyles.text, viewModelStyles.bold, !isChosen && styles.other]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: TOUCH_TARGET },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.round,
    borderColor: mallColors.bullet,
    backgroundColor: colors.light.card,
  },
  dot: { width: 9, height: 9, borderRadius: radius.round, backgroundColor: mallColors.action },
  other: { color: mallColors.faint },
});
