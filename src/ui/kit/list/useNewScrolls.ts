import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A scroll event after a pause of this length starts a new gesture. */
const PAUSE_MS = 250;

/**
 * Returns an `onScroll` handler that calls `onNearEnd` once per gesture that starts near the end.
 */
export function useNewScrolls(onNearEnd: () => void) {
  const lastMove = useRef(0);
  const last = useRef({ height: 0, offset: 0 });
  return ({ nativeEvent, timeStamp }: ScrollEvent) => {
    const now = timeStamp || Date.now();
    const isNew = now - lastMove.current > PAUSE_MS;
    lastMove.current = now;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // When the footer shrinks, a list at its end scrolls back by itself. That isn't a gesture.
    const isPulledBack =
      contentSize.height < last.current.height && contentOffset.y < last.current.offset;
    last.current = { height: contentSize.height, offset: contentOffset.y };
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (isNew && !isPulledBack && left < layoutMeasurement.height) onNearEnd();
  };
}
