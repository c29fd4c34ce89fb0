/*
 * Renders one player of a side-by-side comparison, with the photo, name and status in one column
 * and the fantasy score in another. The half that shows the position puts the person first and the
 * position last; the other half puts the score first, so the two mirror each other around the
 * position. Pressing the person opens the profile, and the line under the name depends on whether
 * the contest is live.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import { numToThousandth } from '@/foundation/helpers';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { Position } from '../labels/Position';
import { ProfileImage } from '../labels/ProfileImage';
import { PlayerScore } from '../statistics/PlayerScore';
import type { RowProps } from '../types';
import { getMatchUp } from './matchUps';
import { memoIgnoringCallbacks } from './memoIgnoringCallbacks';
import { PLAYER_ROW_HEIGHT } from './rowLayout';
import { getRowView, showProfile } from './rowView';

/** One half of a row in a lineup comparison. The left half also shows the shared position. */
export const ComparisonPlayer = memoIgnoringCallbacks(function ComparisonPlayer(props: RowProps) {
  const { player, gamesMap } = props;
  const { showPosition, displayName, photoUrl } = getRowView(props);
  const profile = player.player;
  // An empty slot never opens a profile. In the half without the position, playerDetails set to
  // false also blocks it, while a missing value allows it.
  const opensProfile =
    Boolean(player.playerUniqueId) && (showPosition || profile?.playerDetails !== false);
  // The match-up is looked up on press, since its only use here is the opponent's id for the
  // profile.
  const open = () => {
    const game = getMatchUp(player.teamUniqueId, player.gameUniqueId, gamesMap);
    showProfile(props, game.opponentTeamUniqueId);
  };

  // Person and score are placed in an array below, so each needs its key.
  const person = (
    <Touchable
      key="person"
      aria-label={displayName ? `${displayName}的资料` : undefined}
      disabled={!opensProfile}
      style={styles.person}
      onPress={open}
    >
      {player.playerUniqueId ? (
        <ProfileImage player={player} photoUrl={photoUrl} imgStyle={styles.photo} />
      ) : (
        <View style={styles.photo} />
      )}
      <Text numberOfLines={1} style={styles.name}>
        {displayName}
      </Text>
      <Status {...props} />
    </Touchable>
  );
  const score = (
    <View key="score" style={styles.scoreColumn}>
      <PlayerScore score={profile?.fantasyPoints} style={styles.score} />
    </View>
  );
  return (
    <View style={[styles.half, props.style]}>
      {showPosition ? [person, score] : [score, person]}
      {showPosition ? (
        <View style={styles.position}>
          <Position
            hasSelectedPlayer
            sportsPosition={player.sportsPosition}
            positionDescZhCn={profile?.positionDescZhCn}
            sportsId={player.sportsId}
            type={props.type}
          />
        </View>
      ) : null}
    </View>
  );
});

/** Shows the player's remaining minutes while the contest is live, and the salary otherwise. */
function Status({ contestStatus, hideSalary, player }: RowProps) {
  // This can be undefined, which the live branch treats differently from 0.
  const minutes = player.player?.gameRemainingMinutes;
  if (contestStatus !== ContestStatus.Live) {
    return hideSalary ? null : (
      <Text style={styles.status}>${numToThousandth(player.salary ?? 0)}</Text>
    );
  }
  // The loose comparison catches null and undefined but lets 0 through: 12 shows the minutes, 0
  // shows that the game is over, and a missing value shows nothing.
  if (minutes == null) return null;
  return (
    <Text style={[styles.status, minutes > 0 ? styles.playing : styles.over]}>
      {minutes > 0 ? `${minutes}分钟` : '已结束'}
    </Text>
  );
}

const styles = StyleSheet.create({
  half: { flexDirection: 'row', alignItems: 'center', height: PLAYER_ROW_HEIGHT },
  person: { width: ws(154), alignItems: 'center', paddingHorizontal: 2 },
  photo: { width: 40, height: 33, marginBottom: 2 },
  name: {
    ...fonts.semibold,
    fontSize: onPhone(9, 10),
    lineHeight: 14,
    color: colors.light.text,
  },
  status: { ...fonts.number, fontSize: 11, lineHeight: 15, color: colors.light.quiet },
  playing: { color: colors.good },
  over: { color: colors.disabled },
  scoreColumn: { width: ws(131), alignItems: 'center' },
  score: { width: ws(110), height: ws(110) },
  position: { width: ws(180), alignItems: 'center' },
});
