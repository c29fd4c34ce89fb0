/** What the statistics table and the e-sports match list have in common. */
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ALL_LOADED_TEXT } from '@/foundation/constants';
import { Refresh } from '@/ui/kit/list/Refresh';
import { colors, TOUCH_TARGET } from '@/ui/kit/theme';

export type MatchDataProps = {
  sportsId: number;
  playerUniqueId: string;
  noDataView: ReactElement;
  /** The player's opponent in the contest. Past games against that team are highlighted. */
  opponentTeamUniqueId?: string;
};

type RefreshState = { onRefresh: () => void; isRefreshing: boolean };

export const renderPlayerGamesRefreshControl = ({ onRefresh, isRefreshing }: RefreshState) => (
  <Refresh
    refreshing={isRefreshing}
    onRefresh={onRefresh}
    tintColor={colors.light.quiet}
    titleColor={colors.light.quiet}
  />
);

/** The paging spinner is as tall as the retry row, so the rows don't shift when a page fails. */
export const fetchingStyle = { height: TOUCH_TARGET, padding: 0 };

export const renderAllLoadedView = () => <Text style={styles.allLoaded}>{ALL_LOADED_TEXT}</Text>;

const styles = StyleSheet.create({
  allLoaded: { paddingVertical: 10, fontSize: 12, textAlign: 'center', color: colors.light.quiet },
});
