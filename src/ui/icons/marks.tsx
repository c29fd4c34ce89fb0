/*
 * Draws general signs such as a magnifying glass, check marks, a cross and a share arrow. All but
 * ShareIconWhite, a finished element, are functions, and they are called in different ways: some
 * take one props object, some take positional sizes and some take nothing. Lettering comes in as
 * path outlines, so it scales and turns with the rest of the drawing.
 */
import { Circle, G, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type Side, type SvgIconProps } from './draw';
import { words } from './words.generated';

/**
 * The defaults replace only undefined, so a width of 0 stays 0. The props object itself is
 * required, even if it is empty.
 */
export const participant = ({
  width = 21,
  height = 21,
  tintColor = colors.prize,
}: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 21 21">
    <Circle cx={10.5} cy={5.8} r={5} fill={tintColor} />
    <Path
      d="M10.5 12.2C16.3 12.2 19.6 14.9 20.2 19.3A1.3 1.3 0 0 1 18.9 20.7H2.1A1.3 1.3 0 0 1 .8 19.3C1.4 14.9 4.7 12.2 10.5 12.2z"
      fill={tintColor}
    />
  </Drawing>
);

/**
 * The view box is twice the drawn size, so a line width of 4 shows as 2. The handle starts within
 * the line of the ring and therefore joins it without a gap.
 */
export const searchIcon = () => (
  <Drawing width={19.5} height={19.5} viewBox="0 0 39 39">
    <Circle cx={16.5} cy={16.5} r={13.5} stroke={colors.light.text} strokeWidth={4} />
    <Path d="M26.5 26.5L36 36" stroke={colors.light.text} strokeWidth={5} strokeLinecap="round" />
  </Drawing>
);

/**
 * The handle starts just outside the ring, but its round cap reaches back 9.5 units and closes the
 * gap.
 */
export const noSearchReusltIcon = () => (
  <Drawing width={78} height={77} viewBox="0 0 156 154">
    <Circle cx={64} cy={64} r={58} stroke="#C2CDDA" strokeWidth={10} />
    <Path d="M110 110L143 143" stroke="#C2CDDA" strokeWidth={19} strokeLinecap="round" />
    <Path d={words.none} fill="#C2CDDA" />
  </Drawing>
);

/**
 * The cross is drawn as a plus and turned by 45 degrees around the centre of the disc, which keeps
 * its arms equal and centred.
 */
export const CloseButton = (width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox="0 0 64 64">
    <Circle cx={32} cy={32} r={30} stroke={colors.white} strokeWidth={2} />
    <G transform="rotate(45 32 32)">
      <Path d="M32 15V49M15 32H49" stroke={colors.white} strokeWidth={3} strokeLinecap="round" />
    </G>
  </Drawing>
);

/**
 * Both arguments are positional, so a caller who wants only another fill passes undefined for the
 * size.
 */
export const circleCheckBox = (size: Side = 75, fill = colors.hues.azure) => (
  <Drawing width={size} height={size} viewBox="0 0 75 75">
    <Circle cx={37.5} cy={37.5} r={37.5} fill={fill} />
    <Path d="M21 38.5L32.5 50L54.5 26" stroke={colors.white} strokeWidth={6.5} {...round} />
  </Drawing>
);

/**
 * Both sides come from the width, and a height in the props is ignored: a width of 24 with a
 * height of 10 gives 24 by 24. The ring reaches 23 + 1.2 = 24.2 units from the centre, just inside
 * the 24.5 available.
 */
export const CheckMarkInCircleThin = ({ width = 21.5, tintColor = colors.good }: SvgIconProps) => (
  <Drawing width={width} height={width} viewBox="0 0 49 49">
    <Circle cx={24.5} cy={24.5} r={23} stroke={tintColor} strokeWidth={2.4} />
    <Path d="M14 25.5L21.5 33L35.5 17.5" stroke={tintColor} strokeWidth={3.4} {...round} />
  </Drawing>
);

/**
 * Only tintColor changes the dots; a color in the props has no effect. The centres are 17.5 units
 * apart, and the outer dots touch the ends of the view box.
 */
export const menuDots = ({ width = 4, height = 21.5, tintColor = '#3031CA' }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 8 43">
    <G fill={tintColor}>
      <Circle cx={4} cy={4} r={4} />
      <Circle cx={4} cy={21.5} r={4} />
      <Circle cx={4} cy={39} r={4} />
    </G>
  </Drawing>
);

/** Marks a winning lottery lineup. */
export const winLotto = () => (
  <Drawing width={30.5} height={30.5} viewBox="0 0 61 61">
    <G transform="rotate(30 30.5 30.5)">
      <Circle cx={30.5} cy={30.5} r={28.5} stroke={colors.hues.scarlet} strokeWidth={3.4} />
      <Path d={words.won} fill={colors.hues.scarlet} />
    </G>
  </Drawing>
);

/**
 * One path holds the open frame, the shaft of the arrow and its head, so all three share the same
 * line settings.
 */
export const ShareIconWhite = (
  <Drawing width={16} height={16} viewBox="0 0 46 46">
    <Path
      d="M23 6H11A7 7 0 0 0 4 13V35A7 7 0 0 0 11 42H33A7 7 0 0 0 40 35V23M20 26L41 5M29 4H42V17"
      stroke={colors.white}
      strokeWidth={4.5}
      {...round}
    />
  </Drawing>
);
