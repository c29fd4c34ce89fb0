/*
 * Turns contests, entries, lineups and waiting matches into the DTOs that the app reads.
 * `contestView` is the base: the detail view extends it, and `entryView` embeds it beside a
 * ranking row made by `standingView`. Ranks, points and prizes come from `world.standings`, and
 * the status, participants and live values depend on the world's clock, so the same contest looks
 * different as time moves on. The functions build new objects and assign nothing to the contest or
 * entry they describe.
 */
import {
  ContestRewardType,
  ContestStatus,
  EntryFeeType,
  ParticipatesStatus,
} from '@/foundation/codes/contests';
import type {
  ContestDto,
  ContestParticipantDto,
  LineupPositions,
  PrizePayoutDto,
  UserContestDto,
} from '@/foundation/records';
import { HOST } from '../core/http';
import { positionLabel } from '../data/positions';
import { summaryOf, type User } from '../world/accounts';
import {
  type Contest,
  type Entry,
  isCelebrityRoom,
  participantsOf,
  statusOf,
} from '../world/contests';
import type { Lineup } from '../world/lineups';
import type { PendingMatch } from '../world/matchmaking';
import { type Picks, type Slate, salaryOf, subjectSalary } from '../world/slates';
import { OWNER_SHARE, type Standing } from '../world/standings';
import type { World } from '../world/world';
import { contestGames } from './games';
import { playerGameView, remainingMinutes } from './playerGames';

/**
 * Looked up by the contest's reward code; a code without a row yields undefined.
 */
export const rewardTypes: Record<number, { id: number; name: string }> = {
  [ContestRewardType.GoldCoin]: { id: ContestRewardType.GoldCoin, name: '金币' },
  [ContestRewardType.Ticket]: { id: ContestRewardType.Ticket, name: '点券' },
};

const feeNames: Record<number, string> = {
  [EntryFeeType.Coupon]: '参赛券',
  [EntryFeeType.Ticket]: '点券',
  [EntryFeeType.GoldCoin]: '金币',
};

export const feeTypes = (types: readonly number[]) => types.map(id => ({ id, name: feeNames[id] }));

/** A celebrity room's prizes depend on the celebrity's rank, so they come from the final ranking. */
function payoutsOf(world: World, contest: Contest): PrizePayoutDto[] {
  // The clock is read once, so the status check and the ranking refer to the same moment.
  const now = world.clock.now();
  const isDecided = statusOf(contest, now) === ContestStatus.Completed;
  if (!isCelebrityRoom(contest) || !isDecided) {
    // The position in the list is the rank: payouts of 100 and 50 become rank 1 with 100 and rank
    // 2 with 50.
    return contest.payouts.map((amount, index) => ({ rank: index + 1, amount }));
  }
  // Gives one item for each winning entry, and leaves out rows without a prize.
  return world.standings
    .of(contest, now)
    .filter(({ prize }) => prize > 0)
    .map(({ rank, prize }) => ({ rank, amount: prize }));
}

/** A contest as lists show it. */
export function contestView(world: World, contest: Contest, user?: User): ContestDto {
  const { slate, type } = contest;
  const now = world.clock.now();
  // Without a user both user counts are 0. Only the presence of a password is shown, never the
  // password itself. A pinned contest gets its notifier from its id: 7 is odd and gives 1, 8 gives
  // 2. The cover address is built only when a cover is set.
  return {
    id: contest.id,
    name: contest.name,
    sportsId: slate.sportsId,
    contestType: type,
    customizeType: { id: contest.customize },
    status: statusOf(contest, now),
    startTime: world.clock.iso(slate.start),
    createdTime: world.clock.iso(contest.created),
    entryFee: contest.fee,
    entryFeeTypesSet: feeTypes(contest.feeTypes),
    totalPrize: contest.prize,
    prizePayouts: payoutsOf(world, contest),
    rewardType: rewardTypes[contest.reward],
    curParticipant: participantsOf(contest, now),
    maxParticipant: contest.places,
    multiEntry: contest.entriesPerUser,
    userEntryCount: user ? world.entries.countIn(user, contest) : 0,
    userLineupCount: user ? world.lineups.of(user.id, slate.id).length : 0,
    guranteeToRun: contest.guaranteed ?? false,
    winningPercentage: contest.winningPercentage,
    lateSwap: contest.lateSwap ?? false,
    hasInviteCode: contest.password !== undefined,
    salaryCap: slate.template.salaryCap,
    gamesGroupingId: slate.id,
    lineupTemplateId: slate.template.id,
    backgroundUrl: contest.cover && `${HOST}/pictures/covers/${contest.cover}.png`,
    contestTags: contest.tags,
    createdBy: contest.createdBy?.id,
    createdByUser: contest.createdBy && summaryOf(contest.createdBy),
    celebrityUser: contest.celebrityUser && summaryOf(contest.celebrityUser),
    celebRewardPercentage: isCelebrityRoom(contest) ? OWNER_SHARE : undefined,
    notifier: contest.pinned ? { id: contest.id % 2 ? 1 : 2 } : undefined,
  };
}

/** A contest with its games, lineup template and participants. */
export function contestDetail(world: World, contest: Contest, user?: User): ContestDto {
  // The template, games and participants are added here only, which keeps them out of the plain
  // view that is also embedded in every entry.
  return {
    ...contestView(world, contest, user),
    lineupTemplate: contest.slate.template,
    contestGames: contestGames(world, contest.slate.games),
    participants: members(world, contest),
  };
}

/**
 * Lists those who joined first, then the invited users who have not. A user with several entries
 * appears once for each, as the rows come from the ranking.
 */
