import { ContestRewardType } from '@/foundation/codes/contests';
import type {
  BulkEntryResultDto,
  ContestTemplatesDto,
  UserContestDto,
  UserContestSearchDto,
  UserDefinedContestDto,
} from '@/foundation/records';
import { integer, list, numbers } from '../core/input';
import { pageOf } from '../core/paging';
import { badRequest, forbidden, found, Problem } from '../core/problem';
import { type Call, route, under } from '../core/router';
import {
  contestDetail,
  entryView,
  lineupOf,
  lineupView,
  pendingView,
  standingOf,
  standingView,
} from '../views/contests';
import { contestGames } from '../views/games';
import type { User } from '../world/accounts';
import { type Contest, type Entry, isCelebrityRoom } from '../world/contests';
import type { Lineup } from '../world/lineups';
import { wagers } from '../world/matchmaking';
import { countRows, type Row, rowsOf } from '../world/rows';
import { Standings } from '../world/standings';
import type { World } from '../world/world';
import { leagueOf } from './games';

/**
 * Sorts by fields such as "contest.end_time,user_contest.created_time" with orders such as
 * "desc,asc".
 */
function sort(rows: Row[], orderBy = '', order = ''): Row[] {
  const fields: Record<string, 'start' | 'end' | 'time'> = {
    'contest.start_time': 'start',
    'contest.end_time': 'end',
    'user_contest.created_time': 'time',
  };
  const orders = order.split(',');
  const keys = orderBy
    .split(',')
    .map((name, i) => [fields[name.trim()], orders[i]?.trim()] as const);
  return rows.sort((a, b) => {
    for (const [field, direction] of keys) {
      const difference = field ? a[field] - b[field] : 0;
      if (difference) return direction === 'desc' ? -difference : difference;
    }
    return a.id - b.id;
  });
}

function search(call: Call<'user'>): UserContestSearchDto {
  const { world, user, query } = call;
  const all = rowsOf(world, user);
  const statuses = numbers(query.statuses, 'statuses');
  const wanted = all.filter(row => statuses.length === 0 || statuses.includes(row.status));
  const page = pageOf(call, sort(wanted, query.orderBy, query.order));
  const lineups = new Set(page.flatMap(({ entry, match }) => (entry ?? match)?.lineup ?? []));
  return {
    statusUserContestCount: countRows(all),
    sortedUserContestIds: page.map(row => row.id),
    userContests: Object.fromEntries(page.map(row => [row.id, rowView(world, user, row)])),
    userLineups: Object.fromEntries(
      [...lineups].map(lineup => [lineup.id, { lineupPositions: lineupOf(world, lineup) }]),
    ),
  };
}

function rowView(world: World, user: User, { entry, match }: Row): UserContestDto {
  if (match) return pendingView(world, match);
  const { contest } = entry as Entry;
  const view = entryView(world, contest, standingOf(world, entry as Entry), user);
  // One-against-one rows show the opponent, celebrity rooms their celebrity.
  const few = contest.places === 2 || isCelebrityRoom(contest);
  const table = few ? world.standings.of(contest, world.clock.now()) : [];
  const shown = table.filter(row => contest.places === 2 || row.user === contest.celebrityUser);
  return { ...view, opponents: shown.map(row => standingView(contest, row, world.clock.now())) };
}

/**
 * Any entry can be read, for lineup comparisons. Other users' entries are hidden until the start.
 */
function detail({ world, params, user }: Call<'user'>): UserContestDto {
  const id = integer(params.id, 'id');
  const contestId = world.entries.find(id)?.contest.id ?? Standings.contestOfRival(id);
  const contest = found(world.contests.find(contestId), '参赛记录不存在');
  const now = world.clock.now();
  const table = world.standings.of(contest, now);
  const row = found(
    table.find(entry => entry.id === id),
    '参赛记录不存在',
  );
  if (row.user !== user && now < contest.slate.start) throw forbidden('比赛开始前不能查看对手阵容');
  const celebrity =
    contest.celebrityUser && table.find(entry => entry.user === contest.celebrityUser);
  return {
    ...entryView(world, contest, row, user),
    opponents: table.map(entry => standingView(contest, entry, now)),
    lineupPositions: lineupView(world, contest.slate, row.picks),
    contest: {
      ...contestDetail(world, contest, user),
      participants: undefined,
      celebrityRewardPoint: celebrity?.prize,
      celebrityFantasyPoint: celebrity?.points,
    },
  };
}

