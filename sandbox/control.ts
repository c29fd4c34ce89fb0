import { ContestType } from '@/foundation/codes/contests';
import { HOUR, MINUTE } from './core/clock';
import { integer, optionalInteger, text } from './core/input';
import { badRequest, found } from './core/problem';
import { type Call, route, under } from './core/router';
import type { Stub } from './core/stubs';
import { rechargeActivity } from './data/activities';
import { leagueOf } from './data/leagues';
import { type Contest, SETTLING_TIME } from './world/contests';
import { answerId } from './world/guessGame';
import type { World } from './world/world';

const contestOf = ({ world, params }: Call): Contest =>
  found(world.contests.find(integer(params.id, 'id')), '竞赛不存在');

const userOf = (world: World, value: unknown) => found(world.accounts.byPhone(value), '用户不存在');

/** The time of a contest's next state change. */
function nextMoment({ slate, state }: Contest, now: number): number | undefined {
  if (state === 'canceled') return undefined;
  return [slate.start, slate.end, slate.end + SETTLING_TIME].find(time => time > now);
}

/**
 * Advances the clock to a contest's next state. Games are shared, so other contests advance too. A
 * contest goes live 50 minutes after `kickOff`, so that it already has scores.
 */
function advanceContest(world: World, contest: Contest, kickOff = contest.slate.start) {
  const now = world.clock.now();
  const next = nextMoment(contest, now);
  if (next === undefined) throw badRequest('The contest is over');
  const skipped = next === contest.slate.start ? kickOff + 50 * MINUTE - now : next + MINUTE - now;
  world.clock.skip(skipped);
  world.catchUp();
  const phase = world.clock.now() < contest.slate.end ? 'live' : 'completed';
  return { state: contest.state === 'open' ? phase : contest.state, skipped };
}

/**
 * The same for the contest that a user entered last, for those who don't know its id. It goes live
 * after the start of its last game, so that the user's lineup has points.
 */
function advanceLastEntry({ world, params }: Call) {
  const [entry] = world.entries.of(userOf(world, params.phone)).sort((a, b) => b.id - a.id);
  const { contest } = found(entry, 'The user has entered no contest');
  const lastStart = Math.max(...contest.slate.games.map(game => game.start));
  return { contest: contest.name, ...advanceContest(world, contest, lastStart) };
}

const predictionOf = ({ world, params }: Call) => world.predictions.find(integer(params.id, 'id'));

function advancePrediction(call: Call) {
  const { world } = call;
  const prediction = predictionOf(call);
  const now = world.clock.now();
  const next = world.predictions.nextMoment(prediction, now);
  if (next === undefined) throw badRequest('The guess game is over');
  world.clock.skip(next - now);
  world.catchUp();
  return { status: world.predictions.status(prediction, world.clock.now()) };
}

function advanceLotto({ world, params }: Call) {
  const lotto = world.lottos.find(integer(params.id, 'id'));
  const now = world.clock.now();
  const next = world.lottos.nextMoment(lotto, now);
  if (next === undefined) throw badRequest('The period is over');
  world.clock.skip(next - now);
  world.catchUp();
  return { status: world.lottos.status(lotto) };
}

function rightAnswers(call: Call) {
  const prediction = predictionOf(call);
  return prediction.questions.map(({ result }, i) => answerId(prediction, i, result()));
}

function copyPrediction(call: Call) {
  const count = integer(call.body.count, 'count', 1, 1000);
  const original = predictionOf(call);
  return { ids: Array.from({ length: count }, () => call.world.predictions.open(original).id) };
}

function addStub({ world, body }: Call) {
  const number = (name: string) => optionalInteger(body[name], name);
  const stub: Stub = {
    path: text(body.path, 'path', { max: 1000 }),
    method: body.method === undefined ? undefined : text(body.method, 'method').toUpperCase(),
    status: number('status'),
    code: number('code'),
    message: body.message === undefined ? undefined : String(body.message),
    body: body.body === undefined ? undefined : String(body.body),
    delay: number('delay'),
    times: number('times'),
  };
  world.stubs.add(stub);
}

function setTokens({ world: { tokens }, body }: Call) {
  for (const kind of ['user', 'service'] as const) {
    const seconds = optionalInteger(body[`${kind}Seconds`], `${kind}Seconds`);
    if (seconds !== undefined) tokens.lifetime[kind] = seconds * 1000;
  }
  if (body.refuseRefresh !== undefined) tokens.refuseRefresh = Boolean(body.refuseRefresh);
  if (body.omitRefreshToken !== undefined) tokens.omitRefreshToken = Boolean(body.omitRefreshToken);
}

