import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { IsSmallPhone } from '@/foundation/constants';
import type { ContestTagDto } from '@/foundation/records';
import { selectContestListTags } from '@/service/selectors';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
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

/** The contests of a league that can be entered. */
export function ContestAndGuessList({ sportsId, ...screen }: Props) {
  const isLeague = !!ContestUIUtils.getHomeSportsArray()[sportsId];
  // A link may name a league that the app does not have.
  if (!isLeague) return <NavBar navigator={screen.navigator} />;
  return <LeagueContests {...screen} sportsId={sportsId} />;
}

const NO_TAGS: readonly ContestTagDto[] = [];
/** So far down the games of the day make room for the contests. */
const FAR_DOWN = 150;

function LeagueContests({ sportsId: firstSportsId, ...screen }: Props) {
  const { jump, navigator, toggleErrorInfo } = screen;
  const store = useStore();
  const [sportsId, setSportsId] = useState(firstSportsId);
  const [index, setIndex] = useState(0);
  const [refinement, setRefinement] = useState<Refinement>({});
  const panel = useRef<ContestFilterPanelHandle>(null);
  const scoreBoard = useRef<ScoreBoardHandle>(null);
  const tags =
    (useSelector(selectContestListTags)[sportsId] as ContestTagDto[] | undefined) ?? NO_TAGS;
  const { contests, isCompleted, hasFailed, load, loadSoon, clear } = useContests(sportsId);
  const rows = useMemo(
    () => applyContestsDataRefinement(contests, refinement),
    [contests, refinement],
  );

  useEffect(() => preloadRewardVideo(store), [store]);
  const tagId = tags[index]?.id;
  const refresh = useCallback(() => load(tagId, true), [load, tagId]);
  const atFirst = useRef(refresh);
  atFirst.current = refresh;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each league
  useEffect(() => atFirst.current(), [sportsId]);

  const changeTab = (next: number) => {
    if (next !== index) clear();
    setIndex(next);
    scoreBoard.current?.hideScoreBoard(false);
    loadSoon(tags[next]?.id);
  };
  const changeLeague = (league: number) => {
    setIndex(0);
    setSportsId(league);
  };
  const open = useRef(index);
  open.current = index;
  const fold = useCallback(({ nativeEvent }: ListScroll, place: number) => {
    if (place !== open.current) return;
    scoreBoard.current?.hideScoreBoard(nativeEvent.contentOffset.y > FAR_DOWN);
  }, []);

  const pages = tags.map((tag, place) => ({
    key: String(tag.id),
    render: () => (
      <ContestTabList
        jump={jump}
        toggleErrorInfo={toggleErrorInfo}
        tagId={tag.id}
        sportsId={sportsId}
        place={place}
        rows={place === index && rows}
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
            key={`pages ${sportsId}`}
            pages={pages}
            index={index}
            // It also tells of a page that only follows a press on its tab.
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