function enter({ world, user, body, headers }: Call<'user'>) {
  const contest = found(world.contests.find(integer(body.contestId, 'contestId')), '竞赛不存在');
  const picks = world.lineups.read(contest.slate, body.lineupPositions, world.clock.now());
  const { lineup, id } = world.entries.enter(user, contest, picks, body.inviteCode);
  headers['x-zx-lineupid'] = String(lineup.id);
  // The response's `id` is the lineup's, which the app uses to enter more contests.
  return { id: lineup.id, userContestId: id };
}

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
    done
      .filter(contest => contest.reward === reward)
      .reduce((sum, contest) => sum + contest.prize, 0);
  const successfulInfo = {
    numberOfContests: done.length,
    totalPrizePool: prize(ContestRewardType.GoldCoin),
    pointTotalPrizePool: prize(ContestRewardType.Ticket),
  };
  if (done.length === 0) {
    const [first] = errors;
    throw new Problem(400, first?.errorMessage ?? '请选择竞赛', 400, { successfulInfo, errors });
  }
  return { successfulInfo, errors };
}

function ownLineup(world: World, user: User, id: unknown): Lineup {
  const lineup = found(world.lineups.find(integer(id, 'lineupId')), '阵容不存在');
  if (lineup.userId !== user.id) throw forbidden();
  return lineup;
}

function editOne({ world, user, params, body }: Call<'user'>) {
  const entry = found(world.entries.find(integer(params.id, 'id')), '参赛记录不存在');
  if (entry.user !== user) throw forbidden();
  world.entries.editable([entry], false);
  const picks = world.lineups.read(entry.contest.slate, body.lineupPositions, world.clock.now());
  world.entries.changeLineup([entry], picks);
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

const templates = ({ world, query }: Call): ContestTemplatesDto => ({
  list: wagers,
  pendingGroupCounts: world.matchmaking.counts(leagueOf(query.sportsType)),
});

function offerMatch({ world, user, body }: Call<'user'>) {
  const slate = world.entries.openSlate(integer(body.gamesGroupingId, 'gamesGroupingId'));
  const id = integer(body.contestTemplateId, 'contestTemplateId');
  const wager = found(
    wagers.find(entry => entry.id === id),
    '奖池不存在',
  );
  const picks = world.lineups.read(slate, body.lineupPositions, world.clock.now());
  const match = world.matchmaking.offer(user, slate, wager, picks);
  return { id: match.id, userLineupId: match.lineup.id };
}

function matchDetail({ world, params }: Call): UserDefinedContestDto {
  const match = found(world.matchmaking.find(integer(params.id, 'id')), '匹配已结束');
  const { slate, lineup } = match;
  return {
    ...pendingView(world, match),
    lineupTemplateId: slate.template.id,
    lineupTemplate: slate.template,
    lineupPositions: lineupOf(world, lineup),
    contestGames: contestGames(world, slate.games),
  };
}

function editMatch({ world, user, params, body }: Call<'user'>) {
  const match = found(world.matchmaking.find(integer(params.id, 'id')), '匹配已结束');
  if (match.user !== user) throw forbidden();
  const picks = world.lineups.read(match.slate, body.lineupPositions, world.clock.now());
  match.lineup = world.lineups.save(user.id, match.slate, picks);
}

/** Entries, lineups and one-against-one matches. */
export const userContestRoutes = under('/fantasy/api', [
  route('GET', '/v2/userContests/search', 'user', search),
  route('GET', '/v0/userContests/:id', 'user', detail),
  route('POST', '/v0/userContests', 'user', enter),
  route('PUT', '/v0/userContests/:id', 'user', editOne),
  route('POST', '/v0/userLineups/userContests/bulk', 'user', enterMany),
  route('GET', '/v0/userLineups/:gamesGroupingId', 'user', savedLineups),
  route('PUT', '/v0/userLineups/:lineupId', 'user', editLineup),
  route('PUT', '/v0/userLineups/lateSwap/:lineupId', 'user', swapLate),
  route('GET', '/v0/contestTemplates', 'service', templates),
  route('POST', '/v0/userDefinedContests', 'user', offerMatch),
  route('GET', '/v0/userDefinedContests/:id', 'service', matchDetail),
  route('PUT', '/v0/userDefinedContests/:id', 'user', editMatch),
]);
