/*
 * Cuts one page out of a complete list, with the page size held between 1 and 1000.
 */
import { optionalInteger } from './input';

type Paged = { query: Record<string, string>; headers: Record<string, string> };

/** Returns the requested page and sets the total count header. */
export function pageOf<T>({ query, headers }: Paged, rows: readonly T[], usualSize = 20): T[] {
  headers['x-total-count'] = String(rows.length);
  const size = Math.min(
    Math.max(optionalInteger(query.pageSize, 'pageSize') || usualSize, 1),
    1000,
  );
  const page = Math.max(optionalInteger(query.pageNo, 'pageNo') ?? 1, 1);
  // Page 3 of size 20 gives rows 40 to 59; past the end it is empty.
  return rows.slice((page - 1) * size, page * size);
}
