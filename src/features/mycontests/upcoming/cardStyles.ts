import { StyleSheet } from 'react-native';
import { colors, radius, TOUCH_TARGET } from '@/ui/kit/theme';

/** The card styles that lineup groups and contest groups share. */
export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: 5,
    marginBottom: 8,
    borderRadius: radius.m,
    backgroundColor: colors.dark.card,
    overflow: 'hidden',
  },
  buttons: { width: TOUCH_TARGET, justifyContent: 'space-between' },
  unfolded: { paddingBottom: 8 },
});
