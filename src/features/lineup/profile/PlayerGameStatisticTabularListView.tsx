import { memo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { isBasketball } from '@/foundation/contestRules';
import { getPlayerStatistic, type StatisticCell } from '@/foundation/playerStatistics';
import type { PlayerGameDto } from '@/foundation/records';
import { getPlayerGames } from '@/service/endpoints/contests';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { ExListView } from '@/ui/kit/list/ExListView';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { colors, fonts } from '@/ui/kit/theme';
import {
  fetchingStyle,
  type MatchDataProps,
  renderAllLoadedView,
  renderPlayerGamesRefreshControl,
} from './gameLog';

type LogRow = { key: string; cells: StatisticCell[]; opponentTeamUniqueId?: string };

const PAGE_SIZE = 20;
const ROW_HEIGHT = 28;
const HEADER_HEIGHT = 40;
const CELL_WIDTH = 75;

const toRows = (games: PlayerGameDto[], sportsId: number, position?: string): LogRow[] =>
  getPlayerStatistic(sportsId, { payload: games }, position).data.map((cells, index) => ({
    key: games[index].uniqueId ?? `${cells.slice(0, 4).join('_')}_${index}`,
    cells,
    opponentTeamUniqueId: games[index].opponentTeamUniqueId,
  }));

/** A paged table of a player's past games. It is wider than the screen and scrolls sideways. */
export function PlayerGameStatisticTabularListView(props: MatchDataProps) {
  const { sportsId, playerUniqueId, opponentTeamUniqueId } = props;
  const [header, setHeader] = useState<string[]>([]);
  // A footballer's position may change between pages, but a table has one set of columns.
  const position = useRef<string>(undefined);

  const pages = usePagedRequest(
    getPlayerGames,
    { sportsId, playerUniqueId, expand: 'match', pageSize: PAGE_SIZE, refreshing: true },
    (games, pageNo) => {
      if (pageNo === 1 && games?.length) {
        position.current = games[0].position;
        setHeader(getPlayerStatistic(sportsId, null, position.current).header);
      }
      return toRows(games ?? [], sportsId, position.current);
    },
  );

  const ratingColumn = isBasketball(sportsId) ? 3 : 4;

  return (
    <ExListView<LogRow>
      ground="light"
      {...pages}
      renderRefreshControl={renderPlayerGamesRefreshControl}
      renderHeader={() =>
        header.length ? <Cells isHeader cells={header} ratingColumn={ratingColumn} /> : null
      }
      stickyHeaderIndices={header.length ? [0] : undefined}
      renderItem={({ item, index }) => (
        <Cells
          cells={item.cells}
          ratingColumn={ratingColumn}
          isOdd={index % 2 === 1}
          isHighlighted={
            Boolean(opponentTeamUniqueId) && item.opponentTeamUniqueId === opponentTeamUniqueId
          }
        />
      )}
      keyExtractor={row => row.key}
      getItemLayout={getFixedRowLayout(ROW_HEIGHT)}
      paginationFetchingStyle={fetchingStyle}
      ListFooterComponentStyle={styles.footer}
      paginationAllLoadedView={renderAllLoadedView}
      noDataView={props.noDataView}
      style={{ width: Math.max(width, header.length * CELL_WIDTH) }}
    />
  );
}

type CellsProps = {
  cells: readonly StatisticCell[];
  ratingColumn: number;
  isHeader?: boolean;
  isOdd?: boolean;
  isHighlighted?: boolean;
};

const Cells = memo(function Cells({ cells, ratingColumn, ...row }: CellsProps) {
  return (
    <View style={[styles.row, row.isHeader && styles.header, row.isOdd && styles.odd]}>
      {cells.map((cell, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the columns never reorder
        <View key={column} style={styles.cell}>
          <Text
            numberOfLines={1}
            style={[
              styles.text,
              row.isHeader && styles.bold,
              row.isHighlighted && styles.highlighted,
              column === ratingColumn && [styles.bold, styles.highlighted],
            ]}
          >
            {cell}
          </Text>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: ROW_HEIGHT, backgroundColor: 'white' },
  header: { height: HEADER_HEIGHT },
  odd: { backgroundColor: colors.light.ground },
  cell: {
    width: CELL_WIDTH,
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: colors.lines.table,
  },
  text: {
    ...fonts.regular,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: colors.light.text,
  },
  bold: { fontWeight: 'bold' },
  highlighted: { color: colors.action },
  // The footer is screen-wide, so it is visible without scrolling sideways.
  footer: { width },
});
