import { useEffect, useRef } from 'react';
import type * as Phone from './dragEnd';

const REST_MS = 100;

/** Browsers say nothing of fingers and wheels: a list that has come to rest was let go. */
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
