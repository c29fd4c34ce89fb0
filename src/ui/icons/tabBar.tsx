/*
 * Builds an active and an inactive icon for each tab and gathers the functions in `TabBarIcons`.
 * Apart from the contest icon, an active icon fills a shape in blue and then strokes the same path
 * in white at another translation; the difference between the two translations is the visible
 * offset. Later elements cover earlier ones, so their order matters. The functions take no
 * arguments, as sizes and colours are fixed here.
 */
import { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round } from './draw';

/**
 * Icons of the five tabs: grey outlines, or when active a blue body offset from a white outline.
 */

const blue = colors.action;
const teal = colors.accent;
const white = colors.white;
/**
 * The outlines of me, fantasy and community use this grey; lobby and contest use `slate`, so a new
 * tint for inactive tabs means changing both.
 */
const grey = '#505467';
const slate = '#4F5366';

/**
 * The large arc is centred on (33, 28.5), where the circles of both lobby icons sit, so move them
 * together. The last part, `M24 14V19`, is an open line: it shows when stroked and adds nothing to
 * a fill.
 */
const whistle = 'M7 14H33A14.5 14.5 0 1 1 18.9 31.9L5 26.5V16A2 2 0 0 1 7 14zM24 14V19';

/**
 * The blue body lies 3 units right of the outline and 3 below it: (3, 6) against (0, 3). The outer
 * shift of -2 moves both and the teal rays alike.
 */
const activeLobby = () => (
  <Drawing width={26} height={25.5} viewBox="0 0 52 51">
    <G transform="translate(0 -2)">
      <G transform="translate(3 6)">
        <Path d={whistle} fill={blue} />
      </G>
      <G transform="translate(0 3)">
        <Path d={whistle} stroke={white} strokeWidth={2} {...round} />
        <Circle cx={33} cy={28.5} r={6} stroke={white} strokeWidth={2} />
      </G>
      <Path d="M5 12L1.5 8.5M11 10.5V4.5M17 12L20.5 8.5" stroke={teal} strokeWidth={2} {...round} />
    </G>
  </Drawing>
);

const inactiveLobby = () => (
  <Drawing width={25} height={24.5} viewBox="0 0 50 49">
    <Path d={whistle} stroke={slate} strokeWidth={2} {...round} />
    <Circle cx={33} cy={28.5} r={6} fill={white} stroke={slate} />
  </Drawing>
);

/**
 * Mirrored about x = 22, the head's `cx`. `S` reflects the control point (10.5, 26.5) to (33.5,
 * 26.5), so the first half shapes the second too.
 */
const shoulders = 'M1 42C1 31.5 10.5 26.5 22 26.5S43 31.5 43 42z';

const inactiveMe = () => (
  <Drawing width={23.5} height={23.5} viewBox="0 0 47 47">
    <G transform="translate(1 1)" stroke={grey} strokeWidth={2} {...round}>
      <Circle cx={22.5} cy={12} r={11} />
      <Path d="M1 44C1 33 10.5 27.5 22.5 27.5S44 33 44 44z" />
    </G>
  </Drawing>
);

/**
 * The teal highlight sits outside both groups and so uses view box coordinates, in which the
 * outlined head is centred at (22 + 3, 12 + 1) = (25, 13).
 */
const activeMe = () => (
  <Drawing width={26} height={22.5} viewBox="0 0 52 45">
    <G transform="translate(7 2)" fill={blue}>
      <Circle cx={22} cy={12} r={11} />
      <Path d={shoulders} />
    </G>
    <G transform="translate(3 1)" stroke={white} strokeWidth={2} {...round}>
      <Circle cx={22} cy={12} r={11} />
      <Path d={shoulders} />
    </G>
    <Path
      d="M19 11.5A6.5 6.5 0 0 1 23 7.2M19.6 16A6.5 6.5 0 0 0 20.6 17.5"
      stroke={teal}
      strokeWidth={2}
      {...round}
    />
  </Drawing>
);

const plate =
  'M13 1H43A4 4 0 0 1 47 6L41.5 32A5 5 0 0 1 36.5 36H6.5A4 4 0 0 1 2.5 31L8 5A5 5 0 0 1 13 1z';
const letterF = 'M18.5 8.5H36L34.8 14H23.5L22.5 18.5H31.5L30.3 24H21.3L20 29.5H14z';

