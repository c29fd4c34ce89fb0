/*
 * Draws esports lineups on stylised maps as a wrapping grid, where a player's cell depends on
 * lineup order and not on position. League of Legends has its own component because of its
 * connecting lines; the other two games come from one factory that takes a picture and a marker.
 * Showing tournaments makes the maps taller, while the cells keep their size.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { ws } from '@/ui/kit/units';
import { Dota2Marker, KogMarker, LOL_BADGE_HEIGHT, LolMarker } from './esportsMarkers';
import type { MapProps } from './types';

// These maps lay out three players to a row, in lineup order.

const TOURNAMENT_HEIGHT = 40;

/**
 * Falls back to the index for a player without a unique id, so that siblings still have distinct
 * keys.
 */
const keyOf = (player: MapProps['lineup'][number], index: number) =>
  player.playerUniqueId ?? `index ${index}`;

export function LolPlayersGrid({ lineup, showTournament, ...props }: MapProps) {
  return (
    <ImageBackground
      source={require('@/assets/lol-map.png')}
      resizeMode="contain"
      style={[
        styles.map,
        styles.lolMap,
        { height: lolSide + (showTournament ? TOURNAMENT_HEIGHT : 0) },
      ]}
    >
      {lineup.map((player, index) => (
        <View key={keyOf(player, index)} style={styles.lolCell}>
          <Image
            source={require('@/assets/lol-player-bg-line.png')}
            style={[styles.line, index < 3 ? styles.lineToRight : styles.lineToLeft]}
          />
          <LolMarker player={player} showTournament={showTournament} {...props} />
        </View>
      ))}
    </ImageBackground>
  );
}

/**
 * Builds a component once per game at module load. Calling it during a render would create a new
 * component type each time and remount the map.
 */
const plainMap = (source: ImageSourcePropType, PlayerMarker: typeof KogMarker) =>
  function PlayersMap({ lineup, showTournament, ...props }: MapProps) {
    return (
      <ImageBackground
        source={source}
        resizeMode="stretch"
        style={[
          styles.map,
          styles.squareMap,
          { height: width + (showTournament ? TOURNAMENT_HEIGHT : 0) },
        ]}
      >
        {lineup.map((player, index) => (
          <View key={keyOf(player, index)} style={styles.cell}>
            <PlayerMarker player={player} showTournament={showTournament} {...props} />
          </View>
        ))}
      </ImageBackground>
    );
  };

export const Dota2PlayersGrid = plainMap(require('@/assets/dota2-map.jpg'), Dota2Marker);
export const KogPlayersGrid = plainMap(require('@/assets/kog-map.jpg'), KogMarker);

/**
 * The components read these values only when they render, so they may be defined below them.
 */
const lolSide = width - 40;
const lolCell = lolSide / 3;
/**
 * Half of what a 126-unit disc area leaves free in the cell. The upper row applies it from the
 * left, the lower row from the right with the line mirrored.
 */
const lineOffset = (lolCell - ws(126)) / 2;

/**
 * Two rows of plain cells take up width - 40: at 375 wide, a cell is 125 by 167.5 and both rows
 * are 335 high. The remaining 40 points hold the top padding.
 */
const styles = StyleSheet.create({
  map: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  squareMap: { width, paddingTop: ws(40) },
  lolMap: { width: lolSide, paddingTop: 8 },
  lolCell: { width: lolCell, height: ws(309) },
  cell: { width: width / 3, height: width / 2 - 20 },
  line: { position: 'absolute', top: LOL_BADGE_HEIGHT + 6, width: ws(197), height: ws(148) },
  lineToRight: { left: lineOffset },
  lineToLeft: { right: lineOffset, transform: [{ scaleX: -1 }] },
});
