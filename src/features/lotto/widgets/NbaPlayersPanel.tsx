import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getPlayerNameFromPlayerGame } from '@/foundation/playerDisplay';
import type { LineupPositionDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { hs, ws } from '@/ui/kit/units';
import { lottoText } from '../look';
import { listSlots, type Slots } from '../period';
import { PlayerPhoto } from './PlayerPhoto';
import { PlayerScoreRow } from './PlayerScoreRow';
import { PositionBadge } from './PositionBadge';

type Props = { mode?: 'grid' | 'list'; players?: Slots; style?: StyleProp<ViewStyle> };

/** A lineup as a grid of photos, or as a list with each player's salary and score. */
export function NbaPlayersPanel({ mode, players, style }: Props) {
  const slots = listSlots(players);
  if (slots.length === 0) return null;
  const Slot = mode === 'grid' ? Cell : PlayerScoreRow;
  return (
    <View role="list" style={[styles.panel, mode === 'grid' && styles.grid, style]}>
      {slots.map((slot, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the slots of a lineup never move
        <Slot key={index} slot={slot} />
      ))}
    </View>
  );
}

const Cell = ({ slot }: { slot: LineupPositionDto }) => (
  <View role="listitem" style={styles.cell}>
    <View>
      <PlayerPhoto slot={slot} diameter={ws(130)} />
      <View style={styles.badge}>
        <PositionBadge sportsPosition={slot.sportsPosition} />
      </View>
    </View>
    <Text numberOfLines={1} style={lottoText.body}>
      {getPlayerNameFromPlayerGame(slot.playerGame?.data)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { alignSelf: 'stretch' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center', height: ws(702) },
  cell: {
    width: '33.3%',
    height: hs(238),
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.xs,
  },
  badge: { position: 'absolute', top: -space.xs, left: -space.l },
});
