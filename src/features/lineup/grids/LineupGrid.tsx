/*
 * Picks the component that draws a lineup from its sport and wraps it in a centred container. The
 * container keeps the style for itself; the other props go on to Field, which uses up sportsId and
 * useRealMap and passes the rest to the chosen grid.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import { isBasketball, isSoccer } from '@/foundation/contestRules';
import { BasketballPlayersGrid } from './BasketballPlayersGrid';
import { Dota2PlayersGrid, KogPlayersGrid, LolPlayersGrid } from './esportsMaps';
import {
  Dota2PlayersGridWithRealMap,
  KogPlayersGridWithRealMap,
  LolPlayersGridWithRealMap,
} from './esportsRealMaps';
import { SoccerPlayersGrid } from './SoccerPlayersGrid';
import type { FieldProps, MapProps } from './types';

type Props = FieldProps &
  MapProps & {
    sportsId?: number;
    /** Uses the game's real map, for shared images. */
    useRealMap?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** Renders a finished lineup on its sport's court, pitch or map. */
export const LineupGrid = ({ style, ...props }: Props) => (
  <View style={[styles.container, style]}>
    <Field {...props} />
  </View>
);

/**
 * Basketball and soccer are tested by predicate before the switch compares single ids. They have
 * one drawing each, so useRealMap changes nothing for them.
 */
function Field({ sportsId, useRealMap, ...props }: Props) {
  if (isBasketball(sportsId)) return <BasketballPlayersGrid {...props} />;
  if (isSoccer(sportsId)) return <SoccerPlayersGrid {...props} />;
  switch (sportsId) {
    case SportsIdMap.LOL:
      return useRealMap ? <LolPlayersGridWithRealMap {...props} /> : <LolPlayersGrid {...props} />;
    case SportsIdMap.DOTA2:
      return useRealMap ? (
        <Dota2PlayersGridWithRealMap {...props} />
      ) : (
        <Dota2PlayersGrid {...props} />
      );
    case SportsIdMap.KOG:
      return useRealMap ? <KogPlayersGridWithRealMap {...props} /> : <KogPlayersGrid {...props} />;
    // An unknown sport draws no field, but the styled container around it is still rendered.
    default:
      return null;
  }
}

const styles = StyleSheet.create({ container: { alignItems: 'center' } });
