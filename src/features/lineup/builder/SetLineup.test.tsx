import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ContestType, EntryFeeType, SportsIdMap } from '@/foundation/constants';
import type { ContestDto, UserInfoDto } from '@/foundation/records';
import { DOUBLE_TAP_MS, dismissModal, isModalShown, showModal } from '@/platform/navigation';
import { selectErrorInfo, selectMyLineup } from '@/service/selectors';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';

const contest: ContestDto = {
  id: 7,
  sportsId: SportsIdMap.NBA,
  contestType: ContestType.Tournaments,
  name: '巅峰锦标赛',
  salaryCap: 10_000,
  entryFee: 5,
  gamesGroupingId: 3,
  multiEntry: 3,
  userEntryCount: 0,
  lineupTemplate: {
    id: 1,
    lineupPositions: [
      { id: 2, sportsPosition: 'C', positionDescZhCn: '中锋', displayOrder: 2 },
      { id: 1, sportsPosition: 'PG', positionDescZhCn: '控卫', displayOrder: 1 },
    ],
  },
};
const data = ['PG', 'C'].map(position => ({
  playerUniqueId: position,
  gameUniqueId: 'game',
  sportsId: SportsIdMap.NBA,
  position,
  salary: 5_000,
  player: { displayName: `${position}球员` },
}));

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.press(button(name));
const slow = { timeout: 10_000 };

async function openBuilder(services: Services, feeTypes?: EntryFeeType[], user?: UserInfoDto) {
  const entryFeeTypesSet = feeTypes?.map(id => ({ id }));
  const store = await openScreen(
    'Lobby.SetLineup',
    { contest: { ...contest, entryFeeTypesSet } },
    (url, options) => {
      if (/userContests($|\/search)|contests\/7(\?|$)/.test(url)) return services(url, options);
      if (url.includes('signedin/users')) return { body: user };
      return { body: url.includes('playerGames') ? { data } : { access_token: 's' } };
    },
    user && signedIn(user),
  );
  await screen.findByText('清除全部', {}, slow);
  return store;
}

/** Opens a builder for a lineup of one player over the first. */
async function coverBuilder(store: Awaited<ReturnType<typeof openBuilder>>) {
  const lineupTemplate = { id: 2, lineupPositions: [{ id: 9, sportsPosition: 'C' }] };
  const other = { ...contest, lineupTemplate };
  await act(async () => showModal({ screen: 'Lobby.SetLineup', passProps: { contest: other } }));
  await waitFor(() => expect(selectMyLineup(store.getState())).toMatchObject([{ id: 9 }]));
}

test('two builders that are open at once each keep their own lineup', async () => {
  const store = await openBuilder(() => ({ body: contest }));
  await press('随机生成');
  const lineup = selectMyLineup(store.getState());
  expect(lineup).toMatchObject([{ id: 1 }, { id: 2 }]);

  await coverBuilder(store);
  await act(async () => dismissModal());
  await waitFor(() => expect(selectMyLineup(store.getState())).toEqual(lineup));
});

test('a lineup is kept for its user, and never shown to the next', async () => {
  const store = await openBuilder(() => ({ body: contest }), undefined, { id: 1 });
  await press('随机生成');
  const lineup = selectMyLineup(store.getState());
  const changeUser = (id: number) =>
    act(async () =>
      [setUserInfo({}), setAuthTokens(), ...signedIn({ id })].forEach(store.dispatch),
    );
  await changeUser(1);
  expect(selectMyLineup(store.getState())).toEqual(lineup);

  const players = () => selectMyLineup(store.getState()).map(slot => slot.playerUniqueId);
  await changeUser(2);
  expect(players()).toEqual([undefined, undefined]);

  await press('随机生成');
  await coverBuilder(store);
  await changeUser(3);
  await act(async () => dismissModal());
  await waitFor(() => expect(players()).toEqual([undefined, undefined]));
});

const { Coupon, Ticket, GoldCoin } = EntryFeeType;

test.each([
  ['coupons lead to a toast', [Coupon], '参赛券不足, 缺少2', false],
  ['gold coins lead to a toast', [GoldCoin], '金币不足, 缺少3', false],
  ['tickets lead to the recharge screen', [Ticket], '', true],
])('too few %s', async (...row) => {
  const [, feeTypes, text, canRecharge] = row;
  const user = { id: 1, currentPromotionPoint: 3, currentRedeemablePoint: 2, currentPoint: 1 };
  const store = await openBuilder(() => ({ body: contest }), feeTypes, user);
  await press('随机生成');
  await press('确认创建');
  await waitFor(() => {
    expect(selectErrorInfo(store.getState()).text).toBe(text);
    expect(isModalShown('Setting.AddFund')).toBe(canRecharge);
  });
  expect(screen.queryByText(/入场费/)).toBeNull();
});

test('a refusal for too few gold coins opens no recharge screen', async () => {
  const user = { id: 1, currentRedeemablePoint: 5 };
  const refusal = { status: 400, body: { code: 303, message: '金币不足' } };
  const services: Services = (url, { method }) =>
    method === 'POST' ? refusal : { body: url.includes('/search') ? searchReply([]) : contest };
  const store = await openBuilder(services, [GoldCoin], user);
  await press('随机生成');
  await press('确认创建');
  await screen.findByText('5金币', {}, slow);
  await settle(DOUBLE_TAP_MS);
  await press('确认');
  await waitFor(() => expect(selectErrorInfo(store.getState()).text).toBe('金币不足'), slow);
  await waitFor(() => expect(button('确认创建')).toBeEnabled(), slow);
  expect(isModalShown('Setting.AddFund')).toBe(false);
});

