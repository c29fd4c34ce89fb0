/*
 * Draws menu buttons, the panel of a drop-down menu and an envelope. Where a function takes only a
 * width, it computes the height from the proportions of its view box, so the shapes fill the
 * drawing without distortion. The dotted button leaves both sides to the caller, and the envelope
 * has a fixed size.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type Side } from './draw';

/**
 * The frame is inset by 1.5, half its line width, so its outer edge falls exactly on the 60 by 44
 * view box and is not cut off.
 */
export const dottedMenuIconButton = (width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox="0 0 60 44">
    <G fill={colors.dark.card}>
      <Circle cx={18} cy={22} r={3} />
      <Circle cx={29} cy={22} r={3} />
      <Circle cx={40} cy={22} r={3} />
    </G>
    <Rect
      x={1.5}
      y={1.5}
      width={57}
      height={41}
      rx={8}
      stroke={colors.light.text}
      strokeWidth={3}
    />
  </Drawing>
);

/**
 * The width has to be a number because the height is calculated from it: 54 gives 10 and 27 gives
 * 5.
 */
export const getThreeDotsIcon = (width = 54) => (
  <Drawing width={width} height={(10 * width) / 54} viewBox="0 0 54 10">
    <G fill={colors.white}>
      <Circle cx={5} cy={5} r={5} />
      <Circle cx={27} cy={5} r={5} />
      <Circle cx={49} cy={5} r={5} />
    </G>
  </Drawing>
);

/** The background of a drop-down menu, with a tip that points at its button. */
export const getMoreSettingBox = (width = 277) => (
  <Drawing width={width} height={(98 * width) / 277} viewBox="0 0 277 98">
    <Path
      d="M6 14.82H227.39L239.6 0L251.79 14.82H271A6 6 0 0 1 277 20.82V91.84A6 6 0 0 1 271 97.84H6A6 6 0 0 1 0 91.84V20.82A6 6 0 0 1 6 14.82z"
      fill={colors.dark.card}
    />
  </Drawing>
);

/** The user's messages. */
export const mail = () => (
  <Drawing width={22.5} height={16} viewBox="0 0 45 32">
    <Rect
      x={1.9}
      y={1.9}
      width={41.2}
      height={28.2}
      rx={3.5}
      stroke={colors.white}
      strokeWidth={3.8}
    />
    <Path d="M3.5 3.8L22.5 18.3L41.5 3.8" stroke={colors.accent} strokeWidth={3.8} {...round} />
  </Drawing>
);
