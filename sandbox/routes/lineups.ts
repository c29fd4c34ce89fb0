import { ContestRewardType } from '@/foundation/codes/contests';
import type { BulkEntryResultDto } from '@/foundation/records';
import { integer, list } from '../core/input';
import { badRequest, forbidden, found, Problem } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { lineupOf } from '../views/contests';
import type { User } from '../world/accounts';
import type { Contest } from '../world/contests';
import { CONTEST_FULL } from '../world/entries';
import type { Lineup } from '../world/lineups';
import { toReward } from '../world/prizes';
import type { World } from '../world/world';

function enterMany({ world, user, body }: Call<'user'>): BulkEntryResultDto {
  const lineup = ownLineup(world, user, body.lineupId);
  const ids = new Set(
    list(body.contestIds, 'contestIds', 200).map(id => integer(id, 'contestIds')),
  );
  const done: Contest[] = [];
  const errors: NonNullable<BulkEntryResultDto['errors']> = [];
  for (const id of ids) {
    const contest = world.contests.find(id);
    try {
      if (contest?.slate !== lineup.slate) throw badRequest('竞赛与阵容的场次不同');
      world.entries.enter(user, contest, lineup.picks);
      done.push(contest);
    } catch (error) {
      if (!(error instanceof Problem)) throw error;
      const refused = { name: contest?.name ?? String(id) };
      const group = errors.find(({ errorMessage }) => errorMessage === error.message);
      if (group) group.contests?.push(refused);
      else errors.push({ errorMessage: error.message, contests: [refused] });
    }
  }
  const prize = (reward: ContestRewardType) =>
    toReward(
      done
        .filter(contest => contest.reward === reward)
        .reduce((sum, contest) => sum + contest.prize, 0),
    );
  const successfulInfo = {
    numberOfContests: done.length,
    totalPrizePool: prize(ContestRewardType.GoldCoin),
    pointTotalPrizePool: prize(ContestRewardType.Ticket),
  };
  const result = { successfulInfo, errors };
  // A partial result has an error status when some contests are full.
  const isFull = errors.some(({ errorMessage }) => errorMessage === CONTEST_FULL);
  if (done.length === 0 || isFull) {
    throw new Problem(400, errors[0]?.errorMessage ?? '请选择竞赛', 400, result);
  }
  return result;
}

function ownLineup(world: World, user: User, id: unknown): Lineup {
  const lineup = found(world.lineups.find(integer(id, 'lineupId')), '阵容不存在');
  if (lineup.userId !== user.id) throw forbidden();
  return lineup;
}

/**
 * Edits a lineup in all its entries. With the override flag the user's other lineups on the slate
 * change too.
 */
function editLineup({ world, user, params, body }: Call<'user'>) {
  const lineup = ownLineup(world, user, params.lineupId);
  const lineups = body.overrideAllSameGroupContest
    ? world.lineups.of(user.id, lineup.slate.id)
    : [lineup];
  world.entries.editable(
    lineups.flatMap(own => world.entries.using(own)),
    false,
  );
  world.entries.openSlate(lineup.slate.id);
  const picks = world.lineups.read(lineup.slate, body.lineupPositions, world.clock.now());
  for (const own of lineups) world.lineups.replace(own, picks);
}

function swapLate({ world, user, params, body }: Call<'user'>) {
  const lineup = ownLineup(world, user, params.lineupId);
  const all = world.entries.using(lineup);
  const ids = list(body.userContestIds ?? [], 'userContestIds').map(id =>
    integer(id, 'userContestIds'),
  );
  const named = ids.length ? all.filter(entry => ids.includes(entry.id)) : all;
  const chosen = world.entries.editable(named, true);
  if (chosen.length === 0) throw badRequest('没有可修改的竞赛');
  const picks = world.lineups.swap(lineup, body.lineupPositions, world.clock.now());
  if (chosen.length === all.length) world.lineups.replace(lineup, picks);
  else world.entries.changeLineup(chosen, picks);
}

function savedLineups({ world, user, params }: Call<'user'>) {
  const slateId = integer(params.gamesGroupingId, 'gamesGroupingId');
  return world.lineups.of(user.id, slateId).map(lineup => ({
    id: lineup.id,
    lineupPositions: lineupOf(world, lineup),
    usageCount: world.entries.using(lineup).length,
  }));
}

/** Saved lineups: reusing, editing and late swaps. */
export const lineupRoutes = under('/fantasy/api', [
  route('POST', '/v0/userLineups/userContests/bulk', 'user', enterMany),
  route('GET', '/v0/userLineups/:gamesGroupingId', 'user', savedLineups),
  route('PUT', '/v0/userLineups/:lineupId', 'user', editLineup),
  route('PUT', '/v0/userLineups/lateSwap/:lineupId', 'user', swapLate),
]);
