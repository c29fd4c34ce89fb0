/*
 * Draws a lineup as a horizontally scrolling strip, either of large tiles with names and injury
 * labels or of small cells with a dot for an injury. `LineupView` sorts the slots, picks `Tile` or
 * `Cell` once for the whole strip and hands each slot over; both of them build on `Position` and
 * `Photo`. The strip is memoized, so a lineup that is changed in place, without a new object,
 * doesn't cause a redraw.
 */
import { memo } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { InjuryStatusMap } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { isInjuredPlayer, sortPlayersByInjuredStatus } from '@/foundation/contestRules';
import { getSimplifiedName } from '@/foundation/helpers';
import { getPlayerNameFromPlayerGame, getPositionZhCn } from '@/foundation/playerDisplay';
import type { LineupPositionDto, LineupPositions } from '@/foundation/records';
import { renderPlaceholder } from '@/ui/kit/contest/card/headToHead';
import { Icon } from '@/ui/kit/pictures/Icon';
import { ImageInCircle } from '@/ui/kit/pictures/ImageInCircle';
import { colors, fonts, radius } from '@/ui/kit/theme';

export enum LineupViewMode {
  Default = 0,
  Small = 1,
}

type Props = {
  lineupPositions?: LineupPositions;
  mode?: LineupViewMode;
  style?: StyleProp<ViewStyle>;
};

/** A horizontal strip of a saved lineup's players, injured players first. */
export const LineupView = memo(function LineupView({ lineupPositions, mode, style }: Props) {
  // The empty view keeps the caller's style, so with `flex: 1` it still fills its space and the
  // buttons beside it don't move.
  if (!lineupPositions) return <View style={style} />;
  // An omitted mode gives the large tiles too.
  const Player = mode === LineupViewMode.Small ? Cell : Tile;
  // The index in the key is the place after sorting, so it identifies a position in the strip and
  // not a player. It is used only when the slot has no id; an id of 0 is kept.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={style}>
      {sortPlayersByInjuredStatus(lineupPositions).map((slot, index) => (
        <Player key={slot.lineupPositionId ?? index} slot={slot} />
      ))}
    </ScrollView>
  );
});

type PlayerProps = { slot: LineupPositionDto };

const Position = ({ slot: { sportsPosition = '', sportsId = 0 } }: PlayerProps) => (
  <Text numberOfLines={1} style={styles.position}>
    {getPositionZhCn(sportsPosition, sportsId)}
  </Text>
);

/** Only these leagues have photos that fill a circle. */
const fillsCircle = (sportsId?: number) =>
  sportsId === SportsIdMap.LOL || sportsId === SportsIdMap.CSL;

function Photo({ slot, diameter }: PlayerProps & { diameter: number }) {
  const photoUrl = slot.playerGame?.data?.player?.photoUrl;
  // A missing and an empty URL both lead to the placeholder, which gets the same diameter as the
  // photo would.
  if (!photoUrl) return renderPlaceholder(diameter);
  return (
    <ImageInCircle
      source={{ uri: photoUrl }}
      styleCustom={{
        circleDiameter: diameter,
        circleColor: 'white',
        resizeMode: fillsCircle(slot.sportsId) ? 'cover' : 'contain',
      }}
    />
  );
}

/** Capitals are wide, so each one shortens the allowed length by one. */
export function shortenName(name: string) {
  // Only the first ten characters count, as later ones can't fit anyway. `Antetokounmpo` has one
  // capital, so its limit is 10 − 1 = 9 and it becomes `Antetokou...`. The minimum of 5 keeps
  // names in capitals readable. The limit isn't a plain character count: under a limit of 10, the
  // tests expect a Chinese name to be cut after five characters.
  const capitals = name.slice(0, 10).match(/[A-Z]/g)?.length ?? 0;
  return getSimplifiedName(name, Math.max(10 - capitals, 5));
}

function Tile({ slot }: PlayerProps) {
  const playerGame = slot.playerGame?.data;
  // The result is both a flag and the key into `InjuryStatusMap`, so it has to stay the status
  // itself and not become a boolean.
  const injury = isInjuredPlayer(playerGame);
  return (
    <View style={styles.tile}>
      <Position slot={slot} />
      <Photo slot={slot} diameter={40} />
      <View style={[styles.below, injury ? styles.apart : null]}>
        <Text numberOfLines={1} style={styles.name}>
          {shortenName(getPlayerNameFromPlayerGame(playerGame))}
        </Text>
        {injury ? (
          <View style={styles.injury}>
            <Icon name="info-circle" size={8} color="white" />
            <Text style={styles.injuryLabel}>{InjuryStatusMap[injury]}</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The dot has no text, so `accessible` and the label are what make the injury known to a screen
 * reader.
 */
const Cell = ({ slot }: PlayerProps) => (
  <View style={styles.cell}>
    <Position slot={slot} />
    <View>
      <Photo slot={slot} diameter={32} />
      {isInjuredPlayer(slot.playerGame?.data) ? (
        <View accessible aria-label="伤病" style={styles.dot} />
      ) : null}
    </View>
  </View>
);

/**
 * Must stay above the stylesheet, which reads it while the module loads.
 */
const INJURY_COLOR = colors.hues.injury;

/**
 * The tile's height is tight: 86 less 6 for padding, 15 for the position and 40 for the photo
 * leaves 25, which just holds a name of 13 and an injury label of 11.
 */
const styles = StyleSheet.create({
  position: {
    ...fonts.semibold,
    marginBottom: 3,
    fontSize: 9,
    lineHeight: 12,
    textAlign: 'center',
    color: colors.dark.quiet,
  },
  tile: {
    width: 63,
    height: 86,
    alignItems: 'center',
    marginHorizontal: 5,
    paddingVertical: 3,
    borderRadius: radius.s,
    backgroundColor: colors.dark.ground,
  },
  below: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  apart: { justifyContent: 'space-between' },
  name: { ...fonts.regular, fontSize: 9, lineHeight: 13, color: colors.dark.text },
  injury: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 11,
    paddingHorizontal: 3,
    borderRadius: 6,
    backgroundColor: INJURY_COLOR,
  },
  injuryLabel: { ...fonts.medium, fontSize: 8, lineHeight: 11, color: 'white' },
  cell: { width: 42, height: 59, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 5,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: INJURY_COLOR,
  },
});
