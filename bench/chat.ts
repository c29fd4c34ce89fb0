import { madeUpMessage, messages, openRoom, tapChatLine } from '../e2e/harness/chat';
import type { OpenedApp } from '../e2e/harness/openApp';
import { button, settle } from '../e2e/harness/steps';
import { afterPreloading, inApp } from './browser/app';
import { hasText, timeUntilChange } from './browser/mainThread';
import { type Bench, time } from './report/figures';

const MESSAGES = 2000;
const ROUNDS = 7;

async function receiveInFullRoom({ page }: OpenedApp) {
  const line = await tapChatLine(page);
  await openRoom(page);
  line.deliver(Array.from({ length: MESSAGES }, (_, number) => madeUpMessage(number)));
  await messages(page)
    .filter({ hasText: `第${MESSAGES - 1}条` })
    .waitFor();
  await afterPreloading(page);

  const times: number[] = [];
  for (let number = MESSAGES; number < MESSAGES + ROUNDS; number += 1) {
    await page.waitForTimeout(300);
    const deliver = async () => line.deliver(madeUpMessage(number));
    times.push(await timeUntilChange(page, hasText(`第${number}条`), deliver));
  }
  const mounted = await messages(page).count();
  await button(page, '返回').click();
  await settle(page);
  return [
    time('a new message', times, 50),
    { name: 'rows mounted', value: mounted },
    { name: 'sockets open after leaving', value: line.countSockets(), limit: 0 },
  ];
}

export const benches: Bench[] = [
  { name: 'a room with 2,000 messages', run: inApp(receiveInFullRoom) },
];
