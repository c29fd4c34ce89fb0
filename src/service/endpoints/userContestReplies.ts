import { ContestStatus } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { isUserDefinedContest } from '@/foundation/contestRules';
import { getPlayerNameFromPlayerGame } from '@/foundation/playerDisplay';
import { preparePlayerGameDto } from '@/foundation/playerGames';
import type {
  LineupPositionDto,
  LineupPositions,
  UserContestBuckets,
  UserContestDto,
  UserContestSearchDto,
} from '@/foundation/records';
import { TEAM, teamAsPlayer } from './playerPool';

/** Prepares a lineup's slots for display: sets each player's name, points and salary. */
export function prepareUserContest(lineupPositions?: LineupPositions | null): void {
  for (const slot of Object.values(lineupPositions ?? {})) prepareSlot(slot);
}

function prepareSlot(slot: LineupPositionDto) {
  const playerGame = slot.playerGame?.data;
  if (!playerGame) return;
  preparePlayerGameDto(playerGame);
  if (slot.sportsId === SportsIdMap.LOL && playerGame.position === TEAM) {
    playerGame.player = playerGame.team ? teamAsPlayer(playerGame.team) : {};
    if (!playerGame.team) return;
  }
  const { player, projectedFantasyPoints } = playerGame;
  if (!player) return;
  player.displayName = getPlayerNameFromPlayerGame(playerGame);
  if (projectedFantasyPoints != null) player.projectedFantasyPointsPerGame = projectedFantasyPoints;
  player.gameRemainingMinutes = slot.gameRemainingMinutes;
  player.fantasyPoints = slot.fantasyPoint;
  player.salary = slot.salary;
}

type Bucket = 'upcoming' | 'live' | 'completed';

const bucketOfStatus: Readonly<Record<number, Bucket | undefined>> = {
  [ContestStatus.Upcoming]: 'upcoming',
  [ContestStatus.Full]: 'upcoming',
  [ContestStatus.Live]: 'live',
  [ContestStatus.Completed]: 'completed',
  [ContestStatus.Canceled]: 'completed',
};

/** Sorts the user's entries into upcoming, live and completed, each with its lineup. */
export function toBuckets(reply: UserContestSearchDto): UserContestBuckets {
  const { sortedUserContestIds, statusUserContestCount, userContests, userLineups } = reply;
  const buckets: UserContestBuckets = { upcoming: [], live: [], completed: [], counts: {} };
  for (const status of [ContestStatus.Upcoming, ContestStatus.Live, ContestStatus.Completed]) {
    const count = statusUserContestCount?.[status];
    if (count !== undefined) buckets.counts[status] = count;
  }
  // Each lineup is prepared once, however many entries share it: preparing adds up card counts.
  for (const lineup of Object.values(userLineups ?? {})) prepareUserContest(lineup.lineupPositions);

  for (const id of sortedUserContestIds ?? []) {
    const found = userContests?.[id];
    const bucket = found && bucketOf(found);
    if (!bucket) continue;
    const lineup = userLineups?.[found.userLineupId ?? ''];
    buckets[bucket].push({ ...found, lineupPositions: lineup?.lineupPositions });
  }
  return buckets;
}

/** An entry that is waiting for an opponent is upcoming, whatever its contest's status. */
const bucketOf = (entry: UserContestDto) =>
  isUserDefinedContest(entry) ? 'upcoming' : bucketOfStatus[entry.contest?.status ?? 0];
