import { useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import type { EmojiSet } from '@/foundation/records';
import { useGlide } from '@/ui/kit/hooks/useGlide';
import { colors, hidden } from '@/ui/kit/theme';
import { EmojiCategoryTabBar } from './EmojiCategoryTabBar';
import { EmojiPageDotTabBar } from './EmojiPageDotTabBar';
import { EmojiPager } from './EmojiPager';
import { categoriesOf, type Emoji, pagesOf } from './emojiPages';

type Props = {
  emojis: EmojiSet;
  show?: boolean;
  height?: number;
  rows?: number;
  columns?: number;
  onEmojiPress?: (emoji: Emoji) => void;
};

const SLIDE_MS = 300;
/** The combined height of the page dots and the category bar. */
const BARS_HEIGHT = 100;

/** The panel of picture emojis that slides open under the chat. */
export function EmojiPicker(props: Props) {
  const { emojis, show = true, height = 250, rows = 2, columns = 4 } = props;
  const shownHeight = useGlide(show ? height : 0, SLIDE_MS);
  const categories = useMemo(() => categoriesOf(emojis), [emojis]);
  const pages = useMemo(() => pagesOf(categories, rows * columns), [categories, rows, columns]);
  const [pageKey, setPageKey] = useState<string>();
  // No picture is fetched until the panel is first opened.
  const [wasShown, setWasShown] = useState(show);
  if (show && !wasShown) setWasShown(true);

  const page = pages.find(({ key }) => key === pageKey) ?? pages[0];
  if (!page || !wasShown) return null;
  const ofCategory = pages.filter(({ category }) => category === page.category);
  // On Android a swipe stays within the category.
  const swipeable = IsAndroid ? ofCategory : pages;

  return (
    <Animated.View aria-hidden={!show} style={[styles.window, { height: shownHeight }]}>
      <View style={[styles.panel, { height }, !show && hidden]}>
        <EmojiPager
          key={swipeable[0].key}
          pages={swipeable}
          index={swipeable.indexOf(page)}
          columns={columns}
          cellHeight={(height - BARS_HEIGHT) / rows}
          onPageChange={setPageKey}
          onEmojiPress={props.onEmojiPress}
        />
        <EmojiPageDotTabBar
          tabs={ofCategory.map(({ key }) => key)}
          activeTab={ofCategory.indexOf(page)}
          goToPage={index => setPageKey(ofCategory[index].key)}
        />
        {show ? (
          <EmojiCategoryTabBar
            tabs={categories.map(([first]) => first.image)}
            activeTab={page.category}
            goToPage={index => setPageKey(pages.find(({ category }) => category === index)?.key)}
          />
        ) : (
          <View style={styles.noBar} />
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  noBar: { height: BARS_HEIGHT / 2 },
  window: { overflow: 'hidden' },
  panel: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.light.line },
});
