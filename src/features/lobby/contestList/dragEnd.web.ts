import { useEffect, useRef } from 'react';
import type * as Phone from './dragEnd';

const REST_MS = 100;

/** Browsers have no drag-end event, so this debounces the scroll events instead. */
export const useDragEnd: typeof Phone.useDragEnd = onDragEnd => {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  return {
    scrollEventThrottle: 16,
    onScroll: event => {
      clearTimeout(rest.current);
      rest.current = setTimeout(() => onDragEnd(event), REST_MS);
    },
  };
};
