import { useEffect, useRef, useState } from 'react';
import type { LayoutRectangle, ScrollView } from 'react-native';
import { width } from '@/foundation/constants';

/** Scrolls the active tab to the middle, also when a swipe on the pages chose it. */
export function useActiveInView(index: number) {
  const scroller = useRef<ScrollView>(null);
  const [middles, setMiddles] = useState<Record<number, number>>({});
  const middle = middles[index];
  useEffect(() => {
    if (middle !== undefined) scroller.current?.scrollTo({ x: Math.max(0, middle - width / 2) });
  }, [middle]);
  const place = (at: number, tab: LayoutRectangle) =>
    setMiddles(known => ({ ...known, [at]: tab.x + tab.width / 2 }));
  return { scroller, place };
}
