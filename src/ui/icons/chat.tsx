/*
 * Draws the small pictures of a chat: quick buttons in one shared grey and white bubble tails.
 * Each icon is a function of one record with default sizes, and its shapes are placed in view box
 * units that `Drawing` scales to the requested size.
 */
import { Circle, Path, Polygon, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type SvgIconProps } from './draw';

const grey = '#9297AC';
/**
 * Sets no fill, so shapes that spread it stay hollow. At the quick buttons' default sizes two
 * units make one layout unit, so the outline is 1.5 thick.
 */
const line = { stroke: grey, strokeWidth: 3, ...round };

export const emojiQuickBtn = ({ width = 23, height = 23 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 46 46">
    <Circle cx={23} cy={23} r={21} {...line} />
    <Circle cx={15.5} cy={18} r={2.8} fill={grey} />
    <Circle cx={30.5} cy={18} r={2.8} fill={grey} />
    <Path d="M12.5 27C16.5 36 29.5 36 33.5 27" {...line} />
  </Drawing>
);

export const pikcImageQuickBtn = ({ width = 29, height = 23 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 58 46">
    <Rect x={2} y={2} width={54} height={42} rx={6} {...line} />
    <Circle cx={42} cy={14} r={4.5} fill={grey} />
    <Path d="M3 38L19 19L32 33.5L40 26L55 39" {...line} />
  </Drawing>
);

/**
 * The lower arrow is the upper one turned about (20, 20): (25, 2) becomes (15, 38). Change both
 * together. The corner brackets set no width and take the canvas's stroke of 1.
 */
export const expandQuickBtn = ({ width = 20, height = 20 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 40 40">
    <Path
      d="M25 2H38V15L33.2 10.2L25.7 17.7L22.3 14.3L29.8 6.8zM15 38H2V25L6.8 29.8L14.3 22.3L17.7 25.7L10.2 33.2z"
      fill={grey}
    />
    <Path d="M2.5 15V2.5H15M37.5 25V37.5H25" stroke={grey} />
  </Drawing>
);

/**
 * Keeps the brackets of `expandQuickBtn`, so swapping the two buttons changes only the arrows.
 */
export const shrinkQuickBtn = ({ width = 20, height = 20 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 40 40">
    <Path
      d="M35 17.7H22.3V5L27 9.7L34.6 2L38 5.4L30.3 13zM5 22.3H17.7V35L13 30.3L5.4 38L2 34.6L9.7 27z"
      fill={grey}
    />
    <Path d="M2.5 15V2.5H15M37.5 25V37.5H25" stroke={grey} />
  </Drawing>
);

/** Tails of message bubbles. */
export const chatMessageLeftTriangle = ({ width = 8, height = 11 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 15 20">
    <Polygon points="14.359375,19.9921875 0,0.25 14.359375,0.25" fill={colors.white} />
  </Drawing>
);

export const chatMessageRightTriangle = ({ width = 8, height = 9.5 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 16 19">
    <Polygon points="0,0 15.2558594,0 0,18.4101562" fill={colors.white} />
  </Drawing>
);
