import { useEffect, useRef, useState } from 'react';
import { Image, ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IsAndroid, IsSmallPhone, width } from '@/foundation/constants';
import type { ContestTagDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ws } from '@/ui/kit/contest/units';
import { colors, fonts } from '@/ui/kit/theme';

type Props = {
  tags: readonly ContestTagDto[];
  index: number;
  /** Also told of a press on the tab that is open. */
  onPress: (index: number) => void;
};

const LONG_NAME = IsSmallPhone ? 5 : 6;

/** A long name makes its tab wide enough for all of its characters. */
const widthOf = ({ name = '' }: ContestTagDto) =>
  name.length > LONG_NAME ? ws(36 * name.length) : ws(176);
const frameOf = (tag: ContestTagDto) => widthOf(tag) + (IsAndroid ? ws(20) : 0);

/** The tags of a league as tabs over its contests. */
export function ContestTabBar({ tags, index, onPress }: Props) {
  const bar = useRef<ScrollView>(null);
  const left = tags.slice(0, index).reduce((sum, tag) => sum + frameOf(tag) + GAP, 0);
  const middle = left + frameOf(tags[index] ?? {}) / 2;
  useEffect(() => {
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
      {tags.map((tag, place) => {
        const isActive = place === index;
        return (
          <Touchable
            key={tag.id}
            role="tab"
            aria-label={tag.name}
            aria-selected={isActive}
            style={[CarouselTabStyles.frame, { width: frameOf(tag) }]}
            onPress={() => onPress(place)}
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
 * The tag's own picture, or its icon or name on the picture that all others share. The name also
 * stands in for a picture that doesn't come.
 */
function Tab({ tag }: { tag: ContestTagDto }) {
  const { name, iconUrl, backgroundUrl, backgroundColor } = tag;
  const [isBroken, setIsBroken] = useState(false);
  const giveUp = () => setIsBroken(true);
  const style = [CarouselTabStyles.tab, { width: widthOf(tag), backgroundColor }];
  if (backgroundUrl && !isBroken) {
    return <Image source={{ uri: backgroundUrl }} style={style} onError={giveUp} />;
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
          onError={giveUp}
        />
      ) : (
        <Text numberOfLines={1} style={CarouselTabStyles.name}>
          {name}
        </Text>
      )}
    </ImageBackground>
  );
}

const GAP = ws(16);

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
  // The picture has a clear edge, which would make it smaller than the tags' own.
  ground: { width: '105%', height: '107%', left: '-2.5%', top: '-3.5%' },
  icon: { width: '84%', height: '84%' },
  name: { ...fonts.semibold, fontSize: 13, color: colors.dark.text },
  underline: { width: '70%', height: 2, marginBottom: ws(4), borderRadius: 1 },
  active: { backgroundColor: colors.action },
});
