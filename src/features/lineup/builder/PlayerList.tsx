import { type ReactElement, useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ALL_LOADED_TEXT } from '@/foundation/constants';
import type { GamesMap, TeamMap } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import { selectListViewRefinement } from '@/service/selectors';
import { showPlayerProfile } from '@/service/state/popupUI';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { ExListView, type ExListViewHandle, ExListViewMode } from '@/ui/kit/list/ExListView';
import { colors, space, text } from '@/ui/kit/theme';
import { PlayerListDisplayMode as Mode, SelectIcon } from '../players/codes';
import { PlayerListSelectedPlayer } from '../players/rows/PlayerListSelectedPlayer';
import { GRID_PLAYER_ROW_HEIGHT, PLAYER_ROW_HEIGHT } from '../players/rows/rowLayout';
import type { SortField, SortProps } from '../players/sorting';
import type { PlayerRecord, ProfileRequest, RowProps } from '../players/types';
import { PlayerListHeader } from './PlayerListHeader';
import { type ListedPlayer, PlayerListRow, type RowLook } from './PlayerListRow';
import { refinePlayers } from './refinePlayers';
import type { Players } from './slots';
import { usePicking } from './usePicking';

export type PlayerListProps = RowLook &
  SortProps & {
    /** Player games, or places of a lineup with their players laid over them. */
    dataSource?: readonly ListedPlayer[];
    /** The place that is being filled. */
    lineupIndex?: number;
    /** Who has that place now: stands above the list. */
    selectedPlayer?: PlayerRecord;
    /** Of the pool, for what a picked player plays. */
    players?: Players;
    navigator?: Navigator;
    /** A tap on a place of a lineup. */
    onPressRow?: (record: ListedPlayer, index: number) => void;
    onPressInjury?: RowProps['onPressInjury'];
    teamMap?: TeamMap;
    gamesMap?: GamesMap;
    parentScreenName?: string;
    /** Scrolls with the rows. */
    renderHeader?: () => ReactElement | null;
    sortFields?: readonly SortField[];
  };

/** The list's key in the refinement that all lists share. */
const COMPONENT_ID = 'PlayerList';
const NONE: readonly ListedPlayer[] = [];

type EditedRecord = ListedPlayer & { playerUniqueIdInEdit?: string };
const idOf = (record: EditedRecord) =>
  record.playerUniqueIdInEdit ?? record.playerUniqueId ?? record.id;

const fixedRows = (length: number) => (_: unknown, index: number) => ({
  length,
  offset: length * index,
  index,
});
/** Other lists are short, and their rows may open and grow. */
const layouts: { [mode: number]: ReturnType<typeof fixedRows> | undefined } = {
  [Mode.List]: fixedRows(PLAYER_ROW_HEIGHT),
  [Mode.Grid]: fixedRows(GRID_PLAYER_ROW_HEIGHT),
};

/**
 * Every list of players: those to pick from, the places of a lineup, and how the players of one did.
 * Picks go straight into the lineup of the store.
 */
