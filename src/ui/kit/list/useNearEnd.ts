import { useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { useStableCallback } from '../hooks/useStableCallback';

type Handlers = Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll'>;

/** How near the end must be, in heights of the list's window. */
export const END_THRESHOLD = 0.5;
/** Longer than FlatList pauses between two batches of rows, so the content has its full height. */
const REST_MS = 100;

/**
 * Calls `onNearEnd` whenever the list comes to rest with its end in or near the window: after a
 * scroll, a layout or a change of `pages`. FlatList's own `onEndReached` fires once for each content
 * height, and not at all when the last rows are rendered after the last scroll event.
 *
 * Returns the handlers for the list, which pass each event on to `own`.
 */
export function useNearEnd(pages: unknown, onNearEnd: () => void, own: Handlers): Handlers {
  const sizes = useRef({ window: 0, content: 0, offset: 0 }).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const check = useStableCallback(() => {
    const { window, content, offset } = sizes;
    if (window && content && content - offset - window <= window * END_THRESHOLD) onNearEnd();
  });
  const checkAtRest = useStableCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(check, REST_MS);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a load may end without a new height
  useEffect(() => {
    checkAtRest();
    return () => clearTimeout(timer.current);
  }, [pages, checkAtRest]);

  return {
    onLayout(event) {
      sizes.window = event.nativeEvent.layout.height;
      checkAtRest();
      own.onLayout?.(event);
    },
    onContentSizeChange(width, height) {
      sizes.content = height;
      checkAtRest();
      own.onContentSizeChange?.(width, height);
    },
    onScroll(event) {
      sizes.offset = event.nativeEvent.contentOffset.y;
      checkAtRest();
      own.onScroll?.(event);
    },
  };
}
