const regular = require('@/assets/fonts/RobotoCondensed-Regular.ttf');
const bold = require('@/assets/fonts/RobotoCondensed-Bold.ttf');

/**
 * The number fonts, keyed by the family names that styles use, for `useFonts` at the root. Their
 * digits are equally wide, so countdowns don't jitter.
 */
export const fonts = {
  'HelveticaNeue LT 57 Cn': regular,
  'HelveticaNeueLT-BoldCond': bold,
  'Helvetica-Condensed-Black-Se': bold,
};
