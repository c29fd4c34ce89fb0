import { type Ref, useContext, useImperativeHandle, useRef, useState } from 'react';
import {
  Dimensions,
  type LayoutChangeEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { AboveKeyboardContext, BottomBarsContext, extendBottom } from './bottomEdge';
import { revealFocusedField } from './revealFocusedField';

type Props = ScrollViewProps & { ref?: Ref<ScrollView | null>; inverted?: boolean | null };

/**
 * A `ScrollView` whose end can be scrolled clear of the tab bar and the system's bottom bar. It
 * measures how much of it they cover, so above a footer or in a card it adds nothing. Inside a
 * `KeyboardAvoidingWrapper` it also scrolls the focused field into view.
 */
export function ScrollPage({ ref, onLayout, contentContainerStyle, ...props }: Props) {
  const scroll = useRef<ScrollView>(null);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scroll.current, []);
  const bars = useContext(BottomBarsContext);
  const isAboveKeyboard = useContext(AboveKeyboardContext);
  const [covered, setCovered] = useState(0);
  const endsAtBottom = !props.horizontal && !props.inverted && props.scrollEnabled !== false;

  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const view = scroll.current;
    if (!view || !endsAtBottom || (bars === 0 && !isAboveKeyboard)) return;
    view.getNativeScrollRef()?.measure((_x, _y, _width, height, _left, top) => {
      const overlap = top + height - (Dimensions.get('window').height - bars);
      setCovered(Math.min(Math.max(Math.round(overlap), 0), bars));
      if (isAboveKeyboard) revealFocusedField(view, top, height);
    });
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      // A browser would take any scrolling for a drag, even the list's own after each typed letter.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : props.keyboardDismissMode}
      ref={scroll}
      onLayout={measure}
      contentContainerStyle={extendBottom(contentContainerStyle, covered)}
    />
  );
}
