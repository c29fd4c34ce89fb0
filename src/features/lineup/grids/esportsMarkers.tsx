/*
 * Adapts the shared Marker to three esports games. Common props are built from the player first,
 * then each game adds its badge, disc size and frame.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Dota2PositionMap, KogPositionMap, LolPositionMap } from '@/foundation/codes/sports';
import { ws } from '@/ui/kit/units';
import type { PlayerRecord } from '../players/types';
import { DISC, getShownName, Marker } from './Marker';
import { EllipsePosition } from './positions';

type Props = {
  player: PlayerRecord;
  showScore?: boolean;
  showTournament?: boolean;
  /**
   * Read by LolMarker alone; the other two markers use DISC.
   */
  diameter?: number;
  style?: StyleProp<ViewStyle>;
};

const NAME_WIDTH = 18;
const oval = { source: require('@/assets/lol-player-bg-oval.png'), extra: 18 };
const shield = { source: require('@/assets/dota2-player-bg.png'), extra: ws(100) };

/**
 * Spread first in each marker, so a prop written after it wins. The Chinese tournament alias is
 * preferred, and an empty one gives way to the plain alias.
 */
const common = ({ player, showScore, showTournament, style }: Props) => ({
  player,
  name: getShownName(player),
  nameWidth: NAME_WIDTH,
  showScore,
  style,
  tournament: showTournament ? player.tournamentAliasZhCn || player.tournamentAlias : undefined,
});

/**
 * Looks up the game's own label by position code and falls back to the player's Chinese position
 * name.
 */
const labelOf = (
  { sportsPosition = '', positionZhCn }: PlayerRecord,
  labels: Readonly<Record<string, string | undefined>>,
) => labels[sportsPosition] ?? positionZhCn;

export const LOL_BADGE_HEIGHT = ws(38);

export const LolMarker = (props: Props) => (
  <Marker
    {...common(props)}
    badge={
      <EllipsePosition position={labelOf(props.player, LolPositionMap)} style={styles.lolBadge} />
    }
    diameter={props.diameter ?? DISC}
    isFilled
    frame={oval}
  />
);

/**
 * The raise of 12 pulls the shield up under the badge, which needs its zIndex to stay in front.
 */
export const Dota2Marker = (props: Props) => (
  <Marker
    {...common(props)}
    badge={
      <EllipsePosition position={labelOf(props.player, Dota2PositionMap)} style={styles.badge} />
    }
    diameter={DISC}
    frame={shield}
    raisedBy={12}
  />
);

/**
 * The undefined tournament must follow the spread: it drops the name even when showTournament is
 * set.
 */
export const KogMarker = (props: Props) => (
  <Marker
    {...common(props)}
    tournament={undefined}
    badge={
      <EllipsePosition position={labelOf(props.player, KogPositionMap)} style={styles.badge} />
    }
    diameter={DISC}
  />
);

const styles = StyleSheet.create({
  lolBadge: { height: LOL_BADGE_HEIGHT },
  badge: { height: 19, zIndex: 1 },
});
