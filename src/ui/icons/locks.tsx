/*
 * Draws a key and two padlocks. Each function places its shapes in the fixed coordinates of a view
 * box and leaves the scaling to the width and height on Drawing. Only the key has a default size;
 * the padlocks rely on the caller for both sides.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, type Side, type SvgIconProps } from './draw';

/**
 * The shaft ends at y 27, inside the line of the ring, whose top is at 38.81 - 12.06 = 26.75, so
 * no gap shows between them.
 */
export const passwordKeyIcon = ({ width = 15, height = 30 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 27 53">
    <G stroke="#BEC4CF" strokeWidth={2.84}>
      <Circle cx={13.48} cy={38.81} r={12.06} />
      <Path d="M12.77 27V0M12.77 5.65H22.7M12.77 12.7H22.7" />
    </G>
  </Drawing>
);

/**
 * The left end of the shackle stops at y 23.1, clear of the body's top edge at 30.89 even with the
 * line widths added, so the lock looks open.
 */
export const passwordLockIcon = ({ width, height }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 78 79">
    <Circle cx={38.99} cy={47.35} r={4.55} fill={colors.accent} />
    <Path d="M38.99 47.35V63.3" stroke={colors.accent} strokeWidth={4.55} strokeLinecap="round" />
    <G transform="translate(0 .118475)" stroke={colors.hues.azure} strokeWidth={5.6}>
      <Rect x={2.87} y={30.89} width={72.23} height={44.52} rx={8.9} />
      <Path d="M66.67 30.14A27.1 27.1 0 0 0 13.4 23.1" strokeLinecap="round" />
    </G>
  </Drawing>
);

/** Replaces the swap button of a locked player. */
export const playerLockedIcon = (width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox="0 0 30 31">
    <Path
      d="M4.53 10.97H25.46A4.5 4.5 0 0 1 29.96 15.47V26.14A4.5 4.5 0 0 1 25.46 30.64H4.53A4.5 4.5 0 0 1 .03 26.14V15.47A4.5 4.5 0 0 1 4.53 10.97zM14.05 19.55V23.85A.95 .95 0 0 0 15.95 23.85V19.55A1.9 1.9 0 1 0 14.05 19.55z"
      fill="#D3DDEC"
    />
    <Path
      d="M25.65 11.55A10.4 10.4 0 0 0 5.1 9.28"
      stroke="#D3DDEC"
      strokeWidth={2.2}
      strokeLinecap="round"
    />
  </Drawing>
);
