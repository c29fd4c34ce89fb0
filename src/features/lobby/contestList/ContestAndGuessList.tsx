import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { IsSmallPhone } from '@/foundation/constants';
import type { ContestTagDto } from '@/foundation/records';
import { selectContestListTags } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { colors } from '@/ui/kit/theme';
import { preloadRewardVideo } from '../rewardVideo';
import { HorizontalScoreBoard } from '../scoreboard/ScoreBoardStrip';
import type { ScoreBoardHandle } from '../scoreboard/useFolding';
import {
  ContestFilterPanel,
  type ContestFilterPanelHandle,
  FilterExpandTypes,
} from './ContestFilterPanel';
import { ContestListBar } from './ContestListBar';
import { CARD_GROUND } from './ContestListView';
import { ContestTabBar } from './ContestTabBar';
import { ContestTabList } from './ContestTabList';
import type { ListScroll } from './dragEnd';
import { NoTabs } from './NoTabs';
import { applyContestsDataRefinement, type Refinement } from './refinement';
import { useContests } from './useContests';

type Props = ScreenProps<'Lobby.ContestList'>;

const NO_TAGS: readonly ContestTagDto[] = [];
/** The scoreboard collapses once the list is scrolled past this offset. */
const COLLAPSE_OFFSET = 150;

/** The screen that lists a league's open contests, with one tab for each tag. */
export function ContestAndGuessList({ sportsId: firstSportsId, ...screen }: Props) {
  const { jump, navigator } = screen;
  const store = useStore();
  const [sportsId, setSportsId] = useState(firstSportsId);
  const [chosenTagId, setChosenTagId] = useState<number>();
  const [refinement, setRefinement] = useState<Refinement>({});
  const panel = useRef<ContestFilterPanelHandle>(null);
  const scoreBoard = useRef<ScoreBoardHandle>(null);
  const tags =
    (useSelector(selectContestListTags)[sportsId] as ContestTagDto[] | undefined) ?? NO_TAGS;
  // The tags can change while the screen is open. If the selected one is gone, select the first.
  const index = Math.max(
    0,
    tags.findIndex(({ id }) => id === chosenTagId),
  );
  const tagId = tags[index]?.id;
  if (tagId !== chosenTagId) setChosenTagId(tagId);
  const { contests, isCompleted, hasFailed, reload, refresh } = useContests(sportsId, tagId);
  const rows = useMemo(
    () => applyContestsDataRefinement(contests, refinement),
    [contests, refinement],
  );

  useEffect(() => preloadRewardVideo(store), [store]);

  const changeTab = (next: number) => {
    // Always: on a slow phone, `index` may not yet show the press before this one.
    setChosenTagId(tags[next]?.id);
    if (next === index) reload();
    scoreBoard.current?.hideScoreBoard(false);
  };
  const changeLeague = (league: number) => {
    setChosenTagId(undefined);
    setSportsId(league);
  };
  const fold = useStableCallback(({ nativeEvent }: ListScroll, tabIndex: number) => {
    if (tabIndex !== index) return;
    scoreBoard.current?.hideScoreBoard(nativeEvent.contentOffset.y > COLLAPSE_OFFSET);
  });

  const pages = tags.map((tag, tabIndex) => ({
    key: String(tag.id),
    render: () => (
      <ContestTabList
        jump={jump}
        tagId={tag.id}
        sportsId={sportsId}
        tabIndex={tabIndex}
        rows={tabIndex === index && rows}
        isCompleted={isCompleted}
        hasFailed={hasFailed}
        onRefresh={refresh}
        onScroll={fold}
      />
    ),
  }));
  const toggle = (type: FilterExpandTypes) => () => panel.current?.toggleFilterExpandType(type);

  return (
    <View style={styles.screen}>
      <ContestListBar
        navigator={navigator}
        sportsId={sportsId}
        onLeaguePress={toggle(FilterExpandTypes.Sports)}
        onSchedulePress={() => jump('News.SportsSchedule', { initialSportsId: sportsId })}
        onFilterPress={toggle(FilterExpandTypes.FilterAndSort)}
      />
      {IsSmallPhone ? null : (
        <HorizontalScoreBoard ref={scoreBoard} sportsId={sportsId} style={styles.games} />
      )}
      {tags.length ? (
        <>
          <ContestTabBar key={sportsId} tags={tags} index={index} onPress={changeTab} />
          <TabPages
            key={`${sportsId}: ${tags.map(({ id }) => id)}`}
            pages={pages}
            index={index}
            // The pager also fires after a tab press, which must not send a second request.
            onIndexChange={next => next !== index && changeTab(next)}
          />
        </>
      ) : (
        <NoTabs />
      )}
      <ContestFilterPanel
        ref={panel}
        sportsId={sportsId}
        onSportsIdChanged={changeLeague}
        refinement={refinement}
        onRefine={setRefinement}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: CARD_GROUND },
  games: { backgroundColor: colors.dark.ground },
});
