import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { height, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/Touchable';
import { hidden } from '@/ui/kit/theme';

export type PagerHandle = { goTo(page: number): void };

type Props = {
  /** As many pages as there are, each as large as the window. */
  pages: ReactNode[];
  /** Without swiping only `goTo` turns the pages. */
  canSwipe?: boolean;
  ref?: Ref<PagerHandle>;
};

/** How near to its place, in pages, a page has stopped. */
const ARRIVED = 0.01;

/** Pages side by side, from the first to the last and no further. */
export function Pager({ pages, canSwipe = true, ref }: Props) {
  const scroll = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  const [target, setTarget] = useState(0);
  const goTo = (page: number) => {
    setTarget(page);
    scroll.current?.scrollTo({ x: page * width, animated: true });
  };
  useImperativeHandle(ref, () => ({ goTo }));
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(place);
    if (canSwipe || Math.abs(place - nearest) < ARRIVED) setCurrent(nearest);
  };
  // A browser scrolls to whatever gets the focus, also where nobody may swipe to.
  const isAway = (page: number) => !canSwipe && page !== current && page !== target;
  return (
    <View style={styles.fill}>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        scrollEnabled={canSwipe}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {pages.map((page, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: pages are nothing but their places
            key={index}
            style={[styles.page, isAway(index) && hidden]}
            aria-hidden={index !== current}
          >
            {page}
          </View>
        ))}
      </ScrollView>
      {canSwipe && pages.length > 1 ? (
        <View style={styles.dots} role="tablist">
          {pages.map((_, index) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              key={index}
              role="tab"
              aria-label={`第${index + 1}页`}
              aria-selected={index === current}
              style={styles.touch}
              onPress={() => goTo(index)}
            >
              <View style={[styles.dot, index === current && styles.currentDot]} />
            </Touchable>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { width, height },
  dots: {
    position: 'absolute',
    bottom: 12,
    flexDirection: 'row',
    alignSelf: 'center',
  },
  touch: { width: 22, height: 32, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#292c41' },
  currentDot: { backgroundColor: '#9fd2f3' },
});
