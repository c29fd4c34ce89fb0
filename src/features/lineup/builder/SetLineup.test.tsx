import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ContestType, SportsIdMap } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { dismissModal, showModal } from '@/platform/navigation';
import { selectMyLineup } from '@/service/selectors';
import { setAuthTokens } from '@/service/state/storage';
import { openScreen, type Services } from '@/shell/testing';

const contest: ContestDto = {
  id: 7,
  sportsId: SportsIdMap.NBA,
  contestType: ContestType.Tournaments,
  name: '巅峰锦标赛',
  salaryCap: 10_000,
  entryFee: 5,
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

async function openBuilder(services: Services) {
  const store = await openScreen('Lobby.SetLineup', { contest }, (url, options) => {
    if (/userContests$|contests\/7(\?|$)/.test(url)) return services(url, options);
    return { body: url.includes('playerGames') ? { data } : { access_token: 's' } };
  });
  await screen.findByText('清除全部', {}, slow);
  return store;
}

test('two contests that are entered at once keep their lineups', async () => {
  const store = await openBuilder(() => ({ body: contest }));
  const ids = () => (selectMyLineup(store.getState()) as { id: number }[]).map(({ id }) => id);
  await press('随机生成');
  const lineup = selectMyLineup(store.getState());
  expect(ids()).toEqual([1, 2]);

  const lineupTemplate = { id: 2, lineupPositions: [{ id: 9, sportsPosition: 'C' }] };
  const other = { ...contest, lineupTemplate };
  await act(async () => showModal({ screen: 'Lobby.SetLineup', passProps: { contest: other } }));
  await waitFor(() => expect(ids()).toEqual([9]));
  await act(async () => dismissModal());
  await waitFor(() => expect(selectMyLineup(store.getState())).toEqual(lineup));
});

test('an entry whose answer was lost is looked for until it is found, and paid once', async () => {
  let entries = 0;
  let questions = 0;
  const store = await openBuilder((_, { method }) => {
    if (method === 'POST') {
      entries += 1;
      return undefined;
    }
    questions += 1;
    // The count before the entry is told; then the connection is gone for a while.
    return questions === 2 ? undefined : { body: { ...contest, userEntryCount: entries } };
  });
  await act(async () => void store.dispatch(setAuthTokens({ authToken: 't', refreshToken: 'r' })));
  await press('随机生成');
  await waitFor(() => expect(button('确认创建')).toBeEnabled());
  await press('确认创建');
  const ok = await screen.findByRole('button', { name: '确认' });
  fireEvent.press(ok);
  fireEvent.press(ok);
  expect(button('确认创建')).toBeDisabled();
  await waitFor(() => expect(questions).toBe(2), slow);
  expect(button('确认创建')).toBeDisabled();
  expect(await screen.findByText('阵容创建成功!', {}, slow)).toBeOnTheScreen();
  expect(entries).toBe(1);
});
