import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

export type ListScroll = NativeSyntheticEvent<NativeScrollEvent>;

type DragProps = Pick<ScrollViewProps, 'onScroll' | 'onScrollEndDrag' | 'scrollEventThrottle'>;

/** Returns the scroll props that call `onDragEnd` when the user lifts their finger. */
export const useDragEnd = (onDragEnd: (event: ListScroll) => void): DragProps => ({
  onScrollEndDrag: onDragEnd,
});
