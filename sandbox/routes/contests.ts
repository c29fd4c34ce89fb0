import { CustomizeType } from '@/foundation/codes/contests';
import type { CustomContestListDto, CustomContestsSummaryDto } from '@/foundation/records';
import { integer, numbers, optionalInteger } from '../core/input';
import { badRequest, found } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { leagueOf } from '../data/leagues';
import { contestTags } from '../data/tags';
import { contestDetail, contestView } from '../views/contests';
import { summaryOf } from '../world/accounts';
import type { Contest } from '../world/contests';
import { createOwnContest } from '../world/ownContests';
import type { World } from '../world/world';
import { playersOf } from './games';

const contestOf = (world: World, id: unknown): Contest =>
  found(world.contests.find(integer(id, 'id')), '竞赛不存在');

/**
 * The "official" tab lists all of the operator's contests, so that none is missing from every tab.
 */
const isUnder = ({ tags, customize }: Contest, tag: number) =>
  tag === contestTags.official.id
    ? customize === CustomizeType.NotCustom
    : tags.some(({ id }) => id === tag);

function joinable({ world, params, query, user }: Call) {
  const sportsId = leagueOf(params.sportsId);
  const tag = optionalInteger(query.tagId, 'tagId');
  const kinds = numbers(query.customizeTypes, 'customizeTypes');
  const wanted = kinds.length ? kinds : [CustomizeType.NotCustom, CustomizeType.CustomPublic];
  return world.contests
    .joinable(world.clock.now(), user)
    .filter(({ slate }) => slate.sportsId === sportsId)
    .filter(({ customize }) => wanted.includes(customize))
    .filter(contest => !tag || isUnder(contest, tag))
    .map(contest => contestView(world, contest, user));
}

function joinableOnSlate({ world, params, user }: Call<'user'>) {
  const slateId = integer(params.gamesGroupingId, 'gamesGroupingId');
  return world.contests
    .joinable(world.clock.now(), user)
    .filter(({ slate, customize }) => slate.id === slateId && customize === CustomizeType.NotCustom)
    .map(contest => contestView(world, contest, user));
}

function ownRooms({ world, query, user }: Call): Contest[] {
  const kind = optionalInteger(query.customizeType, 'customizeType') ?? CustomizeType.CustomPrivate;
  const leagues = numbers(query.sportsTypes, 'sportsTypes');
  return world.contests
    .joinable(world.clock.now(), user)
    .filter(({ customize }) => customize === kind)
    .filter(({ slate }) => leagues.length === 0 || leagues.includes(slate.sportsId))
    .sort((a, b) => b.created - a.created);
}

function ownRoomsSummary(call: Call): CustomContestsSummaryDto {
  const rooms = ownRooms(call);
  const makers = new Set(rooms.flatMap(({ createdBy }) => createdBy ?? []));
  return {
    totalCount: rooms.length,
    summaryUsers: [...makers].slice(0, 4).map(summaryOf),
    contests: rooms.slice(0, 2).map(contest => contestView(call.world, contest, call.user)),
  };
}

function ownRoomsList(call: Call): CustomContestListDto {
  const rooms = ownRooms(call);
  return {
    totalCount: rooms.length,
    contests: rooms.map(contest => contestView(call.world, contest, call.user)),
  };
}

export const contestRoutes = under('/fantasy/api', [
  route('GET', '/v1/contests/:sportsId/joinable', 'either', joinable),
  route('GET', '/v0/contests/:sportsId/joinable/:gamesGroupingId', 'user', joinableOnSlate),
  route('GET', '/v0/contests/customize/joinable', 'either', ownRoomsList),
  route('GET', '/v0/contests/customize/joinable/summary', 'either', ownRoomsSummary),
  route('GET', '/v0/contests/:id', 'either', ({ world, params, user }) =>
    contestDetail(world, contestOf(world, params.id), user),
  ),
  route('GET', '/v0/contests/:id/inviteCodes/:code/validate', 'service', ({ world, params }) => {
    if (contestOf(world, params.id).password !== params.code) throw badRequest('房间密码错误');
  }),
  route('GET', '/v0/contests/:sportsId/:id/playerGames', 'service', ({ world, params, query }) =>
    playersOf(world, contestOf(world, params.id).slate, query),
  ),
  route('POST', '/v0/contests', 'user', ({ world, user, body }) => {
    const { contest, lineup } = createOwnContest(world, user, body);
    return { ...contestView(world, contest, user), userLineupId: lineup.id };
  }),
]);
