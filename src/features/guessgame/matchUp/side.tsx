/** Sizes and styles shared by the sides of a match-up. */
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { darkThemeTextColor } from '@/ui/kit/contest/labels/labels';
import { hs, onPhone, ws } from '@/ui/kit/contest/units';
import { colors, fonts } from '@/ui/kit/theme';

export const DEFAULT_MATCH_UP_LOGO_SIZE = hs(130);
export const USUAL_LOGO_SIZE = hs(90);

export type SideLook = {
  useDarkTheme?: boolean;
  /** Puts the name beside the picture instead of below it. */
  horizontal?: boolean;
  logoHeight?: number;
  /** A mark under the picture, such as the winner's banner. */
  overlay?: ReactNode;
};

export const renderLogo = (uri: string | undefined, side = USUAL_LOGO_SIZE) => (
  <Image
    source={uri ? { uri } : undefined}
    resizeMode="contain"
    style={{ width: side, height: side }}
  />
);

export const sideStyle = ({ horizontal }: SideLook) => [styles.side, horizontal && styles.inRow];

/** The box around a picture and its overlay. */
export const frameStyle = ({ horizontal, logoHeight }: SideLook) => [
  styles.frame,
  !horizontal && { marginBottom: logoHeight ? logoHeight / 10 : 2 },
];

export const nameStyle = ({ horizontal, useDarkTheme }: SideLook) => [
  styles.name,
  horizontal && styles.nameInRow,
  useDarkTheme && { color: horizontal ? colors.dark.text : darkThemeTextColor },
];

const styles = StyleSheet.create({
  side: { flexShrink: 1, alignItems: 'center' },
  inRow: { flexDirection: 'row' },
  frame: { alignItems: 'center' },
  name: {
    ...fonts.regular,
    flexShrink: 1,
    maxWidth: '100%',
    fontSize: onPhone(11, 12),
    textAlign: 'center',
    color: colors.light.text,
  },
  nameInRow: { minWidth: ws(96), marginHorizontal: 5 },
});
