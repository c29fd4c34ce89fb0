/*
 * Draws esports lineups over real game maps. League of Legends and KOG look up coordinates by
 * position and place each player absolutely, while Dota 2 keeps a grid of three per row in lineup
 * order. Each map puts its background first, so that the players are painted over it. The first
 * two tables scale with the screen width, so players keep their spot relative to the map.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';
import { width } from '@/foundation/constants';
import { getPosition } from '@/foundation/playerDisplay';
import { ws } from '@/ui/kit/units';
import type { PlayerRecord } from '../players/types';
import { Dota2Marker, KogMarker, LolMarker } from './esportsMarkers';
import type { GridProps } from './types';

// The maps for shared images, which position each player on their lane.

type Places = Readonly<Record<string, ViewStyle | undefined>>;

const lolSide = width - 10;
/**
 * The extra 60 points leave room below the picture: at a width of 375 the map is 365 high and its
 * view 425.
 */
const lolHeight = lolSide + 60;

/**
 * Most tops are fractions of the full view height, but that of TOP is a fraction of the picture's
 * side: at a width of 375 it is 73, and that of ADC is 170.
 */
const lolPlaces: Places = {
  ADC: { right: -5, top: 0.4 * lolHeight },
  TOP: { left: 10, top: 0.2 * lolSide },
  MID: { left: 0.4 * lolSide, top: 0.3 * lolHeight },
  JNG: { left: 0.23 * lolSide, top: 10 },
  SUP: { right: 0.17 * lolSide, top: 0.64 * lolHeight },
  TEAM: { left: 10, top: 0.55 * lolHeight },
};

/**
 * The two side lanes have numbered keys because players carry only the code SID; the number is
 * added while rendering.
 */
const kogPlaces: Places = {
  SID1: { left: 5, top: 15 },
  MID: { left: 0.33 * width, top: 0.33 * width },
  SID2: { right: 0, top: 0.64 * width },
  RAN: { left: 5, top: 0.42 * width },
  JNG: { right: 0.2 * width, top: 0.64 * width },
  U: { right: 0, top: 15 },
};

type BoxProps = { size: ViewStyle; place?: ViewStyle; children: ReactNode };

/** A player without fixed coordinates stays in the normal layout flow. */
const Box = ({ size, place, children }: BoxProps) => (
  <View style={[size, place && [styles.placed, place]]}>{children}</View>
);

const Background = ({ source, style }: { source: ImageSourcePropType; style: object }) => (
  <Image source={source} resizeMode="stretch" style={[styles.background, style]} />
);

const keyOf = (player: PlayerRecord, index: number) => player.playerUniqueId ?? `index ${index}`;

/**
 * Position codes are looked up as they come, and one without an entry leaves its player in the
 * normal flow. Tournament names are always on here, whatever the caller passes.
 */
export const LolPlayersGridWithRealMap = ({ lineup, showScore }: GridProps) => (
  <View style={{ width, height: lolHeight }}>
    <Background source={require('@/assets/lol-map-real.png')} style={styles.lolMap} />
    {lineup.map((player, index) => (
      <Box
        key={keyOf(player, index)}
        size={styles.lolBox}
        place={lolPlaces[player.sportsPosition ?? '']}
      >
        <LolMarker player={player} diameter={50} showScore={showScore} showTournament />
      </Box>
    ))}
  </View>
);

/**
 * An index of 1 or 4 is the middle of its row and sits 25 points lower. That offset is padding
 * inside a box of unchanged height, so the next row doesn't move.
 */
export const Dota2PlayersGridWithRealMap = ({ lineup, showScore }: GridProps) => (
  <View style={[styles.rows, { width, height: width }]}>
    <Background source={require('@/assets/dota2-shield-bg.jpg')} style={styles.dota2Map} />
    {lineup.map((player, index) => (
      <Box key={keyOf(player, index)} size={index % 3 === 1 ? styles.lowerBox : styles.box}>
        <Dota2Marker player={player} showScore={showScore} showTournament />
      </Box>
    ))}
  </View>
);

export function KogPlayersGridWithRealMap({ lineup, showScore }: GridProps) {
  // Starts again at 0 on each render; kept outside the function, the count would run on and later
  // renders would find no side lane.
  let sides = 0;
  // Counts as a side effect, so it must run exactly once per player and in lineup order. The first
  // SID gets SID1 and the second SID2; a third looks up SID3, finds no place and stays in the
  // normal flow. Other codes go through getPosition, which turns a utility slot into U.
  const placeOf = ({ sportsPosition = '' }: PlayerRecord) => {
    if (sportsPosition !== 'SID') return kogPlaces[getPosition(sportsPosition)];
    sides += 1;
    return kogPlaces[`SID${sides}`];
  };
  return (
    <View style={{ width, height: width }}>
      <Background source={require('@/assets/kog-map-real.jpg')} style={styles.kogMap} />
      {lineup.map((player, index) => (
        <Box key={keyOf(player, index)} size={styles.box} place={placeOf(player)}>
          <KogMarker player={player} showScore={showScore} style={styles.nearOthers} />
        </Box>
      ))}
    </View>
  );
}

const boxHeight = ws(309);

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0 },
  placed: { position: 'absolute' },
  lolMap: { left: 10, width: lolSide, height: lolSide },
  lolBox: { width: lolSide / 4, height: boxHeight },
  rows: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', paddingTop: 20 },
  dota2Map: { width, height: (width * 482) / 375 },
  kogMap: { width, height: (width * 494) / 375 },
  box: { width: width / 3, height: boxHeight },
  /** Two lanes are only this far apart, so wider markers would overlap. */
  nearOthers: { alignSelf: 'center', maxWidth: width / 5 },
  lowerBox: { width: width / 3, height: boxHeight, paddingTop: 25 },
});
