/*
 * Draws a basketball lineup over a court picture in a formation of five, six or nine slots. The
 * lineup is first grouped by position; the chosen formation then looks players up by position and
 * index and draws the position circles separately. A circle therefore stays on the court when
 * nobody fills its slot. Nine slots is the fallback when neither template check matches, which
 * includes an undefined template.
 */
import { StyleSheet, View } from 'react-native';
import { LineupTemplateIdMap } from '@/foundation/codes/contests';
import { IsIOS, IsSmallPhone, width } from '@/foundation/constants';
import { getPlayerNameFromPlayerGame } from '@/foundation/playerDisplay';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { ws } from '@/ui/kit/units';
import type { PlayerRecord } from '../players/types';
import { groupByPosition } from './byPosition';
import { DISC, Marker } from './Marker';
import { CirclePosition } from './positions';
import type { FieldProps } from './types';

type PlayerProps = { player?: PlayerRecord; showScore?: boolean };

/**
 * An open slot gives null, so callers can pass on a lookup that found nobody. Because of ||, an
 * empty last name also falls through to the helper. A width of 10 leaves room for five Chinese
 * characters.
 */
const Player = ({ player, showScore }: PlayerProps) =>
  player ? (
    <Marker
      player={player}
      name={player.player?.lastNameZhCn || getPlayerNameFromPlayerGame(player)}
      nameWidth={10}
      diameter={DISC}
      showScore={showScore}
    />
  ) : null;

/** Renders a lineup on a basketball court. The template's size decides the formation. */
export function BasketballPlayersGrid({ lineup, showScore, lineupTemplateId }: FieldProps) {
  // Lineup order matters from here on: of two PF players, the earlier one gets index 0 and the
  // later one index 1.
  const players = groupByPosition(lineup);
  // Don't hand this helper straight to map: its second parameter would receive the array index, so
  // ['PG', 'SG'] would ask for the second SG. The optional chaining covers a position without a
  // group.
  const player = (position: string, index = 0) => (
    <Player player={players[position]?.[index]} showScore={showScore} />
  );
  // Taking only the position makes this usable as a map callback, and the key is there for those
  // mapped arrays.
  const slot = (position: string) => (
    <View key={position} style={styles.slot}>
      <CirclePosition position={position} />
      {player(position)}
    </View>
  );
  // With nine slots, the first PF and SF stand above the second, whose circle is on the outer
  // side. Each guard pair shares one circle between its two players.
  return (
    <ImageBackground
      source={require('@/assets/basketball-court.png')}
      resizeMode="stretch"
      style={styles.court}
    >
      {LineupTemplateIdMap.IsSuperStarPicks(lineupTemplateId) ? (
        <>
          <View style={[styles.row, styles.upperOfFive]}>
            {slot('PF')}
            <View style={styles.centreOfFive}>{slot('C')}</View>
            {slot('SF')}
          </View>
          <View style={[styles.row, styles.lowerOfFive]}>
            {slot('PG')}
            {slot('SG')}
          </View>
        </>
      ) : LineupTemplateIdMap.IsBasketball6PIcks(lineupTemplateId) ? (
        <View style={[styles.row, styles.fill]}>
          <View style={styles.columnOfSix}>{['PF', 'PG'].map(slot)}</View>
          <View style={[styles.columnOfSix, styles.centreOfSix]}>{['C', 'U'].map(slot)}</View>
          <View style={styles.columnOfSix}>{['SF', 'SG'].map(slot)}</View>
        </View>
      ) : (
        <>
          <View style={styles.upperOfNine}>
            <View style={styles.column}>
              {player('PF')}
              <View style={styles.pair}>
                <CirclePosition position="PF" />
                {player('PF', 1)}
              </View>
            </View>
            <View style={[styles.column, styles.centreOfNine]}>
              {player('C')}
              <CirclePosition position="C" />
            </View>
            <View style={styles.column}>
              {player('SF')}
              <View style={styles.pair}>
                {player('SF', 1)}
                <CirclePosition position="SF" />
              </View>
            </View>
          </View>
          <View style={styles.lowerOfNine}>
            {['PG', 'SG'].map(position => (
              <View key={position} style={[styles.pair, styles.fill]}>
                {player(position)}
                <CirclePosition position={position} />
                {player(position, 1)}
              </View>
            ))}
          </View>
        </>
      )}
    </ImageBackground>
  );
}

const courtWidth = width - 20;

/**
 * The court keeps a ratio of 365 to 341, so a screen 375 wide gives a court 355 wide and about 332
 * high. Flex shares out that height: 1.2 to 1 for five slots (about 181 and 151), 2 to 1 for nine.
 */
const styles = StyleSheet.create({
  court: { width: courtWidth, height: (courtWidth * 341) / 365 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  slot: { width: ws(210), alignItems: 'center' },
  upperOfFive: { flex: 1.2, alignItems: 'center' },
  centreOfFive: { marginTop: IsIOS ? 34 : 20 },
  lowerOfFive: { flex: 1 },
  columnOfSix: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  centreOfSix: { marginTop: IsIOS && !IsSmallPhone ? 34 : 16 },
  upperOfNine: { flex: 2, flexDirection: 'row' },
  lowerOfNine: { flex: 1, flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  centreOfNine: { marginTop: 60, justifyContent: 'flex-start' },
  pair: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
