import type { ContestDto } from '@/foundation/records';
import { type Loose, openServices, type Services, type User } from './testing/client';

let services: Services;
let user: User;
let friend: User;
let friendId: number;

beforeEach(async () => {
  services = await openServices();
  [user, friend] = [await services.signUp('13612345678'), await services.signUp('13712345678')];
  friendId = (await friend.info()).id as number;
});
afterEach(() => services.close());

const FORUM = '/community/api/forum/entries';
const PIXEL =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

const slate = async () => {
  const [contest] = await user.contests(1);
  return user.contest(contest.id as number);
};

test('a post keeps text and pictures, never scripts, and replies notify their authors', async () => {
  const zssRichText = `<p>第一段 &amp; &lt;b&gt;</p><script>alert(1)</script><img src="${PIXEL}" onerror="x()"><p>第二段</p>`;
  const written = await user.call('POST', FORUM, {
    title: '我的阵容',
    tagIds: [9],
    body: { content: [{ zssRichText }] },
  });
  expect(written.status).toBe(200);
  const path = `${FORUM}/${written.body.uniqueId}`;
  const { body: post } = await services.asService('GET', path);
  expect(post.body.content).toMatchObject([
    { text: '第一段 & <b>' },
    { imageRef: { width: 1, height: 1 } },
    { text: '第二段' },
  ]);
  const picture = await fetch(post.body.content[1].imageRef.url);
  expect(picture.headers.get('content-type')).toBe('image/png');

  const comment = await friend.call('POST', `${path}/comments`, { content: [{ text: '不错' }] });
  await user.call('POST', `${path}/comments`, {
    content: [{ text: '谢谢' }],
    parentCommentUniqueId: comment.body.uniqueId,
  });
  for (const person of [user, friend]) {
    const messages = await person.call('GET', '/message/api/messages/search?pageNo=1&pageSize=12');
    expect(messages.body).toHaveLength(1);
  }
  expect((await user.call('POST', `${path}/hide`, { hidden: true })).status).toBe(403);
  const administrator = await services.signIn('13800138002');
  expect((await administrator.call('POST', `${path}/hide`, { hidden: true })).status).toBe(200);
  expect((await services.asService('GET', path)).status).toBe(404);
});

test('mutual requests make friends, and a private room is visible only to those invited', async () => {
  const ask = (from: User, targetUserId: number) =>
    from.call('POST', '/uc/api/friendRequests', { targetUserId });
  await ask(user, friendId);
  await ask(friend, (await user.info()).id as number);
  expect((await friend.call('GET', '/uc/api/friends')).body.list).toHaveLength(1);

  const contest = await slate();
  const room = await user.call('POST', '/fantasy/api/v0/contests', {
    gamesGroupingId: contest.gamesGroupingId,
    entryFee: 10,
    maxParticipant: 2,
    rewardType: 1,
    prizePayoutDto: { allocation: '100', prizePayoutType: 1 },
    invitedUserIds: [friendId],
    lineupPositions: await services.draft(contest),
  });
  expect(room.status).toBe(200);
  expect((await user.info()).currentPoint).toBe(90);
  const rooms = async (person: User): Promise<ContestDto[]> =>
    (await person.call('GET', '/fantasy/api/v0/contests/customize/joinable?customizeType=3')).body
      .contests;
  expect(await rooms(friend)).toHaveLength(1);
  const stranger = await services.signUp('13812345678');
  expect(await rooms(stranger)).toHaveLength(0);
  const picks = await services.draft(contest);
  expect((await stranger.enter(room.body.id, picks)).status).toBe(400);
  expect((await friend.enter(room.body.id, picks)).status).toBe(200);
});

test('two users with the same stake are matched, and the better lineup takes the prize', async () => {
  const contest = await slate();
  const stake = async (person: User, skip: number) =>
    person.call('POST', '/fantasy/api/v0/userDefinedContests', {
      gamesGroupingId: contest.gamesGroupingId,
      contestTemplateId: 2,
      lineupPositions: await services.draft(contest, skip),
    });
  const entries = (person: User) =>
    person.call('GET', '/fantasy/api/v2/userContests/search?statuses=1,5,2,3');
  await stake(user, 0);
  expect(Object.values<Loose>((await entries(user)).body.userContests)).toHaveLength(1);
  await stake(friend, 3);
  const [entry] = Object.values<Loose>((await entries(friend)).body.userContests);
  for (let step = 0; step < 3; step++) await services.control.advanceContest(entry.contestId);
  const coins = await Promise.all(
    [user, friend].map(async person => (await person.info()).currentRedeemablePoint),
  );
  expect(coins.sort()).toEqual([0, 18]);
});

test('a published file returns 304 until it changes', async () => {
  const get = (etag = '') =>
    fetch(`${services.url}/appconfig/base.json`, { headers: { 'if-none-match': etag } });
  const etag = (await get()).headers.get('etag') as string;
  expect((await get(etag)).status).toBe(304);
  await services.control.changeConfig({ general: { changed: true } });
  const changed = await get(etag);
  expect(changed.status).toBe(200);
  expect((await changed.json()).general.changed).toBe(true);
});
