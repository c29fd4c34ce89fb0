import { memo, useRef } from 'react';
import { type GestureResponderEvent, Image, Pressable, StyleSheet, Text } from 'react-native';
import { colors, radius, space, text } from '@/ui/kit/theme';
import type { PreparedItem } from './createCarouselItems';

type Props = {
  item: PreparedItem;
  itemWidth: number;
  itemHeight: number;
  onPress?: (item: PreparedItem) => void;
};

/** A finger that moves further than this is swiping. In browsers that would press as well. */
const STILL_WITHIN = 10;

/** One banner. Its title shows for as long as there is no picture. */
export const HomeCarouselSlide = memo(function HomeCarouselSlide(props: Props) {
  const { item, itemWidth, itemHeight, onPress } = props;
  const start = useRef(0);
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    const moved = Math.abs((nativeEvent?.pageX ?? start.current) - start.current);
    if (moved <= STILL_WITHIN) onPress?.(item);
  };
  return (
    <Pressable
      role="link"
      aria-label={item.title}
      disabled={!item.onPressHandler}
      style={[styles.slide, { width: itemWidth, height: itemHeight }]}
      onPressIn={({ nativeEvent }) => {
        start.current = nativeEvent?.pageX ?? 0;
      }}
      onPress={press}
    >
      <Text numberOfLines={2} style={styles.title}>
        {item.title}
      </Text>
      {item.imageUrl ? (
        <Image source={{ uri: item.imageUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  slide: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.s,
    backgroundColor: colors.dark.card,
  },
  title: { ...text.heading, padding: space.l, textAlign: 'center', color: colors.dark.quiet },
});
