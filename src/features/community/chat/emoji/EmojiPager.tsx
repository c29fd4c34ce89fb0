import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import type { Emoji, EmojiPage } from './emojiPages';

type Props = {
  pages: EmojiPage[];
  index: number;
  columns: number;
  cellHeight: number;
  /** Called with the key of the page that a swipe has brought into view. */
  onPageChange: (key: string) => void;
  onEmojiPress?: (emoji: Emoji) => void;
};

const EDGE = 2;
const CELL_PADDING = 10;

/** A horizontal pager of emoji grids. */
export function EmojiPager({ pages, index, columns, cellHeight, ...props }: Props) {
  const scroller = useRef<ScrollView>(null);
  const inView = useRef(0);
  useEffect(() => {
    if (index === inView.current) return;
    inView.current = index;
    scroller.current?.scrollTo({ x: index * width, animated: false });
  }, [index]);

  function followSwipe(offset: number) {
    const nearest = Math.round(offset / width);
    if (nearest === inView.current || !pages[nearest]) return;
    inView.current = nearest;
    props.onPageChange(pages[nearest].key);
  }

  // The width is rounded down, because an extra fraction would wrap the last cell of a row.
  const cell = { width: Math.floor((width - 2 * EDGE) / columns), height: cellHeight };
  const picture = { width: cell.width - CELL_PADDING, height: cellHeight - CELL_PADDING };
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      style={styles.pager}
      onScroll={event => followSwipe(event.nativeEvent.contentOffset.x)}
    >
      {pages.map(({ key, emojis }, at) => (
        <View key={key} aria-hidden={at !== index} style={styles.page}>
          {emojis.map((emoji, place) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: a set may hold one picture twice
              key={place}
              aria-label={`发送表情${place + 1}`}
              tabIndex={at === index ? 0 : -1}
              style={[styles.cell, cell]}
              onPress={() => props.onEmojiPress?.(emoji)}
            >
              <NetworkImage
                url={emoji.image}
                targetHeight={picture.height}
                showIndicator
                resizeMode="contain"
                resizeMethod="resize"
                style={picture}
              />
            </Touchable>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { width, flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: EDGE },
  cell: { alignItems: 'center', justifyContent: 'center' },
});
