import type { UserContestDto, UserContestSearchDto } from '@/foundation/records';
import { integer, numbers } from '../core/input';
import { pageOf } from '../core/paging';
import { forbidden, found } from '../core/problem';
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
import type { User } from '../world/accounts';
import { type Entry, isCelebrityRoom } from '../world/contests';
import { countRows, type Row, rowsOf } from '../world/rows';
import { Standings } from '../world/standings';
import type { World } from '../world/world';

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

function editOne({ world, user, params, body }: Call<'user'>) {
  const entry = found(world.entries.find(integer(params.id, 'id')), '参赛记录不存在');
  if (entry.user !== user) throw forbidden();
  world.entries.editable([entry], false);
  const picks = world.lineups.read(entry.contest.slate, body.lineupPositions, world.clock.now());
  world.entries.changeLineup([entry], picks);
}

/** The user's contest entries. */
export const userContestRoutes = under('/fantasy/api', [
  route('GET', '/v2/userContests/search', 'user', search),
  route('GET', '/v0/userContests/:id', 'user', detail),
  route('POST', '/v0/userContests', 'user', enter),
  route('PUT', '/v0/userContests/:id', 'user', editOne),
]);
