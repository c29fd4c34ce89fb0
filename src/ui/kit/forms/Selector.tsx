import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../pictures/Icon';
import { colors } from '../theme';

type Props = {
  isSelected?: boolean;
  checkIconRadius?: number;
  iconSize?: number;
  /** Added while selected. */
  selectedStye?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A round check mark. The pressable around it must report the checked state to screen readers. */
export function Selector(props: Props) {
  const { isSelected, checkIconRadius: r = 8, iconSize = 10 } = props;
  const circle = {
    width: 2 * r,
    height: 2 * r,
    borderRadius: r,
    backgroundColor: isSelected ? colors.action : colors.unchecked,
  };
  return (
    <View
      aria-hidden
      style={[styles.circle, circle, props.style, isSelected && props.selectedStye]}
    >
      <Icon name="check" size={iconSize} color={colors.onAction} />
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
