import { StyleSheet } from 'react-native';
import { colors, fonts } from '../../theme';
import { onPhone } from '../../units';

/** The colour of secondary text on dark cards. */
export const darkThemeTextColor = colors.greys.onDark;

/** Styles shared by the labels in a card's lower strip. */
export const labels = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { ...fonts.regular, fontSize: 12, color: colors.light.text },
  quiet: { color: '#bbbbbb' },
  strong: { ...fonts.semibold, fontSize: onPhone(11, 12) },
  figures: { ...fonts.number, fontSize: 14 },
});

export const iconSide = (scale?: number) => (scale ? onPhone(14, 16) * scale : onPhone(14, 16));

export const scaled = (scale?: number) => (scale ? { fontSize: 12 * scale } : null);
