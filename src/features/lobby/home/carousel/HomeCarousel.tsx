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
  /** What slides look like while they aren't in the middle. */
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  /** Nobody is looking: the row stands still. */
  isPaused?: boolean;
  onItemPress?: (item: PreparedItem) => void;
};

export const slideKeyExtractor = (item: PreparedItem, index: number) => `${index}-${item.imageUrl}`;

/** The banners in an endless row that moves on by itself. Another number of them starts it anew. */
export function HomeCarousel(props: Props) {
  const { items, sliderWidth, sliderHeight, itemWidth, itemHeight } = props;
  const { inactiveSlideScale = 0.9, inactiveSlideOpacity = 0.6 } = props;
  const { list, offset, places, start, hasMoved, onScroll } = useEndlessRow(
    items.length,
    itemWidth,
    props.isPaused === true,
  );
  const looks = useMemo(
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

  // The lobby comes sooner with only the slides that are seen at first.
  const isDrawn = (place: number) => hasMoved || Math.abs(place - start) <= 1;

  return (
    <View style={[styles.slider, props.style, { width: sliderWidth, height: sliderHeight }]}>
      <Animated.ScrollView
        ref={list}
        horizontal
        scrollEnabled={items.length > 1}
        showsHorizontalScrollIndicator={false}
        snapToInterval={itemWidth}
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
            style={[snapping.slide, { width: itemWidth }, looks[place]]}
          >
            {isDrawn(place) ? (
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

/** Browsers don't know the interval. */
const snapping = (
  Platform.OS === 'web'
    ? {
        row: { scrollSnapType: 'x mandatory' },
        slide: { scrollSnapAlign: 'center', scrollSnapStop: 'always' },
      }
    : {}
) as { row?: ViewStyle; slide?: ViewStyle };
