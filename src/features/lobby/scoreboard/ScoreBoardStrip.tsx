import { memo, type Ref, useCallback, useMemo, useRef } from 'react';
import { Animated, FlatList, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { IsLargePhone } from '@/foundation/constants';
import { getGameSchedule, getLobbySchedule } from '@/service/endpoints/schedules';
import { AsyncComponent } from '@/ui/kit/appearing/AsyncComponent';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, space, text } from '@/ui/kit/theme';
import { buildStrip, type ScoreBoardCell, type Strip } from './cells';
import { GameCell } from './GameCell';
import { SCOREBOARD_SWIPER_HEIGHT } from './sizes';
import { type ScoreBoardHandle, useFolding } from './useFolding';
import { useSchedule } from './useSchedule';

type ScoreBoardProps = {
  /** Limits the games to one league. */
  sportsId?: number;
  /** A change triggers a refetch. */
  fetchKey?: string | number;
  /** Makes the games tappable. */
  onPress?: (sportsId: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ScoreBoardHandle>;
};

type Source = { request: typeof getLobbySchedule };

/** A horizontal list of recent and upcoming games, with teams, scores and status. */
function ScoreBoardStrip({ request, ...props }: ScoreBoardProps & Source) {
  const { sportsId, fetchKey, onPress } = props;
  const { data: schedule, status, reload } = useSchedule(request, sportsId, fetchKey);
  const { height, isHidden } = useFolding(
    props.ref,
    SCOREBOARD_SWIPER_HEIGHT,
    `${sportsId} ${fetchKey}`,
  );
  const strip = useMemo(() => schedule && buildStrip(schedule), [schedule]);
  const hasFailed = status === 'failure';
  const isWaiting = !schedule && !hasFailed;
  return (
    <Animated.View aria-hidden={isHidden} style={[styles.strip, props.style, { height }]}>
      <AsyncComponent fetching={isWaiting} spinnerSize="small" style={styles.box}>
        {strip?.cells.length ? (
          // The key remounts the list for each league, so that it scrolls to its starting cell
          // again.
          <Games key={sportsId} {...strip} onPress={onPress} />
        ) : (
          <NoGames hasFailed={hasFailed} onRetry={reload} />
        )}
      </AsyncComponent>
    </Animated.View>
  );
}

/** The padding at both ends of the list. */
const END_SPACE = 20;
/** The gap left of the starting cell, small enough to hide the previous game. */
const BEFORE_START = 8;

const keyOf = (cell: ScoreBoardCell) => cell.key;

type GamesProps = Strip & Pick<ScoreBoardProps, 'onPress'>;

const Games = memo(function Games({ cells, start, onPress }: GamesProps) {
  const list = useRef<FlatList<ScoreBoardCell>>(null);
  const offset = start && cells[start].itemOffset + END_SPACE - BEFORE_START;
  const goToStart = () => list.current?.scrollToOffset({ offset, animated: true });
  const renderItem = useCallback(
    ({ item }: { item: ScoreBoardCell }) => <GameCell cell={item} onPress={onPress} />,
    [onPress],
  );
  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={cells}
      keyExtractor={keyOf}
      renderItem={renderItem}
      getItemLayout={(_, index) => {
        const { itemWidth, itemOffset } = cells[index];
        return { index, length: itemWidth, offset: itemOffset };
      }}
      initialNumToRender={IsLargePhone ? 4 : 3}
      // Renders two screen widths to each side instead of the default ten.
      windowSize={5}
      removeClippedSubviews
      onLayout={goToStart}
      onContentSizeChange={goToStart}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});

const NoGames = ({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => void }) =>
  hasFailed ? (
    <Touchable style={styles.box} onPress={onRetry}>
      <Text style={styles.note}>比分加载失败，点击重试</Text>
    </Touchable>
  ) : (
    <Text style={styles.note}>暂无比赛</Text>
  );

/** The lobby's scoreboard, with the games of all leagues. */
export const LobbyScoreBoard = memo(function LobbyScoreBoard(props: ScoreBoardProps) {
  return <ScoreBoardStrip {...props} request={getLobbySchedule} />;
});

/** The contest list's scoreboard, with the games of one league. */
export const HorizontalScoreBoard = (props: ScoreBoardProps) => (
  <ScoreBoardStrip {...props} request={getGameSchedule} />
);

const styles = StyleSheet.create({
  strip: { overflow: 'hidden' },
  box: {
    height: SCOREBOARD_SWIPER_HEIGHT,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
  },
  list: { alignSelf: 'stretch' },
  content: { paddingHorizontal: END_SPACE },
  note: { ...text.small, padding: space.m, color: colors.dark.quiet },
});
