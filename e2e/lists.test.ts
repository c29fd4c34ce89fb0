import { openApp } from './harness/openApp';
import { openLink, passIntro, words } from './harness/steps';

test('a contest list whose first page ends inside the window goes on to its last contest', async () => {
  const app = await openApp({ viewport: { width: 360, height: 880 } });
  const { page } = app;
  await passIntro(page);
  await openLink(app, 'lobby/contestlist?sportsId=1');
  await words(page, '巅峰锦标赛').waitFor();
  // A page has five cards, and nothing has been scrolled.
  await page.getByRole('listitem').filter({ visible: true }).nth(5).waitFor();
  await app.shoot('contest-list-tall');

  await page.mouse.move(180, 700);
  const end = words(page, '没有更多了');
  for (let turns = 0; turns < 300 && !(await end.isVisible()); turns++) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(30);
  }
  await end.waitFor();
  await app.close();
});