function setBalance({ world, params, body }: Call) {
  const user = userOf(world, params.phone);
  for (const currency of ['tickets', 'coins', 'coupons'] as const) {
    user[currency] = optionalInteger(body[currency], currency) ?? user[currency];
  }
}

function addContests({ world, body }: Call) {
  const [slate] = world.slates.upcoming(leagueOf(body.sportsId), world.clock.now());
  const count = integer(body.count, 'count', 1, 5000);
  const ids = Array.from({ length: count }, (_, i) => {
    const contest = world.contests.open(
      found(slate, 'No slate is open'),
      {
        type: ContestType.Tournaments,
        name: `加场 ${i + 1}`,
        fee: 1 + (i % 50),
        places: 100,
        guaranteed: true,
        prize: 90 * (1 + (i % 50)),
        shares: { kind: 'places', percent: [50, 30, 20] },
        tags: ['official'],
        crowd: 0.4,
      },
      world.clock.now() - HOUR,
    );
    world.entries.schedule(contest);
    return contest.id;
  });
  return { ids };
}

/**
 * Routes for development and tests that skip time and provoke rare failures. Local requests only.
 */
export const controlRoutes = under('/_control', [
  route('GET', '/state', 'none', ({ world }) => ({
    scene: world.scene,
    ahead: world.clock.now() - Date.now(),
  })),
  route('POST', '/clock', 'none', ({ world, body }) => {
    world.clock.skip(integer(body.skip, 'skip'));
    world.catchUp();
  }),
  route('POST', '/contests', 'none', addContests),
  route('POST', '/contests/:id/next', 'none', call => advanceContest(call.world, contestOf(call))),
  route('POST', '/contests/:id/cancel', 'none', call =>
    call.world.entries.cancel(contestOf(call), call.world.clock.now()),
  ),
  route('POST', '/matches/:id/begin', 'none', ({ world, params }) => {
    const match = found(world.matchmaking.find(integer(params.id, 'id')), '匹配已结束');
    return { contestId: world.matchmaking.begin(match)?.id };
  }),
  route('POST', '/tokens', 'none', setTokens),
  route('POST', '/tokens/expire', 'none', ({ world, body }) => {
    const kind = text(body.kind, 'kind');
    if (kind !== 'service' && kind !== 'user' && kind !== 'refresh')
      throw badRequest('Unknown kind');
    world.tokens.expire(kind);
  }),
  route('POST', '/config', 'none', ({ world, body }) => {
    world.configChanges.push(body);
  }),
  route('DELETE', '/config', 'none', ({ world }) => {
    world.configChanges = [];
  }),
  route('POST', '/activity', 'none', ({ world, body }) => {
    world.activities = body.running ? [rechargeActivity(world.clock.now())] : [];
  }),
  route('POST', '/payments', 'none', ({ world, body }) => {
    world.orders.paymentsFail = Boolean(body.fail);
  }),
  route('POST', '/lottos/:id/next', 'none', advanceLotto),
  route('POST', '/lottos/:id/best', 'none', ({ world, params, body }) => {
    const lineup = found(world.lineups.find(integer(body.lineupId, 'lineupId')), '阵容不存在');
    world.lottos.find(integer(params.id, 'id')).best = lineup.picks;
  }),
  route('POST', '/predictions/:id/cancel', 'none', call =>
    call.world.predictions.cancel(predictionOf(call), String(call.body.reason ?? '比赛延期')),
  ),
  route('POST', '/predictions/:id/next', 'none', advancePrediction),
  route('GET', '/predictions/:id/answers', 'none', rightAnswers),
  route('POST', '/predictions/:id/copies', 'none', copyPrediction),
  route('POST', '/stubs', 'none', addStub),
  route('DELETE', '/stubs', 'none', ({ world }) => world.stubs.clear()),
  route('GET', '/feedbacks', 'none', ({ world }) => world.feedbacks),
  route('GET', '/requests', 'none', ({ world }) => world.stubs.received),
  route('POST', '/users/:phone', 'none', setBalance),
  route('POST', '/users/:phone/next', 'none', advanceLastEntry),
  route('POST', '/users/:phone/tokens', 'none', ({ world, params }) =>
    world.tokens.forUser(userOf(world, params.phone).id),
  ),
]);
