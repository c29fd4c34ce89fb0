import { StyleSheet } from 'react-native';
import { colors, fonts } from '../../theme';
import { onPhone } from '../units';

/** Quiet text on dark cards. */
export const darkThemeTextColor = colors.greys.onDark;

/** What the labels in the lower strip of a card have in common. */
export const labels = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { ...fonts.regular, fontSize: 12, color: colors.light.text },
  quiet: { color: '#bbbbbb' },
  strong: { ...fonts.semibold, fontSize: onPhone(11, 12) },
  figures: { ...fonts.number, fontSize: 14 },
});

export const iconSide = (scale?: number) => (scale ? onPhone(14, 16) * scale : onPhone(14, 16));

export const scaled = (scale?: number) => (scale ? { fontSize: 12 * scale } : null);
