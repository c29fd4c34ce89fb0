const regular = require('@/assets/fonts/RobotoCondensed-Regular.ttf');
const bold = require('@/assets/fonts/RobotoCondensed-Bold.ttf');

/**
 * The faces for figures, by the family names that styles use: hand them to `useFonts` at the
 * root. All their digits are equally wide, so counting figures stand still.
 */
export const fonts = {
  'HelveticaNeue LT 57 Cn': regular,
  'HelveticaNeueLT-BoldCond': bold,
  'Helvetica-Condensed-Black-Se': bold,
};
