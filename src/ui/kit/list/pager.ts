import { takeTurn } from './turns';

export type PageOptions = { allLoaded?: boolean; noData?: boolean };

/**
 * A page's answer: its rows with flags, with the count of all rows, or with neither, when a short
 * page is the last one. Without rows, flags and count the page has failed.
 */
export type AnswerPage<Row> = (
  rows?: readonly Row[] | null,
  options?: PageOptions | null,
  totalCount?: number | null,
) => void;

export type FetchPage<Row> = (pageNo: number, refreshing: boolean, answer: AnswerPage<Row>) => void;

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
  /** Lists with the same name wait for each other's pages. */
  requestName?: () => string | undefined;
  onChange: (pages: Pages<Row>) => void;
};

type Load = { pageNo: number; onDone?: () => void; isOver?: boolean; giveBack?: () => void };

/** Longer than a request may take: after that its answer is no longer waited for. */
export const PATIENCE_MS = 35_000;
/** A server may send a page without rows that isn't the last; so many in a row are skipped. */
const MAX_EMPTY_PAGES = 5;

export const noPages: Pages<never> = { rows: [], isAllLoaded: false, hasNoData: false };

/** Loads a list page by page. One load counts at a time; what an older one answers is ignored. */
export function createPager<Row>(setup: PagerSetup<Row>) {
  let pages: Pages<Row> = noPages;
  let load: Load | undefined;
  let patience: ReturnType<typeof setTimeout> | undefined;
  let lastPage = 0;
  let received = 0;
  let emptyPages = 0;
  let keys = new Set<string>();

  function show(change: Partial<Pages<Row>>) {
    pages = { ...pages, ...change };
    setup.onChange(pages);
  }

  function endLoad() {
    clearTimeout(patience);
    if (!load) return;
    load.isOver = true;
    load.giveBack?.();
  }

  function begin(
    pageNo: number,
    loading: Pages<Row>['loading'],
    refreshing = false,
    onDone?: () => void,
  ) {
    endLoad();
    const mine: Load = { pageNo, onDone };
    load = mine;
    show({ loading, failed: undefined });
    const ask = () => {
      patience = setTimeout(() => fail(mine), PATIENCE_MS);
      setup.fetchPage(pageNo, refreshing, (...answer) => take(mine, answer));
    };
    const name = setup.requestName?.();
    if (!name) return ask();
    mine.giveBack = takeTurn(name, ask);
    // The answer may have come at once.
    if (mine.isOver) mine.giveBack();
  }

  /** The rows stay. An answer that still comes is welcome until something newer is asked for. */
  function fail(mine: Load) {
    if (mine !== load || !pages.loading) return;
    endLoad();
    const isMore = pages.loading === 'more';
    show({ loading: undefined, failed: isMore ? 'more' : pages.rows.length ? undefined : 'first' });
  }

  function take(mine: Load, [rows, options, total]: Parameters<AnswerPage<Row>>) {
    if (mine !== load) return;
    const { onDone } = mine;
    mine.onDone = undefined;
    if (rows || options?.allLoaded || options?.noData || typeof total === 'number') {
      endLoad();
      load = undefined;
      accept(mine.pageNo, options?.noData ? [] : (rows ?? []), total, options?.allLoaded);
    } else {
      fail(mine);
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
    if (isFirst) keys = new Set();
    const pageKeys = page.map((row, index) => setup.keyOf(row, old.length + index));
    // A row that moved down while the user was reading comes again with the next page.
    const rows = [...old, ...page.filter((_, index) => !keys.has(pageKeys[index]))];
    for (const key of pageKeys) keys.add(key);
    lastPage = pageNo;
    received = (isFirst ? 0 : received) + page.length;
    emptyPages = page.length ? 0 : emptyPages + 1;

    const isLast =
      allLoaded ??
      (!page.length ||
        (typeof total === 'number' ? received >= total : page.length < setup.pageSize()));
    const skips = !page.length && !isLast && emptyPages < MAX_EMPTY_PAGES;
    const isAllLoaded = isLast || (!page.length && !skips);
    show({
      rows,
      loading: undefined,
      failed: undefined,
      isAllLoaded,
      hasNoData: !rows.length && !skips,
    });
    if (skips) begin(pageNo + 1, rows.length ? 'more' : 'first');
  }

  return {
    /** Another list begins: page 1 in place of everything that is there. */
    start() {
      pages = noPages;
      begin(1, 'first');
    },
    /** Page 1 anew; the rows stay until it has come. */
    reload(refreshing: boolean, onDone?: () => void) {
      const isBare = !pages.rows.length && !refreshing;
      begin(1, isBare ? 'first' : 'refresh', refreshing, onDone);
    },
    /** The next page, unless one is on its way, has failed or was the last. */
    more() {
      if (lastPage && !pages.loading && !pages.failed && !pages.isAllLoaded) {
        begin(lastPage + 1, 'more');
      }
    },
    /** Asks again for what has failed. */
    retry() {
      if (pages.failed) begin(pages.failed === 'more' ? lastPage + 1 : 1, pages.failed);
    },
    stop() {
      endLoad();
      load = undefined;
    },
  };
}

export type Pager = ReturnType<typeof createPager<unknown>>;
