import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { IsAndroid, width } from '@/foundation/constants';
import { hidden } from '../theme';

type Page = { key: string; render: () => ReactNode };

type Props = {
  pages: readonly Page[];
  index: number;
  onIndexChange: (index: number) => void;
  /** When false, only `index` changes the page. */
  canSwipe?: boolean;
};

/** A little longer than pages take to slide into place. */
const SLIDE_MS = 400;

/** Swipeable pages, without a tab bar. A page mounts when first opened and stays mounted. */
export function TabPages({ pages, index, onIndexChange, canSwipe = !IsAndroid }: Props) {
  const moving = useMoving(index);
  const keys = pages.map(({ key }) => key).join('\n');
  const routes = useMemo(() => keys.split('\n').map(key => ({ key })), [keys]);
  const options = useMemo(
    () =>
      Object.fromEntries(
        routes.map(({ key }, place) => {
          // Hide off-screen pages: a browser would scroll to a focused element in them.
          const isAway = !moving.now && place !== index;
          return [key, { sceneStyle: isAway ? hidden : undefined }];
        }),
      ),
    [routes, index, moving.now],
  );
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={onIndexChange}
      renderScene={({ route }) => pages.find(({ key }) => key === route.key)?.render()}
      renderTabBar={noBar}
      swipeEnabled={canSwipe}
      onSwipeStart={moving.begin}
      onSwipeEnd={moving.end}
      options={options}
      initialLayout={layout}
      style={styles.pages}
    />
  );
}

/** Whether more than one page is visible: during a swipe or a slide. */
function useMoving(index: number) {
  const [isSwiped, setIsSwiped] = useState(false);
  const [arrived, setArrived] = useState(index);
  useEffect(() => {
    const rest = setTimeout(() => setArrived(index), SLIDE_MS);
    return () => clearTimeout(rest);
  }, [index]);
  const begin = useCallback(() => setIsSwiped(true), []);
  const end = useCallback(() => void setTimeout(() => setIsSwiped(false), SLIDE_MS), []);
  return { now: isSwiped || arrived !== index, begin, end };
}

const noBar = () => null;
const layout = { width };
const styles = StyleSheet.create({
  // A browser scrolls a box with hidden overflow towards whatever gets the focus during a slide.
  pages: { flex: 1, ...(Platform.OS === 'web' && ({ overflow: 'clip' } as object)) },
});
