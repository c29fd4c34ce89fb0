/*
 * Writes the score of a game on one line from the player's point of view, with the player's own
 * team first and in bold. The game is looked up in gamesMap for its scores, and getMatchUp
 * supplies the names, the status and the player's side.
 */
import { StyleSheet, Text } from 'react-native';
import { GameStatus } from '@/foundation/codes/contests';
import type { GamesMap } from '@/foundation/records';
import { colors, fonts } from '@/ui/kit/theme';
import { getMatchUp } from '../rows/matchUps';

type Props = { gameUniqueId?: string; teamUniqueId?: string; gamesMap?: GamesMap };

/**
 * Two non-breaking spaces, at which the text can't wrap.
 */
const GAP = '\u00a0\u00a0';

/**
 * An undefined status counts as not over, so the score then keeps the live colour.
 */
export const isGameOver = (gameStatus?: number) =>
  gameStatus === GameStatus.Final || gameStatus === GameStatus.FinalOT;

/** The score of a player's game, with the player's team first whether at home or away. */
export function LiveOrCompletedGameScore({ gameUniqueId = '', teamUniqueId, gamesMap }: Props) {
  const game = gamesMap?.[gameUniqueId];
  if (!game) return <Text style={styles.score} />;
  const matchUp = getMatchUp(teamUniqueId, gameUniqueId, gamesMap);
  const { gameStatus, team1Name, team2Name, playerIsOnTeamOne } = matchUp;
  // A game that has just started or was postponed may have no scores yet.
  const sides = [
    [team1Name, game.team1Score ?? ''],
    [team2Name, game.team2Score ?? ''],
  ];
  // If team one leads 3 to 1 and the player is on team two, the pairs are swapped and team two
  // comes first with its 1. Reversing in place is harmless, as the array is built anew in each
  // render.
  const [[own, ownScore], [opponent, score]] = playerIsOnTeamOne ? sides : sides.reverse();
  // These two states show just the names around the colon, even if the game carries scores.
  const hasNoScore = gameStatus === GameStatus.NotStarted || gameStatus === GameStatus.Canceled;
  return (
    <Text numberOfLines={1} style={[styles.score, !isGameOver(gameStatus) && styles.live]}>
      <Text style={styles.own}>{own}</Text>
      {hasNoScore
        ? `${GAP} :${GAP}${opponent}`
        : `${GAP}${ownScore}${GAP} :${GAP}${score}${GAP}${opponent}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  score: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: colors.light.text },
  live: { color: colors.action },
  own: { fontWeight: 'bold' },
});
