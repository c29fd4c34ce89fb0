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

/** The placeholder image for a missing photo or an empty slot. */
export function getSilhouette(player: Player) {
  if (!isESports(player.sportsId)) return require('@/assets/default_user.png');
  if (!isTeam(player)) return require('@/assets/esports-player.png');
  return player.sportsId === SportsIdMap.DOTA2
    ? require('@/assets/dota2-team-player.png')
    : require('@/assets/lol-team-player.png');
}

/** URLs that have already loaded, so that a remounted row doesn't flash the silhouette. */
const loaded = new Set<string | undefined>();

type Props = {
  player: Player;
  url?: string;
  resizeMode?: ImageProps['resizeMode'];
  style?: StyleProp<ImageStyle>;
};

/** A player's photo, with a silhouette while it loads or if there is none. */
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
