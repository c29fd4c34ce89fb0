import { useState } from 'react';
import {
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { PlayerPositionConstants, SportsIdMap } from '@/foundation/codes/sports';
import { isESports } from '@/foundation/contestRules';
import type { PlayerRecord } from '../types';

type Player = Pick<PlayerRecord, 'sportsId' | 'position' | 'sportsPosition'>;

const { Team } = PlayerPositionConstants.LOL;

export const isTeam = ({ position, sportsPosition }: Player) =>
  position === Team || sportsPosition === Team;

/** Stands where there is no photo, and where there is no player yet. */
export function getSilhouette(player: Player) {
  if (!isESports(player.sportsId)) return require('@/assets/default_user.png');
  if (!isTeam(player)) return require('@/assets/esports-player.png');
  return player.sportsId === SportsIdMap.DOTA2
    ? require('@/assets/dota2-team-player.png')
    : require('@/assets/lol-team-player.png');
}

/** Lists draw their rows again and again: a photo that is at hand shows at once. */
const loaded = new Set<string | undefined>();

type Props = {
  player: Player;
  url?: string;
  resizeMode?: ImageProps['resizeMode'];
  style?: StyleProp<ImageStyle>;
};

/** A player's photo. While it loads, and where there is none, he is a silhouette. */
export function PlayerPhoto({ player, url, resizeMode = 'contain', style }: Props) {
  const [, setShown] = useState<string>();
  const show = () => {
    loaded.add(url);
    setShown(url);
  };
  return (
    <View style={[styles.box, style]}>
      {loaded.has(url) ? null : (
        <Image source={getSilhouette(player)} resizeMode="contain" style={styles.picture} />
      )}
      {url ? (
        <Image source={{ uri: url }} resizeMode={resizeMode} style={styles.picture} onLoad={show} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
