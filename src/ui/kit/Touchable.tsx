import type { ReactNode } from 'react';
import {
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
    <Pressable role={role} {...rest} style={({ pressed }) => [style, pressed && styles.pressed]} />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
