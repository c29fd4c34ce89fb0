/*
 * Draws three sports as small SVG icons, each in a solid form that takes a fill colour and an
 * outlined form that takes a width. They are plain functions to be called with that value, not
 * components with props. Coordinates are view box units, so the width and height given to
 * `Drawing` set the size on screen.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { football } from './balls';
import { Drawing, round } from './draw';
import { padBody, padButtons } from './pad';

/** Icons of the three sports groups: solid on dark backgrounds, outlined on light ones. */

export const activeBasketball = (fill = colors.white) => (
  <Drawing width={26} height={26.5} viewBox="0 0 52 53">
    <G fill={fill}>
      <Path d="M5 0H47A5 5 0 0 1 52 5V30A5 5 0 0 1 47 35H5A5 5 0 0 1 0 30V5A5 5 0 0 1 5 0zM15 9V26.5H37V9zM18.5 12.5H33.5V23H18.5z" />
      <Rect x={11} y={37.5} width={30} height={4} rx={2} />
      <Path d="M14 43.5H18L20 53H16.5zM21 43.5H24.5L25 53H22.3zM27.5 43.5H31L29.7 53H27zM34 43.5H38L35.5 53H32z" />
    </G>
  </Drawing>
);

/**
 * The stroked circle just fits: (99 + 12 / 2) × .2 = 21, half the view box. A wider stroke would
 * pass the edges.
 */
export const activeSoccer = (fill = colors.white) => (
  <Drawing width={21} height={21} viewBox="0 0 42 42">
    <G transform="translate(21 21) scale(.2)">
      <Circle r={99} stroke={fill} strokeWidth={12} />
      <Path d={football.panels} fill={fill} />
    </G>
  </Drawing>
);

/**
 * Body and buttons form one path, because buttons drawn separately in the same colour would vanish
 * against the body.
 */
export const activeESports = (fill = colors.white) => (
  <Drawing width={21} height={16} viewBox="0 0 42 32">
    <G transform="translate(21 14) scale(.415)">
      <Path d={padBody + padButtons} fill={fill} />
    </G>
  </Drawing>
);

const ink = colors.light.text;

/**
 * The height keeps the 40:39 ratio of the view box, so a width of 20 gives 19.5.
 */
export const basketballLight = (width = 20) => (
  <Drawing width={width} height={(39 * width) / 40} viewBox="0 0 40 39">
    <Path
      d="M10 27H5A4 4 0 0 1 1 23V5A4 4 0 0 1 5 1H35A4 4 0 0 1 39 5V23A4 4 0 0 1 35 27H30M13 21V8H27V21M9 26H31M12 26L15 38M17.5 26L18.3 38M22.5 26L21.7 38M28 26L25 38M13.5 32H26.5"
      stroke={ink}
      strokeWidth={2}
      {...round}
    />
  </Drawing>
);

/**
 * Scaling also thins strokes: 11.1 × .18 is about 2 units, the stroke width of the basketball
 * outline.
 */
export const soccerLight = (width = 20) => (
  <Drawing width={width} height={width} viewBox="-1 -1 38 38">
    <G transform="translate(18 18) scale(.18)" stroke={ink} strokeWidth={11.1} {...round}>
      <Circle r={100} />
      <Path d={football.patches} />
      <Path d={football.seams} />
    </G>
  </Drawing>
);

export const esportsLight = (width = 20) => (
  <Drawing width={width} height={(33 * width) / 43} viewBox="-1 -1 43 33">
    <G transform="translate(20.5 13.25) scale(.4)">
      <Path d={padBody} stroke={ink} strokeWidth={5} strokeLinecap="square" />
      <Path d={padButtons} fill={ink} />
    </G>
  </Drawing>
);
