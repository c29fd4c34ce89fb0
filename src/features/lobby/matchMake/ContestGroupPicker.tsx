import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { GamesGroupingDto } from '@/foundation/records';
import { board } from '@/ui/icons/contests';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, radius, space, text, touchSlop } from '@/ui/kit/theme';
import { Heading } from './Heading';
import { SLATE_HEIGHT, SlateCard } from './SlateCard';

type Props = {
  slates?: readonly GamesGroupingDto[];
  /** False while the slates are loading or have failed to load. */
  hasReply: boolean;
  selected?: GamesGroupingDto;
  /** The number of slots in a lineup for the selected slate. */
  lineupSize?: number;
  onSelectItem: (slate: GamesGroupingDto) => void;
};

/** The strip of slates to choose from. */
export function ContestGroupPicker({ slates, hasReply, selected, ...props }: Props) {
  const strip = useRef<ScrollView>(null);
  const starts = useRef(new Map<number, number>()).current;
  const offset = useRef(0);
  const [isAtEnd, setIsAtEnd] = useState(false);
  const shown = slates?.filter(({ games }) => games?.length);

  // A card with many games can be wider than the screen, so the arrow scrolls to the next card.
  const scrollToNext = () => {
    const ahead = [...starts.values()].filter(x => x - space.l > offset.current + 1);
    if (ahead.length) strip.current?.scrollTo({ x: Math.min(...ahead) - space.l });
    else strip.current?.scrollToEnd();
  };

  return (
    <View style={styles.picker}>
      <Heading
        ground="dark"
        title="选择场次"
        note={props.lineupSize ? `${props.lineupSize}人赛` : undefined}
      />
      {shown ? (
        <View style={styles.strip}>
          <ScrollView
            ref={strip}
            horizontal
            role="radiogroup"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cards}
            scrollEventThrottle={50}
            onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
              offset.current = contentOffset.x;
              setIsAtEnd(contentOffset.x + layoutMeasurement.width >= contentSize.width - space.l);
            }}
          >
            {shown.map(slate => (
              <SlateCard
                key={slate.gamesGroupingId}
                slate={slate}
                isSelected={slate === selected}
                onPress={() => props.onSelectItem(slate)}
                onLayout={event => starts.set(slate.gamesGroupingId, event.nativeEvent.layout.x)}
              />
            ))}
          </ScrollView>
          {shown.length > 1 && !isAtEnd ? (
            <Touchable
              aria-label="更多场次"
              hitSlop={touchSlop(ARROW_SIZE)}
              style={styles.more}
              onPress={scrollToNext}
            >
              <Image source={icons['arrow-gray']} resizeMode="contain" style={styles.arrow} />
            </Touchable>
          ) : null}
        </View>
      ) : (
        <View style={styles.none}>
          {board(colors.dark.text)}
          {hasReply ? <Text style={styles.noneText}>暂无场次</Text> : null}
        </View>
      )}
    </View>
  );
}

const ARROW_SIZE = 30;

const styles = StyleSheet.create({
  picker: { flexGrow: 1, justifyContent: 'space-evenly', paddingVertical: space.s },
  strip: { height: SLATE_HEIGHT + 2 * space.s, justifyContent: 'center' },
  cards: { flexGrow: 1, justifyContent: 'center', gap: space.m, paddingHorizontal: space.l },
  more: {
    position: 'absolute',
    right: space.xs,
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.veil,
  },
  arrow: { width: 14, height: 14, tintColor: colors.dark.text },
  none: {
    height: SLATE_HEIGHT,
    marginVertical: space.s,
    marginHorizontal: space.l,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderRadius: radius.m,
    backgroundColor: colors.veil,
  },
  noneText: { ...text.body, color: colors.dark.text },
});
