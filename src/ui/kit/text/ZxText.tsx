import { StyleSheet, Text, type TextProps } from 'react-native';

/** Font families to replace with another. Currently none. */
const substitutes: Readonly<Record<string, string | undefined>> = {};

/** A `Text` whose font family is replaced if `substitutes` lists it. */
export function ZxText({ style, ...rest }: TextProps) {
  const { fontFamily } = StyleSheet.flatten(style) ?? {};
  const substitute = fontFamily && substitutes[fontFamily];
  return <Text {...rest} style={substitute ? [style, { fontFamily: substitute }] : style} />;
}
