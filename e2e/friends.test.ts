import type { Page } from 'playwright-core';
import type { ContestDto, CustomContestListDto } from '@/foundation/records';
import { controlOf } from '../sandbox/controlClient';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import { choice, chooseSlate, goOn, openFriends, search } from './harness/friends';
import { confirm, confirmCost, fillAtRandom, openSignedIn, readBooks } from './harness/lineups';
import type { OpenedApp } from './harness/openApp';
import { button, label, openLink, passIntro, settle, signIn, tab, words } from './harness/steps';

// Both have money, and neither friends nor entries.
const creator = people.administrator;
const friend = people.networker;

async function openSecondPhone({ context, url }: OpenedApp, phone: string) {
  const other = await context.browser()?.newContext({ viewport: { width: 375, height: 667 } });
  if (!other) throw new Error('The browser has gone');
  const page = await other.newPage();
  await page.goto(url);
  await passIntro(page);
  await signIn(page, phone);
  return page;
}

async function readRooms({ sandbox }: OpenedApp, customizeType: number) {
  const { call } = await playerOf(sandbox.url, creator);
  const path = `/v0/contests/customize/joinable?customizeType=${customizeType}`;
  const { contests = [] } = await call<CustomContestListDto>('GET', path);
  return contests.filter(({ createdByUser }) => createdByUser?.nick === '赛事管理员');
}

async function back(page: Page) {
  await label(page, '返回').click();
  await settle(page);
}

test('two users become friends and meet in a private contest, for which each pays once', async () => {
  const app = await openSignedIn(creator);
  const { page } = app;
  await openFriends(app);
  await search(page, '社交达人');
  await button(page, '加为好友').click();
  await words(page, '已发送，等待验证').waitFor();

  const other = await openSecondPhone(app, friend);
  await tab(other, '社区').click();
  await goOn(other, '我的好友');
  await goOn(other, /好友请求\s*1/);
  await button(other, '通过请求').click();
  await words(other, '已添加').waitFor();
  await back(other);
  await button(other, '好友请求', true).waitFor();
  await back(other);

  await openLink(app, 'community');
  await goOn(page, '好友赛事');
  await words(page, '还没有人邀请你，').waitFor();
  await goOn(page, '创建竞赛');
  await goOn(page, '向好友发出邀请');
  await page.getByRole('checkbox', { name: '社交达人' }).click();
  await goOn(page, '确定');
  await settle(page);
  await chooseSlate(page);
  expect(await choice(page, '前3名有奖').isDisabled()).toBe(true);
  await choice(page, '10点券').click();
  await choice(page, '前50%均分').click();
  await words(page, '总奖池 19').waitFor();
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await words(page, '入场费').waitFor();
  await app.shoot('friends-cost');
  await button(page, '确认', true).dblclick();
  await words(page, '阵容创建成功!').waitFor();
  await words(page, '前1名均分奖池').waitFor();
  await app.shoot('friends-created');
  await settle(page);
  await button(page, '前往好友赛事').click();
  await words(page, '1条来自朋友的邀请').waitFor();

  await goOn(other, '好友赛事');
  await goOn(other, /赛事管理员.*邀请你参加/);
  await button(other, '创建阵容').click();
  await fillAtRandom(other);
  await confirm(other);
  await words(other, '阵容创建成功!').waitFor();

  const rooms = await readRooms(app, 3);
  expect(rooms).toMatchObject([{ entryFee: 10, totalPrize: 19, curParticipant: 2 }]);
  for (const phone of [creator, friend]) {
    expect(await readBooks(app, rooms[0], phone)).toMatchObject({ paid: 10, entries: 1 });
  }
  await other.context().close();
  await app.close();
}, 180_000);

test('public contests whose responses are lost are found, with a new and a saved lineup', async () => {
  const app = await openSignedIn(creator);
  const { page } = app;
  const loseResponse = () =>
    page.route('**/v0/contests', route => route.fetch().then(() => route.abort()), { times: 1 });
  const begin = async () => {
    await openLink(app, 'community/createcustomcontest?initialType=1&backToLobbyOnComplete=1');
    await words(page, '最低人数').waitFor();
    await settle(page);
  };

  await begin();
  await chooseSlate(page);
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await loseResponse();
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await words(page, '第1名18金币').waitFor();

  await begin();
  const track = await page.getByRole('slider').boundingBox();
  await page.getByRole('slider').click({ position: { x: (track?.width ?? 0) - 1, y: 20 } });
  await chooseSlate(page);
  await choice(page, '前3名有奖').click();
  await choice(page, /点券奖励/).click();
  await button(page, '已有阵容').click();
  await loseResponse();
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await confirmCost(page);
  await words(page, '阵容创建成功!').waitFor();
  await words(page, '最高45点券：前3名有奖').waitFor();
  await app.shoot('friends-reused');

  const rooms = await readRooms(app, 2);
  const sizeOf = ({ maxParticipant }: ContestDto) => maxParticipant;
  expect(rooms.map(sizeOf).sort()).toEqual([10, 50]);
  expect(await readBooks(app, rooms[0], creator)).toMatchObject({ paid: 4 });
  await app.close();
}, 120_000);

test('with too few tickets no contest is created', async () => {
  const app = await openSignedIn(creator);
  const { page } = app;
  await controlOf(app.sandbox.url).setBalance(creator, { tickets: 30, coupons: 0 });
  await openLink(app, 'community/createcustomcontest?initialType=1');
  await words(page, '最低人数').waitFor();
  await settle(page);
  await chooseSlate(page);
  await choice(page, '50点券').click();
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await words(page, /充值|不足/).waitFor();
  await app.shoot('friends-too-few');
  expect(await readRooms(app, 2)).toEqual([]);
  await app.close();
});

test('the list follows the profile, requests are cleared, and contacts are invited', async () => {
  const app = await openSignedIn();
  const { page } = app;
  await openFriends(app);
  const nick = '投篮🏀不许打手';
  await goOn(page, nick);
  await goOn(page, '更多');
  await button(page, '删除').click();
  await button(page, '确定').click();
  await words(page, '已删除').waitFor();
  await back(page);
  await words(page, nick).waitFor({ state: 'hidden' });

  await goOn(page, /好友请求\s*3/);
  await button(page, '清空').click();
  await button(page, '确定').click();
  await words(page, '没有好友请求').waitFor();
  await back(page);

  await button(page, '发现通讯录好友').click();
  await button(page, '允许', true).click();
  await words(page, '超级玩家阿泽').waitFor();
  await button(page, '邀请有奖').click();
  await words(page, /一起玩吧！http.*\?inviteCode=\w+/).waitFor();
  await app.close();
});
