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
import { type ListedPlayer, PlayerListRow, type SharedRowProps } from './PlayerListRow';
import { refinePlayers } from './refinePlayers';
import type { Players } from './slots';
import { usePicking } from './usePicking';
import { useSharedRowProps } from './useSharedRowProps';

type PlayerListProps = SharedRowProps &
  SortProps & {
    /** Player games, or lineup slots merged with their players' data. */
    dataSource?: readonly ListedPlayer[];
    /** The index of the slot that is being filled. */
    lineupIndex?: number;
    /** The player now in that slot, rendered above the list. */
    selectedPlayer?: PlayerRecord;
    /** The pool's players by id, for looking up a picked player's game. */
    players?: Players;
    navigator?: Navigator;
    /** Called when a lineup slot is tapped. */
    onPressRow?: (record: ListedPlayer, index: number) => void;
    onPressInjury?: RowProps['onPressInjury'];
    teamMap?: TeamMap;
    gamesMap?: GamesMap;
    parentScreenName?: string;
    /** Scrolls with the rows. */
    renderHeader?: () => ReactElement | null;
    sortFields?: readonly SortField[];
  };

/** This list's key in the store's shared `listViewRefinement` state. */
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
/** Fixed row heights for the long lists. The other modes are short, and their rows can expand. */
const layouts: { [mode: number]: ReturnType<typeof fixedRows> | undefined } = {
  [Mode.List]: fixedRows(PLAYER_ROW_HEIGHT),
  [Mode.Grid]: fixedRows(GRID_PLAYER_ROW_HEIGHT),
};

/**
 * Renders every list of players: the candidates for a slot, a lineup's slots, or its results.
 * Picking a player writes directly to the store's `myLineup`.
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
    // A player whose game has started can't be swapped out.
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
  const showInjury = useStableCallback((text: string) => props.onPressInjury?.(text));
  const onPressInjury = props.onPressInjury && showInjury;

  const sharedProps = useSharedRowProps(props);
  const renderItem = useCallback(
    ({ item, index }: { item: ListedPlayer; index: number }) => (
      <PlayerListRow
        {...sharedProps}
        record={item}
        index={index}
        lineupIndex={lineupIndex}
        onPressRow={onPressRow}
        onSelectPlayer={select}
        onPressInjury={onPressInjury}
        showPlayerDetail={showPlayerDetail}
      />
    ),
    [sharedProps, lineupIndex, onPressRow, select, onPressInjury, showPlayerDetail],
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
          // A new game filter remounts the list, so it renders one window of rows, not all mounted
          // ones.
          key={isSearchable ? game?.key?.join() : undefined}
          ref={list}
          mode={ExListViewMode.Local}
          ground="light"
          // The keyboard of the search field covers the last rows.
          keyboardDismissMode="on-drag"
          refreshable={false}
          numColumns={type === Mode.Grid ? 3 : undefined}
          dataSource={refined}
          keyExtractor={(record, index) => `${isLineup ? index : 0}_${idOf(record)}`}
          renderItem={renderItem}
          renderHeader={props.renderHeader}
          getItemLayout={layouts[type]}
          initialNumToRender={7}
          paginationAllLoadedView={type in layouts ? AllLoaded : NoFooter}
          noDataView={NoPlayers}
        />
      ) : null}
    </>
  );
}

const AllLoaded = () => <Text style={styles.end}>{ALL_LOADED_TEXT}</Text>;
/** A lineup isn't paged, so it needs no end-of-list footer. */
const NoFooter = () => <View />;

const NoPlayers = () => <NoData theme={NoDataTheme.Light} text="没有符合条件的球员" />;

const styles = StyleSheet.create({
  end: { ...text.small, paddingVertical: space.m, textAlign: 'center', color: colors.disabled },
});
