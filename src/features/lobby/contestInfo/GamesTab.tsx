import { StyleSheet } from 'react-native';
import { GameTeamList } from '@/ui/kit/contest/lists/GameTeamList';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { space } from '@/ui/kit/theme';
import type { ContestInfoContext } from './context';

/** The real games that a contest covers. */
export function GamesTab({ context: { games, gamesMap = {} } }: { context: ContestInfoContext }) {
  if (!games?.length) {
    const picture = require('@/assets/noNewsData.png');
    return <NoData theme={NoDataTheme.Light} imageSource={picture} text="暂无比赛" />;
  }
  return <GameTeamList games={games} gamesMap={gamesMap} contentContainerStyle={styles.games} />;
}

const styles = StyleSheet.create({ games: { paddingBottom: space.xl } });
