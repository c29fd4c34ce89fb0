import { StyleSheet, View } from 'react-native';
import { getPosition } from '@/foundation/playerDisplay';
import { SvgPlayerPositions } from '@/ui/icons/playerPositions';

const badges = new Map([
  ['C', SvgPlayerPositions.basketballCenter],
  ['PG', SvgPlayerPositions.basketballPointGuard],
  ['PF', SvgPlayerPositions.basketballPowerForward],
  ['SG', SvgPlayerPositions.basketballShootingGuard],
  ['SF', SvgPlayerPositions.basketballSmallForward],
  ['U', SvgPlayerPositions.u],
]);

const SIZE = { width: 29, height: 22 };

/** Renders an empty box of the same size for an unknown position. */
export const PositionBadge = ({ sportsPosition = '' }: { sportsPosition?: string }) => (
  <View style={styles.place}>
    {badges.get(getPosition(sportsPosition))?.(SIZE.width, SIZE.height)}
  </View>
);

const styles = StyleSheet.create({ place: SIZE });
