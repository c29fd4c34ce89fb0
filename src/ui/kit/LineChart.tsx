/*
 * Plots one point per game, joined by a line, with an optional dashed reference line. Two scale
 * functions turn a game's place and a value into pixels, and the line, the reference and the dots
 * all go through them, so they stay aligned. Without values or a valid domain it renders nothing.
 */
import Svg, { Circle, Line, Polyline } from 'react-native-svg';
import { colors } from './theme';

type Props = {
  width: number;
  height: number;
  padding?: number;
  /** One number a game; none for a game that the player missed. */
  values?: readonly (number | null | undefined)[];
  /**
   * Values are not clipped to this range. As missing ones count as 0, a domain of 10 to 30 in a
   * height of 50 with padding 5 puts them at y = 65, outside the chart.
   */
  dataDomainY?: { start: number; end: number };
  /** Where the dashed reference line lies. */
  xAxisLineValue?: unknown;
  dataLineColor?: string;
  xAxisLineColor?: string;
  /** Fills the hollow dots of missing values. */
  backgroundColor?: string;
};

/** A small line through recent values. Missing ones count as 0 and are marked by a hollow dot. */
export function LineChart(props: Props) {
  const { width, height, padding = 0, values, dataDomainY, xAxisLineValue } = props;
  const { dataLineColor = colors.accent, xAxisLineColor = colors.action } = props;
  if (!Array.isArray(values) || !values.length || !dataDomainY) return null;
  const { start, end } = dataDomainY;
  // The negated test also rejects NaN bounds, which `start > end` would let through.
  if (!(start <= end)) return null;

  // Each game has an equal slot with its dot in the middle: with 4 values, width 100 and padding
  // 10, the first is at 20 and the last at 80.
  const x = (place: number) => padding + (place / values.length) * (width - 2 * padding);
  // Equal bounds would divide by zero, so everything then goes to the middle.
  const share = (value: number) => (end === start ? 0.5 : (value - start) / (end - start));
  const y = (value: number) => height - padding - share(value) * (height - 2 * padding);
  const dots = values.map((value, game) => ({
    game,
    isMissing: value === null || value === undefined,
    cx: x(game + 0.5),
    cy: y(value ?? 0),
  }));
  // Sorts a copy, since the polyline needs `dots` in game order. Hollow dots come last and so lie
  // on top.
  const sorted = [...dots].sort((a, b) => Number(a.isMissing) - Number(b.isMissing));

  return (
    <Svg width={width} height={height}>
      <Polyline
        points={dots.map(({ cx, cy }) => `${cx},${cy}`).join(' ')}
        fill="none"
        stroke={dataLineColor}
        strokeWidth={1}
      />
      {typeof xAxisLineValue === 'number' ? (
        <Line
          x1={x(0)}
          x2={x(values.length)}
          y1={y(xAxisLineValue)}
          y2={y(xAxisLineValue)}
          stroke={xAxisLineColor}
          strokeWidth={1}
          strokeDasharray={[3, 2]}
        />
      ) : null}
      {sorted.map(({ game, isMissing, cx, cy }) => (
        <Circle
          key={game}
          cx={cx}
          cy={cy}
          r={isMissing ? 1.8 : 1.3}
          fill={isMissing ? (props.backgroundColor ?? 'none') : dataLineColor}
          stroke={isMissing ? colors.accent : dataLineColor}
          strokeWidth={1}
        />
      ))}
    </Svg>
  );
}
