import type { ContestDto, CustomContestListDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import { chooseSlate, openFriends, search } from './harness/friends';
import { confirm, confirmCost, fillAtRandom, readBooks } from './harness/lineups';
import { loseResponse } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { installApp, startSecondPhone } from './harness/startApp';
import { button, choice, label, openLink, tab, words } from './harness/steps';

// Both users have tickets, but no friends and no entries.
const creator = people.administrator;
const friend = people.networker;

async function readRooms({ sandbox }: OpenedApp, customizeType: number) {
  const { call } = await playerOf(sandbox.url, creator);
  const path = `/v0/contests/customize/joinable?customizeType=${customizeType}`;
  const { contests = [] } = await call<CustomContestListDto>('GET', path);
  return contests.filter(({ createdByUser }) => createdByUser?.nick === '赛事管理员');
}

test('two users become friends and meet in a private contest, for which each pays once', async () => {
  const app = await installApp({ user: creator });
  const { page } = app;
  await openFriends(app);
  await search(page, '社交达人');
  await button(page, '加为好友').click();
  await words(page, '已发送，等待验证').waitFor();

  const other = await startSecondPhone(app, friend);
  await tab(other, '社区').click();
  await button(other, '我的好友').click();
  await button(other, /好友请求\s*1/).click();
  await button(other, '通过请求').click();
  await words(other, '已添加').waitFor();
  await label(other, '返回').click();
  await button(other, '好友请求', true).waitFor();
  await label(other, '返回').click();

  await openLink(app, 'community');
  await button(page, '好友赛事').click();
  await words(page, '还没有人邀请你，').waitFor();
  await button(page, '创建竞赛').click();
  await button(page, '向好友发出邀请').click();
  await page.getByRole('checkbox', { name: '社交达人' }).click();
  await button(page, '确定').click();
  await chooseSlate(page);
  expect(await choice(page, '前3名有奖', true).isDisabled()).toBe(true);
  await choice(page, '10点券', true).click();
  await choice(page, '前50%均分', true).click();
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
  await button(page, '前往好友赛事').click();
  await words(page, '1条来自朋友的邀请').waitFor();

  await button(other, '好友赛事').click();
  await button(other, /赛事管理员.*邀请你参加/).click();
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
});

test('public contests whose responses are lost are found, with a new and a saved lineup', async () => {
  const app = await installApp({ user: creator });
  const { page } = app;

  const begin = async () => {
    await openLink(app, 'community/createcustomcontest?initialType=1&backToLobbyOnComplete=1');
    await words(page, '最低人数').waitFor();
  };

  await begin();
  await chooseSlate(page);
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await loseResponse(page, '/v0/contests');
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await words(page, '第1名18金币').waitFor();

  await begin();
  const track = await page.getByRole('slider').boundingBox();
  await page.getByRole('slider').click({ position: { x: (track?.width ?? 0) - 1, y: 20 } });
  await chooseSlate(page);
  await choice(page, '前3名有奖', true).click();
  await choice(page, /点券奖励/).click();
  await button(page, '已有阵容').click();
  await loseResponse(page, '/v0/contests');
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
});

test('with too few tickets no contest is created', async () => {
  const app = await installApp({ user: creator });
  const { page } = app;
  await app.control.setBalance(creator, { tickets: 30, coupons: 0 });
  await openLink(app, 'community/createcustomcontest?initialType=1');
  await words(page, '最低人数').waitFor();
  await chooseSlate(page);
  await choice(page, '50点券', true).click();
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await words(page, /充值|不足/).waitFor();
  await app.shoot('friends-too-few');
  expect(await readRooms(app, 2)).toEqual([]);
  await app.close();
});

test('a friend is removed on their profile, requests are cleared, and contacts are invited', async () => {
  const app = await installApp({ user: people.demo });
  const { page } = app;
  await openFriends(app);
  const nick = '投篮🏀不许打手';
  await button(page, nick).click();
  await button(page, '更多').click();
  await button(page, '删除').click();
  await button(page, '确定').click();
  await words(page, '已删除').waitFor();
  await label(page, '返回').click();
  await words(page, nick).waitFor({ state: 'hidden' });

  await button(page, /好友请求\s*3/).click();
  await button(page, '清空').click();
  await button(page, '确定').click();
  await words(page, '没有好友请求').waitFor();
  await label(page, '返回').click();

  await button(page, '发现通讯录好友').click();
  await button(page, '允许', true).click();
  await words(page, '超级玩家阿泽').waitFor();
  await button(page, '邀请有奖').click();
  await words(page, /一起玩吧！http.*\?inviteCode=\w+/).waitFor();
  await app.close();
});
