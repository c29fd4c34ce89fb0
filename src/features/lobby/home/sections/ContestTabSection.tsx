import { memo, useCallback, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ContestDto } from '@/foundation/records';
import {
  type RootState,
  selectCategoryPinnedInfo,
  selectHomeExpandState,
  selectRedDotFlags,
} from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import type { Jump } from '@/shell/navigation/routes';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { useOpenContest } from '../../entryChecks';
import { renderGradientBkg } from '../look';
import { LeagueEntryButton } from './LeagueEntryButton';
import { PinnedContest } from './PinnedContest';
import { SectionBackground } from './SectionBackground';
import { SectionHeader } from './SectionHeader';
import {
  countRows,
  firstPaddingGridMarginLeft,
  getBodyHeight,
  SPACE_ABOVE,
  SPACE_BELOW,
} from './sizes';
import { useUnfolding } from './useUnfolding';

export type CategoryName = 'BASKETBALL' | 'SOCCER' | 'ESPORTS';

type Props = {
  categoryName: CategoryName;
  /** The section's position in the lobby. */
  index: number;
  jump: Jump;
  updateExpandState: (categoryName: CategoryName, expand: boolean) => void;
  updateBodyHeightArray: (index: number, expand: boolean, bodyHeight: number) => void;
  /** Scrolls the lobby to a section that was opened. */
  calculateOffset: (index: number, expand: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** The scroll waits for the expand animation, so that the page is tall enough. */
const SCROLL_AFTER_MS = 290;

const isLeagueMarked = (state: RootState, sportsId: number) => {
  const flags = selectRedDotFlags(state)?.lobbyTab?.[sportsId];
  return typeof flags === 'object' && flags.isShowed === true;
};

/** A collapsible section for one sport group: its pinned contests and a button for each league. */
export const ContestTabSection = memo(function ContestTabSection(props: Props) {
  const { categoryName, index, jump, updateBodyHeightArray } = props;
  const { getState } = useStore<RootState>();
  const dispatch = useDispatch();
  const category = ContestUIUtils.getContestTabCategory()[categoryName];
  const expand = useSelector(
    (state: RootState) => selectHomeExpandState(state)?.[categoryName] === true,
  );
  const hasRedDot = useSelector((state: RootState) =>
    category.sportsIds.some(sportsId => isLeagueMarked(state, sportsId)),
  );
  const pinned = useSelector((state: RootState) => selectCategoryPinnedInfo(state)?.[categoryName]);
  const contests = pinned?.pinnedContests ?? [];
  const bodyHeight = getBodyHeight(contests.length, countRows(category.sportsIds.length));
  const { unfolded, isBodyMounted } = useUnfolding(expand);

  useEffect(() => {
    updateBodyHeightArray(index, expand, bodyHeight);
  }, [updateBodyHeightArray, index, expand, bodyHeight]);

  const scrollToTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scrollToTimer.current), []);

  const cleanRedDots = () => {
    const metaData = selectRedDotFlags(getState());
    if (!metaData) return;
    const own = category.sportsIds.map(String);
    const others = Object.entries(metaData.lobbyTab ?? {}).filter(([key]) => !own.includes(key));
    dispatch(syncRedDotFlags({ ...metaData, lobbyTab: Object.fromEntries(others) }));
  };
  const onPressContestTabHeader = () => {
    const willExpand = !expand;
    cleanRedDots();
    props.updateExpandState(categoryName, willExpand);
    clearTimeout(scrollToTimer.current);
    const scroll = () => props.calculateOffset(index, willExpand);
    scrollToTimer.current = setTimeout(scroll, SCROLL_AFTER_MS);
  };

  const enter = useOpenContest(jump);
  const openContest = useCallback(
    (contest: ContestDto) => {
      const { id, name: title, contestType, sportsId } = contest;
      if (id === undefined) return;
      const tbg = ContestUIUtils.getContestInfoBg(sportsId);
      enter(contest, { id, title, contestType, tbg, sportsId });
    },
    [enter],
  );
  const openLeague = useCallback(
    (sportsId: number) => jump('Lobby.ContestList', { sportsId }),
    [jump],
  );

  const height = unfolded.interpolate({ inputRange: [0, 1], outputRange: [0, bodyHeight] });
  return (
    <View style={[styles.section, props.style]}>
      {expand ? (
        <SectionBackground picture={category.fuzzyLbbg} bodyHeight={bodyHeight} />
      ) : (
        renderGradientBkg()
      )}
      <SectionHeader
        category={category}
        isOpen={expand}
        hasRedDot={hasRedDot}
        earliestStartTime={pinned?.earliestStartTimeOfAll}
        onPress={onPressContestTabHeader}
      />
      <Animated.View style={[styles.body, { height }]}>
        {isBodyMounted ? (
          <View style={styles.content}>
            {contests.map(contest => (
              <PinnedContest key={contest.id} contest={contest} onPress={openContest} />
            ))}
            <View style={styles.leagues}>
              {category.sportsIds.map(sportsId => (
                <LeagueEntryButton
                  key={sportsId}
                  sportsId={sportsId}
                  earliestTime={pinned?.sportEarliestTimeMap?.[sportsId]}
                  onPress={openLeague}
                />
              ))}
            </View>
          </View>
        ) : null}
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { overflow: 'hidden' },
  body: { overflow: 'hidden' },
  content: { paddingTop: SPACE_ABOVE, paddingBottom: SPACE_BELOW },
  leagues: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginHorizontal: firstPaddingGridMarginLeft,
  },
});
