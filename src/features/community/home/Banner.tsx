import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { type BannerItem, BannerPagination, type PaginationLook } from './BannerPagination';

type Props = PaginationLook & {
  items?: readonly BannerItem[];
  bannerWidth: number;
  bannerHeight: number;
  /** The style of the placeholder that is rendered while there are no items. */
  style?: StyleProp<ViewStyle>;
  /** Autoplay wraps from the last page to the first. */
  loop?: boolean;
  autoplay?: boolean;
  /** In seconds. */
  autoplayTimeout?: number;
  scrollEnabled?: boolean;
  showsPagination?: boolean;
  renderPagination?: (index: number, total: number, swiper: ScrollView | null) => ReactNode;
};

/** A carousel of pictures with page dots and a caption. */
export function Banner({ items = [], bannerWidth: width, bannerHeight: height, ...props }: Props) {
  const { loop = true, autoplay, autoplayTimeout = 2.5, showsPagination = true } = props;
  const swiper = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const pages = items[0]?.key ? items.filter(({ key }) => key) : [];
  const next = loop ? (index + 1) % pages.length : Math.min(index + 1, pages.length - 1);
  const isPlaying = autoplay && pages.length > 1 && next !== index;

  useEffect(() => {
    if (!isPlaying) return;
    const turn = () => swiper.current?.scrollTo({ x: next * width, animated: true });
    const timer = setTimeout(turn, autoplayTimeout * 1000);
    return () => clearTimeout(timer);
  }, [isPlaying, next, width, autoplayTimeout]);

  const size = { width, height };
  if (!pages.length) return <View style={[size, props.style]} />;
  const renderPagination = () =>
    props.renderPagination ? (
      props.renderPagination(index, pages.length, swiper.current)
    ) : (
      <BannerPagination {...props} pages={pages} index={index} />
    );
  return (
    <View style={size}>
      <ScrollView
        ref={swiper}
        horizontal
        pagingEnabled
        scrollEnabled={props.scrollEnabled}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={event => setIndex(Math.round(event.nativeEvent.contentOffset.x / width))}
      >
        {pages.map(({ key, imageUrl, textLabel, onPressHandler }) => (
          <Touchable
            key={key}
            aria-label={textLabel}
            disabled={!onPressHandler}
            onPress={onPressHandler}
          >
            <Image source={{ uri: imageUrl }} style={size} />
          </Touchable>
        ))}
      </ScrollView>
      {showsPagination ? renderPagination() : null}
    </View>
  );
}
