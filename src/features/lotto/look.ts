import { StyleSheet } from 'react-native';
import { fonts } from '@/ui/kit/theme';

/** The lottery's own theme: dark blue pages, yellow prizes, red scores. */
export const lottoColors = {
  ground: '#091547',
  bar: '#132a85',
  band: 'rgba(0,0,0,0.3)',
  darkBand: 'rgba(0,0,0,0.5)',
  line: 'rgba(255,255,255,0.2)',
  text: '#ffffff',
  quiet: '#acaec3',
  yellow: '#ffed29',
  digits: '#fe2121',
  score: '#ff1f1f',
  entry: '#ff2b47',
  blue: '#3585fc',
} as const;

/** The history and the user's lineups stand on a light page. */
export const lightColors = {
  ground: '#F5F6F9',
  row: '#ffffff',
  line: '#dee2eb',
  divider: '#e4e5eb',
  text: '#333333',
  strong: '#000000',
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
