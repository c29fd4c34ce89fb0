import { StyleSheet, Text, type TextProps } from 'react-native';

/** Families to draw with another one. None needs it today. */
const substitutes: Readonly<Record<string, string | undefined>> = {};

/** A text in the kit's base style, with its face replaced where the table says so. */
export function ZxText({ style, ...rest }: TextProps) {
  const { fontFamily } = StyleSheet.flatten(style) ?? {};
  const substitute = fontFamily && substitutes[fontFamily];
  return <Text {...rest} style={substitute ? [style, { fontFamily: substitute }] : style} />;
}
