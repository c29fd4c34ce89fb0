import { StyleSheet, Text, type TextProps } from 'react-native';
import glyphs from './iconGlyphs.json';

type Props = TextProps & { name: keyof typeof glyphs; size: number; color?: string };

/**
 * A glyph of the Font Awesome set, by name, size and colour. The app ships only the glyphs listed
 * in `art/iconNames.ts`: add a missing name there.
 */
export function Icon({ name, size, color, style, ...rest }: Props) {
  return (
    <Text
      allowFontScaling={false}
      {...rest}
      style={[{ fontSize: size, color }, style, styles.glyph]}
    >
      {String.fromCodePoint(glyphs[name])}
    </Text>
  );
}

const styles = StyleSheet.create({
  glyph: { fontFamily: 'Icons', fontWeight: 'normal', fontStyle: 'normal' },
});
