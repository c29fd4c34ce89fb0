import { type ComponentProps, useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ALL_LOADED_TEXT } from '@/foundation/constants';
import type { ForumPostDto } from '@/foundation/records';
import { getForumPosts } from '@/service/endpoints/community';
import type { Jump } from '@/shell/navigation/routes';
import { communityAllLoadedIcon } from '@/ui/icons/posts';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { ExListView } from '@/ui/kit/list/ExListView';
import { colors, space, text } from '@/ui/kit/theme';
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
  /** Another query starts the list anew. */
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

const renderEnd = () => (
  <View style={styles.end}>
    {communityAllLoadedIcon(14, 14, colors.dark.quiet)}
    <Text style={[text.small, styles.quiet]}>{ALL_LOADED_TEXT}</Text>
  </View>
);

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
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.l,
  },
  empty: { flexBasis: 'auto', paddingVertical: space.xl },
  quiet: { color: colors.dark.quiet },
});
