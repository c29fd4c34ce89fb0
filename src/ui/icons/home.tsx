/*
 * Gathers the lobby's artwork in one object: icons drawn here, and sport icons passed on from
 * `sportsGroups`. Gradient settings are constants spread into `Gradient`, which returns the paint
 * for the shape. Wording is drawn from ready-made paths, so no font is involved.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, Gradient, type Side, type SvgIconProps } from './draw';
import {
  activeBasketball,
  activeESports,
  activeSoccer,
  basketballLight,
  esportsLight,
  soccerLight,
} from './sportsGroups';
import { words } from './words.generated';

/** An upward triangle in a 20 × 12 view box. */
const triangle =
  'M8.4 2.2A2.2 2.2 0 0 1 11.6 2.2L17.3 8.3A1.6 1.6 0 0 1 16.1 11H3.9A1.6 1.6 0 0 1 2.7 8.3z';

/**
 * The half turn about (10, 6), the centre of the view box, points the triangle down without moving
 * it out of place.
 */
const inactiveTriangle = (fill = colors.white) => (
  <Drawing width={14} height={6} viewBox="0 0 20 12">
    <G transform="rotate(180 10 6)">
      <Path d={triangle} fill={fill} />
    </G>
  </Drawing>
);

/**
 * Has the canvas size of `inactiveTriangle`, so swapping them does not shift the layout.
 */
const activeTriangle = () => (
  <Drawing width={14} height={6} viewBox="0 0 20 12">
    <Path d={triangle} fill="#00EBBE" />
  </Drawing>
);

/** The gradient's direction: from the upper right corner to the bottom edge. */
const glow = { from: ['100%', '0%'], to: ['64.1882184%', '100%'] } as const;
/**
 * `as const` keeps the points and stops as tuples, which the props of `Gradient` require.
 */
const tag = {
  ...glow,
  stops: [
    ['0%', '#F88003'],
    ['100%', '#FF4833'],
  ],
} as const;
const dot = {
  ...glow,
  stops: [
    ['0%', '#F88003'],
    ['100%', '#FF4933'],
  ],
} as const;

const newTag = () => (
  <Drawing width={29} height={10} viewBox="0 0 58 20">
    <Gradient {...tag}>{paint => <Path d={words.newTag} fill={paint} />}</Gradient>
  </Drawing>
);

const hot = () => (
  <Drawing width={25.5} height={10.5} viewBox="0 0 51 21">
    <Gradient {...tag}>{paint => <Path d={words.hotTag} fill={paint} />}</Gradient>
  </Drawing>
);

/**
 * The wording turns about its own spot to follow the triangle's slanted edge.
 */
const hotCorner = () => (
  <Drawing width={32.5} height={29} viewBox="0 0 65 58">
    <Path d="M0 0H65V58z" fill="#F0132A" />
    <G transform="rotate(45 43 19.5)">
      <Path d={words.hotCorner} fill={colors.white} />
    </G>
  </Drawing>
);

/**
 * Returns a function, so the titles are called like the other icons. The sizes are view box units,
 * two to a layout unit: 77 by 36 is shown at 38.5 by 18.
 */
const title = (width: number, height: number, word: string) => () => (
  <Drawing width={width / 2} height={height / 2} viewBox={`0 0 ${width} ${height}`}>
    <Path d={word} fill={colors.white} />
  </Drawing>
);

/**
 * Both points lie well outside the shape, so only about 37% to 79% of the colour run is visible,
 * from the upper right corner to the lower left.
 */
const slate = {
  from: ['97.6732252%', '-124.188312%'],
  to: ['-5.09499539%', '168.936012%'],
  stops: [
    ['0%', '#2A2E42'],
    ['78.1776484%', colors.grounds.tabIcon],
    ['100%', '#212535'],
  ],
} as const;

/**
 * The radius is half the height, which gives a pill. The caller must supply the size.
 */
const tabBtnBg = ({ width, height }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 329 84">
    <Gradient {...slate}>{paint => <Rect width={329} height={84} rx={42} fill={paint} />}</Gradient>
  </Drawing>
);

const seperatorDot = () => (
  <Drawing width={3.5} height={4} viewBox="0 0 7 8">
    <Path d="M2.2 0H7L4.8 8H0z" fill={colors.action} />
  </Drawing>
);

/**
 * The wide view box is fitted by width, about 17 units high, and centred in the 23.
 */
const zxTitle = () => (
  <Drawing width={74} height={23} viewBox="17 0 494.95 112.91">
    <Path d={words.wordmark} fill={colors.white} />
  </Drawing>
);

const redDot = (width: Side = 7) => (
  <Drawing width={width} height={width} viewBox="0 0 14 14">
    <Gradient {...dot}>{paint => <Circle cx={7} cy={7} r={7} fill={paint} />}</Gradient>
  </Drawing>
);

/** The artwork of the lobby's home page. */
export const HomeIcons = {
  inactiveTriangle,
  activeTriangle,
  newTag,
  hot,
  hotCorner,
  activeBasketball,
  activeSoccer,
  activeESports,
  basketballLight,
  soccerLight,
  esportsLight,
  basketballTitle: title(77, 36, words.basketballTitle),
  esportsTitle: title(73, 35, words.esportsTitle),
  soccerTitle: title(77, 36, words.soccerTitle),
  laligaTitle: title(73, 33, words.laligaTitle),
  fwcTitle: title(119, 35, words.worldCupTitle),
  tabBtnBg,
  seperatorDot,
  zxTitle,
  redDot,
};
