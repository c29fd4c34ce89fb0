/*
 * Draws two tiny white balls, a pitch and a cup. The ball paths are made for a circle of radius
 * 100 around the origin, so each ball scales them down: at .13 the basketball has a radius of 13
 * and a stroke of 1.82, which just fits its 28-unit view box centred on (50, 174). `soccerField`
 * has no default size, so its caller passes width and height, and proportions other than 729 to
 * 683 leave margins.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { basketballSeams, tiltedFootball } from './balls';
import { Drawing, type SvgIconProps } from './draw';

/** Balls, fields and trophies. */

export const basketballBlackWhite = () => (
  <Drawing width="12" height="12" viewBox="36 160 28 28">
    <G transform="translate(50 174) rotate(-18) scale(.13)" stroke={colors.white} strokeWidth={14}>
      <Circle r={100} />
      <Path d={basketballSeams} />
    </G>
  </Drawing>
);

/**
 * The outline stays outside the scaled group so that its stroke keeps the canvas's width of 1;
 * inside, it would shrink to .1384. The two sizes belong together: 100 * .1384 = 13.84, the
 * circle's radius. Change one without the other and the patches no longer meet the outline.
 */
export const soccerBlackWhite = () => (
  <Drawing width="12" height="12" viewBox="0 0 30 30">
    <Circle cx={14.97} cy={14.97} r={13.84} stroke={colors.white} />
    <G transform="translate(14.97 14.97) scale(.1384)">
      <Path d={tiltedFootball} fill={colors.white} />
    </G>
  </Drawing>
);

/** The pitch behind the players of a football lineup. */
export const soccerField = ({ width, height }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 729 683">
    <Rect width={729} height={683} fill={colors.sports.pitch} />
    <Rect x={1.5} y={1.5} width={726} height={680} stroke={colors.white} strokeWidth={3} />
    <Path
      d="M494.9 332.36A130.95 82.36 0 0 0 233 332.36M494.9 331A130.95 82.36 0 0 1 233 331"
      stroke="#00844C"
      strokeWidth={4}
    />
    <Rect x={4} y={331} width={721.960022} height={4} fill="#00844B" />
    <Path
      d="M207.28 676L216.1 611.8A9 9 0 0 1 224.99 604H504.01A9 9 0 0 1 512.9 611.8L521.72 676z"
      stroke="#00844C"
      strokeWidth={4}
    />
    <Rect x={197} y={670} width={333} height={13} rx={4} fill={colors.white} />
  </Drawing>
);

/** The icon before the heading of a user's win rates. */
export const throne = () => (
  <Drawing width="22" height="30" viewBox="0 0 44 60">
    <Path d="M19.73 .5V8.84M8.6 7L14.9 9.8M31.8 6.8L25.4 9.8" stroke={colors.accent} />
    <Path
      d="M7 14H33V29C33 38.5 28.5 43.8 21 44.96V52H29A2 2 0 0 1 29 56H12A2 2 0 0 1 12 52H19V44.96C11.5 43.8 7 38.5 7 29z"
      fill={colors.dark.card}
    />
    <Path
      d="M7 18H1C1 28 4.2 34.8 10.5 36M33 18H38.9C38.9 28 35.8 34.8 29.5 36"
      stroke={colors.light.text}
      strokeWidth={2}
    />
    <Path
      d="M19.82 20.03L22.07 24.45L26.67 25.37L23.5 29.05L24.07 34.04L19.85 31.9L15.6 34.07L16.17 29.09L13 25.4L17.57 24.45z"
      fill={colors.accent}
    />
  </Drawing>
);
