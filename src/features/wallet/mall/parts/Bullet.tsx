import { StyleSheet, View } from 'react-native';
import { radius } from '@/ui/kit/theme';

export const BULLET_WIDTH = 13;

/** A dot before a line of text. It is a view because "·" is full-width in Chinese fonts. */
export function Bullet({ color }: { color: string }) {
  return <View style={[styles.dot, { backgroundColor: color }]} />;
}

const SIZE = 4;

const styles = StyleSheet.create({
  dot: {
    width: SIZE,
    height: SIZE,
    marginTop: 8,
    marginRight: BULLET_WIDTH - SIZE,
    borderRadius: radius.round,
  },
});
