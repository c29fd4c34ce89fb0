/** The colours that guess games add to the theme. */
export const guessColors = {
  /** The floating entry panel. */
  darkPanel: '#2D3144',
  /** Captions and figures of the light cards. */
  caption: '#8389A3',
  /** An answer that can't be chosen any more. */
  lockedOut: '#D4D5DD',
  selectedRow: '#F2F3F6',
  odds: '#FF912A',
  points: '#FF403B',
} as const;

/** The grey of the dark cards' texts, icons and share button. */
export const GRAY_THEME_COLOR = '#5E6378';
