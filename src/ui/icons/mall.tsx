/*
 * Holds three finished elements, not functions, so they are placed as they are and their size and
 * colours cannot be chosen at the point of use. Each one paints a full disc first and a white sign
 * over it, in a common line style.
 */
import { Circle, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round } from './draw';

/** The result icons of a mall order. */

const line = { stroke: colors.white, strokeWidth: 13, ...round };

export const MallSuccessIcon = (
  <Drawing width={80} height={80} viewBox="0 0 188 188">
    <Circle cx={94} cy={94} r={94} fill={colors.good} />
    <Path d="M53 97L81.5 125.5L136 66" {...line} />
  </Drawing>
);

/**
 * The strokeWidth must follow the spread: the later prop wins, so 11 replaces the 13 from the
 * shared style.
 */
export const MallInProgressIcon = (
  <Drawing width={75} height={75} viewBox="0 0 188 188">
    <Circle cx={94} cy={94} r={94} fill={colors.good} />
    <Circle cx={94} cy={94} r={49} {...line} strokeWidth={11} />
    <Path d="M94 66V95L113 107" {...line} strokeWidth={11} />
  </Drawing>
);

export const MallErrorIcon = (
  <Drawing width={80} height={80} viewBox="0 0 188 188">
    <Circle cx={94} cy={94} r={94} fill={colors.hues.gold} />
    <Path d="M62 62L126 126M126 62L62 126" {...line} />
  </Drawing>
);
