import type { Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { holdRequest, requestsTo, withResponse } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { startApp } from './harness/startApp';
import { answerSignIn, button, label, listEnd, restart, rows, tab, words } from './harness/steps';
import { scrollUntil } from './harness/waiting';

const NEWS = '/fantasy/api/v0/news/sports/search';

const newsRequests = (app: OpenedApp) => requestsTo(app, NEWS, 'GET');

async function choose(page: Page, filter: string, option: string) {
  await button(page, `${filter}：`).click();
  await button(page, option, true).click();
  await label(page, `${filter}：${option}`).waitFor();
}

test('the news are filtered and paged, and the filter is there again after a restart', async () => {
  const app = await startApp();
  const { page } = app;
  await button(page, / (进行中|未开始|已结束)/).waitFor();
  await atRest(page);
  expect(await newsRequests(app)).toEqual([]);

  await tab(page, '范特西').click();
  await rows(page).first().waitFor();
  expect((await newsRequests(app))[0].query).not.toMatch(/sportsId|newsCategory/);
  await choose(page, '联赛', 'NBA');
  await scrollUntil(listEnd(page));
  const ofNba = (await newsRequests(app)).filter(({ query }) => query.includes('sportsId=1'));
  expect(ofNba.map(({ query }) => /pageNo=(\d)/.exec(query)?.[1])).toEqual(['1', '2', '3']);

  await choose(page, '分类', '点评分析');
  await label(page, '展开全文').waitFor();
  const folded = await rows(page).first().boundingBox();
  await label(page, '展开全文').click();
  await label(page, '收起全文').waitFor();
  expect((await rows(page).first().boundingBox())?.height).toBeGreaterThan(folded?.height ?? 0);
  await app.shoot('news-unfolded');

  await restart(page);
  await tab(page, '范特西').click();
  await label(page, '联赛：NBA').waitFor();
  await label(page, '分类：点评分析').waitFor();
  await label(page, '球员资料').click();
  await words(page, '相关新闻').waitFor();
  await app.close();
});

test('the leaderboard steps through leagues, positions and days', async () => {
  const app = await startApp();
  const { page } = app;
  const shown = (file: RegExp, step: () => Promise<void>) =>
    withResponse(page, file, step).then(() => rows(page).first().waitFor());
  const day = () => words(page, /^\d+月\d+日$/).innerText();
  await tab(page, '范特西').click();
  await shown(/days\/1\/.*ALL/, () => tab(page, '范特西榜').click());
  expect(await label(page, '后一天').isDisabled()).toBe(true);
  const latest = await day();

  await shown(/ALL/, () => label(page, '前一天').click());
  const earlier = await day();
  expect(earlier).not.toBe(latest);
  await shown(/PG/, () => choose(page, '位置', 'PG 控卫'));
  expect(await day()).toBe(earlier);
  await label(page, '展开数据').click();
  await words(page, /^得分/).waitFor();

  await shown(/days\/21\/LPL.*ALL/, () => choose(page, '联赛', 'LOL'));
  await shown(/TEAM/, () => choose(page, '位置', 'TEAM'));
  await shown(/LCK.*TEAM/, () => choose(page, '赛事', 'LCK春季赛'));
  await label(page, '展开数据').click();
  await words(page, '第1场').waitFor();
  await app.shoot('news-leaderboard');

  await restart(page);
  await tab(page, '范特西').click();
  await shown(/LPL.*TEAM/, () => tab(page, '范特西榜').click());
  await app.close();
});

test('an administrator hides an article, which is gone at once', async () => {
  const app = await startApp({ user: people.administrator });
  const { page } = app;
  await tab(page, '范特西').click();
  const article = page.getByText(await rows(page).first().getByRole('heading').innerText());
  await label(page, '管理').click();
  await button(page, '确定').click();
  await words(page, '成功').waitFor();
  await article.waitFor({ state: 'detached' });
  await app.close();
});

test('every league has its schedule, and a late response never shows under another tab', async () => {
  const app = await startApp();
  const { page } = app;
  await tab(page, '范特西').click();
  await label(page, '比赛日程').click();
  await words(page, /^周.$/).waitFor();

  const held = await holdRequest(page, '/v2/games/2/liveOrUpcoming*');
  await tab(page, 'CBA').click();
  await held.sent;
  expect(await rows(page).count()).toBe(0);
  await tab(page, '英雄联盟').click();
  await words(page, /春季赛|邀请赛|城市杯/).waitFor();
  await withResponse(page, /games\/2\//, async () => held.release());
  await atRest(page);
  expect(await words(page, /春季赛|邀请赛|城市杯/).isVisible()).toBe(true);

  for (const name of 'CBA 英超 欧冠 西甲 中超 亚冠 世界杯 DOTA2 王者荣耀 NBA'.split(' ')) {
    await withResponse(page, /liveOrUpcoming/, () => tab(page, name).click());
    await words(page, /^周.$|赛程未公布/).waitFor();
  }
  await app.close();
});

test('a guest signs in from the honour board and compares with a challenger', async () => {
  const app = await startApp();
  const { page } = app;
  await tab(page, '社区').click();
  await button(page, '荣耀榜').click();
  await words(page, '战力值').waitFor();
  await rows(page).first().waitFor();
  expect(await rows(page).getByRole('button').count()).toBe(0);
  await app.shoot('ranking-guest');

  await button(page, '登录', true).click();
  await answerSignIn(page);
  const place = await words(page, /^No\.\d+$/).innerText();
  const rival = rows(page).getByRole('button').first();
  const [position, ...cells] = (await rival.innerText()).split('\n');
  await rival.click();
  await label(page, '我').getByText(place).waitFor();
  await label(page, '对手').getByText(`No.${position}`).waitFor();
  expect((await label(page, '对手').innerText()).split('\n')).toContain(cells.at(-1));
  await app.shoot('ranking-comparison');
  await label(page, '关闭对比').click();

  // The services have no file for this board.
  await tab(page, '王者荣耀').click();
  await button(page, '本周').click();
  await button(page, '昨日').click();
  await words(page, '暂无数据').waitFor();
  await app.shoot('ranking-missing');
  await app.close();
});
