import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticleDto } from '@/foundation/records';
import { getProfilePlayerNews } from '@/service/endpoints/news';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { ExListView } from '@/ui/kit/list/ExListView';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts } from '@/ui/kit/theme';
import { EmptyPage } from './EmptyPage';
import { fetchingStyle } from './gameLog';

type Props = { sportsId: number; playerUniqueId: string };

const PAGE_SIZE = 5;
const EDGE = 27;

/** A paged list of news about a player. */
export function PlayerNews({ sportsId, playerUniqueId }: Props) {
  const pages = usePagedRequest(
    getProfilePlayerNews,
    { sportsId, playerUniqueId, pageSize: PAGE_SIZE },
    news => news,
  );
  return (
    <ExListView<NewsArticleDto>
      ground="light"
      {...pages}
      refreshable={false}
      renderItem={renderNews}
      keyExtractor={news => `${news.uniqueId}`}
      paginationFetchingStyle={fetchingStyle}
      contentContainerStyle={styles.content}
      noDataView={<EmptyPage text="暂无相关新闻" />}
    />
  );
}

const renderNews = ({ item: news }: { item: NewsArticleDto }) => (
  <View style={styles.news}>
    <Text selectable style={styles.title}>
      {news.title}
    </Text>
    <Text style={styles.time}>
      <DateTime time={news.updatedTime} />
    </Text>
    <Text selectable style={styles.text}>
      {news.content}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: EDGE, paddingBottom: EDGE },
  news: { marginTop: EDGE },
  title: { ...fonts.semibold, fontSize: 14, lineHeight: 20, color: colors.light.text },
  time: { ...fonts.regular, fontSize: 10, lineHeight: 15, color: colors.light.quiet },
  text: {
    ...fonts.regular,
    marginTop: 5,
    fontSize: 13,
    lineHeight: 20,
    color: colors.light.text,
  },
});
