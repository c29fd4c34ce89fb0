import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors, radius, space, text } from '@/ui/kit/theme';

export type BannerItem = {
  /** An item without a key gets no page. */
  key?: string;
  imageUrl?: string;
  onPressHandler?: () => void;
  textLabel?: string;
  textColor?: string;
};

export type PaginationLook = {
  activeDot?: ReactNode;
  dot?: ReactNode;
  bannerTextContainerStyle?: StyleProp<ViewStyle>;
};

type Props = PaginationLook & { pages: readonly BannerItem[]; index: number };

/** The dots and the current page's caption, over the bottom edge of a banner. */
export function BannerPagination({ pages, index, ...look }: Props) {
  const { activeDot = <View style={[styles.dot, styles.active]} /> } = look;
  const { dot = <View style={styles.dot} /> } = look;
  const { textLabel, textColor = colors.dark.text } = pages[index] ?? {};
  return (
    <View pointerEvents="none" style={styles.strip}>
      {pages.length > 1 ? (
        <View style={styles.dots}>
          {pages.map(({ key }, place) => (
            <Fragment key={key}>{place === index ? activeDot : dot}</Fragment>
          ))}
        </View>
      ) : null}
      {textLabel ? (
        <View style={[styles.caption, look.bannerTextContainerStyle]}>
          <Text numberOfLines={1} style={[text.heading, { color: textColor }]}>
            {textLabel}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 55,
    justifyContent: 'flex-end',
  },
  dots: { ...centred, flexDirection: 'row', height: 15 },
  dot: {
    width: 5,
    height: 5,
    marginHorizontal: space.xs,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.54)',
  },
  active: { backgroundColor: colors.hues.azure },
  caption: {
    ...centred,
    height: 40,
    paddingHorizontal: space.l,
    backgroundColor: `${colors.dark.card}D9`,
  },
});
