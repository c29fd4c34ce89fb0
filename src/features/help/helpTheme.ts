import { StyleSheet } from 'react-native';
import { colors } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';

export const helpColors = {
  ground: colors.grounds.settings,
  line: '#ececf2',
  note: '#8e8e8e',
  /** The gold of the icons, darkened so that whole sentences can be read on white. */
  goldText: '#C28400',
} as const;

export const helpStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: helpColors.ground },
  menu: { paddingTop: hs(25), paddingBottom: hs(50) },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.prize },
  tinted: { tintColor: colors.prize },
});
