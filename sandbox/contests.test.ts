import { PointEventType } from '@/foundation/codes/commerce';
import { ContestStatus, ContestType } from '@/foundation/codes/contests';
import { SportCategoriesMap } from '@/foundation/codes/sports';
import type { ContestDto } from '@/foundation/records';
import { type Loose, openServices, type Services, type User } from './testing/client';

const NBA = 1;
const SEARCH = '/fantasy/api/v2/userContests/search?countContestStatuses=2';

let services: Services;
let user: User;

beforeEach(async () => {
  services = await openServices();
  user = await services.signUp('13612345678');
});
afterEach(() => services.close());

const find = async (wanted: Partial<ContestDto>) => {
  const contests = await user.contests(NBA);
  const match = contests.find(contest =>
    Object.entries(wanted).every(([key, value]) => contest[key as keyof ContestDto] === value),
  );
  return user.contest(match?.id as number);
};

test("the tour's command advances the contest that the user entered last", async () => {
  const next = () => fetch(`${services.url}/_control/users/13612345678/next`, { method: 'POST' });
  expect((await next()).status).toBe(404);

  let path = '';
  for (const name of ['巅峰锦标赛', '五五开入门赛']) {
    const contest = await find({ name });
    const { body } = await user.enter(contest.id as number, await services.draft(contest));
    path = `/fantasy/api/v0/userContests/${body.userContestId}`;
  }
  for (const state of ['live', 'completed', 'settled']) {
    expect(await (await next()).json()).toMatchObject({ contest: '五五开入门赛', state });
    // The games start hours apart. All have begun, so that the lineup has points.
    const { lineupPositions } = (await user.call('GET', path)).body;
    for (const { playerGame } of Object.values<Loose>(lineupPositions)) {
      expect(playerGame.data.draftEnabled).toBe(false);
    }
  }
});

test('from the entry to the prize, while the clock runs ahead', async () => {
  const contest = await find({ name: '五五开入门赛' });
  const picks = await services.draft(contest);
  const entered = await user.enter(contest.id as number, picks);
  expect(entered.status).toBe(200);

  // The fee was paid in coupons, and the entry is counted.
  expect(await user.info()).toMatchObject({ currentPoint: 100, currentPromotionPoint: 45 });
  expect(await user.contest(contest.id as number)).toMatchObject({
    curParticipant: (contest.curParticipant as number) + 1,
    userEntryCount: 1,
    userLineupCount: 1,
  });
  const upcoming = await user.call('GET', `${SEARCH}&statuses=1,5`);
  const [entryId] = upcoming.body.sortedUserContestIds;
  expect(upcoming.body.userContests[entryId].userLineupId).toBe(entered.body.id);
  expect(Object.keys(upcoming.body.userLineups[entered.body.id].lineupPositions)).toHaveLength(9);

  await services.control.advanceContest(contest.id as number);
  const live = await user.call('GET', `/fantasy/api/v0/userContests/${entryId}`);
  expect(live.body.contest.status).toBe(ContestStatus.Live);
  // The app uses real time, so the start time it receives is now in the past.
  expect(Date.parse(live.body.contest.startTime)).toBeLessThan(Date.now());
  expect(live.body.opponents).toHaveLength(live.body.contest.curParticipant);
  expect(live.body.fantasyPoint).toBeGreaterThan(0);
  // Where the app gets an average, it shows that instead of the points.
  const points = Object.values<Loose>(live.body.lineupPositions)
    .map(({ playerGame: { data } }) => data.averageFantasyPoints ?? data.fantasyPoints)
    .reduce((sum: number, value: number) => sum + value, 0);
  expect(points).toBeCloseTo(live.body.fantasyPoint);
  expect(live.body.awardedPoint).toBeUndefined();

  await services.control.advanceContest(contest.id as number);
  const settling = await user.call('GET', `/fantasy/api/v0/userContests/${entryId}`);
  expect(settling.body.contest.status).toBe(ContestStatus.Completed);
  expect(settling.body.awardedPoint).toBeUndefined();

  await services.control.advanceContest(contest.id as number);
  const settled = await user.call('GET', `/fantasy/api/v0/userContests/${entryId}`);
  const prizes = settled.body.opponents.map((row: { awardedPoint: number }) => row.awardedPoint);
  const payouts = contest.prizePayouts?.reduce((sum, { amount = 0 }) => sum + amount, 0);
  expect(prizes.reduce((sum: number, prize: number) => sum + prize, 0)).toBeCloseTo(
    payouts as number,
  );
  expect((await user.info()).currentRedeemablePoint).toBe(settled.body.awardedPoint);
  expect((await user.call('GET', SEARCH)).body.statusUserContestCount).toEqual({
    1: 0,
    2: 0,
    3: 1,
  });
});

