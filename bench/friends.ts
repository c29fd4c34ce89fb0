/*
 * Times how long 2,000 contacts take to appear once the response of the friend search arrives,
 * then scrolls through them. The response is held back, which keeps the request itself out of the
 * measured time.
 */
import { openFriends } from '../e2e/harness/friends';
import type { OpenedApp } from '../e2e/harness/openApp';
import { button } from '../e2e/harness/steps';
import { afterPreloading, holdResponses, inApp, settle, signInQuietly } from './browser/app';
import { hasText, timeUntilChange } from './browser/mainThread';
import { scrollToEnd } from './browser/scroll';
import { type Bench, time } from './report/figures';

async function matchContacts(app: OpenedApp) {
  const { page } = app;
  await signInQuietly(app);
  await openFriends(app);
  await settle(page);
  await button(page, '发现通讯录好友').click();
  await afterPreloading(page);
  // Must be set up before the button sends the request.
  const nextResponse = await holdResponses(page, '**/userRelations/search*');
  await button(page, '2000位联系人').click();
  // The inner await ends before `timeUntilChange` is called, so the wait for the response isn't
  // timed.
  const shown = await timeUntilChange(page, hasText('球友1'), await nextResponse());
  await settle(page);
  return [
    time('matched and shown after the response', shown, 200),
    ...(await scrollToEnd(page, 2000)),
  ];
}

export const benches: Bench[] = [{ name: '2,000 contacts', run: inApp(matchContacts) }];
