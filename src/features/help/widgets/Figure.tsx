/*
 * Lays out one picture of a help page, scaled to the room it has. The wrapper gets its size from
 * the picture's measures, and the image fills the wrapper.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, radius, text } from '@/ui/kit/theme';
import type { Picture } from '../content/blocks';

/**
 * `width` caps the size and, with `height`, sets the ratio: a 600 by 300 picture with 300 of room
 * is drawn 300 by 150. A missing step, or 0, shows no badge.
 */
type Props = { picture: Picture; step?: number };

/** A picture no wider than the card, with an optional step number before it. */
export const Figure = ({ picture: { source, label, width, height }, step }: Props) => (
  <View style={styles.figure}>
    {step ? (
      <View style={styles.badge}>
        <Text style={styles.step}>{step}</Text>
      </View>
    ) : null}
    <View style={{ flex: 1, maxWidth: width, aspectRatio: width / height }}>
      <Image accessible aria-label={label} source={source} style={styles.picture} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  figure: { flexDirection: 'row', alignItems: 'center', gap: 13 },
  picture: { width: '100%', height: '100%' },
  badge: {
    width: 23,
    height: 23,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.prize,
  },
  step: { ...text.body, color: colors.onAction },
});