test('many requests at once pay once each and never take more than the places', async () => {
  const contest = await find({ name: '巅峰锦标赛' });
  const picks = await services.draft(contest);
  const entries = await Promise.all(
    Array.from({ length: 40 }, () => user.enter(contest.id as number, picks)),
  );
  const accepted = entries.filter(({ status }) => status === 200);
  expect(accepted).toHaveLength(contest.multiEntry as number);
  const { currentPoint = 0, currentPromotionPoint = 0 } = await user.info();
  expect(currentPoint + currentPromotionPoint).toBe(150 - accepted.length * 10);

  const duel = await find({ name: '单挑擂台' });
  const rivals = await Promise.all(
    Array.from({ length: 8 }, (_, i) => services.signUp(`1371234000${i}`)),
  );
  const lineup = await services.draft(duel);
  const answers = await Promise.all(rivals.map(rival => rival.enter(duel.id as number, lineup)));
  expect(answers.filter(({ status }) => status === 200)).toHaveLength(1);
  expect(await user.contest(duel.id as number)).toMatchObject({
    status: ContestStatus.Full,
    curParticipant: 2,
  });
});

test('the prize table of a settled celebrity room lists what its ranking was paid', async () => {
  const contest = await find({ contestType: ContestType.CelebrityRoom });
  const entered = await user.enter(contest.id as number, await services.draft(contest));
  for (const state of ['live', 'completed', 'settled']) {
    expect(await services.control.advanceContest(contest.id as number)).toMatchObject({ state });
  }

  const { body } = await user.call(
    'GET',
    `/fantasy/api/v0/userContests/${entered.body.userContestId}`,
  );
  const paid = body.opponents
    .filter((row: Loose) => row.awardedPoint > 0)
    .map((row: Loose) => ({ rank: row.ranking, amount: row.awardedPoint }));
  expect(paid).not.toEqual([]);
  expect(body.contest.prizePayouts).toEqual(paid);
});

test('a short balance is refused with its code, and nothing is taken', async () => {
  const contest = await find({ name: '冠军之路专场' });
  await services.control.setBalance('13612345678', { tickets: 49, coupons: 500 });
  const refused = await user.enter(contest.id as number, await services.draft(contest));
  expect(refused).toMatchObject({ status: 400, body: { code: 303 } });
  expect(await user.info()).toMatchObject({ currentPoint: 49, currentPromotionPoint: 500 });
  await services.control.setBalance('13612345678', { tickets: 50 });
  expect((await user.enter(contest.id as number, await services.draft(contest))).status).toBe(200);
});

test('a bulk entry that meets a full contest has an error status, and names what it has entered', async () => {
  const contest = await find({ name: '巅峰锦标赛' });
  const { body } = await user.enter(contest.id as number, await services.draft(contest));
  const full = await find({ name: '手慢无快抢赛' });
  const inCoins = await find({ name: '金币专场' });
  await services.control.setBalance('13612345678', { tickets: 1, coupons: 0, coins: 12 });
  const path = '/fantasy/api/v0/userLineups/userContests/bulk';
  const contestIds = [full.id, inCoins.id];
  expect(await user.call('POST', path, { lineupId: body.id, contestIds })).toMatchObject({
    status: 400,
    body: {
      successfulInfo: { numberOfContests: 1 },
      errors: [{ contests: [{ name: '手慢无快抢赛' }] }],
    },
  });
  expect(await user.info()).toMatchObject({ currentPoint: 1, currentRedeemablePoint: 2 });
});

test('a contest with too few entries is canceled and refunded', async () => {
  const contest = await find({ name: '冷门双倍赛' });
  await user.enter(contest.id as number, await services.draft(contest));
  expect((await user.info()).currentPoint).toBe(60);
  await services.control.advanceContest(contest.id as number);
  expect((await user.contest(contest.id as number)).status).toBe(ContestStatus.Canceled);
  expect((await user.info()).currentPoint).toBe(100);
  const ledger = await user.call('GET', '/auth/api/userPointLogs/search?pageNo=1&pageSize=10');
  expect(ledger.body[0]).toMatchObject({
    pointEventType: { id: PointEventType.ContestCanceledRefund },
    deltaPoint: 40,
  });
});

