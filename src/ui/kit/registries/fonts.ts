const regular = require('@/assets/fonts/RobotoCondensed-Regular.ttf');
const bold = require('@/assets/fonts/RobotoCondensed-Bold.ttf');

/**
 * The app's font files, by the family names that styles use. The digits of the condensed faces are
 * equally wide, so a countdown doesn't jitter.
 */
export const fonts = {
  Icons: require('@/assets/fonts/Icons.ttf'),
  'HelveticaNeue LT 57 Cn': regular,
  'HelveticaNeueLT-BoldCond': bold,
  'Helvetica-Condensed-Black-Se': bold,
};
