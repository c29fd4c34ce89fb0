import { type ScrollView, TextInput } from 'react-native';
import { space } from '../theme';

/** Scrolls the focused text field into view if it lies below the scroll view's visible part. */
export function revealFocusedField(view: ScrollView, viewTop: number, viewHeight: number) {
  const field = TextInput.State.currentlyFocusedInput();
  const frame = view.getNativeScrollRef();
  if (!field || !frame) return;
  field.measure((_x, _y, _width, height, _left, top) => {
    if (top + height <= viewTop + viewHeight) return;
    // `measureLayout` ignores the scroll offset, and fails for a field outside this view.
    field.measureLayout(
      frame,
      (_contentX, y) => view.scrollTo({ y: Math.min(y, y + height + space.l - viewHeight) }),
      () => {},
    );
  });
}
