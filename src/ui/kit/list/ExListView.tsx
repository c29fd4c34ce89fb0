import { type Ref, useImperativeHandle, useRef } from 'react';
import type { FlatList } from 'react-native';
import { keyById } from './keyById';
import { ListBody, type ListLook } from './ListBody';
import type { FetchPage } from './pager';
import { useLocalPages } from './useLocalPages';
import { useNewScrolls } from './useNewScrolls';
import { usePages } from './usePages';

export type { AnswerPage, FetchPage, PageOptions } from './pager';

export enum ExListViewMode {
  /** Pages come from the caller as the user scrolls on. */
  Infinity = 'infinity',
  /** A list that is there already, shown a page at a time. */
  Local = 'local',
}

export type ExListViewHandle = {
  /**
   * Loads page 1 anew; the rows stay until it has come. The page number is there for callers that
   * hand on what they were given: a reload always begins at the first page.
   */
  forceFetch(pageNo?: number, refreshing?: boolean, onDone?: () => void): void;
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
};

type Shared<Row> = ListLook<Row> & { pageSize?: number; ref?: Ref<ExListViewHandle> };

type InfinityProps<Row> = Shared<Row> & {
  mode?: ExListViewMode.Infinity;
  /**
   * Asked for page 1 at the start and for each next page near the end; `refreshing` is set when the
   * user pulled. A page has failed when its answer holds neither rows nor flags nor a total.
   */
  fetchData: FetchPage<Row>;
  /** Another key begins another list. */
  fetchKey?: string | number;
  /**
   * The name of the request that `fetchData` sends. Give it wherever two such lists can be mounted
   * (tabs, a screen opened twice): a newer request cancels the older, so the lists take turns.
   */
  requestName?: string;
};

type LocalProps<Row> = Shared<Row> & {
  mode: ExListViewMode.Local;
  dataSource: readonly Row[];
  onRefresh?: () => void;
  isRefreshing?: boolean;
};

/** The one list for pages of the servers and for long lists that are there already. */
export function ExListView<Row>(props: InfinityProps<Row> | LocalProps<Row>) {
  return props.mode === ExListViewMode.Local ? (
    <LocalList {...props} />
  ) : (
    <InfinityList {...props} />
  );
}

const PAGE_SIZE = 10;

function InfinityList<Row>({ ref, pageSize = PAGE_SIZE, ...props }: InfinityProps<Row>) {
  const { mode: _, fetchData, fetchKey, requestName, keyExtractor = keyById, ...look } = props;
  const { pages, pager } = usePages<Row>({
    fetchPage: fetchData,
    keyOf: keyExtractor,
    pageSize,
    fetchKey,
    requestName,
  });
  const list = useRef<FlatList<Row>>(null);
  const noteScroll = useNewScrolls(() => pages.failed === 'more' && pager.retry());

  useImperativeHandle(
    ref,
    () => ({
      forceFetch: (_pageNo, refreshing = false, onDone) => pager.reload(refreshing, onDone),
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
      onMore={pager.more}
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
