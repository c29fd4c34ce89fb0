import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

export const rowStyles = StyleSheet.create({
  quiet: { ...fonts.regular, fontSize: onPhone(10, 11), lineHeight: 16, color: colors.dark.quiet },
  rank: { ...fonts.numberBold, color: colors.dark.text },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
