import { useCallback, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useStore } from 'react-redux';
import { type RootState, selectAppConfig, selectHomeExpandState } from '@/service/selectors';
import { syncHomeExpandState } from '@/service/state/commonUI';
import { ws } from '@/ui/kit/units';
import { getSectionOrder } from './sectionOrder';
import type { CategoryName } from './sections/ContestTabSection';
import { OPEN_HEADER_HEIGHT } from './sections/sizes';

type Body = { expandState: boolean; bodyHeight: number };

/** Owns the order of the lobby's sections, their expanded state and scrolling to them. */
export function useSections() {
  const { getState, dispatch } = useStore<RootState>();
  // The order is read once, on mount, so a late config can't move sections under the user's finger.
  const [order] = useState(() =>
    getSectionOrder(selectAppConfig(getState())?.uiLayout?.sportsOrder?.homePage),
  );
  const scroll = useRef<ScrollView>(null);
  const topHeight = useRef(0);
  const bodies = useRef<Body[]>([]);

  /** Expanding a section collapses the others. The state is persisted on the device. */
  const updateExpandState = useCallback(
    (category: CategoryName, expand: boolean) => {
      const before = Object.entries(selectHomeExpandState(getState()) ?? {});
      const others = before.map(([key, isOpen]) => [key, isOpen && !expand]);
      dispatch(syncHomeExpandState({ ...Object.fromEntries(others), [category]: expand }));
    },
    [getState, dispatch],
  );

  const updateBodyHeightArray = useCallback(
    (index: number, expandState: boolean, bodyHeight: number) => {
      bodies.current[index] = { expandState, bodyHeight };
    },
    [],
  );

  const calculateOffset = useCallback((index: number, expand: boolean) => {
    if (!expand) return;
    const above = bodies.current
      .slice(0, index)
      .reduce(
        (sum, body) => sum + OPEN_HEADER_HEIGHT + (body.expandState ? body.bodyHeight : 0),
        0,
      );
    scroll.current?.scrollTo({ y: Math.round(topHeight.current + above - ws(80)), animated: true });
  }, []);

  return {
    order,
    scroll,
    measureTop: (height: number) => {
      topHeight.current = height;
    },
    handlers: { updateExpandState, updateBodyHeightArray, calculateOffset },
  };
}
