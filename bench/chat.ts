/*
 * Times a chat room that receives 2,000 messages at once and then seven more one by one. The
 * tapped chat line delivers the messages, and the clock stops when the text of the newest one
 * shows. At the end the room is left, to see whether a socket stays open.
 */
import { madeUpMessage, messages, openRoom, tapChatLine } from '../e2e/harness/chat';
import type { OpenedApp } from '../e2e/harness/openApp';
import { button } from '../e2e/harness/steps';
import { afterPreloading, inApp, settle } from './browser/app';
import { hasText, timeUntilChange } from './browser/mainThread';
import { type Bench, time } from './report/figures';

const MESSAGES = 2000;
const ROUNDS = 7;

async function receiveInFullRoom({ page }: OpenedApp) {
  const line = await tapChatLine(page);
  await openRoom(page);
  await settle(page);
  await afterPreloading(page);
  const history = Array.from({ length: MESSAGES }, (_, number) => madeUpMessage(number));
  // The history has the numbers 0 to 1999, so its last text is 第1999条.
  const newest = hasText(`第${MESSAGES - 1}条`);
  const opening = await timeUntilChange(page, newest, async () => line.deliver(history));
  await settle(page);

  const times: number[] = [];
  // Goes on with the numbers 2000 to 2006, so no awaited text is on the screen beforehand.
  for (let number = MESSAGES; number < MESSAGES + ROUNDS; number += 1) {
    await page.waitForTimeout(300);
    const deliver = async () => line.deliver(madeUpMessage(number));
    times.push(await timeUntilChange(page, hasText(`第${number}条`), deliver));
  }
  // Must be counted while the room is still open.
  const mounted = await messages(page).count();
  await button(page, '返回').click();
  await settle(page);
  return [
    time('showing the history', opening, 150),
    time('a new message', times, 50),
    time('the slowest new message', Math.max(...times), 50),
    { name: 'rows mounted', value: mounted },
    { name: 'sockets open after leaving', value: line.countSockets(), limit: 0 },
  ];
}

export const benches: Bench[] = [
  { name: 'a room with 2,000 messages', run: inApp(receiveInFullRoom) },
];
