import type { Page } from 'playwright-core';
import { ROOM_CODE } from '../sandbox/data/contests';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { findContest, openContestList } from './harness/lineups';
import { withResponse } from './harness/network';
import { installApp, startApp } from './harness/startApp';
import { button, listEnd, openLeague, openLink, tab, words } from './harness/steps';
import { scrollUntil } from './harness/waiting';

const NBA = 1;
const phones = {
  small: { width: 320, height: 568 },
  usual: { width: 375, height: 667 },
  large: { width: 430, height: 932 },
};

const extraContestNumbers = async (page: Page) =>
  (await page.getByText(/^加场 \d+$/).allTextContents()).map(name => Number(name.slice(3)));

test.each([
  ['small', '篮球', 'NBA'],
  ['usual', '足球', '英超'],
  ['large', '电竞', 'LOL'],
] as const)('on a %s phone from the lobby to a contest of %s', async (phone, group, league) => {
  const app = await startApp({ viewport: phones[phone] });
  const { page } = app;
  await openLeague(page, group, league);
  await words(page, '巅峰锦标赛').waitFor();
  await app.shoot(`contests-list-${phone}`);

  await words(page, '巅峰锦标赛').click();
  await tab(page, '真实比赛').waitFor();
  await words(page, '北京时间').waitFor();
  await app.shoot(`contests-info-${phone}`);
  await tab(page, '奖励设置').click();
  await words(page, '第 11 名').waitFor();
  await tab(page, '参赛者').click();
  await app.shoot(`contests-members-${phone}`);
  await button(page, '帮助').click();
  await words(page, '评分规则').waitFor();
  await app.shoot(`contests-rules-${phone}`);
  await button(page, '关闭').click();

  await button(page, '返回').click();
  await button(page, '筛选').waitFor();
  await button(page, '返回').click();
  await tab(page, '竞赛大厅').waitFor();
  await app.close();
});

test('two hundred contests come page by page, filtered and in order', async () => {
  const app = await installApp();
  const { page } = app;
  await app.control.addContests(NBA, 200);
  await openContestList(app);

  await button(page, '筛选').click();
  await page.getByRole('radio', { name: '大于20' }).click();
  await page.getByRole('radio', { name: '入场费' }).click();
  await page.getByRole('radio', { name: '由高到低' }).click();
  await app.shoot('contests-filter');
  await button(page, '确定').click();
  // The order among equal fees is reversed too: the newest contest comes first.
  await words(page, '加场 200').waitFor();
  expect((await extraContestNumbers(page)).slice(0, 4)).toEqual([200, 150, 100, 50]);

  await button(page, '筛选').click();
  await button(page, '重置').click();
  await button(page, '确定').click();
  await words(page, '巅峰锦标赛').waitFor();
  await scrollUntil(words(page, /^加场 200$/), 2000);
  await scrollUntil(listEnd(page), 2000);
  await app.shoot('contests-end');
  // Only the rows near the window are mounted.
  expect(await page.getByRole('listitem').count()).toBeLessThan(60);
  await app.close();
});

test('another league is chosen from the bar, and tags lead to its contests', async () => {
  const app = await installApp();
  const { page } = app;
  await openContestList(app);
  await button(page, 'NBA', true).click();
  await app.shoot('contests-leagues');
  await page.getByRole('radio', { name: '王者荣耀' }).click();
  await button(page, '王者荣耀').waitFor();
  await words(page, '巅峰锦标赛').waitFor();
  await tab(page, '专家进阶').click();
  await words(page, '专家进阶赛').waitFor();
  await words(page, '巅峰锦标赛').waitFor({ state: 'hidden' });
  await tab(page, '玩家自建').click();
  await words(page, '暂无比赛').waitFor();
  await app.shoot('contests-none');
  await app.close();
});

async function pressContest(page: Page, name: string) {
  const title = words(page, new RegExp(`^${name}$`));
  await scrollUntil(title);
  await title.scrollIntoViewIfNeeded();
  await atRest(page);
  await title.click();
}

