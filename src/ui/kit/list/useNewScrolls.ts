import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** So long without moving, and the next movement is a scroll of its own. */
const PAUSE_MS = 250;

/** Tells of each scroll that begins near the list's end: one movement, one call. */
export function useNewScrolls(onNearEnd: () => void) {
  const lastMove = useRef(0);
  const last = useRef({ height: 0, offset: 0 });
  return ({ nativeEvent, timeStamp }: ScrollEvent) => {
    const now = timeStamp || Date.now();
    const isNew = now - lastMove.current > PAUSE_MS;
    lastMove.current = now;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // A lower footer pulls a list back that stood at its end: no user did that.
    const isPulledBack =
      contentSize.height < last.current.height && contentOffset.y < last.current.offset;
    last.current = { height: contentSize.height, offset: contentOffset.y };
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (isNew && !isPulledBack && left < layoutMeasurement.height) onNearEnd();
  };
}
