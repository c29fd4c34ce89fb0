/*
 * Shows one match at a time from a record that holds either a single match or a list of them. The
 * index in state selects the match, whose games are filtered out of the record's flat list and
 * passed on to `PlayerMatchStatisticGrid` as a lookup by game number. `MatchBar` appears only when
 * there is a list, and its callbacks move the index. The grid below has no key, so its chosen game
 * number survives a step to another match.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getESportsPlayerStatisticGridHeight,
  getGameCountFromESportsMatch,
} from '@/foundation/esportsGames';
import type { MatchDto, PlayerGameDto } from '@/foundation/records';
import { MATCH_BAR_HEIGHT, MatchBar } from './MatchBar';
import {
  PlayerMatchStatisticGrid,
  type PlayerMatchStatisticGridProps,
  toGameLookup,
} from './PlayerMatchStatisticGrid';

/**
 * These four props are worked out here from the record, so callers can't pass them.
 */
type Props = Omit<
  PlayerMatchStatisticGridProps,
  'sportsId' | 'position' | 'matchGamePlayers' | 'gameCountHint'
> & {
  /** A record that covers one match or several. */
  eSportsPlayerMatch?: PlayerGameDto;
};

/** The component's total height, which is the same for every match. */
export const getMultiMatchesHeight = (record: PlayerGameDto): number =>
  getESportsPlayerStatisticGridHeight(record.sportsId ?? 0, record.position) +
  (record.matches ? MATCH_BAR_HEIGHT : 0);

/** The statistics of a player who has several matches, with a bar that steps through them. */
export function MultiMatchesPlayerMatchStatisticGrid({ eSportsPlayerMatch, ...props }: Props) {
  const [index, setIndex] = useState(0);
  // This return has to stay below `useState`, since hooks must run in the same order on each
  // render.
  if (!eSportsPlayerMatch) return null;
  const { matches, matchGamePlayers, position, teamUniqueId } = eSportsPlayerMatch;
  // With an empty list, `matches[0]` is undefined and the empty object takes its place, so the
  // reads below give undefined instead of throwing.
  const match: MatchDto = (matches ? matches[index] : eSportsPlayerMatch.match) ?? {};
  const sportsId = match.sportsId ?? eSportsPlayerMatch.sportsId ?? 0;
  const games = matchGamePlayers?.filter(game => game.matchUniqueId === match.uniqueId);

  return (
    <View>
      {matches ? (
        <MatchBar
          match={match}
          teamUniqueId={teamUniqueId}
          styleCustom={props.styleCustom}
          onPrevious={index > 0 ? () => setIndex(index - 1) : undefined}
          onNext={index < matches.length - 1 ? () => setIndex(index + 1) : undefined}
        />
      ) : null}
      <PlayerMatchStatisticGrid
        {...props}
        sportsId={sportsId}
        position={position}
        matchGamePlayers={toGameLookup(games)}
        gameCountHint={getGameCountFromESportsMatch(match)}
        style={[
          styles.grid,
          props.style,
          { height: getESportsPlayerStatisticGridHeight(sportsId, position) },
        ]}
      />
    </View>
  );
}

/**
 * The grid gets a fixed height, so anything taller is clipped instead of spilling out.
 */
const styles = StyleSheet.create({ grid: { overflow: 'hidden' } });