export function PlayerList(props: PlayerListProps) {
  const { dataSource = NONE, type, lineupIndex, selectedPlayer, players } = props;
  const { sortFieldKey, sortOrder } = props;
  const dispatch = useDispatch();
  const { search, filter } = useSelector(selectListViewRefinement);
  const game = filter[COMPONENT_ID] as { key?: readonly string[] } | undefined;
  const { onSelectPlayer, pickedId } = usePicking(props);
  const isLineup = type === Mode.Lineup;
  // The search and the filter are global: a selector open in another tab must not narrow a lineup.
  const isSearchable = type === Mode.List || type === Mode.Grid;

  const refined = useMemo(
    () =>
      !isSearchable
        ? dataSource
        : refinePlayers(dataSource, {
            teams: game?.key,
            search: search.text,
            sortFieldKey,
            sortOrder,
          }),
    [isSearchable, dataSource, game, search.text, sortFieldKey, sortOrder],
  );
  const list = useRef<ExListViewHandle>(null);
  const isNarrowed = refined.length < dataSource.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each new result, not only the first
  useEffect(() => {
    if (isNarrowed) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [refined, isNarrowed]);

  const select = useStableCallback(onSelectPlayer);
  const showPlayerDetail = useStableCallback((request: ProfileRequest) => {
    // Who has begun to play keeps his place.
    const isLocked = isLineup && dataSource[request.lineupIndex ?? -1]?.draftEnabled === false;
    const pick = () => select(request.playerUniqueId, request.lineupIndex, request.type);
    dispatch(
      showPlayerProfile({
        visible: true,
        parentScreenName: props.parentScreenName,
        ...(!isLocked && { onSelectPlayer: pick }),
        ...request,
      }),
    );
  });
  const onPressRow = useStableCallback((record: ListedPlayer, index: number) =>
    props.onPressRow?.(record, index),
  );
  const tellInjury = useStableCallback((text: string) => props.onPressInjury?.(text));
  const onPressInjury = props.onPressInjury && tellInjury;

  const look = useRowLook(props);
  const renderItem = useCallback(
    ({ item, index }: { item: ListedPlayer; index: number }) => (
      <PlayerListRow
        {...look}
        record={item}
        index={index}
        lineupIndex={lineupIndex}
        onPressRow={onPressRow}
        onSelectPlayer={select}
        onPressInjury={onPressInjury}
        showPlayerDetail={showPlayerDetail}
      />
    ),
    [look, lineupIndex, onPressRow, select, onPressInjury, showPlayerDetail],
  );

  const picked = pickedId === undefined ? undefined : players?.[pickedId];
  const chosen = picked ?? selectedPlayer;
  return (
    <>
      {type === Mode.List ? <PlayerListHeader {...props} componentId={COMPONENT_ID} /> : null}
      {chosen ? (
        <PlayerListSelectedPlayer
          player={chosen}
          type={Mode.List}
          icon={SelectIcon.Selected}
          hidePosition
          hideSalary={props.hideSalary}
          gamesMap={props.gamesMap}
          lineupIndex={lineupIndex}
          onPressInjury={onPressInjury}
          showPlayerDetail={showPlayerDetail}
        />
      ) : null}
      {pickedId === undefined ? (
        <ExListView
          // Another game starts a new list, which renders one window of rows first, not all mounted ones.
          key={isSearchable ? game?.key?.join() : undefined}
          ref={list}
          mode={ExListViewMode.Local}
          ground="light"
          refreshable={false}
          numColumns={type === Mode.Grid ? 3 : undefined}
          dataSource={refined}
          keyExtractor={(record, index) => `${isLineup ? index : 0}_${idOf(record)}`}
          renderItem={renderItem}
          renderHeader={props.renderHeader}
          getItemLayout={layouts[type]}
          initialNumToRender={7}
          paginationAllLoadedView={type in layouts ? AllLoaded : NoEnd}
          noDataView={Nobody}
        />
      ) : null}
    </>
  );
}

/** What rows are drawn with: the same object for as long as they look the same. */
function useRowLook(props: PlayerListProps): RowLook {
  const { type, selectIcon, hideIcon, contestStatus, hidePosition, hideSalary, sportsId } = props;
  const { maxPrice, gamesMap, attachGamesMap } = props;
  return useMemo(
    () => ({
      type,
      selectIcon,
      hideIcon,
      contestStatus,
      hidePosition,
      hideSalary,
      sportsId,
      maxPrice,
      gamesMap,
      attachGamesMap,
    }),
    [
      type,
      selectIcon,
      hideIcon,
      contestStatus,
      hidePosition,
      hideSalary,
      sportsId,
      maxPrice,
      gamesMap,
      attachGamesMap,
    ],
  );
}

const AllLoaded = () => <Text style={styles.end}>{ALL_LOADED_TEXT}</Text>;
/** A lineup is seen whole. */
const NoEnd = () => <View />;

const Nobody = () => <NoData theme={NoDataTheme.Light} text="没有符合条件的球员" />;

const styles = StyleSheet.create({
  end: { ...text.small, paddingVertical: space.m, textAlign: 'center', color: colors.disabled },
});
