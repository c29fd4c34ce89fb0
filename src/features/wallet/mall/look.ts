import { StyleSheet } from 'react-native';
import { colors } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';

/** The mall's own colours. Its main action is green, where the rest of the app's is blue. */
export const mallColors = {
  action: colors.good,
  body: colors.greys.body,
  note: '#767989',
  faint: '#b0b9c3',
  bullet: '#dedfe1',
  line: colors.lines.form,
  outline: '#e6e9ec',
  chip: '#e9eaef',
  box: '#f8f8f8',
  homeGround: 'rgb(230,233,236)',
  confirmGround: colors.grounds.rules,
  offer: '#d01231',
  invalid: '#D42B46',
  failed: colors.hues.gold,
} as const;

/** The height of the header above an order's summary. */
export const HEADER_HEIGHT = hs(256);

/** The height of an item's picture divided by its width. */
export const PICTURE_RATIO = 123 / 179;

export const viewModelStyles = StyleSheet.create({
  text: { fontSize: 12, lineHeight: 20, letterSpacing: 2, color: mallColors.body },
  bold: { fontWeight: 'bold' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
