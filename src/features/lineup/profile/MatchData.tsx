/*
 * Chooses the list for a player's past games by sport and gives both lists the same props,
 * including the empty state created here. Only the table is wrapped in a horizontal scroller, as
 * it can be wider than the screen.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { isESports } from '@/foundation/contestRules';
import { EmptyPage } from './EmptyPage';
import type { MatchDataProps } from './gameLog';
import { PlayerGameStatisticTabularListView } from './PlayerGameStatisticTabularListView';
import { PlayerMatchStatisticListView } from './PlayerMatchStatisticListView';

type Props = Omit<MatchDataProps, 'noDataView'>;

/** A player's past games: a table, or in e-sports a card for each match. */
export function MatchData(props: Props) {
  const given = { ...props, noDataView: <EmptyPage text="暂无数据" /> };
  return isESports(props.sportsId) ? (
    <PlayerMatchStatisticListView {...given} />
  ) : (
    <ScrollView horizontal contentContainerStyle={styles.table}>
      <PlayerGameStatisticTabularListView {...given} />
    </ScrollView>
  );
}

/**
 * Ties the table's height to the scroller's, not to its own content.
 */
const styles = StyleSheet.create({ table: { height: '100%' } });
