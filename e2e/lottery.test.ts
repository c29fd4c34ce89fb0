import type { Page } from 'playwright-core';
import { LottoStatus } from '@/foundation/codes/guessGames';
import type { ContestDto, LottoDto, LottosDto, UserLineupDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import { confirm, fillAtRandom, openBuilder } from './harness/lineups';
import { holdRequest, loseResponse, requestsTo } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { installApp } from './harness/startApp';
import { button, label, launch, listEnd, openLink, words } from './harness/steps';

const ENTRIES = '/fantasy/api/v0/userLottos';
const ENTERED = '成功参加本轮最佳阵容评选';

const historyRows = (page: Page) => page.getByRole('button', { name: /^NBA[\d.]+期最佳$/ });

async function start(phone: string) {
  const app = await installApp({ user: phone });
  const { control } = app;
  const player = await playerOf(app.sandbox.url, phone);
  const { lottos = [] } = await player.call<LottosDto>('GET', '/v0/lottos/search?pageSize=30');
  const current = lottos[0] as Required<LottoDto>;
  const findContest = async () => {
    const path = '/v1/contests/1/joinable?customizeTypes=0,2';
    const contest = (await player.call<ContestDto[]>('GET', path)).find(
      one => one.gamesGroupingId === current.gamesGroupingId && one.entryFee && !one.hasInviteCode,
    );
    return player.call<ContestDto>('GET', `/v0/contests/${contest?.id}`);
  };
  const sentEntries = async () => (await requestsTo(app, ENTRIES)).map(({ status }) => status);
  return { app, page: app.page, control, player, lottos, current, findContest, sentEntries };
}

async function openLottery(app: OpenedApp) {
  await openLink(app, 'lobby/lotto');
  await button(app.page, '全部最佳阵容').waitFor();
}

test('a user builds a lineup, enters once, wins, and finds the period in the history', async () => {
  const { app, page, control, player, current, findContest, sentEntries } = await start(
    people.poor,
  );
  await launch(app);
  await label(page, '超级乐透').click();
  await button(page, '参加投注').click();
  await words(page, '今天您还没有阵容可参加').waitFor();
  await app.shoot('lottery-no-lineup');
  await button(page, '立即创建').click();
  await words(page, '巅峰锦标赛').waitFor();
  await words(page, '今天您还没有阵容可参加').waitFor({ state: 'detached' });

  await control.setBalance(people.poor, { tickets: 5000 });
  await openBuilder(app, await findContest());
  await fillAtRandom(page);
  await confirm(page);
  await words(page, '阵容创建成功').waitFor();

  await control.setBalance(people.poor, { tickets: 0 });
  await openLottery(app);
  await button(page, '参加投注').click();
  await words(page, /充值/).waitFor();
  await app.shoot('lottery-recharge');

  await control.setBalance(people.poor, { tickets: 10 });
  await openLottery(app);
  const held = await holdRequest(page, ENTRIES);
  await button(page, '参加投注').dblclick();
  held.release();
  await words(page, ENTERED).waitFor();
  await words(page, `已有${current.curParticipant + 1}人参赛`).waitFor();
  expect(await sentEntries()).toEqual([400, 400, 200]);
  await app.shoot('lottery-entered');

  const lineups = `/v0/userLineups/${current.gamesGroupingId}`;
  const [lineup] = await player.call<Required<UserLineupDto>[]>('GET', lineups);
  await control.setBestLottoLineup(current.id, lineup.id);
  for (let step = 0; step < 3; step += 1) await control.advanceLotto(current.id);
  // The cached period would still be open.
  await page.clock.setSystemTime(Date.now() + 180_000);
  await openLottery(app);
  await page.getByTestId('new-tag').waitFor();
  await app.shoot('lottery-completed');
  await button(page, '开奖结果').click();
  await words(page, '恭喜您赢得累积奖池').waitFor();
  await label(page, '返回').click();

  await button(page, '全部最佳阵容').click();
  await historyRows(page).first().click();
  await button(page, '我的参赛阵容').click();
  await words(page, '共1组阵容').waitFor();
  await label(page, '中奖').waitFor();
  await label(page, '关闭').click();
  await words(page, '共1组阵容').waitFor({ state: 'detached' });
  await app.close();
});

test('a lost response counts as an entry only if the server has it', async () => {
  const { app, page, control, player, findContest, sentEntries } = await start(people.reviewer);
  const contest = await findContest();
  await player.enter(contest, await player.draft(contest));
  await openLottery(app);

  await control.stub({ path: ENTRIES, status: 500, times: 1 });
  await button(page, '参加投注').click();
  await words(page, '系统繁忙').waitFor();

  await loseResponse(page, ENTRIES);
  await button(page, '参加投注').click();
  await words(page, ENTERED).waitFor();
  expect(await sentEntries()).toEqual([500, 200]);
  await app.close();
});

test('results name the winners or the pool, and the history pages to its end', async () => {
  const { app, page, control, lottos } = await start(people.demo);
  const openResults = (winners: number) => {
    const period = lottos.find(
      ({ status, participated, lottoPrizePayouts }) =>
        status?.id === LottoStatus.Completed &&
        !participated &&
        lottoPrizePayouts?.length === winners,
    );
    return openLink(app, `lobby/lottodetail?id=${period?.id}`);
  };
  await control.stub({ path: '/fantasy/api/v0/lottos/*', status: 500, times: 1 });
  await openResults(0);
  await button(page, '重试').click();
  await words(page, '本期无人中奖').waitFor();

  await openResults(4);
  await button(page, '球员得分').click();
  await words(page, '身价').waitFor();
  await button(page, '分享').click();
  await button(page, '微信').click();
  await words(page, /data:image\/png/).waitFor();

  await openLink(app, 'lobby/lottohistory');
  await historyRows(page).nth(9).scrollIntoViewIfNeeded();
  await historyRows(page).nth(15).scrollIntoViewIfNeeded();
  await listEnd(page).waitFor();
  await historyRows(page).nth(16).waitFor();
  await app.close();
});
