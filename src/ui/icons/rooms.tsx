/*
 * Draws the signs for kinds of contests: an eye, groups of people and crossed swords. The eye and
 * the groups use view boxes with a shifted origin, which makes room for lines and turned shapes
 * that go beyond 0. The swords are path strings joined once from a common tip and hilt, and
 * getPKIcon places them at the same centre, the lower one first and mirrored, the upper one over
 * it.
 */
import { Circle, G, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type Side } from './draw';

/** Icons for user-made contests. */

/** A public contest. */
export const getEyeIcon = (width: Side = 76, height: Side = 60) => (
  <Drawing width={width} height={height} viewBox="-1 -1 76 60">
    <G transform="translate(0 -.8)">
      <Path
        d="M9 42.14C17 30 26 24 37.5 24S58 30 66 42.14C58 54 49 59.72 37.5 59.72S17 54 9 42.14zM12.15 42.14C19.5 52 27.5 56.94 37.5 56.94S55.5 52 62.48 42.14C55.5 31.8 47.5 26.59 37.5 26.59S19.5 31.8 12.15 42.14z"
        fill="#272536"
      />
      <Circle cx={37.31} cy={40.93} r={8.4} stroke="#272536" strokeWidth={2.75} />
      <Path
        d="M9.83 22.01L.57 13.64M38.5 13.4V.3M64.1 21.98L73.6 13.59"
        stroke="#272536"
        strokeWidth={3}
      />
    </G>
  </Drawing>
);

/** A friends-only contest. */
export const getPeopleIcon = (
  width: Side = 58,
  height: Side = 51,
  stroke = colors.light.text,
  strokeWidth: Side = 2,
) => (
  <Drawing width={width} height={height} viewBox="-1 -1 58 51">
    <G stroke={stroke} strokeWidth={strokeWidth} {...round}>
      <Circle cx={28} cy={10.77} r={10.77} />
      <Path d="M10 40.4A18.62 18.62 0 0 1 47.24 40.4V45.5Q28.62 50.7 10 45.5z" />
      <Path d="M15.11 21.94A8.87 8.87 0 0 1 15.11 4.19M0 37.26A15.33 15.33 0 0 1 15.33 21.93" />
      <G transform="translate(41.24 4.16)">
        <Path d="M0 18A9 9 0 0 0 0 0M14.67 33.22A15 15.2 0 0 0 0 18" />
      </G>
    </G>
  </Drawing>
);

/** The entry point to user-made contests. */
export const getThreePeopleIcon = (width: Side = 134, height: Side = 133) => (
  <Drawing width={width} height={height} viewBox="20 -20 134 155">
    <G transform="rotate(25 67 67)" strokeWidth={4}>
      <G fill="#FAFFFF" stroke={colors.accent}>
        <Circle cx={29.94} cy={17.92} r={17.92} />
        <Path d="M0 67.19A30.97 30.97 0 0 1 61.94 67.19" />
      </G>
      <G fill="#FFFFFA" stroke="#FFE251">
        <Circle cx={108.94} cy={18.92} r={17.92} />
        <Path d="M79 68.19A30.97 30.97 0 0 1 140.94 68.19" />
      </G>
      <G fill="#FAFFFE" stroke="#5AC6FE">
        <Circle cx={68.14} cy={73.22} r={24.56} />
        <Path d="M27.1 140.75A42.45 42.45 0 0 1 112 140.75" />
      </G>
    </G>
  </Drawing>
);

/** The hilt of an upright sword, with 0,0 where the two swords cross. */
const hilt = 'V6.9H5.8V9.2H1.5V13H2.7V14.9H-2.7V13H-1.5V9.2H-5.8V6.9H-2z';
/**
 * Left open on purpose: it stops at the right edge of the blade, at 1.9,-15.5, and what is
 * appended must go on from there with a vertical line.
 */
const tip = 'M-2 -13.8L1.9 -15.5';
/**
 * The hilt begins with V6.9, so the right edge runs unbroken from the tip to the guard, and the
 * closing z draws the left edge back up.
 */
const upperSword = tip + hilt;
/**
 * The blade is interrupted from y -3 to 3. The upper blade crosses there and is 3.9 wide, so about
 * one unit stays clear on either side of it and one sword seems to pass under the other. The
 * second piece ends its first line at x 1.9, where the hilt takes over.
 */
const lowerSword = `${tip}V-3H-2zM-2 3H1.9${hilt}`;

/** Crossed swords, for a duel between friends. */
export const getPKIcon = (size: Side = 25, color = 'white') => (
  <Drawing width={size} height={size} viewBox="0 0 25 25">
    <G fill={color}>
      <Path d={lowerSword} transform="translate(12.5 11.9) scale(-1 1) rotate(45)" />
      <Path d={upperSword} transform="translate(12.5 11.9) rotate(45)" />
    </G>
  </Drawing>
);
