import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

export type ListScroll = NativeSyntheticEvent<NativeScrollEvent>;

type DragProps = Pick<ScrollViewProps, 'onScroll' | 'onScrollEndDrag' | 'scrollEventThrottle'>;

/** Properties of a list that tells when a finger has moved it and left. */
export const useDragEnd = (onDragEnd: (event: ListScroll) => void): DragProps => ({
  onScrollEndDrag: onDragEnd,
});
