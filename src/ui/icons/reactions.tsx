/*
 * Draws two round faces that share everything but the curve of the mouth.
 */
import { Circle, Path } from 'react-native-svg';
import { Drawing, type SvgIconProps } from './draw';

/**
 * The width sets both sides, so a height has no effect. The border is a full disc of radius 33
 * under one of 28, which leaves a ring of 5 units.
 */
const face =
  (mouth: string) =>
  ({ width, color, fill, border }: SvgIconProps) => (
    <Drawing width={width} height={width} viewBox="0 0 66 66">
      <Circle cx={33} cy={33} r={33} fill={border} />
      <Circle cx={33} cy={33} r={28} fill={fill} />
      <Circle cx={23} cy={26} r={4} fill={color} />
      <Circle cx={43.4} cy={26} r={4} fill={color} />
      <Path d={mouth} stroke={color} strokeWidth={4.5} strokeLinecap="round" />
    </Drawing>
  );

/** The faces with which users rate a help page. */
export const ReactionIcons = {
  Smile: face('M20.3 43.3C25 51.7 41 51.7 45.7 43.3'),
  Frown: face('M23.3 46.7C27 41.5 37.5 41.5 40.7 46.7'),
};