function members(world: World, contest: Contest): ContestParticipantDto[] {
  const joined = world.standings.of(contest, world.clock.now());
  const rows: ContestParticipantDto[] = joined.map(({ id, user }) => ({
    id,
    userId: user.id,
    user: summaryOf(user),
    participateStatus: { id: ParticipatesStatus.Participated },
    dtoType: contest.invited.size ? 2 : 1,
  }));
  // Compares by user id, not by entry id, so an invited user with at least one entry is not listed
  // again.
  const missing = [...contest.invited].filter(id => !joined.some(({ user }) => user.id === id));
  for (const id of missing) {
    const user = world.accounts.find(id);
    // An invited id that matches no account is skipped.
    if (!user) continue;
    const participateStatus = { id: ParticipatesStatus.NotParticipating };
    // There is no entry yet, so the row carries no `id`. Its `dtoType` agrees with the joined
    // rows, which also get 2 as soon as anyone is invited.
    rows.push({ userId: id, user: summaryOf(user), participateStatus, dtoType: 2 });
  }
  return rows;
}

/**
 * Shows a lineup slot by slot, keyed by slot id. It follows the template rather than the picks, so
 * a pick for a slot that the template lacks is ignored.
 */
export function lineupView(world: World, slate: Slate, picks: Picks): LineupPositions {
  const now = world.clock.now();
  const positions: LineupPositions = {};
  for (const place of slate.template.lineupPositions) {
    const subject = picks.get(place.id);
    // An empty slot is left out of the result, so readers must expect missing keys in an
    // unfinished lineup.
    if (!subject) continue;
    const games = world.slates.gamesOf(slate, subject);
    const game = playerGameView(world, subject, games);
    // Points stay 0 until the slate starts. The team and game are taken from the same `playerGame`
    // that is sent along, so the two cannot disagree.
    positions[place.id] = {
      id: place.id,
      lineupPositionId: place.id,
      playerUniqueId: subject.id,
      teamUniqueId: game.teamUniqueId,
      gameUniqueId: game.gameUniqueId,
      sportsId: slate.sportsId,
      sportsPosition: place.sportsPosition,
      positionDescZhCn: positionLabel(place.sportsPosition, slate.sportsId),
      displayOrder: place.displayOrder,
      salary: subjectSalary(subject),
      fantasyPoint: now < slate.start ? 0 : world.slates.pointsOf(slate, subject, now),
      gameRemainingMinutes: remainingMinutes(games, now),
      playerGame: { data: game },
    };
  }
  return positions;
}

/** A row of the ranking. Prizes are estimated while the games run and final once they are paid. */
export function standingView(contest: Contest, row: Standing, now: number): ContestParticipantDto {
  // The start counts as live and the end does not. After the end and before the contest is
  // settled, a row shows neither an estimated nor an awarded prize.
  const live = now >= contest.slate.start && now < contest.slate.end;
  // An estimate of 0 is left out, but an awarded 0 is sent once the contest is settled, so the app
  // can tell "won nothing" from "not decided".
  return {
    id: row.id,
    userId: row.user.id,
    user: summaryOf(row.user),
    participateStatus: { id: ParticipatesStatus.Participated },
    ranking: row.rank,
    fantasyPoint: row.points,
    estimatedPoint: live && row.prize > 0 ? row.prize : undefined,
    awardedPoint: contest.state === 'settled' ? row.prize : undefined,
    contestRewardType: rewardTypes[contest.reward],
  };
}

/** A user's entry in a contest, without the other entries and without its lineup. */
export function entryView(
  world: World,
  contest: Contest,
  row: Standing,
  viewer: User,
): UserContestDto {
  const now = world.clock.now();
  const subjects = [...row.picks.values()];
  // Each subject's remaining minutes are found separately and added up below: subjects with 48 and
  // 12 minutes left give 60.
  const minutes = subjects.map(subject =>
    remainingMinutes(world.slates.gamesOf(contest.slate, subject), now),
  );
  // A row without an `entry` has no lineup of its own, so its row id serves as the lineup id. The
  // embedded contest counts the entries and lineups of `viewer`, who need not be the owner of the
  // row.
  return {
    ...standingView(contest, row, now),
    contestId: contest.id,
    userLineupId: row.entry?.lineup.id ?? row.id,
    sportsId: contest.slate.sportsId,
    salary: salaryOf(row.picks),
    totalPlayerRemainingMinutes: minutes.reduce((sum, value) => sum + value, 0),
    contest: contestView(world, contest, viewer),
  };
}

/**
 * Callers must pass an entry that has a row in its contest's current ranking; the cast only drops
 * undefined from the type and checks nothing.
 */
export function standingOf(world: World, entry: Entry): Standing {
  const table = world.standings.of(entry.contest, world.clock.now());
  return table.find(row => row.id === entry.id) as Standing;
}

/** An entry that waits for an opponent. */
export function pendingView(world: World, match: PendingMatch): UserContestDto {
  // No contest exists at this point, so the id is that of the match, the wager stands in as the
  // contest template, and there is no rank, points or prize. The `pending` type is what marks it
  // apart from the result of `entryView`.
  return {
    id: match.id,
    userId: match.user.id,
    userLineupId: match.lineup.id,
    sportsId: match.slate.sportsId,
    definedUserContestType: 'pending',
    type: match.wager.type,
    contestTemplateId: match.wager.id,
    contestTemplate: match.wager,
    gamesGroupingId: match.slate.id,
    entryFee: match.wager.entryFee,
    startTime: world.clock.iso(match.slate.start),
    salary: salaryOf(match.lineup.picks),
  };
}

/**
 * Uses the slate stored with the lineup, so slots and points match the games it was made for.
 */
export const lineupOf = (world: World, { slate, picks }: Lineup) => lineupView(world, slate, picks);
