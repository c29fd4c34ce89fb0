/*
 * Draws a soccer lineup on a pitch with four, six or eight slots. Players are grouped by position,
 * then each formation looks them up by slot code and index. The two small formations return early
 * with an SVG pitch and a circle badge per player; the remaining case uses a picture of the whole
 * pitch, with text labels and a direction image. Unlike a fixed position marker, a badge or label
 * belongs to its player here, so an open slot shows nothing at all.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { LineupTemplateIdMap } from '@/foundation/codes/contests';
import { IsAndroid, width } from '@/foundation/constants';
import { SvgIconBox, SvgIcons } from '@/ui/icons';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { fonts } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import type { PlayerRecord } from '../players/types';
import { groupByPosition } from './byPosition';
import { DISC, getShownName, Marker, PLATE_COLOR } from './Marker';
import { CirclePosition } from './positions';
import type { FieldProps } from './types';

/**
 * The code is that of the slot, not of the player: someone listed as A|M|D and placed in the
 * utility slot has the code U.
 */
type PlayerProps = { player?: PlayerRecord; code: string; showScore?: boolean };

/** Renders a lineup on a football pitch. The template's size decides the formation. */
export function SoccerPlayersGrid({ lineup, showScore, lineupTemplateId }: FieldProps) {
  const players = groupByPosition(lineup);
  const player = (code: string, index = 0) => (
    <Player player={players[code]?.[index]} code={code} showScore={showScore} />
  );
  // Four slots have no utility player. D is on the left and M on the right, with A at the top and
  // GK at the bottom of the middle column.
  if (LineupTemplateIdMap.IsSuperStarPicks(lineupTemplateId)) {
    return (
      <SvgIconBox svgFn={SvgIcons.soccerField} style={styles.field}>
        <View style={styles.columns}>
          <View style={[styles.column, styles.sideOfFour]}>{player('D')}</View>
          <View style={[styles.column, styles.centreOfFour]}>
            {player('A')}
            {player('GK')}
          </View>
          <View style={[styles.column, styles.sideOfFour]}>{player('M')}</View>
        </View>
      </SvgIconBox>
    );
  }
  // The side columns take three eighths of the inner width each and the middle one a quarter. Both
  // attackers are aligned towards the middle, while D and U below them are aligned to the outer
  // edges.
  if (LineupTemplateIdMap.IsSoccer6Picks(lineupTemplateId)) {
    return (
      <SvgIconBox svgFn={SvgIcons.soccerField} style={styles.field}>
        <View style={styles.columns}>
          <View style={styles.sideOfSix}>
            <View style={[styles.atRight, styles.firstOfSix]}>{player('A')}</View>
            <View style={[styles.atLeft, styles.secondOfSix]}>{player('D')}</View>
          </View>
          <View style={styles.centreOfSix}>
            {player('M')}
            <View style={styles.keeperOfSix}>{player('GK')}</View>
          </View>
          <View style={styles.sideOfSix}>
            <View style={[styles.atLeft, styles.firstOfSix]}>{player('A', 1)}</View>
            <View style={[styles.atRight, styles.secondOfSix]}>{player('U')}</View>
          </View>
        </View>
      </SvgIconBox>
    );
  }
  const labelled = (code: string, index = 0) => (
    <LabelledPlayer player={players[code]?.[index]} code={code} showScore={showScore} />
  );
  // Eight slots in four rows, from the keeper at the top to the attackers at the bottom. Rows have
  // a fixed height, so an open slot only respaces its own row: a lone D is centred and the rows
  // below stay put.
  return (
    <ImageBackground
      source={require('@/assets/soccer-field.png')}
      resizeMode="stretch"
      style={styles.wholeField}
    >
      <View style={[styles.row, styles.keeperRow]}>{labelled('GK')}</View>
      <View style={styles.row}>
        {labelled('D')}
        {labelled('D', 1)}
      </View>
      <View style={styles.row}>
        {labelled('M')}
        {labelled('U')}
        {labelled('M', 1)}
      </View>
      <View style={styles.row}>
        {labelled('A')}
        {labelled('A', 1)}
      </View>
    </ImageBackground>
  );
}

/**
 * The score follows the name on the same plate, so showing it adds no extra line below the marker.
 */
const Player = ({ player, code, showScore }: PlayerProps) =>
  player ? (
    <Marker
      player={player}
      name={getShownName(player)}
      nameWidth={10}
      badge={<CirclePosition position={code} />}
      diameter={ws(130)}
      showScore={showScore}
      scoreBesideName
    />
  ) : null;

/**
 * Codes without an entry, such as GK and U, are shown as they are.
 */
const positionLabels: Readonly<Record<string, string | undefined>> = {
  D: 'DEF',
  M: 'MID',
  A: 'FWD',
};

/**
 * The direction image comes before the marker and is positioned absolutely, so it lies behind the
 * player and takes no room in the layout. The second label line is the player's own Chinese
 * position, except in the U slot, which has a fixed text.
 */
const LabelledPlayer = ({ player, code, showScore }: PlayerProps) =>
  player ? (
    <View style={styles.labelled}>
      <Image
        source={require('@/assets/player-direction.png')}
        resizeMode="contain"
        style={styles.direction}
      />
      <Marker
        player={player}
        name={getShownName(player)}
        nameWidth={10}
        badge={
          <View style={styles.label}>
            <Text style={styles.labelText}>
              - <Text style={fonts.numberBold}>{positionLabels[code] ?? code}</Text> -
            </Text>
            <Text style={styles.labelText}>{code === 'U' ? '任意' : player.positionZhCn}</Text>
          </View>
        }
        diameter={DISC * 0.75}
        showScore={showScore}
      />
    </View>
  ) : null;

const rowHeight = ws(255);
/**
 * Moves the keeper row, and with it the rows below, down by a fifteenth of a row. The pitch height
 * adds the same amount; without it the last row would stick out at the bottom by that much.
 */
const keeperLower = rowHeight / 15;

const styles = StyleSheet.create({
  field: { width: ws(729), height: ws(683) },
  columns: { flex: 1, flexDirection: 'row', padding: ws(12) },
  column: { flex: 1, alignItems: 'center' },
  sideOfFour: { justifyContent: 'center', paddingBottom: ws(40) },
  centreOfFour: { justifyContent: 'space-between' },
  sideOfSix: { flex: 1.5 },
  centreOfSix: { flex: 1, alignItems: 'center', paddingTop: onPhone(ws(166), ws(186)) },
  firstOfSix: { marginTop: ws(34) },
  secondOfSix: { marginTop: ws(37) },
  keeperOfSix: { marginTop: IsAndroid ? 10 : 20 },
  atLeft: { alignItems: 'flex-start' },
  atRight: { alignItems: 'flex-end' },
  // The pitch is tall enough for all four rows.
  wholeField: { width, height: 4 * rowHeight + keeperLower },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'flex-start',
    height: rowHeight,
  },
  keeperRow: { marginTop: keeperLower },
  direction: {
    position: 'absolute',
    top: -6,
    alignSelf: 'center',
    width: ws(150),
    height: ws(108),
  },
  labelled: { width: ws(230) },
  label: {
    alignItems: 'center',
    marginBottom: 2,
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: PLATE_COLOR,
  },
  labelText: { fontSize: 10, lineHeight: 13, color: 'white' },
});
