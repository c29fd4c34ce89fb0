import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardMetrics, Platform, TextInput } from 'react-native';
import { height } from '@/foundation/constants';

/** With "Prefer Cross-Fade Transitions" on, iOS reports a `screenY` of 0. */
const topOf = (keyboard: KeyboardMetrics) => keyboard.screenY || height - keyboard.height;

/** The window y of the open keyboard's top edge. Always undefined in a browser. */
export function useKeyboardTop(): number | undefined {
  const [top, setTop] = useState(() => {
    // Without a focused field it is just closing, and iOS may have announced that already.
    const isOpen = Keyboard.isVisible() && TextInput.State.currentlyFocusedInput();
    const keyboard = isOpen ? Keyboard.metrics() : undefined;
    return keyboard && topOf(keyboard);
  });
  useEffect(() => {
    // Only iOS announces the keyboard before it moves.
    const when = Platform.OS === 'ios' ? 'Will' : 'Did';
    const show = Keyboard.addListener(`keyboard${when}Show`, event => {
      Keyboard.scheduleLayoutAnimation(event);
      setTop(topOf(event.endCoordinates));
    });
    const hide = Keyboard.addListener(`keyboard${when}Hide`, () => setTop(undefined));
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);
  return top;
}
