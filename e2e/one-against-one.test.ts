import type { UserContestSearchDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { playerOf } from './harness/entries';
import { confirm, confirmCost, fillAtRandom } from './harness/lineups';
import { loseResponse } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { installApp } from './harness/startApp';
import { button, choice, label, launch, openLink, tab, words } from './harness/steps';

// This user has tickets and no entries.
const phone = people.administrator;
const MATCHES = '/fantasy/api/v0/userDefinedContests';

async function chooseSlate(app: OpenedApp) {
  await openLink(app, 'lobby/matchmake?sportsId=1&isHeadToHead=1');
  await choice(app.page, /场比赛/).click();
  await atRest(app.page);
}

async function readEntries({ sandbox }: OpenedApp) {
  const { call } = await playerOf(sandbox.url, phone);
  const path = '/v2/userContests/search?statuses=1,5&expand=user_defined_contest';
  return Object.values((await call<UserContestSearchDto>('GET', path)).userContests ?? {});
}

test('a match is created, waits for an opponent and gets one', async () => {
  const app = await installApp({ user: phone });
  const { page, control } = app;
  await control.setBalance(phone, { tickets: 30 });
  await chooseSlate(app);
  await choice(page, /50点券/).click();
  await words(page, '你的点券额度为30还差20点券').waitFor();
  await app.shoot('match-wagers');
  await choice(page, /10点券/).click();
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await app.shoot('match-lineup');
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await app.shoot('match-created');

  await openLink(app, 'mycontests');
  await tab(page, '竞赛显示').click();
  await words(page, '匹配中').click();
  await words(page, '1/2').waitFor();
  expect(await button(page, '已参赛').isDisabled()).toBe(true);
  await app.shoot('match-pending');

  const [match] = await readEntries(app);
  await control.beginMatch(match.id ?? 0);
  await label(page, '返回').click();
  await launch(app);
  await tab(page, '我的赛事').click();
  await tab(page, '竞赛显示').click();
  await words(page, '1v1 单挑').waitFor();
  expect(await words(page, '匹配中').count()).toBe(0);
  await app.shoot('match-matched');
  await app.close();
});

test('a match whose response is lost is found, with a new lineup and with a saved one', async () => {
  const app = await installApp({ user: phone });
  const { page } = app;
  await chooseSlate(app);
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await loseResponse(page, MATCHES);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  expect(await readEntries(app)).toHaveLength(1);

  await chooseSlate(app);
  await button(page, '已有阵容').click();
  await loseResponse(page, MATCHES);
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await confirmCost(page);
  await words(page, '阵容创建成功!').waitFor();
  await app.shoot('match-reused');
  expect(await readEntries(app)).toHaveLength(2);
  await app.close();
});
