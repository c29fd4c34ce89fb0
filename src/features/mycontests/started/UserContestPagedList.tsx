import { type ReactElement, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { UserContestDto } from '@/foundation/records';
import { getCompletedUserContests, getLiveUserContests } from '@/service/endpoints/userContests';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { useReappearance } from '@/shell/screen/useReappearance';
import { NoEntries } from '@/ui/kit/contest/lists/NoEntries';
import { useRise } from '@/ui/kit/hooks/useRise';
import { ExListView, type ExListViewHandle } from '@/ui/kit/list/ExListView';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { ROW_LENGTH } from './EntryRow';

export type PageProps = {
  tabLabel: string;
  /** Whether this is the selected page. */
  isShown: boolean;
  /** Whether a red dot announces that a contest has ended. */
  hasNewResults: boolean;
  renderRow: (row: { item: UserContestDto }) => ReactElement;
};

type Props = PageProps & {
  contestStatus: keyof typeof requests;
  search: { statuses: string; expand: string; orderBy: string; order: string };
};

const requests = { live: getLiveUserContests, completed: getCompletedUserContests };

const getItemLayout = getFixedRowLayout(ROW_LENGTH);
const PAGE_SIZE = 10;
/** With a row to spare for the footer of a list that has only one page. */
const FIRST_PAGE_END = (PAGE_SIZE + 1) * ROW_LENGTH;

/** The user's live or completed entries, ten at a time. */
export function UserContestPagedList({ contestStatus, search, ...props }: Props) {
  const { isShown, hasNewResults } = props;
  const list = useRef<ExListViewHandle>(null);
  const pages = usePagedRequest(
    requests[contestStatus],
    { ...search, pageSize: PAGE_SIZE, refreshing: true },
    buckets => buckets[contestStatus],
  );

  // A reload drops the later pages, and with them the rows that the user may be reading. A tall screen
  // loads the second page at once, so the number of pages doesn't tell.
  const readTo = useRef(0);
  const isFarDown = () => readTo.current > FIRST_PAGE_END;
  const reload = () => {
    if (isFarDown()) list.current?.scrollToOffset({ offset: 0, animated: false });
    list.current?.forceFetch();
  };
  // The page stays mounted while scores change and contests end. On the completed page, new results
  // wait for the press that clears their red dot; on the live page, the rows of ended contests are
  // wrong at once.
  const isLive = contestStatus === 'live';
  useRise(isShown && (isLive || !hasNewResults), reload);
  useRise(isLive && hasNewResults, () => {
    if (isShown && isFarDown()) reload();
  });
  useReappearance(() => {
    if (isShown && !isFarDown()) reload();
  });

  return (
    <ExListView
      {...pages}
      ref={list}
      renderItem={props.renderRow}
      getItemLayout={getItemLayout}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        readTo.current = contentOffset.y + layoutMeasurement.height;
      }}
      noDataView={<NoEntries pageName={props.tabLabel} />}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
