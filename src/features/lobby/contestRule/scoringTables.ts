import { parseAppConfigScoringToMap, type ScoringTable } from '@/foundation/scoring';

/** One row of a table; its cells share the width. */
export type TableRow = readonly string[];

/** Splits a scoring table into pairs of rows (labels, then points) of up to `perRow` cells. */
export function groupScoring(table: ScoringTable = [], perRow: number): TableRow[] {
  const rows: TableRow[] = [];
  for (let first = 0; first < table.length; first += perRow) {
    const group = table.slice(first, first + perRow);
    rows.push(
      group.map(([label]) => label),
      group.map(([, points]) => String(points)),
    );
  }
  return rows;
}

/**
 * Returns a row of the given labels and a row of their points. Unknown labels get an empty cell.
 */
export function pickScoring(table: ScoringTable | undefined, labels: TableRow): TableRow[] {
  const points = parseAppConfigScoringToMap(table);
  return [labels, labels.map(label => String(points[label] ?? ''))];
}