const inactiveFantasy = () => (
  <Drawing width={26} height={24.5} viewBox="0 0 52 49">
    <G transform="translate(1 1)" stroke={grey} strokeWidth={2}>
      <Path d={plate} {...round} />
      <Path d={letterF} strokeLinejoin="round" />
      <Path d="M3 45H40" strokeLinecap="square" />
    </G>
  </Drawing>
);

/**
 * Only the letter gets a blue body here, shifted by (2, 1.5). Moving the plate 10 units right
 * makes room at the left for the three white bars.
 */
const activeFantasy = () => (
  <Drawing width={29.5} height={25.5} viewBox="0 0 59 51">
    <G transform="translate(10 1)">
      <Path d={letterF} fill={blue} transform="translate(2 1.5)" />
      <G stroke={white} strokeWidth={2} {...round}>
        <Path d={plate} />
        <Path d={letterF} />
      </G>
      <Rect x={1} y={43} width={38} height={3} rx={1.5} fill={teal} />
    </G>
    <G fill={white}>
      <Rect x={2} y={12} width={11} height={2} rx={1} />
      <Rect y={19} width={11} height={2} rx={1} />
      <Rect x={0.5} y={26} width={11} height={2} rx={1} />
    </G>
  </Drawing>
);

const bubble =
  'M10 1H38A9 9 0 0 1 47 10V25A9 9 0 0 1 38 34H30L24 41.5L18 34H10A9 9 0 0 1 1 25V10A9 9 0 0 1 10 1z';

const inactiveCommunity = () => (
  <Drawing width={25} height={22.5} viewBox="0 0 50 45">
    <G transform="translate(1 1)" stroke={grey} strokeWidth={2} {...round}>
      <Path d={bubble} />
      <Path d="M13.5 17.5C17 25.5 31 25.5 34.5 17.5" />
    </G>
  </Drawing>
);

/**
 * The mouth has no translation of its own, so it is centred on x = 25 to match the outline's 24 +
 * 1. White covers its upper part down to y = 21.7, which leaves the teal visible below.
 */
const activeCommunity = () => (
  <Drawing width={26.5} height={24} viewBox="0 0 53 48">
    <Path d={bubble} fill={blue} transform="translate(5 5)" />
    <Path d={bubble} stroke={white} strokeWidth={2} {...round} transform="translate(1 1)" />
    <Path d="M13.5 17H36.5C35 28.5 15 28.5 13.5 17z" fill={teal} />
    <Path
      d="M13.5 17H36.5C36.3 18.8 35.6 20.4 34.6 21.7H15.4C14.4 20.4 13.7 18.8 13.5 17z"
      fill={white}
    />
  </Drawing>
);

/**
 * The digit's path spans x = 24.8 to 30; the shift of -2 centres it at 25.4, in the middle step
 * that runs from 17.5 to 33.5.
 */
const inactiveMyContest = () => (
  <Drawing width={25.5} height={25} viewBox="0 0 51 50">
    <Path
      d="M17.5 48.5V7A5.5 5.5 0 0 1 23 1.5H33.5V48.5M33.5 20.5H49.5V48.5H1.5V28.5H17.5"
      stroke={slate}
      strokeWidth={2}
      {...round}
    />
    <Path
      d="M24.8 12.5L28.5 10H30V26H26.8V14.2L24.8 15.3z"
      fill={slate}
      transform="translate(-2)"
    />
  </Drawing>
);

/**
 * Here the blue fills exactly the middle step, without an offset. The digit is text, so its shape
 * depends on the named font, and `textAnchor` centres it on 25.5.
 */
const activeMyContest = () => (
  <Drawing width={25.5} height={25} viewBox="0 0 51 50">
    <Rect x={17.5} y={3.5} width={16} height={45} fill={blue} />
    <Path
      d="M17.5 48.5V3.5H33.5V48.5M17.5 22.5H1.5V48.5H49.5V30.5H33.5"
      stroke={white}
      strokeWidth={2}
      {...round}
    />
    <Text
      x={25.5}
      y={29}
      textAnchor="middle"
      fill={teal}
      fontFamily="Helvetica-Condensed-Black-Se"
      fontSize={26}
      fontWeight="bold"
    >
      1
    </Text>
  </Drawing>
);

export const TabBarIcons = {
  activeLobby,
  inactiveLobby,
  inactiveMe,
  activeMe,
  inactiveFantasy,
  activeFantasy,
  inactiveCommunity,
  activeCommunity,
  inactiveMyContest,
  activeMyContest,
};
