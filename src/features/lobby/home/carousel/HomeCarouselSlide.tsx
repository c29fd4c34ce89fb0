import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { colors, radius, space, text } from '@/ui/kit/theme';
import type { PreparedItem } from './createCarouselItems';

type Props = {
  item: PreparedItem;
  itemWidth: number;
  itemHeight: number;
  onPress?: (item: PreparedItem) => void;
};

/** One banner. The title lies under the image, so it shows until the image has loaded. */
export const HomeCarouselSlide = memo(function HomeCarouselSlide(props: Props) {
  const { item, itemWidth, itemHeight, onPress } = props;
  return (
    <Pressable
      role="link"
      aria-label={item.title}
      disabled={!item.onPressHandler}
      style={[styles.slide, { width: itemWidth, height: itemHeight }]}
      onPress={() => onPress?.(item)}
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
