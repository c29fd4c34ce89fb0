import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import type { ContestDto, UserContestDto } from '@/foundation/records';
import { selectMyLineup } from '@/service/selectors';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';

const slow = { timeout: 10_000 };

const row = (id: number, userId: number, nick: string) => ({
  id,
  userId,
  ranking: id,
  user: { id: userId, nick },
});

const anEntry = (contest: ContestDto, draftEnabled = false): UserContestDto => ({
  ...row(1, 7, '本人'),
  sportsId: 1,
  opponents: [row(1, 7, '本人'), row(2, 7, '本人二队'), row(3, 9, '对手')],
  lineupPositions: {
    1: {
      sportsId: 1,
      sportsPosition: 'PG',
      playerGame: { data: { sportsId: 1, playerUniqueId: 'p', draftEnabled } },
    },
  },
  contest: { sportsId: 1, maxParticipant: 3, status: ContestStatus.Live, ...contest },
});

async function open(entry: UserContestDto, others: Services = () => undefined) {
  const services: Services = (url, options) =>
    url.includes('userContests/1?') ? { body: entry } : others(url, options);
  const store = await openScreen(
    'MyContests.LiveContest',
    { id: 1 },
    services,
    signedIn({ id: 7 }),
  );
  await screen.findByRole('tab', { name: '我的阵容' }, slow);
  return store;
}

/** A dialog ignores touches just after it has opened. */
async function pressInDialog(text: string) {
  await screen.findByText(text, {}, slow);
  await settle(600);
  fireEvent.press(screen.getByText(text));
}

test.each([
  ['调整阵容', { lateSwap: true }, true],
  ['分享', { lateSwap: true }, false],
  ['分享', {}, true],
  ['分享', { lateSwap: true, status: ContestStatus.Canceled }, true],
])(
  'the footer offers %s for %j with a player who can be swapped: %s',
  async (name, contest, draftEnabled) => {
    const store = await open(anEntry(contest, draftEnabled));
    expect(screen.getByRole('button', { name })).toBeOnTheScreen();
    // A builder in another tab may be using it.
    expect(selectMyLineup(store.getState())).toEqual([]);
  },
);

test('a comparison that fails to load shows a toast, and the next tap retries', async () => {
  const responses = [{ status: 500 }, { body: {} }, { body: anEntry({}) }];
  await open(anEntry({}), url => (url.includes('userContests/') ? responses.shift() : undefined));
  fireEvent.press(screen.getByRole('tab', { name: '排行榜' }));

  fireEvent.press(await screen.findByText('对手', {}, slow));
  await screen.findByText('系统繁忙，请稍后再试', {}, slow);
  fireEvent.press(screen.getByText('对手'));
  await screen.findByText('请求失败，请重试', {}, slow);
  expect(screen.queryByText('关闭')).toBeNull();

  // Another entry of the same user is an opponent too.
  fireEvent.press(screen.getByText('本人二队'));
  await pressInDialog('关闭');
  expect(screen.queryByText('关闭')).toBeNull();
});

test.each([
  [ContestStatus.Live, 0],
  [ContestStatus.Completed, 1],
])('a celebrity room of status %d has %d prize tables', async (status, tables) => {
  const prizePayouts = [{ rank: 1, amount: 45 }];
  await open(anEntry({ status, contestType: 8, prizePayouts, celebrityUser: { id: 9 } }));
  fireEvent.press(screen.getByLabelText('帮助'));
  await pressInDialog('奖品设置');
  await screen.findByText('奖池10%', {}, slow);
  expect(screen.queryAllByText('第 1 名')).toHaveLength(tables);
});

/** Sends the app to the background and back, as if for so long. */
function goAway(ms: number) {
  return act(async () => {
    const tell = (state: 'background' | 'active') => {
      for (const [, listener] of listen.mock.calls) listener(state);
    };
    tell('background');
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);
    tell('active');
    clock.mockRestore();
  });
}

const listen = jest.spyOn(AppState, 'addEventListener');
beforeEach(() => listen.mockClear());

test('the points are loaded again after a while in the background, but not after a glance', async () => {
  const entry = { ...anEntry({}), fantasyPoint: 26.4 };
  await open(entry);
  entry.fantasyPoint = 166.1;
  await goAway(5_000);
  await settle(200);
  expect(screen.getAllByText('26.4').length).toBeGreaterThan(0);
  await goAway(600_000);
  await screen.findAllByText('166.1', {}, slow);
});

test('an open comparison is loaded again with its entry, and stays open if that fails', async () => {
  const entry = anEntry({});
  const other = { ...anEntry({}), totalPlayerRemainingMinutes: 90 };
  let hasFailed = false;
  await open(entry, url => {
    if (!url.includes('userContests/3?')) return undefined;
    return hasFailed ? { status: 500 } : { body: other };
  });
  fireEvent.press(screen.getByRole('tab', { name: '排行榜' }));
  fireEvent.press(await screen.findByText('对手', {}, slow));
  await screen.findByText('阵容剩余90分钟', {}, slow);

  const score = (fantasyPoint: number) => {
    entry.opponents = entry.opponents?.map(row => ({ ...row, fantasyPoint }));
  };
  score(40.5);
  other.totalPlayerRemainingMinutes = 30;
  await goAway(90_000);
  await screen.findByText('阵容剩余30分钟', {}, slow);
  expect(screen.getAllByText('40.5')).toHaveLength(2);

  hasFailed = true;
  score(50.5);
  await goAway(90_000);
  await settle(500);
  expect(screen.getByText('阵容剩余30分钟')).toBeOnTheScreen();
});
