import type { Locator, Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { findContest, openContestList } from './harness/lineups';
import { installApp } from './harness/startApp';
import { button, openLink, tab, words } from './harness/steps';

/**
 * Taps the left half twice. The page itself times the second tap, which a busy machine would
 * otherwise delay beyond a double tap.
 */
async function doubleTap(target: Locator) {
  await target.click({ trial: true });
  await target.evaluate(element => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const tap = () =>
      document
        .elementFromPoint(left + width / 4, top + height / 2)
        ?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    tap();
    return new Promise(resolve => setTimeout(resolve, 150)).then(tap);
  });
}

const filledSlots = (page: Page) => page.getByRole('button', { name: /^替换/ });

test('double taps and Back close one thing, and leave the lineup alone', async () => {
  const app = await installApp({ user: people.demo });
  const { page } = app;
  await openContestList(app);
  await words(page, '巅峰锦标赛').click();
  await button(page, '创建阵容').click();
  await words(page, '清除全部').waitFor();

  await button(page, /挑选/).click();
  await button(page, /^添加/).waitFor();
  await button(page, /的资料$/).click();
  await doubleTap(button(page, /添加该球员/));
  await button(page, '帮助').click();
  expect(await filledSlots(page).count()).toBe(1);

  const rules = page.getByRole('dialog');
  await rules.waitFor();
  await app.pressBack();
  await rules.waitFor({ state: 'detached' });
  expect(await page.getByText('返回将清空已选球员').count()).toBe(0);
  await app.shoot('navigation-builder');

  await button(page, '返回').click();
  await button(page, '确定返回').click();
  await button(page, '创建阵容').waitFor();
  await doubleTap(button(page, '返回'));
  // The list's arrow is still there.
  await button(page, '返回').click();
  await tab(page, '竞赛大厅').waitFor();
  await app.close();
});

test('a link carries no picture or style, and an incomplete one opens an empty page', async () => {
  const app = await installApp();
  const { page } = app;
  const requested: string[] = [];
  page.on('request', request => requested.push(request.url()));

  const { id } = await findContest(app, '巅峰锦标赛');

  await openLink(app, `lobby/contestinfo?id=${id}&tbg=https://foreign.invalid/a.png`);
  await button(page, '创建阵容').waitFor();
  expect(requested.filter(url => url.startsWith('https://foreign.invalid'))).toEqual([]);

  await openLink(app, 'community/webviewcontainer?source=a&style=a');
  await words(page, '加载失败了...').waitFor();

  await openLink(app, 'lobby/multicontestreuselineup?gamesGroupingId=1500010');
  await words(page, '匹配其它竞赛').waitFor();
  await app.shoot('navigation-empty-page');
  expect(await page.getByRole('progressbar').filter({ visible: true }).count()).toBe(0);
  await button(page, '返回').click();
  await tab(page, '竞赛大厅').waitFor();
  await app.close();
});
