/*
 * Draws the same thumb as several like icons that differ in colours, fill and stroke width. `hand`
 * is a closed path and `cuff` an open one. Icons with two colours draw them separately, while the
 * one-colour icons join the strings, which works because `cuff` starts with an absolute move.
 */
import { G, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, type Side } from './draw';

/** A thumb up in a 31 × 31 view box: the centre line of the hand's outline, and the cuff. */
const hand =
  'M6.9 13.5C10 12 12.7 8.7 12.9 4.3C13 2 14.2 .8 15.9 .8C18.6 .8 20.1 3 20.1 6C20.1 8 19.7 10 19.1 11.8H26.2C28.5 11.8 30 13.7 29.6 15.9L27.8 26C27.4 28.2 25.6 29.7 23.4 29.7H6.9z';
/**
 * Half of a 2.5 stroke reaches x = .8 - 1.25 = -.45, which needs a view box that starts at -1; a
 * 1.52 stroke ends at .04 and fits a box that starts at 0.
 */
const cuff = 'M4.6 12.9H.8V29.7H4.6';

export const likeIcon = (
  width: Side,
  height: Side,
  cuffColor = colors.accent,
  handColor = colors.light.text,
) => (
  <Drawing width={width} height={height} viewBox="-1 -1 32 32">
    <Path d={hand} stroke={handColor} strokeWidth={2.5} strokeLinejoin="round" />
    <Path d={cuff} stroke={cuffColor} strokeWidth={2.5} strokeLinejoin="round" />
  </Drawing>
);

/** The hand is white until the user likes the post. */
export const clickableLikeIcon = (width: Side, height: Side, fill = colors.dark.card) => (
  <Drawing width={width} height={height} viewBox="-1 -1 33 33">
    <G strokeLinejoin="round">
      <Path d={hand} stroke={colors.light.text} strokeWidth={2.5} />
      <Path d={hand} fill={fill} stroke={fill} strokeWidth={0.5} />
    </G>
    <Path d={cuff} stroke={colors.accent} strokeWidth={2.5} strokeLinejoin="round" />
  </Drawing>
);

export const darkLikeNoneIcon = (fill = colors.warning) => (
  <Drawing width="15.5" height="15.5" viewBox="0 0 31 31">
    <Path d={hand + cuff} stroke={fill} strokeWidth={1.52} strokeLinejoin="round" />
  </Drawing>
);

/**
 * The final `z` closes the cuff, so that its side facing the hand is stroked too; the fill alone
 * would not need it.
 */
export const darkLikeIcon = (fill = colors.warning) => (
  <Drawing width={15.5} height={15.5} viewBox="0 0 31 31">
    <Path
      d={`${hand}${cuff}z`}
      fill={fill}
      stroke={fill}
      strokeWidth={1.52}
      strokeLinejoin="round"
    />
  </Drawing>
);
