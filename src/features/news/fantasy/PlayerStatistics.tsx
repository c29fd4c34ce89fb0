import { StyleSheet } from 'react-native';
import {
  createStyleMatchGamePlayerStatisticGrid,
  createStylePlayerMatchStatisticGrid,
  PlayerMatchStatisticGrid,
  PlayerStatisticGrid,
} from '@/features/lineup';
import { width } from '@/foundation/constants';
import { isESports } from '@/foundation/contestRules';
import {
  getESportsPlayerStatisticGridHeight,
  getGameCountFromFlbESportsPlayerDto,
} from '@/foundation/esportsGames';
import type { FlbPlayerDto } from '@/foundation/records';
import { colors, space } from '@/ui/kit/theme';
import { palette } from '../palette';

type Props = { player: FlbPlayerDto; sportsId: number };

const LINE = '#171924';
const { text: white } = colors.dark;

const matchTheme = {
  backgroundColor: palette.card,
  buttonInactiveColor: '#1B1E2C',
  buttonActiveColor: palette.card,
  buttonBorderColor: LINE,
  buttonTextGameNumberInactiveOngoingColor: palette.tertiary,
  buttonTextGameNumberInactiveWinnerColor: palette.tertiary,
  buttonTextGameNumberInactiveLoserColor: palette.tertiary,
  buttonTextGameNumberActiveOngoingColor: white,
  buttonTextGameNumberActiveWinnerColor: white,
  buttonTextGameNumberActiveLoserColor: white,
  buttonTextFantasyPointsActiveOngoingColor: white,
  buttonTextFantasyPointsActiveWinnerColor: white,
  buttonTextFantasyPointsActiveLoserColor: white,
  buttonTextNotPlayedColor: palette.tertiary,
  lossIndicatorColor: palette.tertiary,
};
const gameTheme = { labelTextColor: palette.statistic, valueTextColor: white };

/** The statistics behind a player's fantasy points, shown under an expanded row. */
export function PlayerStatistics({ player, sportsId }: Props) {
  if (!isESports(sportsId)) {
    return (
      <PlayerStatisticGrid
        expand
        columnCount={3}
        sportsId={sportsId}
        position={player.position}
        statistic={player.statistic}
        style={styles.grid}
        labelStyle={styles.label}
        valueStyle={styles.value}
      />
    );
  }
  const height = getESportsPlayerStatisticGridHeight(sportsId, player.position);
  return (
    <PlayerMatchStatisticGrid
      isDarkTheme
      sportsId={sportsId}
      position={player.position}
      matchGamePlayers={player.esportsGameStatistic ?? {}}
      gameCountHint={getGameCountFromFlbESportsPlayerDto(player)}
      style={[styles.match, { height }]}
      styleCustom={createStylePlayerMatchStatisticGrid(matchTheme)}
      styleCustomMatchGamePlayerStatisticGrid={createStyleMatchGamePlayerStatisticGrid(gameTheme)}
    />
  );
}

const styles = StyleSheet.create({
  grid: {
    width: width - 20,
    paddingLeft: space.m,
    paddingVertical: space.s,
    backgroundColor: palette.inset,
  },
  label: { color: palette.statistic },
  value: { color: white },
  match: { borderTopWidth: 1, borderColor: LINE },
});
