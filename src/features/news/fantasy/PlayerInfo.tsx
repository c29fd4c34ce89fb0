import { StyleSheet, Text, View } from 'react-native';
import type { FlbPlayerDto } from '@/foundation/records';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { palette } from '../palette';

type Props = { player: FlbPlayerDto; name: string };

/** A row's three lines: position, name and the score of the player's game. */
export function PlayerInfo({ player, name }: Props) {
  const { position, positionZhCn, teamScore = '-', opponentTeamScore = '-' } = player;
  const team = player.teamAliasZhCn || player.teamAlias;
  const opponent = player.opponentTeamAliasZhCn || player.opponentTeamAlias;
  const positionNames = [position, positionZhCn !== position && positionZhCn].filter(Boolean);
  return (
    <View style={styles.lines}>
      <Text numberOfLines={1} style={styles.position}>
        {positionNames.join(' ')}
      </Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={[styles.game, player.gameOver && styles.over]}>
        <Text style={fonts.semibold}>
          {team} {teamScore}
        </Text>
        {' : '}
        {opponentTeamScore} {opponent}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { flex: 1, justifyContent: 'center', gap: 2 },
  position: { ...fonts.regular, fontSize: 10, letterSpacing: 1, color: palette.statistic },
  name: { ...fonts.semibold, fontSize: onPhone(14, 16), color: colors.dark.text },
  game: { ...fonts.regular, fontSize: onPhone(10, 11), color: colors.dark.text },
  over: { color: palette.statistic },
});
