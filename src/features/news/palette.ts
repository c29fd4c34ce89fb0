/** The shades that the news and the boards add to the theme's dark palette. */
export const palette = {
  card: '#222536',
  /** Pills and toggles on a card. */
  inset: '#1D1F2E',
  panel: '#26293B',
  /** Over the page while a filter panel is open. */
  dim: 'rgba(31,34,48,0.6)',
  strip: '#1A1C29',
  secondary: '#9EA3B7',
  tertiary: '#6A6E86',
  statistic: '#A8ACC1',
  gold: '#FFC82C',
} as const;
