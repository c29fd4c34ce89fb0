/** Sizes and styles shared by the sides of a match-up. */
import type { ReactNode } from 'react';
import { Image, type ImageProps, StyleSheet } from 'react-native';
import { isESports } from '@/foundation/contestRules';
import type { PredictionPlayerMatchDto } from '@/foundation/records';
import { darkThemeTextColor } from '@/ui/kit/contest/labels/labels';
import { colors, fonts } from '@/ui/kit/theme';
import { hs, onPhone, ws } from '@/ui/kit/units';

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

const renderPicture = (source: ImageProps['source'], side = USUAL_LOGO_SIZE) => (
  <Image source={source} resizeMode="contain" style={{ width: side, height: side }} />
);

export const renderLogo = (uri: string | undefined, side?: number) =>
  renderPicture(uri ? { uri } : undefined, side);

/** A player's photo, or a silhouette if there is none. */
export function renderPhoto({ player, sportsType }: PredictionPlayerMatchDto, side?: number) {
  if (player?.photoUrl) return renderLogo(player.photoUrl, side);
  const silhouette = isESports(sportsType)
    ? require('@/assets/esports-player.png')
    : require('@/assets/default_user.png');
  return renderPicture(silhouette, side);
}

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
