import type { Page } from 'playwright-core';
import { type Control, controlOf } from '../sandbox/controlClient';
import { ROOM_CODE } from '../sandbox/data/contests';
import { playerOf } from './harness/entries';
import { type OpenedApp, openApp } from './harness/openApp';
import {
  button,
  openLink,
  passIntro,
  settle,
  signIn,
  tab,
  withoutDailyReward,
  words,
} from './harness/steps';

const NBA = 1;
const phones = {
  small: { width: 320, height: 568 },
  usual: { width: 375, height: 667 },
  large: { width: 430, height: 932 },
};

async function openList(app: OpenedApp, sportsId = NBA) {
  await openLink(app, `lobby/contestlist?sportsId=${sportsId}`);
  await words(app.page, '巅峰锦标赛').waitFor();
  await settle(app.page);
}

async function start(options?: Parameters<typeof openApp>[0]) {
  const app = await openApp(options);
  await passIntro(app.page);
  return { ...app, control: controlOf(app.sandbox.url) };
}

/** Scrolls the list that is in view. */
async function scrollDown(page: Page, until: () => Promise<boolean>) {
  const { width, height } = page.viewportSize() ?? phones.usual;
  await page.mouse.move(width / 2, height * 0.8);
  for (let turns = 0; !(await until()); turns++) {
    if (turns === 300) throw new Error('The list never came to what it was scrolled for.');
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(30);
  }
}

const prizes = async (page: Page) =>
  (await page.getByText(/^加场 \d+$/).allTextContents()).map(name => Number(name.slice(3)));

test.each([
  ['small', '篮球', 'NBA'],
  ['usual', '足球', '英超'],
  ['large', '电竞', 'LOL'],
] as const)('on a %s phone from the lobby to a contest of %s', async (phone, group, league) => {
  const app = await start({ viewport: phones[phone] });
  const { page } = app;
  await button(page, group, true).click();
  await settle(page);
  await button(page, league).click();
  await words(page, '巅峰锦标赛').waitFor();
  await settle(page);
  await app.shoot(`contests-list-${phone}`);

  await words(page, '巅峰锦标赛').click();
  await tab(page, '真实比赛').waitFor();
  await words(page, '北京时间').waitFor();
  await app.shoot(`contests-info-${phone}`);
  await tab(page, '奖励设置').click();
  await words(page, '第 11 名').waitFor();
  await tab(page, '参赛者').click();
  await settle(page);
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
  const app = await start();
  const { page } = app;
  await app.control.addContests(NBA, 200);
  await openList(app);

  await button(page, '筛选').click();
  await page.getByRole('radio', { name: '大于20' }).click();
  await page.getByRole('radio', { name: '入场费' }).click();
  await page.getByRole('radio', { name: '由高到低' }).click();
  await app.shoot('contests-filter');
  await button(page, '确定').click();
  // Equal fees turn round as well: the last one opened comes first.
  await words(page, '加场 200').waitFor();
  expect((await prizes(page)).slice(0, 4)).toEqual([200, 150, 100, 50]);

  await button(page, '筛选').click();
  await button(page, '重置').click();
  await button(page, '确定').click();
  await words(page, '巅峰锦标赛').waitFor();
  await scrollDown(page, async () => (await prizes(page)).includes(200));
  await scrollDown(page, () => words(page, '没有更多了').isVisible());
  await app.shoot('contests-end');
  // Only what is near the window is there.
  expect(await page.getByRole('listitem').count()).toBeLessThan(60);
  await app.close();
});

test('another league is chosen from the bar, and tags lead to its contests', async () => {
  const app = await start();
  const { page } = app;
  await openList(app);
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

const find = async (page: Page, name: string) => {
  await scrollDown(page, async () => (await page.getByText(name, { exact: true }).count()) > 0);
  await words(page, name).scrollIntoViewIfNeeded();
  await settle(page);
  return words(page, name);
};

test('full, outgrown, locked and free contests each open in their own way', async () => {
  const app = await start({ settings: { STAND_INS: 'on' } });
  const { page } = app;
  await withoutDailyReward(app);
  await signIn(page);
  const EPL = 11;
  await openList(app, EPL);

  await (await find(page, '新手训练营')).click();
  await words(page, '你已经不是新手啦，给萌新一个机会吧！').waitFor();
  await app.shoot('contests-outgrown');

  await openList(app);
  await (await find(page, '新手训练营')).click();
  await button(page, '创建阵容').waitFor();
  await settle(page);
  await button(page, '返回').click();
  await (await find(page, '手慢无快抢赛')).click();
  await words(page, '竞赛已满').waitFor();

  await (await find(page, '球迷会包房')).click();
  const code = page.getByPlaceholder('请输入密码');
  await code.fill('0000');
  await button(page, '进入').click();
  await words(page, '房间密码错误').waitFor();
  await app.shoot('contests-password');
  await code.fill(ROOM_CODE);
  await button(page, '进入').click();
  await button(page, '创建阵容').waitFor();
  await settle(page);
  await button(page, '返回').click();

  await (await find(page, '每日免费赛')).click();
  await button(page, /观看广告视频/).click();
  await app.shoot('contests-video');
  await button(page, '看完').click();
  await button(page, '创建阵容').waitFor();

  await button(page, '分享').click();
  await button(page, '微信').click();
  // The stand-in shows what friends are sent.
  await words(page, /contestinfo.*sportsId%3D1"/).waitFor();
  await button(page, '取消').click();
  await app.close();
});

const contestsPath = '/fantasy/api/v1/contests/*';

async function failNext(control: Control, path: string) {
  await control.stub({ path, status: 500, times: 1 });
}

test('without a network nothing is called empty, and everything can be tried again', async () => {
  const app = await start();
  const { page, context } = app;
  await openList(app);
  await context.setOffline(true);
  await tab(page, '专家进阶').click();
  await button(page, '重试').waitFor();
  await app.shoot('contests-offline');
  await context.setOffline(false);
  await button(page, '重试').click();
  await words(page, '专家进阶赛').waitFor();

  // A failed refresh keeps what is there.
  await failNext(app.control, contestsPath);
  await button(page, '刷新').press('Enter');
  await settle(page);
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

test('a link leads straight to a contest, and one to nothing can be left', async () => {
  const app = await start();
  const { page } = app;
  const [id] = (await app.control.addContests(NBA, 1)).ids;
  await openLink(app, `lobby/contestinfo?id=${id}&sportsId=${NBA}`);
  await button(page, '创建阵容').waitFor();
  await tab(page, '奖励设置').click();
  await words(page, '第 3 名').waitFor();

  const { find: findContest } = await playerOf(app.sandbox.url);
  const full = await findContest('手慢无快抢赛');
  await openLink(app, `lobby/contestinfo?id=${full.id}&sportsId=${NBA}`);
  await page.getByRole('button', { name: '竞赛已满', disabled: true }).waitFor();

  const locked = await findContest('球迷会包房');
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
    await settle(page);
    await button(page, '返回').click();
    await tab(page, '竞赛大厅').waitFor();
  }
  await app.close();
});
