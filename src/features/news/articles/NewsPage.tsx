import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { NewsArticleDto } from '@/foundation/records';
import { getSportsNews } from '@/service/endpoints/news';
import { selectNewsFilter } from '@/service/selectors';
import { syncNewsFilter } from '@/service/state/commonUI';
import { handleTabWasSelected, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { TabIndex } from '@/shell/navigation/tabs';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { ModalSharing } from '@/shell/sharing/ModalSharing';
import { ExListView, type ExListViewHandle } from '@/ui/kit/list/ExListView';
import { FilterBar, FilterButton } from '../widgets/FilterBar';
import { FilterPanel } from '../widgets/FilterPanel';
import { LeagueLabel } from '../widgets/LeagueLabel';
import { NoNews } from '../widgets/NoNews';
import { NewsCard } from './NewsCard';
import {
  findCategoryOption,
  findSportsOption,
  NewsCategoryOptions,
  NewsSportsOptions,
  trackNewsFilter,
} from './newsFilter';
import { renderNewsCategoryTag } from './renderNewsCategoryTag';
import { useArticleActions } from './useArticleActions';

const PAGE_SIZE = 6;

/** The articles of the chosen league and category. The filter survives a restart. */
export function NewsPage({ navigator, jump }: Pick<BaseScreenProps, 'navigator' | 'jump'>) {
  const dispatch = useDispatch();
  const stored = useSelector(selectNewsFilter);
  const league = findSportsOption(stored?.sportsId) ?? NewsSportsOptions[0];
  const category = findCategoryOption(stored?.categoryId) ?? NewsCategoryOptions[0];
  const [panel, setPanel] = useState<'sport' | 'category'>();
  const closePanel = () => setPanel(undefined);

  const list = useRef<ExListViewHandle>(null);
  const pages = usePagedRequest(
    getSportsNews,
    { sportsId: league.sportsId, newsCategory: category.id, pageSize: PAGE_SIZE },
    articles => articles,
  );
  const { cardHandlers, hiddenIds, shareSheet } = useArticleActions(jump);
  const renderArticle = useCallback(
    ({ item }: { item: NewsArticleDto }) =>
      item.uniqueId && hiddenIds.includes(item.uniqueId) ? null : (
        <NewsCard article={item} {...cardHandlers} />
      ),
    [cardHandlers, hiddenIds],
  );

  useEffect(() => trackNewsFilter(league.sportsId, category.id), [league, category]);
  useNavigatorEvent(navigator, event =>
    handleTabWasSelected(event, TabIndex.News, () => {
      list.current?.scrollToOffset({ offset: 0, animated: false });
      list.current?.forceFetch();
      trackNewsFilter(league.sportsId, category.id);
    }),
  );
  const choose = (sportsId: number, categoryId: number) =>
    dispatch(syncNewsFilter({ sportsId, categoryId }));

  return (
    <View style={styles.page}>
      <FilterBar>
        <FilterButton label={`联赛：${league.title}`} onPress={() => setPanel('sport')}>
          <LeagueLabel {...league} />
        </FilterButton>
        <FilterButton label={`分类：${category.name}`} onPress={() => setPanel('category')}>
          {renderNewsCategoryTag(category, true)}
        </FilterButton>
      </FilterBar>
      <ExListView
        ref={list}
        {...pages}
        renderItem={renderArticle}
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        noDataView={<NoNews />}
      />
      {panel === 'sport' ? (
        <FilterPanel
          options={NewsSportsOptions}
          columnCount={4}
          renderOption={option => <LeagueLabel {...option} />}
          onChoose={({ sportsId }) => choose(sportsId, category.id)}
          onClose={closePanel}
        />
      ) : null}
      {panel === 'category' ? (
        <FilterPanel
          options={NewsCategoryOptions}
          columnCount={3}
          renderOption={option => renderNewsCategoryTag(option, true)}
          onChoose={({ id }) => choose(league.sportsId, id)}
          onClose={closePanel}
        />
      ) : null}
      <ModalSharing theme="dark" modalTitle="分享资讯" {...shareSheet} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