test('full, outgrown, locked and free contests each open in their own way', async () => {
  const app = await installApp({ user: people.demo, settings: { STAND_INS: 'on' } });
  const { page } = app;
  const EPL = 11;
  await openContestList(app, EPL);

  await pressContest(page, '新手训练营');
  await words(page, '你已经不是新手啦，给萌新一个机会吧！').waitFor();
  await app.shoot('contests-outgrown');

  await openContestList(app);
  await pressContest(page, '新手训练营');
  await button(page, '创建阵容').waitFor();
  await button(page, '返回').click();
  await pressContest(page, '手慢无快抢赛');
  await words(page, '竞赛已满').waitFor();

  await pressContest(page, '球迷会包房');
  const code = page.getByPlaceholder('请输入密码');
  await code.fill('0000');
  await button(page, '进入').click();
  await words(page, '房间密码错误').waitFor();
  await app.shoot('contests-password');
  await code.fill(ROOM_CODE);
  await button(page, '进入').click();
  await button(page, '创建阵容').waitFor();
  await button(page, '返回').click();

  await pressContest(page, '每日免费赛');
  await button(page, /观看广告视频/).click();
  await app.shoot('contests-video');
  await button(page, '看完').click();
  await button(page, '创建阵容').waitFor();

  await button(page, '分享').click();
  await button(page, '微信').click();
  // The stand-in for WeChat shows the shared link.
  await words(page, /contestinfo.*sportsId%3D1"/).waitFor();
  await button(page, '取消').click();
  await app.close();
});

test('without a network the list and a contest offer a retry instead of an empty state', async () => {
  const app = await installApp();
  const { page, context } = app;
  await openContestList(app);
  await context.setOffline(true);
  await tab(page, '专家进阶').click();
  await button(page, '重试').waitFor();
  await app.shoot('contests-offline');
  await context.setOffline(false);
  await button(page, '重试').click();
  await words(page, '专家进阶赛').waitFor();

  // A failed refresh keeps the rows.
  await app.control.stub({ path: '/fantasy/api/v1/contests/*', status: 500, times: 1 });
  await withResponse(page, /v1\/contests/, () => button(page, '刷新').press('Enter'));
  await atRest(page);
  await words(page, '专家进阶赛').waitFor();

  await context.setOffline(true);
  await words(page, '专家进阶赛').click();
  await button(page, '重试').waitFor();
  await app.shoot('contests-info-offline');
  await context.setOffline(false);
  await button(page, '重试').click();
  await button(page, '创建阵容').waitFor();
  await app.close();
});

test('a link leads straight to a contest, and a broken link to a page that can be left', async () => {
  const app = await installApp();
  const { page } = app;
  const [id] = (await app.control.addContests(NBA, 1)).ids;
  await openLink(app, `lobby/contestinfo?id=${id}&sportsId=${NBA}`);
  await button(page, '创建阵容').waitFor();
  await tab(page, '奖励设置').click();
  await words(page, '第 3 名').waitFor();

  const full = await findContest(app, '手慢无快抢赛');
  await openLink(app, `lobby/contestinfo?id=${full.id}&sportsId=${NBA}`);
  await page.getByRole('button', { name: '竞赛已满', disabled: true }).waitFor();

  const locked = await findContest(app, '球迷会包房');
  await openLink(app, `lobby/contestinfo?id=${locked.id}&sportsId=${NBA}`);
  await button(page, '创建阵容').click();
  await page.getByPlaceholder('请输入密码').fill(ROOM_CODE);
  await button(page, '进入').click();
  await words(page, '清除全部').waitFor();

  for (const route of [
    'lobby/contestinfo',
    'lobby/contestlist?sportsId=x',
    'lobby/contestinfo?id=../1',
  ]) {
    await openLink(app, route);
    await button(page, '返回').click();
    await tab(page, '竞赛大厅').waitFor();
  }
  await app.close();
});
