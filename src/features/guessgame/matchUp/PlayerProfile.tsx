import { StyleSheet, Text, View } from 'react-native';
import { getSimplifiedName } from '@/foundation/helpers';
import { dashedName } from '@/foundation/playerDisplay';
import type { PlayerDto, PredictionPlayerMatchDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts } from '@/ui/kit/theme';
import { frameStyle, nameStyle, renderPhoto, type SideLook, sideStyle } from './side';

export type OnSelectPlayer = (
  sportsType?: number,
  playerUniqueId?: string,
  opponentTeamUniqueId?: string,
) => void;

type Props = SideLook & {
  playerMatch: PredictionPlayerMatchDto;
  /** Shows the unshortened name, with the player's match below it. */
  full?: boolean;
  onSelectPlayer?: OnSelectPlayer;
};

export const playerNameOf = (player?: PlayerDto) =>
  dashedName(player?.customNameZhCn || player?.customName);

/** A player as one side of a match-up. */
export function PlayerProfile({ playerMatch, full, onSelectPlayer, ...look }: Props) {
  const { player, match, isHomeGame, sportsType } = playerMatch;
  const wholeName = playerNameOf(player);
  const name = full ? wholeName : getSimplifiedName(wholeName, 6);
  const opponent = isHomeGame ? match?.awayTeamUniqueId : match?.homeTeamUniqueId;
  const photo = renderPhoto(playerMatch, look.logoHeight);

  return (
    <View style={sideStyle(look)}>
      <View style={frameStyle(look)}>
        {onSelectPlayer ? (
          <Touchable
            aria-label={`${name}的资料`}
            onPress={() => onSelectPlayer(sportsType, player?.playerUniqueId, opponent)}
          >
            {photo}
          </Touchable>
        ) : (
          photo
        )}
        {look.overlay}
      </View>
      <Text numberOfLines={1} style={nameStyle(look)}>
        {name}
      </Text>
      {full && match ? (
        <Text numberOfLines={1} style={styles.game}>
          <Text style={isHomeGame && styles.ownTeam}>
            {match.homeTeamAliasZhCn || match.homeTeamAlias}
          </Text>
          {' vs '}
          <Text style={!isHomeGame && styles.ownTeam}>
            {match.awayTeamAliasZhCn || match.awayTeamAlias}
          </Text>
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  game: { maxWidth: '100%', marginTop: 2, fontSize: 11, color: colors.light.quiet },
  ownTeam: fonts.semibold,
});
