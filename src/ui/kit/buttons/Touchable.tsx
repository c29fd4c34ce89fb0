import type { ReactNode, Ref } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
};

/** The base of every pressable widget: it sets an accessibility role and dims while pressed. */
export function Touchable({ style, role = 'button', ...rest }: TouchableProps) {
  return (
    <Pressable
      role={role}
      {...forSpaceKey(role, rest)}
      {...rest}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

type KeyPress = GestureResponderEvent & { key: string; repeat: boolean };

/** Makes the space key press checkboxes, radios and tabs. React Native Web handles only buttons. */
function forSpaceKey(role: string, { disabled, onPress }: TouchableProps) {
  if (Platform.OS !== 'web' || disabled || role === 'button' || role === 'link') return undefined;
  const onKeyDown = (event: KeyPress) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault(); // The page would scroll.
    if (!event.repeat) onPress?.(event);
  };
  return { onKeyDown } as object;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
