import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ListScroll = NativeSyntheticEvent<NativeScrollEvent>;

/** Properties of a list that tells when a finger has moved it and left. */
export const useDragEnd = (onDragEnd: (event: ListScroll) => void) => ({
  onScrollEndDrag: onDragEnd,
});