test('a lineup may change until the start, and afterwards only where its games have not begun', async () => {
  const contest = await find({ name: '专家进阶赛' });
  const picks = await services.draft(contest);
  const { body } = await user.enter(contest.id as number, picks);
  const other = await services.draft(contest, 3);
  const path = `/fantasy/api/v0/userLineups/${body.id}`;
  expect((await user.call('PUT', path, { lineupPositions: other })).status).toBe(200);
  const saved = await user.call('GET', `/fantasy/api/v0/userLineups/${contest.gamesGroupingId}`);
  const [place] = Object.keys(other);
  expect(saved.body[0].lineupPositions[place].playerUniqueId).toBe(other[place].playerUniqueId);

  await services.control.advanceContest(contest.id as number);
  expect((await user.call('PUT', path, { lineupPositions: picks })).status).toBe(400);
  const late = `/fantasy/api/v0/userLineups/lateSwap/${body.id}`;
  const now = (await user.call('GET', `/fantasy/api/v0/userLineups/${contest.gamesGroupingId}`))
    .body[0];
  const free = Object.values<Loose>(now.lineupPositions).find(
    slot => slot.playerGame.data.draftEnabled,
  );
  const locked = Object.values<Loose>(now.lineupPositions).find(
    slot => !slot.playerGame.data.draftEnabled,
  );
  const pool = await services.asService(
    'GET',
    `/fantasy/api/v0/playerGames/${contest.gamesGroupingId}`,
  );
  const taken = Object.values<Loose>(now.lineupPositions).map(slot => slot.playerUniqueId);
  const swap = (slot: Loose) => {
    const player = pool.body.data.find(
      (entry: Loose) =>
        entry.draftEnabled &&
        entry.position === slot.sportsPosition &&
        entry.salary <= slot.salary &&
        !taken.includes(entry.playerUniqueId),
    );
    return {
      lineupPositions: {
        [slot.id]: { playerUniqueId: player.playerUniqueId, lineupPositionId: slot.id },
      },
    };
  };
  expect((await user.call('PUT', late, swap(free))).status).toBe(200);
  if (locked) expect((await user.call('PUT', late, swap(locked))).status).toBe(400);
});

test('a canceled contest does not block editing its lineup in other contests', async () => {
  const contest = await find({ name: '巅峰锦标赛' });
  const other = await find({ name: '五五开入门赛' });
  const picks = await services.draft(contest);
  const { body } = await user.enter(contest.id as number, picks);
  await user.enter(other.id as number, picks);
  const edit = async () =>
    (
      await user.call('PUT', `/fantasy/api/v0/userLineups/${body.id}`, {
        lineupPositions: await services.draft(contest, 3),
      })
    ).status;
  await services.control.cancelContest(contest.id as number);
  expect(await edit()).toBe(200);
  await services.control.cancelContest(other.id as number);
  expect(await edit()).toBe(400);
});

test('a room opens only with its code, which may contain any character', async () => {
  const contest = await find({ name: '球迷会包房' });
  const check = (code: string) =>
    services.asService(
      'GET',
      `/fantasy/api/v0/contests/${contest.id}/inviteCodes/${encodeURIComponent(code)}/validate`,
    );
  expect((await check('8/8')).status).toBe(400);
  expect((await check('8/8?好运')).status).toBe(200);
  const picks = await services.draft(contest);
  expect((await user.enter(contest.id as number, picks)).status).toBe(400);
  expect((await user.enter(contest.id as number, picks, { inviteCode: '8/8?好运' })).status).toBe(
    200,
  );
});

test('every kind of contest is on offer', async () => {
  const kinds = new Set((await user.contests(NBA)).map(contest => contest.contestType));
  expect([1, 2, 3, 4, 5, 7, 8, 9, 10].filter(kind => !kinds.has(kind as ContestType))).toEqual([]);
});

test('a user has a rank only where they have results', async () => {
  const rankIn = async (sportCategory: SportCategoriesMap) => {
    const path = '/fantasy/api/v0/leaderboard/myRanking/rankingCategories/30';
    const { body } = await user.call(
      'GET',
      `${path}/sportCategories/${sportCategory}/timeCategories/1`,
    );
    return body;
  };
  const none = { hasKnownRankingPosition: false };
  expect(await rankIn(SportCategoriesMap.Basketball)).toEqual(none);

  const contest = await find({ name: '巅峰锦标赛' });
  await user.enter(contest.id as number, await services.draft(contest));
  await services.control.skipMinutes(24 * 60);
  expect(await rankIn(SportCategoriesMap.Basketball)).toMatchObject({ score: 1 });
  expect(await rankIn(SportCategoriesMap.Soccer)).toEqual(none);
});
