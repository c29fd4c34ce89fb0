import { openContestList } from './harness/lineups';
import { installApp } from './harness/startApp';
import { listEnd, rows } from './harness/steps';
import { scrollUntil } from './harness/waiting';

test('a contest list whose first page ends inside the window keeps paging to its last contest', async () => {
  const app = await installApp({ viewport: { width: 360, height: 880 } });
  const { page } = app;
  await openContestList(app);
  // A page has five cards, and nothing has been scrolled.
  await rows(page).nth(5).waitFor();
  await app.shoot('contest-list-tall');

  await scrollUntil(listEnd(page), 2000);
  await app.close();
});
