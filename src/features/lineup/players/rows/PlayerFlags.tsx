/*
 * Picks the flag elements for one player. E-sports players take a separate branch that can show
 * two flags at once. In other sports at most one appears, and a known start status takes
 * precedence over the `regularStarter` prediction.
 */
import { PlayerPositionConstants } from '@/foundation/codes/sports';
import { isESports } from '@/foundation/contestRules';
import {
  MainPlayerFlag,
  MultiContestFlag,
  PredictedStarterFlag,
  StarterFlag,
  SubstituteFlag,
} from '../labels/flags';
import type { PlayerRecord } from '../types';
import { getStarted } from './rowView';

type Props = { player: PlayerRecord };

/** Flags a confirmed or predicted starter, or in e-sports a main player or substitute. */
export function PlayerFlags({ player }: Props) {
  if (isESports(player.sportsId)) return <ESportsFlags player={player} />;
  if (player.injuryStatus === 'Out') return null;
  const started = getStarted(player);
  // A known 0 ends here and never falls through to the prediction: `started` 0 with
  // `regularStarter` true shows nothing.
  if (typeof started === 'number') return started === 1 ? <StarterFlag /> : null;
  return player.regularStarter ? <PredictedStarterFlag /> : null;
}

function ESportsFlags({ player }: Props) {
  // A whole team picked as one entry is neither main player nor substitute, but can still get the
  // multi-contest flag.
  const isTeam = player.position === PlayerPositionConstants.LOL.Team;
  return (
    <>
      {isTeam ? null : player.regularStarter ? <MainPlayerFlag /> : <SubstituteFlag />}
      {(player.opponentTeams?.length ?? 0) >= 2 ? <MultiContestFlag /> : null}
    </>
  );
}
