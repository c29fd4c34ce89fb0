import { useMemo } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/kit/theme';
import type { PreparedItem } from './createCarouselItems';
import { HomeCarouselSlide } from './HomeCarouselSlide';
import { useEndlessRow } from './useEndlessRow';

type Props = {
  items: PreparedItem[];
  sliderWidth: number;
  sliderHeight: number;
  itemWidth: number;
  itemHeight: number;
  style?: StyleProp<ViewStyle>;
  /** Scale and opacity of the slides that aren't centred. */
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  /** Stops the autoplay, e.g. while the screen is covered. */
  isPaused?: boolean;
  onItemPress?: (item: PreparedItem) => void;
};

export const slideKeyExtractor = (item: PreparedItem, index: number) => `${index}-${item.imageUrl}`;

/** A looping banner carousel with autoplay. It restarts when the number of items changes. */
export function HomeCarousel(props: Props) {
  const { items, sliderWidth, sliderHeight, itemWidth, itemHeight } = props;
  const { inactiveSlideScale = 0.9, inactiveSlideOpacity = 0.6 } = props;
  const { list, offset, places, start, hasMoved, onScroll } = useEndlessRow(
    items.length,
    itemWidth,
    props.isPaused === true,
  );
  const slideStyles = useMemo(
    () =>
      places.map((_, index) => {
        const fromCentre = {
          inputRange: [index - 1, index, index + 1].map(place => place * itemWidth),
          extrapolate: 'clamp' as const,
        };
        const between = (inactive: number) =>
          offset.interpolate({ ...fromCentre, outputRange: [inactive, 1, inactive] });
        return {
          opacity: between(inactiveSlideOpacity),
          transform: [{ scale: between(inactiveSlideScale) }],
        };
      }),
    [places, offset, itemWidth, inactiveSlideOpacity, inactiveSlideScale],
  );

  // Android rounds an interval down to whole pixels, which adds up: a swipe would stop beside the
  // later slides, and the row would count as still moving. iOS has no such fault, but with offsets a
  // fast swipe there skips slides.
  const snap = useMemo(
    () =>
      Platform.OS === 'android'
        ? { snapToOffsets: places.map((_, place) => place * itemWidth) }
        : { snapToInterval: itemWidth },
    [places, itemWidth],
  );

  // To speed up start-up, only the three visible slides mount until the first scroll.
  const isMounted = (place: number) => hasMoved || Math.abs(place - start) <= 1;

  return (
    <View style={[styles.slider, props.style, { width: sliderWidth, height: sliderHeight }]}>
      <Animated.ScrollView
        ref={list}
        horizontal
        scrollEnabled={items.length > 1}
        showsHorizontalScrollIndicator={false}
        {...snap}
        disableIntervalMomentum
        decelerationRate="fast"
        contentOffset={{ x: start * itemWidth, y: 0 }}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={snapping.row}
        contentContainerStyle={{ paddingHorizontal: (sliderWidth - itemWidth) / 2 }}
      >
        {places.map(({ index, isClone }, place) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide and its clones are one item
            key={`${place} ${slideKeyExtractor(items[index], index)}`}
            aria-hidden={isClone}
            style={[snapping.slide, { width: itemWidth }, slideStyles[place]]}
          >
            {isMounted(place) ? (
              <HomeCarouselSlide
                item={items[index]}
                itemWidth={itemWidth}
                itemHeight={itemHeight}
                onPress={props.onItemPress}
              />
            ) : null}
          </Animated.View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ slider: { overflow: 'hidden', backgroundColor: colors.black } });

/** Browsers ignore `snapToInterval`, so they snap with CSS. */
const snapping = (
  Platform.OS === 'web'
    ? {
        row: { scrollSnapType: 'x mandatory' },
        slide: { scrollSnapAlign: 'center', scrollSnapStop: 'always' },
      }
    : {}
) as { row?: ViewStyle; slide?: ViewStyle };
