import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import { ContestType, SportsIdMap } from '@/foundation/constants';
import { DOUBLE_TAP_MS, dismissModal, showModal } from '@/platform/navigation';
import { selectMyLineup } from '@/service/selectors';
import { syncMyLineup } from '@/service/state/lineup';
import { setAuthTokens } from '@/service/state/storage';
import type { RouteParams } from '@/shell/navigation/routes';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';

const sportsId = SportsIdMap.NBA;
const playerOf = (playerUniqueId: string, salary: number, draftEnabled = true) => ({
  playerUniqueId,
  gameUniqueId: 'game',
  sportsId,
  position: 'PG',
  salary,
  draftEnabled,
  player: { displayName: `球员${playerUniqueId}` },
});
const players = [playerOf('a', 3000, false), playerOf('b', 4000), playerOf('c', 9000)];

const places = [
  { id: 1, sportsPosition: 'PG', displayOrder: 1 },
  { id: 2, sportsPosition: 'PG', displayOrder: 2 },
];
const lineup = {
  sportsId,
  salary: 7000,
  lineupPositions: Object.fromEntries(
    places.map((place, index) => [
      place.id,
      {
        ...place,
        sportsId,
        lineupPositionId: place.id,
        playerUniqueId: players[index].playerUniqueId,
        gameUniqueId: 'game',
        playerGame: { data: players[index] },
      },
    ]),
  ),
};
const lineupTemplate = { id: 1, salaryCap: 15_000, lineupPositions: places };
const entry = { ...lineup, userLineupId: 11 };
const gamesGroupingId = 3;
const details = {
  EditUserContest: (contestType: ContestType) => ({
    ...entry,
    contest: { id: 7, sportsId, contestType, gamesGroupingId, lineupTemplate, contestGames: [] },
  }),
  EditUserDefinedUserContest: () => ({ ...entry, gamesGroupingId, lineupTemplate }),
};

type Setup = Partial<RouteParams['MyContests.EditUserContest']> & {
  kind?: keyof typeof details;
  contestType?: ContestType;
  /** The HTTP status of the save request's response. */
  status?: number;
  /** The player whom another device has put into the first slot since the screen was opened. */
  putElsewhere?: string;
};

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.press(button(name));

const slow = { timeout: 10_000 };

// Responses are cached, so each test uses its own entry id.
let id = 100;

