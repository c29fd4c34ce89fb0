import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';

/** The lottery's own theme: dark blue pages, yellow prizes, red scores. */
export const lottoColors = {
  ground: '#091547',
  bar: '#132a85',
  band: 'rgba(0,0,0,0.3)',
  darkBand: 'rgba(0,0,0,0.5)',
  line: 'rgba(255,255,255,0.2)',
  text: colors.dark.text,
  quiet: '#acaec3',
  yellow: '#ffed29',
  digits: '#fe2121',
  score: colors.hues.scarlet,
  entry: '#ff2b47',
  blue: colors.hues.azure,
} as const;

/** The colours of the light pages: the history and the user's lineups. */
export const lightColors = {
  ground: '#F5F6F9',
  row: colors.light.card,
  line: colors.light.line,
  divider: '#e4e5eb',
  text: colors.greys.ink,
  strong: colors.black,
  quiet: '#999999',
  chevron: '#93969b',
} as const;

export const lottoText = StyleSheet.create({
  small: { ...fonts.regular, fontSize: 12, lineHeight: 18, color: lottoColors.text },
  body: { ...fonts.regular, fontSize: 14, lineHeight: 20, color: lottoColors.text },
  bold: { ...fonts.semibold, fontSize: 16, lineHeight: 24, color: lottoColors.text },
  heading: { ...fonts.medium, fontSize: 16, lineHeight: 24, color: lottoColors.yellow },
  prize: { ...fonts.numberBold, fontSize: 24, color: lottoColors.yellow },
});
