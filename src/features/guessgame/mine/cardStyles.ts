import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';

/** Styles shared by the upcoming and the completed cards. */
export const cardStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  question: {
    ...fonts.regular,
    marginBottom: ws(10),
    paddingRight: ws(30),
    fontSize: onPhone(11, 12),
    color: colors.dark.text,
  },
});
