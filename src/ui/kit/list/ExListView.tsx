import { type Ref, useImperativeHandle, useRef } from 'react';
import type { FlatList } from 'react-native';
import { keyById } from './keyById';
import { ListBody, type ListLook } from './ListBody';
import type { FetchPage } from './pager';
import { useLocalPages } from './useLocalPages';
import { useNewScrolls } from './useNewScrolls';
import { usePages } from './usePages';

export type { AnswerPage, FetchPage } from './pager';

export enum ExListViewMode {
  /** `fetchData` loads the pages as the user scrolls. */
  Infinity = 'infinity',
  /** `dataSource` holds all rows, and the list reveals them a page at a time. */
  Local = 'local',
}

export type ExListViewHandle = {
  /**
   * Reloads page 1 and keeps the rows until it arrives. `pageNo` is ignored: a reload always starts
   * at the first page.
   */
  forceFetch(pageNo?: number, refreshing?: boolean, onDone?: () => void): void;
  /**
   * Reloads page 1 after a write has changed it. If that fails, the old rows give way to the view that
   * offers a retry.
   */
  renew(onDone?: () => void): void;
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
};

type Shared<Row> = ListLook<Row> & { pageSize?: number; ref?: Ref<ExListViewHandle> };

type InfinityProps<Row> = Shared<Row> & {
  mode?: ExListViewMode.Infinity;
  /**
   * Called for page 1 on mount, and for the next page near the end. `refreshing` is set after a
   * pull. Calling back without rows, flags or a total marks the page as failed.
   */
  fetchData: FetchPage<Row>;
  /** Changing it starts a new list, at its top and with page 1. */
  fetchKey?: string | number;
  /**
   * The name of the request that `fetchData` sends. Pass it wherever two such lists can be mounted
   * (tabs, a screen opened twice): a newer request cancels the older, so the lists must queue.
   */
  requestName?: string;
};

type LocalProps<Row> = Shared<Row> & {
  mode: ExListViewMode.Local;
  dataSource: readonly Row[];
  onRefresh?: () => void;
  isRefreshing?: boolean;
};

/** The list for paged server data and for long local arrays. */
export function ExListView<Row>(props: InfinityProps<Row> | LocalProps<Row>) {
  return props.mode === ExListViewMode.Local ? (
    <LocalList {...props} />
  ) : (
    // Remounting resets the scroll position. At the old one, the new list would load more pages.
    <InfinityList key={props.fetchKey} {...props} />
  );
}

const PAGE_SIZE = 10;

function InfinityList<Row>({ ref, pageSize = PAGE_SIZE, ...props }: InfinityProps<Row>) {
  const { mode: _mode, fetchKey: _key, fetchData, requestName, ...rest } = props;
  const { keyExtractor = keyById, ...look } = rest;
  const { pages, pager } = usePages<Row>({
    fetchPage: fetchData,
    keyOf: keyExtractor,
    pageSize,
    requestName,
  });
  const list = useRef<FlatList<Row>>(null);
  const noteScroll = useNewScrolls(() => pages.failed === 'more' && pager.retry());

  useImperativeHandle(
    ref,
    () => ({
      forceFetch: (_pageNo, refreshing = false, onDone) => pager.reload(refreshing, onDone),
      renew: pager.renew,
      scrollToOffset: to => list.current?.scrollToOffset(to),
    }),
    [pager],
  );

  return (
    <ListBody
      {...look}
      keyExtractor={keyExtractor}
      listRef={list}
      pages={pages}
      onRefresh={() => pager.reload(true)}
      // Until an arrived page is rendered, the end that was reached is that of the rows before it.
      onMore={() => !pages.loading && pager.more()}
      onRetry={pager.retry}
      onScroll={event => {
        look.onScroll?.(event);
        noteScroll(event);
      }}
    />
  );
}

function LocalList<Row>({ ref, pageSize = PAGE_SIZE, ...props }: LocalProps<Row>) {
  const { mode: _, dataSource, onRefresh, isRefreshing = false, ...look } = props;
  const { pages, more } = useLocalPages(dataSource, pageSize, isRefreshing);
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(
    ref,
    () => ({
      forceFetch: () => onRefresh?.(),
      renew: () => onRefresh?.(),
      scrollToOffset: to => list.current?.scrollToOffset(to),
    }),
    [onRefresh],
  );

  return (
    <ListBody
      keyExtractor={keyById}
      {...look}
      listRef={list}
      pages={pages}
      onRefresh={onRefresh}
      onMore={more}
    />
  );
}
