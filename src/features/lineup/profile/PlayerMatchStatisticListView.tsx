import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getESportsPlayerStatisticGridHeight,
  getGameCountFromESportsMatch,
} from '@/foundation/esportsGames';
import type { PlayerGameDto } from '@/foundation/records';
import { getPlayerGames } from '@/service/endpoints/contests';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { ExListView } from '@/ui/kit/list/ExListView';
import { colors } from '@/ui/kit/theme';
import { defaultMatchGridSheet } from '../players/statistics/matchGridTheme';
import {
  PlayerMatchStatisticGrid,
  toGameLookup,
} from '../players/statistics/PlayerMatchStatisticGrid';
import {
  fetchingStyle,
  type MatchDataProps,
  renderAllLoadedView,
  renderPlayerGamesRefreshControl,
} from './gameLog';
import { createStylePlayerMatchSummary, PlayerMatchSummary } from './PlayerMatchSummary';

const PAGE_SIZE = 10;

/** A paged list of an e-sports player's past matches, one card for each. */
export function PlayerMatchStatisticListView(props: MatchDataProps) {
  const { sportsId, playerUniqueId, opponentTeamUniqueId } = props;
  // Remembers each card's selected game, so that it survives an unmount while scrolling.
  const chosenGames = useRef(new Map<string | undefined, number>());

  const expand = 'match,match_game_player';
  const pages = usePagedRequest(
    getPlayerGames,
    { sportsId, playerUniqueId, expand, pageSize: PAGE_SIZE, refreshing: true },
    matches => matches,
  );

  const renderCard = ({ item }: { item: PlayerGameDto }) => (
    <View style={styles.card}>
      <PlayerMatchSummary
        playerMatch={item}
        styleCustom={
          opponentTeamUniqueId && item.opponentTeamUniqueId === opponentTeamUniqueId
            ? highlighted
            : undefined
        }
      />
      <PlayerMatchStatisticGrid
        sportsId={sportsId}
        position={item.position}
        matchGamePlayers={toGameLookup(item.matchGamePlayers)}
        gameCountHint={getGameCountFromESportsMatch(item.match)}
        defaultActiveGameNumber={chosenGames.current.get(item.uniqueId)}
        onActiveItemChanged={gameNumber => chosenGames.current.set(item.uniqueId, gameNumber)}
        style={{ height: getESportsPlayerStatisticGridHeight(sportsId, item.position) }}
        styleCustom={cardSheet}
      />
    </View>
  );

  return (
    <ExListView<PlayerGameDto>
      ground="light"
      {...pages}
      maxToRenderPerBatch={2}
      renderRefreshControl={renderPlayerGamesRefreshControl}
      renderItem={renderCard}
      keyExtractor={match => `${match.uniqueId}`}
      paginationFetchingStyle={fetchingStyle}
      paginationAllLoadedView={renderAllLoadedView}
      noDataView={props.noDataView}
      contentContainerStyle={styles.list}
    />
  );
}

const LINE = colors.light.line;
const highlight = colors.greys.figure;
const highlighted = createStylePlayerMatchSummary({
  backgroundColor: '#D1C7AB',
  teamScoreColor: highlight,
  opponentTeamScoreColor: highlight,
  tournamentAndMatchDateTimeTextColor: highlight,
  fantasyPointsColor: highlight,
});

/** The card has no bottom border. The game buttons draw it, so their placeholders must too. */
const cardSheet = {
  placeholder: {
    ...StyleSheet.flatten(defaultMatchGridSheet.placeholder),
    borderBottomWidth: 1.5,
    borderBottomColor: LINE,
  },
};

const styles = StyleSheet.create({
  list: { padding: 10 },
  card: {
    marginBottom: 12,
    borderWidth: 1.5,
    borderBottomWidth: 0,
    borderColor: LINE,
    borderRadius: 4,
    overflow: 'hidden',
  },
});
