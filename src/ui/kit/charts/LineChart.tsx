import Svg, { Line, Path } from 'react-native-svg';
import { colors } from '../theme';

type Props = {
  width: number;
  height: number;
  padding?: number;
  /** One value per game; null or undefined for a game that the player missed. */
  values?: readonly (number | null | undefined)[];
  dataDomainY?: { start: number; end: number };
  /** The value at which the dashed reference line is drawn. */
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
  if (!(start <= end)) return null;

  const x = (place: number) => padding + (place / values.length) * (width - 2 * padding);
  // Without a reference line, equal values are centred vertically.
  const isFlat =
    typeof xAxisLineValue !== 'number' && new Set(values.map(value => value ?? 0)).size === 1;
  const share = (value: number) =>
    isFlat || end === start ? 0.5 : (value - start) / (end - start);
  const y = (value: number) => height - padding - share(value) * (height - 2 * padding);
  const isMissing = (game: number) => values[game] === null || values[game] === undefined;
  const points = values.map((value, game) => ({ cx: x(game + 0.5), cy: y(value ?? 0) }));
  const line = points.map(({ cx, cy }) => `${cx} ${cy}`);
  const known = points.filter((_, game) => !isMissing(game));
  const missing = points.filter((_, game) => isMissing(game));

  return (
    <Svg width={width} height={height}>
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
      <Path
        // The path retraces the line, so that the fill applies only to the dots.
        d={`M${[...line, ...[...line].reverse()].join('L')}${known.map(dot(1.3)).join('')}`}
        fill={dataLineColor}
        stroke={dataLineColor}
        strokeWidth={1}
      />
      {missing.length ? (
        <Path
          d={missing.map(dot(1.8)).join('')}
          fill={props.backgroundColor ?? 'none'}
          stroke={colors.accent}
          strokeWidth={1}
        />
      ) : null}
    </Svg>
  );
}

type Point = { cx: number; cy: number };

// Lists hold hundreds of charts, and one path for all dots costs less than a circle for each.
const dot =
  (radius: number) =>
  ({ cx, cy }: Point) =>
    `M${cx - radius} ${cy}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;
