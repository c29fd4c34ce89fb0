import type { Page } from 'playwright-core';
import type { ContestDto, LineupPick, UserContestSearchDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { edit, exchange } from './harness/editing';
import { playerOf } from './harness/entries';
import { confirm, fillAtRandom } from './harness/lineups';
import type { OpenedApp } from './harness/openApp';
import { installApp } from './harness/startApp';
import {
  answerSignIn,
  button,
  label,
  launch,
  openLeague,
  openLink,
  restart,
  signIn,
  signOut,
  tab,
  words,
} from './harness/steps';

// This user has tickets and no entries.
const phone = people.administrator;

type Player = Awaited<ReturnType<typeof playerOf>>;

async function start() {
  const app = await installApp({ user: phone });
  const player = await playerOf(app.sandbox.url, phone);
  return { ...app, player };
}

async function openMyContests(app: OpenedApp) {
  await launch(app);
  await tab(app.page, '我的赛事').click();
}

const question = (page: Page, answer: string) =>
  page.getByRole('alert').getByRole('button', { name: answer, exact: true });

/** Enters these contests of one slate with the same lineup, which has an injured player. */
async function enterAll(player: Player, names: string[]) {
  const contests: ContestDto[] = [];
  for (const name of names) contests.push(await player.find(name));
  const picks = await player.draft(contests[0], { injury: 'Out' });
  for (const contest of contests) await player.enter(contest, picks);
  return picks;
}

const idsOf = (picks: Record<string, LineupPick>) =>
  Object.values(picks).map(({ playerUniqueId }) => playerUniqueId);

/** The players of each entry, by the name of its contest. */
async function readLineups({ call }: Player) {
  const { userContests = {}, userLineups = {} } = await call<UserContestSearchDto>(
    'GET',
    '/v2/userContests/search?statuses=1,2,5&pageSize=99&pageNo=1',
  );
  return Object.fromEntries(
    Object.values(userContests).map(({ contest, userLineupId = 0 }) => {
      const places = Object.values(userLineups[userLineupId]?.lineupPositions ?? {});
      return [contest?.name, places.map(({ playerUniqueId = '' }) => playerUniqueId)];
    }),
  );
}

const changed = (before: string[], after: string[]) => after.filter(id => !before.includes(id));

test('a new entry appears in the list without a pull to refresh', async () => {
  const app = await start();
  const { page } = app;
  await openMyContests(app);
  await words(page, '暂无未开始的比赛').waitFor();
  await app.shoot('my-contests-none');

  await tab(page, '竞赛大厅').click();
  await openLeague(page, '篮球', 'NBA');
  await words(page, '巅峰锦标赛').click();
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await button(page, '返回大厅').click();
  await tab(page, '我的赛事').click();
  await words(page, '已加入1场').waitFor();
  await app.close();
});

test('a lineup is changed for one contest, and for all', async () => {
  const app = await start();
  const { page, player } = app;
  const names = ['巅峰锦标赛', '五五开入门赛', '每日免费赛'];
  const old = idsOf(await enterAll(player, names));
  await openMyContests(app);
  await words(page, '已加入3场').waitFor();
  await words(page, '休战').waitFor();
  await app.shoot('my-contests-lineups');

  // Opened from one contest, a lineup can be changed there alone.
  await tab(page, '竞赛显示').click();
  await label(page, '阵容中有伤病球员').waitFor();
  await button(page, '展开').click();
  await app.shoot('my-contests-contests');
  await button(page, '调整阵容').click();
  await edit(page);
  await exchange(page);
  await app.shoot('my-contests-editing');
  await button(page, '保存').click();
  await button(page, '只更新至当前竞赛').click();
  await words(page, '保存成功').waitFor();
  const one = await readLineups(player);
  expect(names.map(name => changed(old, one[name]).length)).toEqual([1, 0, 0]);

  // The list shows the saved lineup as a second one.
  await button(page, '返回').click();
  await tab(page, '阵容显示').click();
  await words(page, '已加入1场').waitFor();
  await words(page, '已加入2场').waitFor();

  // Opened from the list of lineups, it can also replace all other lineups of the slate.
  await button(page, '调整阵容').click();
  await edit(page);
  await exchange(page);
  await button(page, '保存').click();
  await button(page, '覆盖所有阵容').click();
  await button(page, '一键替换').click();
  await words(page, '保存成功').waitFor();
  const all = await readLineups(player);
  expect(all[names[1]]).toEqual(all[names[0]]);
  expect(all[names[2]]).toEqual(all[names[0]]);
  expect(changed(one[names[0]], all[names[0]])).toHaveLength(1);
  await app.close();
});

test('the lineup of a match without an opponent is changed, and changes are dropped only after a confirmation', async () => {
  const app = await start();
  const { page, player } = app;
  const contest = await player.find('巅峰锦标赛');
  await player.call('POST', '/v0/userDefinedContests', {
    gamesGroupingId: contest.gamesGroupingId,
    contestTemplateId: 2,
    lineupPositions: await player.draft(contest),
  });
  await openMyContests(app);
  await button(page, '展开').click();
  await words(page, '匹配中').waitFor();
  await app.shoot('my-contests-pending');
  await button(page, '调整阵容').click();
  await edit(page);
  await exchange(page);

  await button(page, '返回').click();
  await words(page, '确认继续？已修改内容将不做保存。').waitFor();
  await app.shoot('my-contests-unsaved');
  await question(page, '取消').click();
  await button(page, '清除全部').click();
  await question(page, '确定').click();
  await button(page, /挑选/).waitFor();
  expect(await button(page, '保存').isDisabled()).toBe(true);
  await button(page, '取消').click();
  await question(page, '确定').click();

  // Editing again starts from the saved lineup, so leaving needs no confirmation.
  await button(page, '调整阵容', true).click();
  await button(page, /^替换/).waitFor();

  await button(page, '返回').click();
  await words(page, '已加入1场').waitFor();

  await button(page, '调整阵容').click();
  await edit(page);
  await exchange(page);
  await button(page, '保存').click();
  await button(page, '一键覆盖至所有竞赛').click();
  await words(page, '保存成功').waitFor();
  await app.close();
});

test('everything is there again after a restart, and after somebody else was signed in', async () => {
  const app = await start();
  const { page, player } = app;
  await enterAll(player, ['巅峰锦标赛', '五五开入门赛']);
  await openMyContests(app);
  await words(page, '已加入2场').waitFor();
  await restart(page);
  await tab(page, '我的赛事').click();
  await words(page, '已加入2场').waitFor();

  await signOut(page);
  await tab(page, '我的赛事').click();
  await words(page, '暂无赛事信息').waitFor();
  await app.shoot('my-contests-signed-out');
  await label(page, 'acc-btin-login-2').click();
  await answerSignIn(page, people.poor);
  await words(page, '暂无未开始的比赛').waitFor();

  await signOut(page);
  await signIn(page, phone);
  await tab(page, '我的赛事').click();
  await words(page, '已加入2场').waitFor();
  await app.close();
});

test('once a contest has begun, only players whose games have not can be swapped', async () => {
  const app = await start();
  const { page, player, control } = app;
  const name = '专家进阶赛';
  const contest = await player.find(name);
  const picks = await player.draft(contest);
  await player.enter(contest, picks);
  await openMyContests(app);
  await words(page, '已加入1场').waitFor();
  await control.advanceContest(contest.id as number);
  const { sortedUserContestIds: [id] = [] } = await player.call<UserContestSearchDto>(
    'GET',
    '/v2/userContests/search?statuses=2&pageSize=9&pageNo=1',
  );
  await openLink(app, `mycontests/editusercontest?userContestId=${id}&isLateSwapEdit=1`);
  await edit(page);
  await exchange(page);
  expect(await page.getByRole('button', { name: '清除全部' }).count()).toBe(0);
  await app.shoot('my-contests-late-swap');
  await button(page, '保存').click();
  await button(page, '只更新至当前竞赛').click();
  await words(page, '保存成功').waitFor();
  expect(changed(idsOf(picks), (await readLineups(player))[name])).toHaveLength(1);
  await app.close();
});

test('without a connection the entries stay, and failed loads can be retried', async () => {
  const app = await start();
  const { page, context, player } = app;
  await enterAll(player, ['巅峰锦标赛']);
  await launch(app);
  await tab(page, '我的').click();
  await words(page, '赛事管理员').waitFor();
  await context.setOffline(true);
  await tab(page, '我的赛事').click();
  await button(page, '重试').waitFor();
  await app.shoot('my-contests-offline');
  await context.setOffline(false);
  await button(page, '重试').click();
  await words(page, '已加入1场').waitFor();

  await context.setOffline(true);
  await button(page, '刷新').press('Enter');
  await words(page, /网络连接错误/).waitFor();
  await words(page, '已加入1场').waitFor();
  await button(page, '调整阵容').click();
  await button(page, '重试').waitFor();
  await context.setOffline(false);
  await button(page, '重试').click();
  await words(page, '可用工资').waitFor();
  await app.close();
});
