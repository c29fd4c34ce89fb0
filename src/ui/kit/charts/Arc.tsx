/*
 * Draws a circle whose dash leaves 28% of the circumference open; the round caps narrow that gap
 * by one stroke width.
 */
import Svg, { Circle } from 'react-native-svg';

/** Three quarters of a ring, for spinners. */
export function Arc({ size, color }: { size: number; color: string }) {
  const width = Math.max(2, size / 14);
  // Keeps the stroke's outer edge within `size`: at 40 the stroke is about 2.86 and r about 18.57.
  const r = (size - width) / 2;
  const round = 2 * Math.PI * r;
  return (
    <Svg width={size} height={size}>
      <Circle
        cx={size / 2}
        cy={size / 2}
        r={r}
        fill="none"
        stroke={color}
        strokeWidth={width}
        strokeLinecap="round"
        strokeDasharray={[round * 0.72, round * 0.28]}
      />
    </Svg>
  );
}
