import type { ReactNode } from 'react';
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
  ref?: React.Ref<View>;
};

/** What every widget that can be pressed is made of: it says what it is and dims under the finger. */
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

/** In a browser the space key ticks and chooses, too. By itself it presses nothing but buttons. */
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
