/*
 * Draws one tab per tag and keeps the active one near the middle of the screen. Tab widths are
 * calculated from the tag names instead of being measured, and the same numbers feed both the
 * layout and the scroll offset, so the two must change together. The owner holds the active index;
 * a tab only remembers whether one of its images failed to load.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IsAndroid, IsSmallPhone, width } from '@/foundation/constants';
import type { ContestTagDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = {
  tags: readonly ContestTagDto[];
  /**
   * The active tab's position in `tags`, not a tag id.
   */
  index: number;
  /** Also called for a press on the active tab. */
  onPress: (index: number) => void;
};

/**
 * The longest name that keeps the standard width. With a limit of 6, a name of six characters gets
 * ws(176) and one of seven gets ws(36 * 7) = ws(252).
 */
const LONG_NAME = IsSmallPhone ? 5 : 6;

/** A tab with a long name widens to fit it. */
const widthOf = ({ name = '' }: ContestTagDto) =>
  name.length > LONG_NAME ? ws(36 * name.length) : ws(176);
/**
 * The space a tab takes up in the row, which on Android is ws(20) wider than the picture inside
 * it.
 */
const frameOf = (tag: ContestTagDto) => widthOf(tag) + (IsAndroid ? ws(20) : 0);

/** The horizontally scrolling tabs above a league's contests, one for each tag. */
export function ContestTabBar({ tags, index, onPress }: Props) {
  const bar = useRef<ScrollView>(null);
  // Sums the frames and gaps before the active tab. For index 2 that is the frames of tabs 0 and 1
  // plus two gaps.
  const left = tags.slice(0, index).reduce((sum, tag) => sum + frameOf(tag) + GAP, 0);
  // If `index` has no tag, for example while `tags` is empty, the empty object counts as a tab of
  // standard width.
  const middle = left + frameOf(tags[index] ?? {}) / 2;
  // Depends on `middle` alone, so a re-render that leaves the active tab in place does not undo
  // the user's own scrolling.
  useEffect(() => {
    // Puts the tab's middle at half the window width. With a width of 400, a middle of 500 scrolls
    // to 300, while a middle of 150 would give -50 and is held at 0.
    bar.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated: true });
  }, [middle]);
  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={CarouselTabStyles.bar}
      contentContainerStyle={CarouselTabStyles.tabs}
    >
      {tags.map((tag, tabIndex) => {
        const isActive = tabIndex === index;
        return (
          <Touchable
            key={tag.id}
            role="tab"
            aria-label={tag.name}
            aria-selected={isActive}
            style={[CarouselTabStyles.frame, { width: frameOf(tag) }]}
            onPress={() => onPress(tabIndex)}
          >
            <Tab tag={tag} />
            <View style={[CarouselTabStyles.underline, isActive && CarouselTabStyles.active]} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Renders the tag's own image, else its icon or name on the default background. The name is also
 * the fallback when an image fails to load.
 */
function Tab({ tag }: { tag: ContestTagDto }) {
  const { name, iconUrl, backgroundUrl, backgroundColor } = tag;
  // One flag serves both images, so a background that fails to load also skips the icon and goes
  // straight to the name.
  const [isBroken, setIsBroken] = useState(false);
  const markBroken = () => setIsBroken(true);
  const style = [CarouselTabStyles.tab, { width: widthOf(tag), backgroundColor }];
  if (backgroundUrl && !isBroken) {
    return <Image source={{ uri: backgroundUrl }} style={style} onError={markBroken} />;
  }
  return (
    <ImageBackground
      source={require('@/assets/lobby/contest-tab-bg.png')}
      style={style}
      imageStyle={CarouselTabStyles.ground}
    >
      {iconUrl && !isBroken ? (
        <Image
          source={{ uri: iconUrl }}
          resizeMode="contain"
          style={CarouselTabStyles.icon}
          onError={markBroken}
        />
      ) : (
        <Text numberOfLines={1} style={CarouselTabStyles.name}>
          {name}
        </Text>
      )}
    </ImageBackground>
  );
}

/**
 * Used by the row's style and by the offset sum above, which keeps the calculated position in line
 * with the layout.
 */
const GAP = ws(16);

/**
 * Every tab reserves the height of its underline and only the active one colours it, so changing
 * tabs shifts nothing.
 */
export const CarouselTabStyles = StyleSheet.create({
  bar: { flexGrow: 0, height: ws(148), backgroundColor: colors.light.ground },
  tabs: { columnGap: GAP, paddingHorizontal: ws(20) },
  frame: { height: ws(148), alignItems: 'center', justifyContent: 'space-between' },
  tab: {
    height: ws(128),
    marginTop: ws(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  // The default image has a transparent edge; oversizing it matches the tags' own images.
  ground: { width: '105%', height: '107%', left: '-2.5%', top: '-3.5%' },
  icon: { width: '84%', height: '84%' },
  name: { ...fonts.semibold, fontSize: 13, color: colors.dark.text },
  underline: { width: '70%', height: 2, marginBottom: ws(4), borderRadius: 1 },
  active: { backgroundColor: colors.action },
});
