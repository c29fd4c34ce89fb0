import { colors } from '@/ui/kit/theme';

/** The shades that the news and the boards add to the theme's dark palette. */
export const palette = {
  card: colors.grounds.darkCard,
  /** The background of pills and toggles on a card. */
  inset: colors.grounds.inset,
  panel: '#26293B',
  /** The backdrop of an open filter panel. */
  dim: 'rgba(31,34,48,0.6)',
  strip: colors.grounds.tabStrip,
  secondary: '#9EA3B7',
  tertiary: colors.light.quiet,
  statistic: colors.greys.onDark,
  gold: colors.hues.gold,
} as const;
