/*
 * Draws one picture for each section of the community. A shadow is just the outline of the body
 * again, filled and shifted a little, so the order of the shapes makes the effect: shadow first,
 * then the white body, then the details. The sports pictures take a size and have defaults, while
 * the last two are fixed.
 */
import { Circle, G, Path, Polygon, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { tiltedFootball } from './balls';
import { Drawing, round, type Side } from './draw';
import { words } from './words.generated';

/** The icons of the community's sections: white, with a dark outline and a teal shadow. */

const ink = colors.light.text;
/**
 * The leaderboard is the exception and has a gold shadow in place of this one.
 */
const teal = colors.accent;
/**
 * Sets no fill, so each body adds its own white. The leaderboard repeats the colour and width by
 * hand, without the settings from round.
 */
const line = { stroke: ink, strokeWidth: 2, ...round };

/**
 * The shadow lies 6 units to the right and 1 below the ball, so only a crescent of it shows. The
 * last path draws three curves beside the ball, on its lower left.
 */
export const basketballSection = (width: Side = 42, height: Side = 31) => (
  <Drawing width={width} height={height} viewBox="0 0 90 67">
    <Circle cx={60.5} cy={31.5} r={29.5} fill={teal} />
    <Circle cx={54.5} cy={30.5} r={29.5} fill={colors.white} {...line} />
    <Path
      d="M33.6 9.6L75.4 51.4M75.4 9.6L33.6 51.4M26 27.3C39.5 28.5 53.5 15.5 54.8 1.4M55 60.2C56 46.5 69.5 33.5 83.3 33.9"
      {...line}
    />
    <Path
      d="M1.7 39.8C6.5 42.9 13 42.9 18.2 39.3M9.9 51.6C15.3 51.4 20.3 49.2 24.3 45.3M12.9 65.1C18.5 62.9 23 58.8 25.6 53.3"
      {...line}
    />
  </Drawing>
);

/**
 * The pattern's 0,0 lands on the centre of the ball, and the scale matches the radius: 100 units
 * of the pattern become 27.1. A new radius needs a new scale.
 */
export const soccerSection = (width: Side = 39, height: Side = 30.5) => (
  <Drawing width={width} height={height} viewBox="0 0 78 61">
    <Circle cx={51} cy={30} r={27} fill={teal} />
    <Circle cx={45.4} cy={28.3} r={27.1} fill={colors.white} {...line} />
    <G transform="translate(45.4 28.3) scale(.271)">
      <Path d={tiltedFootball} fill={ink} />
    </G>
    <Path d="M10 37C11.5 45.5 15.7 52 22.5 56.4M1 47C2 52.5 4.9 57 9.4 60" {...line} />
  </Drawing>
);

/**
 * A corner radius of 18.2 is half the width of 36.4, which makes both ends full half circles. The
 * small bar is centred on the body: 56.8 + 2.4 and 41 + 18.2 are both 59.2.
 */
export const esportsSection = (width: Side = 58.5, height: Side = 28.5) => (
  <Drawing width={width} height={height} viewBox="0 0 117 57">
    <Rect x={46} y={2} width={36.4} height={54.4} rx={18.2} fill={teal} />
    <Rect x={41} y={1} width={36.4} height={54.4} rx={18.2} fill={colors.white} {...line} />
    <Rect x={56.8} y={13.1} width={4.8} height={15.7} rx={2.4} fill={ink} />
    <Path d="M1 37.8L12.1 44.4L20.4 20L24 36.6L33 37.1M88 37.5H115.8" {...line} />
  </Drawing>
);

/**
 * Starts at 0,0 and has its tail at the lower left, so the shadow needs only a translation.
 */
const bubble =
  'M9.2 0H40.4A9.2 9.2 0 0 1 49.6 9.2V35.1A9.2 9.2 0 0 1 40.4 44.3H21.5L12.9 51.1L12 44.3H9.2A9.2 9.2 0 0 1 0 35.1V9.2A9.2 9.2 0 0 1 9.2 0z';

/**
 * The view box begins at -2 because the body touches 0 and half of its outline lies outside;
 * starting at 0 would cut that off.
 */
export const othersSection = () => (
  <Drawing width={27.5} height={28} viewBox="-2 -2 58 58">
    <Path d={bubble} transform="translate(4 3)" fill={teal} />
    <Path d={bubble} fill={colors.white} {...line} />
    <Rect x={13.7} y={13.6} width={22.2} height={5.1} rx={2.55} fill={ink} />
    <Rect x={13.7} y={25.5} width={17.1} height={5.2} rx={2.6} fill={ink} />
  </Drawing>
);

/** A step of the podium whose upper left corner is round. */
const step = (x: number, y: number) =>
  `M${x + 4} ${y}H${x + 21.4}V53.7H${x}V${y + 4}A4 4 0 0 1 ${x + 4} ${y}z`;
/**
 * The steps share their lower edge at 53.7 and differ in their tops: the middle one is highest at
 * 1, the right one lowest at 29.4. Each piece starts with its own M and closes itself, so the
 * strings can simply be joined into one path.
 */
const podium = step(17, 14.8) + step(43.8, 1) + step(70.6, 29.4);

/**
 * The translucent gold area covers the right part of the plate from y 72 to 110, one unit inside
 * its edges at 71 and 111, and so leaves the outline untouched. It must come before the lettering,
 * which would otherwise be tinted.
 */
export const leaderboardSection = () => (
  <Drawing width={55} height={55} viewBox="0 0 115 115">
    <Path d={podium} transform="translate(5 1)" fill={colors.hues.gold} />
    <Path d={podium} stroke={ink} strokeWidth={2} />
    <Polygon
      points="54.7,9 56.46,12.57 60.41,13.15 57.55,15.93 58.23,19.85 54.7,18 51.17,19.85 51.85,15.93 48.99,13.15 52.94,12.57"
      fill={ink}
    />
    <Rect
      x={1}
      y={71}
      width={110}
      height={40}
      rx={20}
      fill="#FFE9AC"
      stroke={ink}
      strokeWidth={2}
    />
    <Path d="M80 72H91A19 19 0 0 1 91 110H21z" fill={colors.hues.gold} fillOpacity={0.6} />
    <Path d={words.honours} fill={ink} />
  </Drawing>
);
