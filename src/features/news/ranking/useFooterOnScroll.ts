import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { IsAndroid } from '@/foundation/constants';

const THRESHOLD = 10;

/**
 * On iOS the footer hides while the user scrolls down and returns on the way up. It also returns
 * when `listKey` changes, since the new list may be too short to scroll.
 */
export function useFooterOnScroll(listKey: string) {
  const [isShown, setIsShown] = useState(true);
  const lastOffset = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list starts at its top
  useEffect(() => {
    lastOffset.current = 0;
    setIsShown(true);
  }, [listKey]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const distance = y - lastOffset.current;
    lastOffset.current = y;
    // The bounce after pull-to-refresh looks like scrolling down, but ends at offset 0.
    if (distance < -THRESHOLD || y <= 0) setIsShown(true);
    else if (distance > THRESHOLD) setIsShown(false);
  };
  return { isShown, onScroll: IsAndroid ? undefined : onScroll };
}
