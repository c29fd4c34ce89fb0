import { parseAppConfigScoringToMap, type ScoringTable } from '@/foundation/scoring';

/** One row of a table; its cells share the width. */
export type TableRow = readonly string[];

/** Rows of labels with the points below them, so many to a row. */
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

/** Given labels with their points below them; what the table lacks stays empty. */
export function pickScoring(table: ScoringTable | undefined, labels: TableRow): TableRow[] {
  const points = parseAppConfigScoringToMap(table);
  return [labels, labels.map(label => String(points[label] ?? ''))];
}
