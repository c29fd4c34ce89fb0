import type { Page } from 'playwright-core';
import type { UserContestDto, UserContestSearchDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { edit, exchange } from './harness/editing';
import { playerOf } from './harness/entries';
import { confirm, fillAtRandom, openBuilder } from './harness/lineups';
import type { OpenedApp } from './harness/openApp';
import { installApp } from './harness/startApp';
import { button, label, tab, words } from './harness/steps';
import { readUser } from './harness/users';

// This user has tickets and no entries.
const phone = people.administrator;
const name = '专家进阶赛';

async function start() {
  const app = await installApp({ user: phone });
  const player = await playerOf(app.sandbox.url, phone);
  const readEntry = async () => {
    const found = await player.call<UserContestSearchDto>('GET', '/v2/userContests/search');
    const entry = Object.values(found.userContests ?? {}).find(one => one.contest?.name === name);
    return player.call<UserContestDto>('GET', `/v0/userContests/${entry?.id}`);
  };
  return { ...app, player, readEntry };
}

const readCoins = async (app: OpenedApp) =>
  (await readUser(app, phone)).currentRedeemablePoint ?? 0;

const opponent = (page: Page) => button(page, /分.*金币/);

test('an entry goes live, is compared, swapped late, settled and paid', async () => {
  const app = await start();
  const { page, control, player, readEntry } = app;
  const contest = await player.find(name);
  const contestId = contest.id ?? 0;
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await button(page, '返回大厅').click();
  // A random lineup may not win, so a duel ensures a prize: two equal lineups share it.
  const duel = {
    contestTemplateId: 2,
    gamesGroupingId: contest.gamesGroupingId,
    userDefinedContestType: 1,
    lineupPositions: await player.draft(contest),
  };
  for (const side of [player, await playerOf(app.sandbox.url)])
    await side.call('POST', '/v0/userDefinedContests', duel);

  await control.advanceContest(contestId);
  await tab(page, '我的赛事').click();
  await tab(page, '进行中').click();
  await words(page, '预计奖励').waitFor();
  await app.shoot('live-page');
  await button(page, name).click();
  await tab(page, '排行榜').waitFor();
  await app.shoot('live-lineup');

  await tab(page, '排行榜').click();
  await opponent(page).click();
  await words(page, /阵容剩余\d+分钟/).waitFor();
  await app.shoot('live-comparison');
  await button(page, '关闭').click();

  await tab(page, '我的阵容').click();
  await button(page, '调整阵容').click();
  await edit(page);
  await exchange(page);
  await button(page, '保存').click();
  await button(page, '只更新至当前竞赛').click();
  await words(page, '保存成功').waitFor();
  await label(page, '返回').click();
  await tab(page, '排行榜').waitFor();
  for (const { playerGame } of Object.values((await readEntry()).lineupPositions ?? {})) {
    await words(page, playerGame?.data?.player?.lastNameZhCn ?? '?').waitFor();
  }

  const early = await readEntry();
  await control.skipMinutes(60);
  const later = await readEntry();
  expect(later.fantasyPoint).toBeGreaterThan(early.fantasyPoint ?? 0);
  await label(page, '返回').click();
  await words(page, `${later.ranking}/40名`).waitFor();
  await words(page, `得分 ${later.fantasyPoint}`).waitFor();

  await control.advanceContest(contestId);
  await tab(page, '已结束').click();
  await words(page, '结算中').waitFor();
  const coins = await readCoins(app);
  await control.advanceContest(contestId);
  await tab(page, '进行中').click();
  await words(page, '暂无进行中的比赛').waitFor();
  await tab(page, '已结束').click();
  const { awardedPoint = 0 } = await readEntry();
  await button(page, /1v1 单挑.*阵容评分 [\d.]+\s*9$/).waitFor();
  await app.shoot('live-completed-page');
  const balance = await readCoins(app);
  expect(balance).toBeCloseTo(coins + awardedPoint + 9);
  await tab(page, '我的').click();
  await words(page, Math.floor(balance).toLocaleString('en')).waitFor();
  await app.close();
});
