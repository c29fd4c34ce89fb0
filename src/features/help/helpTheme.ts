import { StyleSheet } from 'react-native';
import { heightScale } from '@/foundation/constants';
import { colors } from '@/ui/kit/theme';

export const helpColors = {
  ground: colors.grounds.settings,
  line: '#ececf2',
  note: '#8e8e8e',
  /** The gold of the icons, darkened so that whole sentences can be read on white. */
  goldText: '#C28400',
} as const;

export const helpStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: helpColors.ground },
  menu: { paddingTop: 25 * heightScale, paddingBottom: 50 * heightScale },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.prize },
  tinted: { tintColor: colors.prize },
});
