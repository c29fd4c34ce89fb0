/*
 * Builds icons for contest lists as plain functions whose options, if any, are positional. Call
 * them instead of mounting them as components, because a props object would arrive as the first
 * argument, for example as a colour. Wording such as `words.full` is drawn as a path, so it needs
 * no font. `board` works out its height from its width: 30 gives 76 * 30 / 75 = 30.4, which keeps
 * the proportions of its view box.
 */
import { Circle, G, Path, Polygon, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type Side } from './draw';
import { words } from './words.generated';

/** Marks and buttons on lists of contests and lineups. */

/** A pencil cut out of a disc. */
export const createIcon = (fill = colors.light.quiet, width: Side = 18, height: Side = 18) => (
  <Drawing width={width} height={height} viewBox="0 0 33 33">
    <Path
      d="M16.5 0A16.5 16.5 0 1 1 16.49 0zM8.27 24.97Q7.5 25.2 7.73 24.43L9.4 18.96Q9.55 18.48 9.9 18.13L18.81 9.22Q19.03 9.01 19.24 9.22L23.48 13.46Q23.69 13.67 23.48 13.89L14.57 22.8Q14.22 23.15 13.74 23.3zM20.65 7.81Q20.44 7.59 20.65 7.38L21.71 6.32Q23.13 4.91 24.54 6.32L26.38 8.16Q27.79 9.57 26.38 10.99L25.32 12.05Q25.11 12.26 24.89 12.05z"
      fill={fill}
    />
  </Drawing>
);

/**
 * Three rings joined by three arcs, all with the stroke set on the group. Half the stroke plus the
 * radius is 1.185 + 3.545 = 4.73, so the left ring touches the left and bottom edges of the view
 * box. A thicker stroke would reach past them.
 */
export const lineupIcon = (fill = colors.light.quiet) => (
  <Drawing width="14" height="13" viewBox="0 0 28 26">
    <G stroke={fill} strokeWidth={2.37}>
      <Circle cx={14.18} cy={4.8} r={3.545} />
      <Circle cx={4.73} cy={21.27} r={3.545} />
      <Circle cx={22.45} cy={21.27} r={3.545} />
      <Path d="M9.9 5.6A9.9 9.9 0 0 0 3.9 17M18.2 5.8A9.9 9.9 0 0 1 23.3 17M8.9 23.2A9.9 9.9 0 0 0 18.3 23.2" />
    </G>
  </Drawing>
);

/**
 * Bars 4 high at 0, 10 and 20 leave equal gaps of 6 and end exactly at the view box's height of
 * 24. The radius of 2 is half a bar, which makes the ends round.
 */
export const menuIcon = (fill = colors.light.quiet) => (
  <Drawing width="11" height="12" viewBox="0 0 22 24">
    <G fill={fill}>
      <Rect x={0.02734375} width={21.9726562} height={4} rx={2} />
      <Rect x={0.02734375} y={10} width={21.9726562} height={4} rx={2} />
      <Rect x={0.02734375} y={20} width={21.9726562} height={4} rx={2} />
    </G>
  </Drawing>
);

/** Marks a lineup with an injured player. */
export const injuredIcon = () => (
  <Drawing width="20" height="16.5" viewBox="0 0 40 33">
    <Path
      d="M32.72 16.36C32.72 22 35 26.2 39.85 28.29C35.5 30 31.5 29.7 27.9 28.1A16.36 16.36 0 1 1 32.72 16.36zM16.36 3.63A12.73 12.73 0 1 0 16.37 3.63zM14.77 8.41H17.95V19.55H14.77zM14.77 21.14H17.95V24.32H14.77z"
      fill={colors.hues.injury}
    />
  </Drawing>
);

/** The tab behind a lineup's number of entries. */
export const joinedContestTab = (fill: string, width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox="0 0 91 99">
    <G transform="rotate(-90 45 49)">
      <Path d="M94.52 94.52H41.98A45.5 45.5 0 0 1 41.98 3.52H94.52" fill={fill} />
    </G>
  </Drawing>
);

/**
 * The first argument colours the outline and the second the inside, which stays see-through by
 * default. The shift by 2 makes room for half of the 4-unit stroke: the top edge moves from 0 to
 * 2, and its outer side lands back on 0.
 */
export const getFilterIcon = (stroke = colors.white, fill = 'none') => (
  <Drawing width={20} height={20} viewBox="0 0 40 40">
    <Path
      d="M1.5 0H34.5C35.9 0 36.5 1.3 35.7 2.4L22.5 21.45V31.5A1.5 1.5 0 0 1 21.6 32.85L15.6 35.85A1.5 1.5 0 0 1 13.5 34.5V21.45L.3 2.4C-.5 1.3 .1 0 1.5 0z"
      transform="translate(2 2)"
      fill={fill}
      stroke={stroke}
      strokeWidth={4}
    />
  </Drawing>
);

/** The ribbon across the upper right corner of a full contest's card. */
export const getFullTagIcon = () => (
  <Drawing width={42.5} height={37.5} viewBox="0 0 85 75">
    <Polygon points="0,0 58.6686871,0 85,22.4506883 85,74.9238237" fill={colors.hues.urgent} />
    <G transform="rotate(42 55 28)">
      <Path d={words.full} fill={colors.white} />
    </G>
  </Drawing>
);

/** The sports schedule. */
export const board = (fill = colors.dark.line, width = 30) => (
  <Drawing width={width} height={(76 * width) / 75} viewBox="0 0 75 76">
    <Rect
      x={2.68}
      y={8.15}
      width={69.64}
      height={64.44}
      rx={10.7}
      stroke={fill}
      strokeWidth={5.36}
    />
    <Path d="M21.42 2.78V18.9M53.55 2.78V18.9" stroke={fill} strokeWidth={5.36} {...round} />
    <Path
      d="M18.76 35H24.1M34.82 35H40.16M50.89 35H56.23M18.76 51.1H24.1M34.82 51.1H40.16M50.89 51.1H56.23"
      stroke={fill}
      strokeWidth={5.37}
      {...round}
    />
  </Drawing>
);
