import { takeTurn } from './turns';

type PageOptions = { allLoaded?: boolean; noData?: boolean };

/**
 * The callback that delivers a page. The list ends at `allLoaded`, else at `totalCount`, else at a
 * short page. A call without rows, flags and count marks the page as failed.
 */
export type AnswerPage<Row> = (
  rows?: readonly Row[] | null,
  options?: PageOptions | null,
  totalCount?: number | null,
) => void;

/** With `isQuiet` a failure needs no toast. */
export type FetchPage<Row> = (
  pageNo: number,
  refreshing: boolean,
  answer: AnswerPage<Row>,
  isQuiet?: boolean,
) => void;

export type Pages<Row> = {
  rows: readonly Row[];
  /** `first` shows in place of the rows, `refresh` over them, `more` below them. */
  loading?: 'first' | 'refresh' | 'more';
  failed?: 'first' | 'more';
  isAllLoaded: boolean;
  hasNoData: boolean;
};

export type PagerSetup<Row> = {
  fetchPage: FetchPage<Row>;
  pageSize: () => number;
  keyOf: (row: Row, index: number) => string;
  /** Lists with the same request name load one after another. */
  requestName?: () => string | undefined;
  onChange: (pages: Pages<Row>) => void;
};

type Load = { pageNo: number; onDone?: () => void; isOver?: boolean; release?: () => void };

/** The timeout of a page, a little longer than that of a request. */
export const PATIENCE_MS = 35_000;

export const noPages: Pages<never> = { rows: [], isAllLoaded: false, hasNoData: false };

/** Loads a list page by page. Only the latest load counts; older responses are ignored. */
export function createPager<Row>(setup: PagerSetup<Row>) {
  let pages: Pages<Row> = noPages;
  let load: Load | undefined;
  let timeout: ReturnType<typeof setTimeout> | undefined;
  let lastPage = 0;
  let received = 0;
  let keys = new Set<string>();
  /** Set from a write until the changed rows are loaded. Failures show no toast meanwhile. */
  let isOutdated = false;

  function update(change: Partial<Pages<Row>>) {
    pages = { ...pages, ...change };
    setup.onChange(pages);
  }

  function endLoad() {
    clearTimeout(timeout);
    if (!load) return;
    load.isOver = true;
    load.release?.();
  }

  function begin(
    pageNo: number,
    loading: Pages<Row>['loading'],
    refreshing = false,
    onDone?: () => void,
  ) {
    endLoad();
    const current: Load = { pageNo, onDone };
    load = current;
    update({ loading, failed: undefined });
    const request = () => {
      timeout = setTimeout(() => fail(current), PATIENCE_MS);
      setup.fetchPage(pageNo, refreshing, (...answer) => receive(current, answer), isOutdated);
    };
    const name = setup.requestName?.();
    if (!name) return request();
    current.release = takeTurn(name, request);
    // `fetchPage` may have called back synchronously, before `release` was set.
    if (current.isOver) current.release();
  }

  /** Keeps current rows. A late response is still accepted until another load starts. */
  function fail(current: Load) {
    if (current !== load || !pages.loading) return;
    endLoad();
    if (isOutdated) pages = noPages;
    const isMore = pages.loading === 'more';
    update({
      loading: undefined,
      failed: isMore ? 'more' : pages.rows.length ? undefined : 'first',
    });
  }

  function receive(current: Load, [rows, options, total]: Parameters<AnswerPage<Row>>) {
    if (current !== load) return;
    const { onDone } = current;
    current.onDone = undefined;
    if (rows || options?.allLoaded || options?.noData || typeof total === 'number') {
      endLoad();
      load = undefined;
      accept(current.pageNo, options?.noData ? [] : (rows ?? []), total, options?.allLoaded);
    } else {
      fail(current);
    }
    onDone?.();
  }

  function accept(
    pageNo: number,
    page: readonly Row[],
    total: number | null | undefined,
    allLoaded?: boolean,
  ) {
    const isFirst = pageNo === 1;
    const old = isFirst ? [] : pages.rows;
    if (isFirst) {
      keys = new Set();
      isOutdated = false;
    }
    const pageKeys = page.map((row, index) => setup.keyOf(row, old.length + index));
    // Drop duplicates: a row that moved down on the server comes again with the next page.
    const rows = [...old, ...page.filter((_, index) => !keys.has(pageKeys[index]))];
    for (const key of pageKeys) keys.add(key);
    lastPage = pageNo;
    received = (isFirst ? 0 : received) + page.length;

    const isAllLoaded =
      allLoaded ??
      (!page.length ||
        (typeof total === 'number' ? received >= total : page.length < setup.pageSize()));
    // An empty page that isn't the last, such as one of deleted comments, is skipped.
    const skips = !page.length && !isAllLoaded;
    update({
      rows,
      loading: undefined,
      failed: undefined,
      isAllLoaded,
      hasNoData: !rows.length && !skips,
    });
    if (skips) begin(pageNo + 1, rows.length ? 'more' : 'first');
  }

  return {
    /** Clears the rows and loads page 1. */
    start() {
      pages = noPages;
      begin(1, 'first');
    },
    /** Reloads page 1 and keeps the rows until it arrives. */
    reload(refreshing: boolean, onDone?: () => void) {
      const isEmpty = !pages.rows.length && !refreshing;
      begin(1, isEmpty ? 'first' : 'refresh', refreshing, onDone);
    },
    /**
     * Reloads page 1 after a write has changed it. If that fails, the old rows give way to the view that
     * offers a retry.
     */
    renew(onDone?: () => void) {
      isOutdated = true;
      begin(1, 'refresh', true, onDone);
    },
    /** Loads the next page, unless a page is loading, has failed or was the last. */
    more() {
      if (lastPage && !pages.loading && !pages.failed && !pages.isAllLoaded) {
        begin(lastPage + 1, 'more');
      }
    },
    /** Requests the failed page again. */
    retry() {
      if (!pages.failed) return;
      isOutdated = false;
      begin(pages.failed === 'more' ? lastPage + 1 : 1, pages.failed);
    },
    stop() {
      endLoad();
      load = undefined;
    },
  };
}
