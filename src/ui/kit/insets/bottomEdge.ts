import { createContext, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BOTTOM_INSET } from '@/foundation/constants';

/** The height of the bars over the bottom of a screen: the system's, plus the tab bar on a tab root. */
export const BottomBarsContext = createContext(BOTTOM_INSET);

/** True inside a `KeyboardAvoidingWrapper` while the keyboard is open. */
export const AboveKeyboardContext = createContext(false);

/** The padding that a footer needs to clear the system's bottom bar. None above the keyboard. */
export const useBottomInset = () => (useContext(AboveKeyboardContext) ? 0 : BOTTOM_INSET);

/** Adds to a style's bottom padding, and to its height if that is fixed. */
export function extendBottom(style: StyleProp<ViewStyle>, inset: number): StyleProp<ViewStyle> {
  if (inset === 0) return style;
  const { height, padding, paddingVertical, paddingBottom } = StyleSheet.flatten(style) ?? {};
  const own = paddingBottom ?? paddingVertical ?? padding;
  return [
    style,
    { paddingBottom: (typeof own === 'number' ? own : 0) + inset },
    typeof height === 'number' && { height: height + inset },
  ];
}
