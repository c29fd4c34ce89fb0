import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Extrapolation, interpolate } from 'react-native-reanimated';
import Carousel from 'react-native-reanimated-carousel';
import type { CarouselProps } from './carouselProps';
import type { PreparedItem } from './createCarouselItems';
import { HomeCarouselSlide } from './HomeCarouselSlide';

const STEP_MS = 4000;

/** The banners in an endless row that moves on by itself. */
export function HomeCarousel(props: CarouselProps) {
  const { items, sliderWidth, sliderHeight, itemWidth, itemHeight, onItemPress } = props;
  const { inactiveSlideScale = 0.9, inactiveSlideOpacity = 0.6 } = props;
  const isRow = items.length > 1;
  const inset = (sliderWidth - itemWidth) / 2;

  const place = (value: number) => {
    'worklet';
    const fromCentre = Math.abs(value);
    return {
      transform: [
        { translateX: inset + value * itemWidth },
        { scale: interpolate(fromCentre, [0, 1], [1, inactiveSlideScale], Extrapolation.CLAMP) },
      ],
      opacity: interpolate(fromCentre, [0, 1], [1, inactiveSlideOpacity], Extrapolation.CLAMP),
    };
  };

  return (
    <GestureHandlerRootView
      style={[styles.slider, props.style, { width: sliderWidth, height: sliderHeight }]}
    >
      <Carousel<PreparedItem>
        key={items.length}
        data={items}
        width={itemWidth}
        height={itemHeight}
        style={{ width: sliderWidth }}
        defaultIndex={Math.min(1, items.length - 1)}
        loop={isRow}
        enabled={isRow}
        autoPlay={isRow && !props.isPaused}
        autoPlayInterval={STEP_MS}
        maxScrollDistancePerSwipe={itemWidth}
        customAnimation={place}
        onConfigurePanGesture={gesture => {
          // Up and down the finger moves the page.
          gesture.activeOffsetX([-10, 10]);
          gesture.config.touchAction = 'pan-y';
        }}
        renderItem={({ item }) => (
          <HomeCarouselSlide
            item={item}
            itemWidth={itemWidth}
            itemHeight={itemHeight}
            onPress={onItemPress}
          />
        )}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ slider: { overflow: 'hidden', backgroundColor: '#000000' } });
