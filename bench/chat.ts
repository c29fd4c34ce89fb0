import { madeUpMessage, messages, openRoom, tapChatLine } from '../e2e/harness/chat';
import { closeEverything } from '../e2e/harness/openApp';
import { middle, openBuiltApp, pause } from './browser/measure';
import { threadTime } from './browser/threadTime';

const MESSAGES = 2000;
const RUNS = 7;

async function receiveInFullRoom(): Promise<string> {
  const { page } = await openBuiltApp();
  const line = await tapChatLine(page);
  await openRoom(page);
  line.deliver(Array.from({ length: MESSAGES }, (_, number) => madeUpMessage(number)));
  // The app fetches its other screens in the background, which would count too.
  const countFetched = () =>
    page.evaluate(() => document.scripts.length + performance.getEntriesByType('resource').length);
  for (let fetched = 0; fetched !== (await countFetched()); await page.waitForTimeout(3000)) {
    fetched = await countFetched();
  }

  const times: number[] = [];
  for (let number = MESSAGES; number < MESSAGES + RUNS; number += 1) {
    const { total } = await threadTime(page, async () => {
      line.deliver(madeUpMessage(number));
      await pause(page);
    });
    times.push(total);
    await messages(page)
      .filter({ hasText: `第${number}条` })
      .waitFor();
  }
  const mounted = await messages(page).count();
  await closeEverything();
  return `${middle(times).toFixed(0)} ms, at most ${Math.max(...times).toFixed(0)}, ${mounted} rows mounted`;
}

export const benches = [
  { name: 'a new message in a room that holds 2,000 (within 50 ms)', run: receiveInFullRoom },
];
