import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius, touchSlop } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { GRAY_THEME_COLOR, guessColors } from '../look';

type Props = {
  joinedTimes?: number;
  disabled?: boolean;
  onPressHandler?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The user's entry count in a circle. While enabled it shows a "+" and is a button to raise. */
export function PredictionJoinedTimes({ joinedTimes = 0, disabled, onPressHandler, style }: Props) {
  const circle = [styles.circle, disabled && styles.greyCircle, style];
  const label = (
    <Text numberOfLines={1} style={[styles.count, disabled && styles.greyCount]}>
      {joinedTimes}注{disabled ? null : <Text style={styles.plus}>+</Text>}
    </Text>
  );
  if (disabled || !onPressHandler) return <View style={circle}>{label}</View>;
  return (
    <Touchable
      aria-label={`已参赛${joinedTimes}注，加注`}
      hitSlop={touchSlop(SIDE)}
      style={circle}
      onPress={() => onPressHandler()}
    >
      {label}
    </Touchable>
  );
}

const SIDE = ws(78);

const styles = StyleSheet.create({
  circle: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.round,
    borderColor: colors.action,
  },
  greyCircle: { borderColor: GRAY_THEME_COLOR },
  count: { ...fonts.regular, fontSize: onPhone(10, 12), color: colors.dark.text },
  greyCount: { color: guessColors.caption },
  plus: { ...fonts.semibold, color: colors.action },
});
