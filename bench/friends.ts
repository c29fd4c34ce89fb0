import { openFriends } from '../e2e/harness/friends';
import { closeEverything } from '../e2e/harness/openApp';
import { button, signIn, withoutDailyReward } from '../e2e/harness/steps';
import { openBuiltApp, scroll } from './browser/measure';

async function matchContacts(): Promise<string> {
  const app = await openBuiltApp();
  const { page } = app;
  await withoutDailyReward(app);
  await signIn(page);
  await openFriends(app);
  // The other screens' code is fetched in the first seconds after a start.
  await page.waitForTimeout(10_000);
  await button(page, '发现通讯录好友').click();
  await button(page, '2000位联系人').waitFor();
  const shown = page.evaluate(async () => {
    let repliedAt = 0;
    new PerformanceObserver(loads => {
      const reply = loads.getEntries().find(({ name }) => name.includes('/userRelations/search'));
      if (reply) repliedAt = reply.startTime + reply.duration;
    }).observe({ type: 'resource' });
    while (!document.body.textContent?.includes('球友1')) await new Promise(requestAnimationFrame);
    await new Promise(resolve => setTimeout(resolve));
    return performance.now() - repliedAt;
  });
  await button(page, '2000位联系人').click();
  const ms = Math.round(await shown);
  const longest = await scroll(page, 160);
  const mounted = await page.getByText('邀请有奖').count();
  await app.close();
  await closeEverything();
  return `shown ${ms} ms after the reply, longest task ${longest || 'below 50'} ms, ${mounted} rows mounted`;
}

export const benches = [
  { name: '2,000 contacts (shown within 200 ms, scroll within 50 ms)', run: matchContacts },
];
