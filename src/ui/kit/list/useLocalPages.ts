/*
 * Gives an array in memory the same `Pages` shape that a pager reports, so showing more rows only
 * raises a count.
 */
import { useMemo, useState } from 'react';
import type { Pages } from './pager';

/** Reveals a local array a page at a time. */
export function useLocalPages<Row>(all: readonly Row[], pageSize: number, isRefreshing: boolean) {
  const [count, setCount] = useState(pageSize);
  const pages = useMemo<Pages<Row>>(
    () => ({
      rows: all.slice(0, count),
      loading: isRefreshing ? 'refresh' : undefined,
      isAllLoaded: count >= all.length,
      hasNoData: !all.length,
    }),
    [all, count, isRefreshing],
  );
  // With 25 rows and a page size of 10 the count goes 10, 20, 30 and then stays.
  const more = () => setCount(shown => (shown < all.length ? shown + pageSize : shown));
  return { pages, more };
}
