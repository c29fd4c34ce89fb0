import { type ReactNode, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { AboveKeyboardContext } from '../insets/bottomEdge';
import { useKeyboardTop } from './useKeyboardTop';

type Props = {
  children?: ReactNode;
  /**
   * "position" lifts a dialog's card or a lone footer. "padding" is for a whole page (a list or
   * `ScrollPage` with its footer): it fills its parent and shrinks to the room above the keyboard.
   */
  behavior?: 'padding' | 'position';
  style?: StyleProp<ViewStyle>;
};

/**
 * Keeps its content above the keyboard, which shrinks the window on neither phone. Unlike
 * `KeyboardAvoidingView` it measures itself in the window, so it needs no offset for the bars above.
 */
export function KeyboardAvoidingWrapper({ children, behavior = 'position', style }: Props) {
  const frame = useRef<View>(null);
  const content = useRef<View>(null);
  const keyboardTop = useKeyboardTop();
  const [shift, setShift] = useState(0);
  const isPage = behavior === 'padding';

  const measure = useCallback(() => {
    if (keyboardTop === undefined) return setShift(0);
    frame.current?.measure((_x, _y, _width, height, _left, top) => {
      const covered = Math.max(top + height - keyboardTop, 0);
      const headroom = Math.max(top - GENERAL_STATUS_BAR_HEIGHT, 0);
      if (isPage || covered <= headroom) return setShift(covered);
      // A card that is too tall goes under the status bar only as far as the focused field needs.
      setShift(headroom);
      const field = TextInput.State.currentlyFocusedInput();
      if (content.current) {
        field?.measureLayout(content.current, (_fieldX, y, _fieldWidth, fieldHeight) =>
          setShift(Math.max(headroom, top + y + fieldHeight - keyboardTop)),
        );
      }
    });
  }, [keyboardTop, isPage]);
  // Not a later effect: iOS animates only the first change after the keyboard's event.
  useLayoutEffect(measure, [measure]);

  return (
    <View
      ref={frame}
      pointerEvents="box-none"
      style={[isPage && styles.fill, style]}
      onLayout={measure}
    >
      <View
        ref={content}
        pointerEvents="box-none"
        style={isPage ? [styles.fill, { marginBottom: shift }] : { bottom: shift }}
      >
        <AboveKeyboardContext value={keyboardTop !== undefined}>{children}</AboveKeyboardContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