const entryOf = (id: number, players: string[], contestId = 7) => ({ id, players, contestId });
type Entry = ReturnType<typeof entryOf>;
const mine = ['PG', 'C'];

const searchReply = (entries: Entry[]) => ({
  sortedUserContestIds: entries.map(({ id }) => id),
  userContests: Object.fromEntries(
    entries.map(({ id, contestId }) => [
      id,
      { id, userLineupId: id, contest: { id: contestId, status: 1 } },
    ]),
  ),
  userLineups: Object.fromEntries(
    entries.map(({ id, players: [first, second] }) => [
      id,
      { lineupPositions: { 1: { playerUniqueId: first }, 2: { playerUniqueId: second } } },
    ]),
  ),
});

/**
 * Confirms an entry whose response is lost. The server's entries change from before to after;
 * without `before` they can't be read.
 */
async function loseEntry(before: Entry[] | undefined, after: Entry[], statusAfter = 200) {
  const posts = jest.fn();
  const store = await openBuilder((url, { method }) => {
    if (method === 'POST') return void posts();
    const isAfter = posts.mock.calls.length > 0;
    if (!url.includes('/search')) return { body: contest };
    if (isAfter) return { status: statusAfter, body: searchReply(after) };
    return before ? { body: searchReply(before) } : { status: 404 };
  });
  await act(async () => void store.dispatch(setAuthTokens({ authToken: 't', refreshToken: 'r' })));
  await press('随机生成');
  await press('确认创建');
  const ok = await screen.findByRole('button', { name: '确认' }, slow);
  await settle(DOUBLE_TAP_MS);
  fireEvent.press(ok);
  fireEvent.press(ok);
  await waitFor(() => expect(posts).toHaveBeenCalled(), slow);
  return { posts, toast: () => selectErrorInfo(store.getState()) };
}

test('an entry whose response was lost is found on the server, paid once and shown as a success', async () => {
  const { posts, toast } = await loseEntry(
    [entryOf(1, mine)],
    [entryOf(1, mine), entryOf(2, mine)],
  );
  expect(await screen.findByText('阵容创建成功!', {}, slow)).toBeOnTheScreen();
  expect(button('匹配其它竞赛')).toBeOnTheScreen();
  expect(toast().visible).toBe(false);
  expect(posts).toHaveBeenCalledTimes(1);
});

test.each<[string, Entry[] | undefined, Entry[], string]>([
  ["another device's lineup", [], [entryOf(1, ['PG', 'other'])], '网络连接错误'],
  ['an earlier entry with the same picks', [entryOf(1, mine)], [entryOf(1, mine)], '网络连接错误'],
  ['the same picks in another contest', [], [entryOf(1, mine, 8)], '网络连接错误'],
  ['one that may be earlier', undefined, [entryOf(1, mine)], '无法确认是否参赛成功'],
])('%s is not mistaken for the lost entry', async (_, before, after, text) => {
  const { toast } = await loseEntry(before, after);
  await waitFor(() => expect(button('确认创建')).toBeEnabled(), slow);
  expect(screen.queryByText('阵容创建成功!')).toBeNull();
  expect(toast()).toMatchObject({ visible: true, text: expect.stringContaining(text) });
});

test('a refusal while searching for a lost entry shows a toast and unlocks the screen', async () => {
  const { toast } = await loseEntry([], [], 404);
  await waitFor(() => expect(button('确认创建')).toBeEnabled(), slow);
  expect(toast()).toMatchObject({ visible: true, text: '请稍后再试' });
});

test("a refused entry refetches the contest once, and the contest's screen shows that it is full", async () => {
  const open = { ...contest, status: 1, startTime: '2030-01-02T10:00:00Z' };
  let isRefused = false;
  const refetch = jest.fn(() => ({ body: { ...open, status: 5 } }));
  const store = await openScreen('Lobby.ContestInfo', { id: 7 }, (url, { method }) => {
    if (url.endsWith('/userContests') && method === 'POST') {
      isRefused = true;
      return { status: 400, body: { message: '人数已满' } };
    }
    if (/contests\/7\?/.test(url)) return isRefused ? refetch() : { body: open };
    return { body: url.includes('playerGames') ? { data } : { access_token: 's' } };
  });
  await act(async () => void store.dispatch(setAuthTokens({ authToken: 't', refreshToken: 'r' })));
  await settle(DOUBLE_TAP_MS);
  fireEvent.press(await screen.findByRole('button', { name: '创建阵容' }, slow));
  await screen.findByText('清除全部', {}, slow);
  await press('随机生成');
  await press('确认创建');
  const ok = await screen.findByRole('button', { name: '确认' }, slow);
  await settle(DOUBLE_TAP_MS);
  fireEvent.press(ok);
  await screen.findByText('竞赛已满', { includeHiddenElements: true }, slow);
  expect(refetch).toHaveBeenCalledTimes(1);
});
