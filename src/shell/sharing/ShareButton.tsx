/*
 * Draws one button of the share sheet: a coloured rounded square with a glyph or picture, an
 * optional new tag over its corner, and a label below. The caller supplies the colours, label and
 * press handler, and the button keeps no state. Its sizes are fixed when the module loads.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { IsSmallPhone, width } from '@/foundation/constants';
import { HomeIcons } from '@/ui/icons/home';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts, radius, space } from '@/ui/kit/theme';

type Props = {
  label: string;
  color: string;
  textColor: string;
  /** A glyph of the icon font, or else a picture. */
  glyph?: 'wechat' | 'qq' | 'weibo';
  picture?: ImageSourcePropType;
  /**
   * Tints the whole picture in one colour. If undefined, the picture keeps its own colours.
   */
  pictureColor?: string;
  isNew?: boolean;
  onPress: () => void;
};

/** One target of the share sheet, a quarter of a row wide. */
export function ShareButton(props: Props) {
  const { label, glyph, picture, pictureColor: tintColor } = props;
  let drawing: ReactNode = null;
  // The glyph wins if both are given. With neither, the square stays empty.
  if (glyph) drawing = <Icon name={glyph} size={SIDE * 0.55} color={colors.dark.text} />;
  else if (picture) {
    drawing = (
      <Image source={picture} resizeMode="contain" style={[styles.picture, { tintColor }]} />
    );
  }
  return (
    <Touchable style={styles.place} onPress={props.onPress} aria-label={label}>
      <View style={[styles.square, { backgroundColor: props.color }]}>
        {drawing}
        {props.isNew ? <View style={styles.new}>{HomeIcons.newTag()}</View> : null}
      </View>
      <Text numberOfLines={1} style={[styles.label, { color: props.textColor }]}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The drawing takes 55% of this: 28.6 of 52, or 25.3 of 46.
 */
const SIDE = IsSmallPhone ? 46 : 52;

/**
 * Four places fill a row exactly, provided that the parent pads each side by `space.s`, as the
 * sheet's grid does.
 */
const styles = StyleSheet.create({
  place: { width: (width - 2 * space.s) / 4, alignItems: 'center', paddingVertical: space.s },
  square: {
    width: SIDE,
    height: SIDE,
    borderRadius: radius.l,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: SIDE * 0.55, height: SIDE * 0.55 },
  new: { position: 'absolute', top: -5, right: -14 },
  label: { ...fonts.regular, fontSize: 12, lineHeight: 17, marginTop: 6 },
});
