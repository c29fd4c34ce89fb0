import type { ContestTemplatesDto, UserDefinedContestDto } from '@/foundation/records';
import { integer } from '../core/input';
import { forbidden, found } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { leagueOf } from '../data/leagues';
import { lineupOf, pendingView } from '../views/contests';
import { contestGames } from '../views/games';
import { wagers } from '../world/matchmaking';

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

/** One-against-one matches. */
export const matchRoutes = under('/fantasy/api', [
  route('GET', '/v0/contestTemplates', 'service', templates),
  route('POST', '/v0/userDefinedContests', 'user', offerMatch),
  route('GET', '/v0/userDefinedContests/:id', 'service', matchDetail),
  route('PUT', '/v0/userDefinedContests/:id', 'user', editMatch),
]);
