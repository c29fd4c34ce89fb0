/*
 * Renders a label in a box that is pressable when enabled and a plain view when disabled. Both
 * looks start from the same `box` layout, so switching `disabled` keeps the size unless the
 * caller's styles change it.
 */
import { memo, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { colors, fonts, radius } from '../theme';
import { Touchable } from './Touchable';

export type ButtonProps = {
  /** The label. */
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
};

/** The main button of a footer or dialog; several in a row share the width. */
export const Button = memo(function Button(props: ButtonProps) {
  // `??` replaces just null and undefined; an empty string stays an empty label.
  const label = props.children ?? '提交';
  // This view gets no `onPress`, so a press does nothing. It also ignores `style` and `textStyle`,
  // so a look for this state must come through the two disabled styles.
  if (props.disabled) {
    return (
      <View role="button" aria-disabled accessible style={[styles.disabled, props.disabledStyle]}>
        <Text numberOfLines={1} style={[styles.label, props.disabledTextStyle]}>
          {label}
        </Text>
      </View>
    );
  }
  return (
    <Touchable style={[styles.enabled, props.style]} onPress={props.onPress}>
      <Text numberOfLines={1} style={[styles.label, props.textStyle]}>
        {label}
      </Text>
    </Touchable>
  );
});

/**
 * `flex: 1` is what divides a row equally between its buttons.
 */
const box: ViewStyle = {
  flex: 1,
  height: 54,
  marginHorizontal: 6,
  borderRadius: radius.s,
  paddingHorizontal: 8,
  alignItems: 'center',
  justifyContent: 'center',
};

const styles = StyleSheet.create({
  enabled: { ...box, backgroundColor: colors.action },
  disabled: { ...box, backgroundColor: colors.disabled },
  label: { ...fonts.medium, color: colors.onAction, fontSize: IsSmallPhone ? 13 : 15 },
});
