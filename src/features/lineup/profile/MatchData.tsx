import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { isESports } from '@/foundation/contestRules';
import { getPlayerGames } from '@/service/endpoints/contests';
import { EmptyPage } from './EmptyPage';
import {
  type MatchDataProps,
  PlayerGameStatisticTabularListView,
} from './PlayerGameStatisticTabularListView';
import { PlayerMatchStatisticListView } from './PlayerMatchStatisticListView';

type Props = Pick<MatchDataProps, 'sportsId' | 'playerUniqueId' | 'opponentTeamUniqueId'>;

/** What a player did in his past games: a table, or in e-sports a card for each match. */
export function MatchData(props: Props) {
  const dispatch = useDispatch();
  const askForGames = useCallback(
    (...request: Parameters<typeof getPlayerGames>) => dispatch(getPlayerGames(...request)),
    [dispatch],
  );
  const given = {
    ...props,
    getPlayerGames: askForGames,
    noDataView: <EmptyPage text="暂无数据" />,
  };
  return isESports(props.sportsId) ? (
    <PlayerMatchStatisticListView {...given} />
  ) : (
    <ScrollView horizontal contentContainerStyle={styles.table}>
      <PlayerGameStatisticTabularListView {...given} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ table: { height: '100%' } });
