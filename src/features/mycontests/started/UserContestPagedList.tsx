import { type ReactElement, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { UserContestDto } from '@/foundation/records';
import { getCompletedUserContests, getLiveUserContests } from '@/service/endpoints/userContests';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { useReappearance } from '@/shell/screen/useReappearance';
import { NoEntries } from '@/ui/kit/contest/lists/NoEntries';
import { ExListView, type ExListViewHandle } from '@/ui/kit/list/ExListView';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { ROW_LENGTH } from './EntryRow';

export type PageProps = {
  tabLabel: string;
  /** Whether this is the selected page. */
  isShown: boolean;
  renderRow: (row: { item: UserContestDto }) => ReactElement;
};

type Props = PageProps & {
  contestStatus: keyof typeof requests;
  search: { statuses: string; expand: string; orderBy: string; order: string };
};

const requests = { live: getLiveUserContests, completed: getCompletedUserContests };

const getItemLayout = getFixedRowLayout(ROW_LENGTH);

/** The user's live or completed entries, ten at a time. */
export function UserContestPagedList({ contestStatus, search, isShown, ...props }: Props) {
  const list = useRef<ExListViewHandle>(null);
  const loadedPages = useRef(0);
  const pages = usePagedRequest(
    requests[contestStatus],
    { ...search, pageSize: 10, refreshing: true },
    (buckets, pageNo) => {
      loadedPages.current = pageNo;
      return buckets[contestStatus];
    },
  );

  // The page stays mounted while scores change and contests end, so it reloads when it is selected.
  const wasShown = useRef(true);
  useEffect(() => {
    if (isShown && !wasShown.current) list.current?.forceFetch();
    wasShown.current = isShown;
  }, [isShown]);
  useReappearance(() => {
    // A reload drops the later pages, and with them the row that the user came back to.
    if (isShown && loadedPages.current === 1) list.current?.forceFetch();
  });

  return (
    <ExListView
      {...pages}
      ref={list}
      renderItem={props.renderRow}
      getItemLayout={getItemLayout}
      noDataView={<NoEntries pageName={props.tabLabel} />}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
