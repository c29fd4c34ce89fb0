/*
 * Draws red labels for offers, a gift box and a prize tag. Each exported function takes one side
 * as a number and works out the other from its view box, so the lettering, which is made of path
 * outlines, keeps its proportions. The gift shape is shared: it fills the reward icon in white and
 * is moved into the prize tag in gold.
 */
import { Circle, G, Path, Polygon, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing } from './draw';
import { words } from './words.generated';

/** Labels for special offers. */

const red = colors.bad;

/** The "limited time" ribbon across an upper left corner. */
export const timeLimitLabel = (width = 75) => (
  <Drawing width={width} height={(71 * width) / 75} viewBox="0 0 75 71">
    <Polygon points="0,34 35.3,0.47 74.66,0.47 0,71" fill={red} />
    <G transform="translate(3 3) rotate(-43 30 30)">
      <Path d={words.limited} fill={colors.white} />
    </G>
  </Drawing>
);

/**
 * Unlike its neighbours, this label takes its height and derives the width: 26 gives 110 and 13
 * gives 55.
 */
export const timeLimitLongLabel = (height = 26) => (
  <Drawing width={(110 * height) / 26} height={height} viewBox="0 0 110 26">
    <Rect width={110} height={26} rx={13} fill={red} />
    <Circle cx={12} cy={13} r={2} fill={colors.white} />
    <Path d={words.limitedReward} fill={colors.white} />
  </Drawing>
);

/**
 * The pill fills only the upper 28 of the 35 units; the rest is room for the tail. Turning the
 * triangle by -45 degrees around 9,26 moves its corner at 3,32 to about 9,34.5, which is the tip
 * and still lies inside the view box.
 */
export const saleIcon = (width = 66) => (
  <Drawing width={width} height={(35 * width) / 66} viewBox="0 0 66 35">
    <Rect width={66} height={28} rx={14} fill={red} />
    <G transform="rotate(-45 9 26)">
      <Polygon points="9,20 15,32 3,32" fill={red} />
    </G>
    <Path d={words.discount} fill={colors.white} />
  </Drawing>
);

/** A gift box, 27.52 × 26.86. */
const Gift = ({ color }: { color: string }) => (
  <>
    <Path
      d="M1.5 5.61H12.77V11.99H1.5A1.5 1.5 0 0 1 0 10.49V7.11A1.5 1.5 0 0 1 1.5 5.61zM14.75 5.61H26.02A1.5 1.5 0 0 1 27.52 7.11V10.49A1.5 1.5 0 0 1 26.02 11.99H14.75zM1.17 12.99H12.77V26.86H3.17A2 2 0 0 1 1.17 24.86zM14.75 12.99H26.35V24.86A2 2 0 0 1 24.35 26.86H14.75z"
      fill={color}
    />
    <Path
      d="M13.76 4.2C12.5 1.6 9.8 .3 8.2 .9C6.5 1.6 7 4.2 9.2 4.2zM13.76 4.2C15.02 1.6 17.72 .3 19.32 .9C21.02 1.6 20.52 4.2 18.32 4.2z"
      stroke={color}
      strokeWidth={1.4}
      strokeLinejoin="round"
    />
  </>
);

/** Marks the reward for an invitation. */
export const getGiftBoxIcon = (width: number) => (
  <Drawing width={width} height={(27 * width) / 28} viewBox="0 0 28 27">
    <Gift color={colors.white} />
  </Drawing>
);

/**
 * Used for every part of the prize tag, so that outline, hole, gift and lettering match.
 */
const gold = colors.prize;

/**
 * The width has no default, and the height follows from it: 122 gives 46 and 61 gives 23. The gift
 * is moved by 28,8 and so spans x 28 to 55.52, between the hole and the right end of the tag. The
 * outline runs half a unit inside the upper and lower edges to leave room for its line.
 */
export const hasPrizeIcon = (width: number) => (
  <Drawing width={width} height={(46 * width) / 122} viewBox="0 0 122 46">
    <Circle cx={14.04} cy={23.21} r={4.9} stroke={gold} />
    <G transform="translate(28 8)">
      <Gift color={gold} />
    </G>
    <Path d={words.withPrize} fill={gold} />
    <Path
      d="M22.54 .5H114A5.5 5.5 0 0 1 119.5 6V40A5.5 5.5 0 0 1 114 45.5H22.54A6 6 0 0 1 18 43.5L1.4 25.3A3.4 3.4 0 0 1 1.4 20.7L18 2.5A6 6 0 0 1 22.54 .5z"
      stroke={gold}
    />
  </Drawing>
);
