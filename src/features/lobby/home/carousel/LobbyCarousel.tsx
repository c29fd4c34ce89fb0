import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarouselProps } from './carouselProps';
import { HomeCarouselSlide } from './HomeCarouselSlide';

const HomeCarousel = lazy(() => import('./HomeCarousel').then(m => ({ default: m.HomeCarousel })));

/** What makes the banners move is heavy. The lobby opens first. */
const LATER_MS = 1000;

/** The carousel, drawn standing still until it can move. */
export function LobbyCarousel(props: CarouselProps) {
  const [canMove, setCanMove] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setCanMove(true), LATER_MS);
    return () => clearTimeout(timer);
  }, []);
  const still = <StillCarousel {...props} />;
  if (!canMove) return still;
  return (
    <Suspense fallback={still}>
      <HomeCarousel {...props} />
    </Suspense>
  );
}

/** The slide in the middle and its two neighbours, where the carousel will have them. */
function StillCarousel(props: CarouselProps) {
  const { items, sliderWidth, sliderHeight, itemWidth, itemHeight, onItemPress } = props;
  const middle = Math.min(1, items.length - 1);
  const places = items.length > 1 ? [-1, 0, 1] : [0];
  return (
    <View style={[styles.slider, props.style, { width: sliderWidth, height: sliderHeight }]}>
      {places.map(place => (
        <View
          key={place}
          style={[
            styles.place,
            { left: (sliderWidth - itemWidth) / 2 + place * itemWidth },
            place !== 0 && {
              opacity: props.inactiveSlideOpacity,
              transform: [{ scale: props.inactiveSlideScale ?? 1 }],
            },
          ]}
        >
          <HomeCarouselSlide
            item={items[(middle + place + items.length) % items.length]}
            itemWidth={itemWidth}
            itemHeight={itemHeight}
            onPress={onItemPress}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { overflow: 'hidden', backgroundColor: '#000000' },
  place: { position: 'absolute', top: 0 },
});
