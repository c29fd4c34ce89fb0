/*
 * Draws the badges of the five LOL positions. The badge function binds a glyph to a plate and
 * returns a function that takes only a size, while map colours the shared lane shapes for the two
 * positions that differ in colour alone. The glyphs are built once, when the module loads, and
 * reused at each call, so a caller can change the size of a badge but not its colours.
 */
import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, type Side } from './draw';
import { Plate } from './positionPlate';

/** Lanes of the LOL map: the position's lane is white, the others are dark gold. */

const white = colors.white;
/**
 * Also outlines the middle lane, where it looks like a gap between that lane and the gold ones.
 */
const plate = '#DBC893';
const gold = '#B3A16C';
const dimGold = '#AD9F76';

/**
 * The given width serves both as the default size and as the width of the view box. The plate
 * itself ends at x 46, so a 47 wide badge leaves one unit free on its right. The sides are
 * independent: a call with only a width keeps the height of 35.
 */
const badge =
  (width: number, glyph: ReactNode) =>
  (w: Side = width, h: Side = 35) => (
    <Drawing width={w} height={h} viewBox={`0 0 ${width} 35`}>
      <Plate color={plate} />
      {glyph}
    </Drawing>
  );

/** Along the top and left edges of the map, with a round lobe at each end. */
const topLane =
  'M15 7H24.5A3.2 3.2 0 0 1 24.5 13.4C22.8 13.4 22.3 11.6 20.5 11.6H18.1A1.5 1.5 0 0 0 16.6 13.1V15.5C16.6 17.3 18.4 17.8 18.4 19.5A3.2 3.2 0 0 1 12 19.5V10A3 3 0 0 1 15 7z';
/** The same along the bottom and right edges. */
const bottomLane =
  'M31 29H21.5A3.2 3.2 0 0 1 21.5 22.6C23.2 22.6 23.7 24.4 25.5 24.4H27.9A1.5 1.5 0 0 0 29.4 22.9V20.5C29.4 18.7 27.6 18.2 27.6 16.5A3.2 3.2 0 0 1 34 16.5V26A3 3 0 0 1 31 29z';

/**
 * The arguments are colours, in the order top lane, bottom lane, central spot. For example, lolTop
 * passes white first and lolAdc passes it second.
 */
const map = (top: string, bottom: string, base: string) => (
  <>
    <Circle cx={23.3793103} cy={18.3793103} r={3.79310345} fill={base} />
    <Path d={topLane} fill={top} />
    <Path d={bottomLane} fill={bottom} />
  </>
);

export const lolTop = badge(47, map(white, gold, dimGold));
export const lolAdc = badge(47, map(dimGold, white, dimGold));

/**
 * The diagonal lane comes last so that it covers the other two where they meet. Half of its 1.8
 * wide outline falls outside the shape and separates it from the gold.
 */
export const lolMid = badge(
  46,
  <>
    <Path d={topLane} fill={gold} />
    <Path d={bottomLane} fill={gold} />
    <Path
      d="M11 30C13.5 20 24.5 9.5 35 6C32 16.5 21.5 27 11 30z"
      fill={white}
      stroke={plate}
      strokeWidth={1.8}
    />
  </>,
);

/**
 * The five claws overlap near their base and all run in the same direction, so the nonzero rule
 * keeps the overlaps white. Even-odd filling would turn them into holes.
 */
export const lolJng = badge(
  46,
  <Path
    d="M22.2 28Q17.7 14.9 9.5 20.5Q15.3 18.1 18.2 29.2zM23.8 28.5Q21.4 14.2 13.2 9.2Q17.6 15.8 19.4 29.1zM25.4 28.9Q24.5 16.2 24.6 5Q19.9 15.8 20.6 29.1zM26.8 29.1Q28.4 17.9 33.2 9.6Q24.6 16.1 22.4 28.5zM28 29.2Q30.8 19 36.5 20Q28.2 16 24 28z"
    fill={white}
    fillRule="nonzero"
  />,
);

/**
 * Heart, wings and blade are symmetrical about x 23, the middle of the 46 wide plate: 8 on the
 * left answers to 38 on the right. A change to one wing needs its mirror image in the other.
 */
export const lolSup = badge(
  47,
  <>
    <Path
      d="M23 12.5C19.5 10 18.5 8.5 18.5 7.2C18.5 4.5 22 4.3 23 6.5C24 4.3 27.5 4.5 27.5 7.2C27.5 8.5 26.5 10 23 12.5z"
      fill={white}
    />
    <Path
      d="M8 9C13 9 18 11 21 15.5L19.5 23L16.5 19.5L16 22.5C12 20.5 11 18 11.5 15.5L9.5 15.5C8.2 13.5 7.8 11.5 8 9zM38 9C33 9 28 11 25 15.5L26.5 23L29.5 19.5L30 22.5C34 20.5 35 18 34.5 15.5L36.5 15.5C37.8 13.5 38.2 11.5 38 9zM23 14.5L25 24L23 29L21 24z"
      fill={white}
    />
  </>,
);
