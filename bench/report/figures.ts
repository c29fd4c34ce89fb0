/** One measured value. A value above its `limit` is reported as missed. */
export type Figure = { name: string; value: number; unit?: string; limit?: number };

export type Bench = { name: string; run(): Promise<Figure[]> | Figure[] };

export const median = (values: number[]) =>
  [...values].sort((one, other) => one - other)[values.length >> 1];

/** A time in milliseconds. Of several rounds the median counts. */
export const time = (name: string, ms: number | number[], limit?: number): Figure => ({
  name,
  value: median([ms].flat()),
  unit: 'ms',
  limit,
});

export const isMissed = ({ value, limit }: Figure) => limit !== undefined && !(value <= limit);

export function formatFigure(figure: Figure): string {
  const { name, value, unit = '', limit } = figure;
  const digits = Number.isInteger(value) || value >= 10 ? 0 : 2;
  const verdict =
    limit === undefined ? '' : `at most ${limit}${isMissed(figure) ? ': MISSED' : ''}`;
  return `${value.toFixed(digits).padStart(8)} ${unit.padEnd(2)}  ${name.padEnd(52)}${verdict}`.trimEnd();
}
