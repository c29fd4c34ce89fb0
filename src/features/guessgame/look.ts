import { colors } from '@/ui/kit/theme';

/** The colours that guess games add to the theme. */
export const guessColors = {
  /** The floating entry panel. */
  darkPanel: colors.grounds.panel,
  /** Captions and figures of the light cards. */
  caption: '#8389A3',
  /** An answer that is locked out because the user has entered another. */
  lockedOut: colors.greys.silver,
  selectedRow: '#F2F3F6',
  odds: '#FF912A',
  points: colors.hues.points,
} as const;

/** The grey of the dark cards' icons, outlines and share button. */
export const GRAY_THEME_COLOR = colors.greys.slate;
