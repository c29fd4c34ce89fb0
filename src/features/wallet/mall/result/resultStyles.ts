import { StyleSheet } from 'react-native';
import { colors, TOUCH_TARGET } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';
import { mallColors } from '../look';

export const resultStyles = StyleSheet.create({
  hint: {
    fontSize: 14,
    lineHeight: 22,
    letterSpacing: 3,
    textAlign: 'center',
    color: mallColors.note,
  },
  green: { color: mallColors.action },
  label: { fontSize: 15, textAlign: 'center', color: mallColors.body },
  note: { fontSize: 13, textAlign: 'center', color: mallColors.note },
  chip: { minHeight: Math.max(hs(76), TOUCH_TARGET), justifyContent: 'center' },
  code: { fontSize: 15, fontWeight: 'bold', color: colors.light.text },
});
