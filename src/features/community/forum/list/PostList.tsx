import { type ComponentProps, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { ForumPostDto } from '@/foundation/records';
import { getForumPosts } from '@/service/endpoints/community';
import type { Jump } from '@/shell/navigation/routes';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { ExListView } from '@/ui/kit/list/ExListView';
import { colors, space } from '@/ui/kit/theme';
import { EndOfList } from '../../EndOfList';
import { useTokenPages } from '../useTokenPages';
import { ForumPostItem } from './ForumPostItem';

type Query = {
  includingAllTagIds?: number;
  excludingAnyTagIds?: string;
  orderBy?: number;
  fields?: string;
};

type Props = Pick<
  ComponentProps<typeof ExListView<ForumPostDto>>,
  'ref' | 'renderHeader' | 'getItemLayout' | 'contentContainerStyle'
> & {
  /** A changed query reloads the list from page 1. */
  query: Query;
  jump: Jump;
  isDigest?: boolean;
  /** Runs whenever a page is requested. */
  onFetch?: () => void;
};

/** The posts that match a query, page by page. */
export function PostList({ query, jump, isDigest, onFetch, ...list }: Props) {
  const fetchPosts = useTokenPages<ForumPostDto>((send, loadMoreToken) => {
    onFetch?.();
    send(getForumPosts, { ...query, loadMoreToken }, reply => reply?.entries);
  });
  const renderPost = useCallback(
    ({ item }: { item: ForumPostDto }) => (
      <ForumPostItem post={item} jump={jump} isDigestPost={isDigest} />
    ),
    [jump, isDigest],
  );
  return (
    <ExListView
      {...list}
      fetchData={fetchPosts}
      fetchKey={JSON.stringify(query)}
      renderItem={renderPost}
      showsVerticalScrollIndicator={false}
      paginationAllLoadedView={renderEnd}
      noDataView={renderEmpty}
    />
  );
}

const renderEnd = () => <EndOfList ground="dark" />;

const renderEmpty = () => (
  <NoData
    theme={NoDataTheme.Dark}
    imageSource={require('@/assets/noNewsData.png')}
    text="暂无数据"
    style={styles.empty}
    textStyle={styles.quiet}
  />
);

const styles = StyleSheet.create({
  empty: { flexBasis: 'auto', paddingVertical: space.xl },
  quiet: { color: colors.dark.quiet },
});