/** Opens the editor on a lineup of players a and b, and records the save requests. */
async function open(setup: Setup = {}) {
  const { kind = 'EditUserContest', contestType = ContestType.Tournaments, ...more } = setup;
  const { status, putElsewhere, ...params } = more;
  id += 1;
  let reads = 0;
  let pool = players;
  const sent: { path: string; body: object }[] = [];
  const store = await openScreen('MyContests', {}, (url, { method, body }) => {
    if (method === 'PUT') {
      const path = url.replace(/.*\/v0\//, '').replace(`${id}`, 'ID');
      sent.push({ path, body: JSON.parse(body as string) });
      return { status, body: { message: '竞赛已开始' } };
    }
    if (url.includes('playerGames')) return { body: { data: pool } };
    if (url.includes(`/${id}?`)) {
      const detail = { ...details[kind](contestType), id };
      if (!putElsewhere || reads++ === 0) return { body: detail };
      const first = { ...detail.lineupPositions[1], playerUniqueId: putElsewhere };
      return { body: { ...detail, lineupPositions: { ...detail.lineupPositions, 1: first } } };
    }
    return { body: { access_token: 's' } };
  });
  await act(async () => void store.dispatch(setAuthTokens({ authToken: 't', refreshToken: 'r' })));
  const passProps = { userContestId: id, ...params };
  await act(async () => showModal({ screen: `MyContests.${kind}`, passProps }));
  const put = (place: number, playerUniqueId: string) =>
    act(async () => {
      const slots = selectMyLineup(store.getState());
      store.dispatch(
        syncMyLineup(slots.map(slot => (slot.id === place ? { ...slot, playerUniqueId } : slot))),
      );
    });
  const edit = async () => {
    await waitFor(() => expect(button('调整阵容')).toBeEnabled(), slow);
    await press('调整阵容');
    await waitFor(() => expect(button('保存')).toBeEnabled(), slow);
  };
  const startGames = () => {
    pool = players.map(player => ({ ...player, draftEnabled: false }));
  };
  return { sent, put, edit, startGames };
}

const pick = (lineupPositionId: number, playerUniqueId: string) => ({
  [lineupPositionId]: { playerUniqueId, gameUniqueId: 'game', lineupPositionId },
});
const whole = { lineupPositions: { ...pick(1, 'a'), ...pick(2, 'c') } };
const swapped = { lineupPositions: pick(2, 'c') };
const one = '只更新至当前竞赛';
const all = '一键覆盖至所有竞赛';
const replaceAll = '覆盖所有阵容';

test.each<[string, Setup, string, object]>([
  [
    one,
    { isBulkEdit: true },
    'userContests/ID',
    { ...whole, contestId: expect.any(Number), sportsId },
  ],
  [all, { isBulkEdit: true }, 'userLineups/11', whole],
  [
    one,
    { isBulkEdit: true, isLateSwapEdit: true },
    'userLineups/lateSwap/11',
    { ...swapped, userContestIds: [expect.any(Number)] },
  ],
  [all, { isBulkEdit: true, isLateSwapEdit: true }, 'userLineups/lateSwap/11', swapped],
  [one, { kind: 'EditUserDefinedUserContest', isBulkEdit: true }, 'userDefinedContests/ID', whole],
  [all, { kind: 'EditUserDefinedUserContest' }, 'userLineups/11', whole],
])('"%s" of %o goes to %s', async (choice, setup, path, body) => {
  const { sent, put, edit } = await open(setup);
  await edit();
  await put(2, 'c');
  await press('保存');
  await settle(DOUBLE_TAP_MS);
  await press(choice);
  await waitFor(() => expect(sent).toEqual([{ path, body }]), slow);
  expect(await screen.findByRole('button', { name: '分享阵容' }, slow)).toBeOnTheScreen();
});

test("an edit keeps another device's change to the same lineup", async () => {
  const { sent, put, edit } = await open({ putElsewhere: 'c' });
  await edit();
  await put(2, 'a');
  await press('保存');
  await settle(DOUBLE_TAP_MS);
  await press(all);
  const body = { lineupPositions: { ...pick(1, 'c'), ...pick(2, 'a') } };
  await waitFor(() => expect(sent).toEqual([{ path: 'userLineups/11', body }]), slow);
});

test('a second late swap locks the players whose games have begun since the first', async () => {
  const { edit, startGames } = await open({ isLateSwapEdit: true });
  await edit();
  expect(screen.getAllByLabelText('已锁定')).toHaveLength(1);
  await press('取消');
  startGames();
  await edit();
  expect(screen.getAllByLabelText('已锁定')).toHaveLength(2);
});

test('putting the same player back into a slot is not a change', async () => {
  const { sent, put, edit } = await open();
  await edit();
  await put(2, 'c');
  await put(2, 'b');
  await press('保存');
  expect(button('分享阵容')).toBeOnTheScreen();
  expect(sent).toEqual([]);
});

test('a refused save keeps the edits', async () => {
  const { put, edit } = await open({ status: 400 });
  await edit();
  await put(2, 'c');
  await press('保存');
  await settle(DOUBLE_TAP_MS);
  await press(all);
  await waitFor(() => expect(screen.queryByText('请确认')).not.toBeOnTheScreen(), slow);
  expect(button('保存')).toBeEnabled();
  expect(screen.getByText('$9,000')).toBeOnTheScreen();
});

test('a lineup over the salary cap or with an empty slot cannot be saved', async () => {
  const { put, edit } = await open();
  await edit();
  await put(1, '');
  expect(button('保存')).toBeDisabled();
  await put(1, 'c');
  await put(2, 'c');
  expect(screen.getByText('$ -3,000')).toBeOnTheScreen();
  expect(button('保存')).toBeDisabled();
});

test('a superstar contest hides the salaries', async () => {
  const { edit } = await open({ contestType: ContestType.SuperstarLineup });
  await edit();
  expect(screen.queryByText(/\$/)).toBeNull();
});

describe('a saved lineup shows on the screen beneath', () => {
  /** The editor lies over the live contest, or over the list of upcoming entries. */
  async function saveOver(beneath: 'live' | 'upcoming', choice = all) {
    id += 1;
    const server = {
      playerId: 'b',
      userLineupId: entry.userLineupId,
      gamesGroupingId,
      canRead: true,
      answer: (_: ReturnType<Services>) => {},
    };
    const status = beneath === 'live' ? ContestStatus.Live : ContestStatus.Upcoming;
    const readEntry = () => {
      const [first, second] = Object.values(lineup.lineupPositions);
      const data = players.find(({ playerUniqueId }) => playerUniqueId === server.playerId);
      const swapped = { ...second, playerUniqueId: server.playerId, playerGame: { data } };
      const { contest } = details.EditUserContest(ContestType.Tournaments);
      const lineupPositions = { 1: first, 2: swapped };
      return {
        ...entry,
        id,
        userLineupId: server.userLineupId,
        lineupPositions,
        contest: {
          ...contest,
          status,
          gamesGroupingId: server.gamesGroupingId,
          lateSwap: true,
        },
      };
    };
    const services: Services = (url, { method }) => {
      if (method === 'PUT') {
        server.playerId = 'c';
        return new Promise(resolve => {
          server.answer = resolve;
        });
      }
      if (url.includes('playerGames')) return { body: { data: players } };
      if (url.includes('userLineups/')) return { body: [] };
      if (!url.includes('userContests/')) return { body: { access_token: 's' } };
      if (!server.canRead) return undefined;
      const read = readEntry();
      if (!url.includes('/search')) return { body: read };
      const [userContests, userLineups] = [{ [id]: read }, { 11: read }];
      return { body: { sortedUserContestIds: [id], userContests, userLineups } };
    };
    const store = await openScreen('MyContests', {}, services, signedIn());
    fireEvent.press(screen.getByRole('tab', { name: '我的赛事' }));
    if (beneath === 'live') {
      await act(async () => showModal({ screen: 'MyContests.LiveContest', passProps: { id } }));
    }
    await screen.findByText('球员b', {}, slow);
    const passProps = { userContestId: id, isLateSwapEdit: beneath === 'live' };
    await act(async () => showModal({ screen: 'MyContests.EditUserContest', passProps }));
    await waitFor(() => expect(button('调整阵容')).toBeEnabled(), slow);
    await press('调整阵容');
    await waitFor(() => expect(button('保存')).toBeEnabled(), slow);
    const pickSecond = (playerUniqueId: string) => {
      const slots = selectMyLineup(store.getState());
      const changed = slots.map(slot => (slot.id === 2 ? { ...slot, playerUniqueId } : slot));
      return act(async () => void store.dispatch(syncMyLineup(changed)));
    };
    await pickSecond('c');
    await press('保存');
    await settle(DOUBLE_TAP_MS);
    await press(choice);
    await settle();
    if (choice === replaceAll) {
      await waitFor(() => expect(button('一键替换')).toBeEnabled(), slow);
      await press('一键替换');
      await settle();
    }
    return { server, pickSecond };
  }
  const leave = () => act(async () => dismissModal());

  test.each<['live' | 'upcoming', string, ReturnType<Services>]>([
    ['live', 'the next read fails', { body: {} }],
    ['live', 'the user has left', { body: {} }],
    ['live', 'the user has left', undefined],
    ['upcoming', 'the user has left', { body: {} }],
    ['upcoming', 'the user has left', undefined],
  ])('%s, when %s and the response is %j', async (beneath, when, response) => {
    const { server } = await saveOver(beneath);
    if (when === 'the user has left') await leave();
    else server.canRead = false;
    server.answer(response);
    await settle(100);
    if (!server.canRead) {
      expect(screen.getByText('保存成功')).toBeOnTheScreen();
      expect(button('重试')).toBeOnTheScreen();
      server.canRead = true;
      await leave();
    }
    expect(await screen.findByText('球员c', {}, slow)).toBeOnTheScreen();
    expect(screen.queryByText('球员b')).toBeNull();
  });

  test.each<['live' | 'upcoming', string, object, boolean]>([
    ['upcoming', all, { userLineupId: 12 }, false],
    ['upcoming', all, {}, true],
    ['live', all, { userLineupId: 12 }, false],
    ['live', all, {}, true],
    ['upcoming', replaceAll, { userLineupId: 12, gamesGroupingId: 4 }, false],
    ['upcoming', replaceAll, { userLineupId: 12 }, true],
  ])('%s, and after "%s" on an open entry with %j: %s', async (beneath, choice, other, applies) => {
    const { server } = await saveOver(beneath, choice);
    await leave();
    Object.assign(server, other);
    const passProps = { userContestId: id + 1000 };
    await act(async () => showModal({ screen: 'MyContests.EditUserContest', passProps }));
    await waitFor(() => expect(button('调整阵容')).toBeEnabled(), slow);
    server.canRead = false;
    server.answer({ body: {} });
    await screen.findByText('保存成功', {}, slow);
    await settle(100);
    expect(screen.queryByRole('button', { name: '重试' }) !== null).toBe(applies);
  });

  test('a change made while the save runs stays unsaved', async () => {
    const { server, pickSecond } = await saveOver('upcoming');
    await pickSecond('b');
    server.answer({ body: {} });
    await screen.findByText('保存成功', {}, slow);
    await settle(100);
    expect(button('保存')).toBeEnabled();
    expect(screen.getByText('$4,000')).toBeOnTheScreen();
  });
});
