import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EntryFeeType } from '@/foundation/codes/contests';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import type { GuessGameDto } from '@/foundation/records';
import { DOUBLE_TAP_MS, isModalShown } from '@/platform/navigation';
import { selectErrorInfo } from '@/service/selectors';
import type { RouteName } from '@/shell/navigation/routes';
import type { Read } from '@/shell/screen/usePaidRequest';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';
import { aCombination } from '../combi/testing';
import { aPrediction, entered, WITH_ODDS } from '../samples';
import { getEntryFigures } from './entryFigures';
import { entryProof } from './entryProof';
import { showGuessGameSubmitFromUserPrediction } from './launchers';

test.each([
  [{ entryFee: 1.15, entryQuantity: 3 }, { cost: 3.45 }],
  [{ entryFee: 1.005 }, { cost: 1.01 }],
  [{ prize: 12.35, entryQuantity: 2 }, { estimate: 24.7 }],
  [{ prize: '--', entryQuantity: 2 }, { estimate: '--' }],
  [{}, { submitLabel: '确认参赛', isDisabled: false, remaining: 10 }],
  [{ currentEntries: 10 }, { submitLabel: '确认加注', isDisabled: true }],
  [{ currentEntries: undefined }, { remaining: 0, isDisabled: true }],
  [{ entryQuantity: 0 }, { isDisabled: true }],
])('the figures of %j', (given, expected) => {
  const figures = getEntryFigures({ entryQuantity: 1, currentEntries: 0, max: 10, ...given });
  expect(figures).toMatchObject(expected);
});

test.each([
  ['has arrived', 2, 4, 2, 'made'],
  ['has never arrived', 2, 2, 2, 'not made'],
  ['has never arrived, unlike one by 3 from another device', 2, 5, 2, 'not made'],
  ['went to another answer', 2, 4, 1, 'not made'],
  ['may have arrived, with the count before it missing', undefined, 4, 2, 'unknown'],
  ['left the count on the screen, with the one before it missing', undefined, 2, 2, 'not made'],
])('a lost raise by 2 that %s', async (_, before, after, answerId, outcome) => {
  const read = (async () => entered(aPrediction(), 2, after)) as Read;
  const search = entryProof(7, 2).onLost(read, { entryQuantity: 2, answerId }, before);
  const found = await search.then(
    entry => (entry ? 'made' : 'not made'),
    ({ isUnknown }) => isUnknown && 'unknown',
  );
  expect(found).toBe(outcome);
});

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

let store: Awaited<ReturnType<typeof openScreen>>;

async function openGame(game: () => GuessGameDto, onWrite: Services = () => ({ body: {} })) {
  const writes: { call: string; body?: unknown }[] = [];
  const services: Services = (url, options) => {
    if (url.includes('/prediction/7')) return { body: game() };
    if (!url.includes('/userPredictions') || options.method === 'GET') return undefined;
    const body = options.body ? JSON.parse(String(options.body)) : undefined;
    writes.push({ call: `${options.method} ${url.split('/v0')[1]}`, body });
    return onWrite(url, options);
  };
  store = await openScreen('Lobby.GuessGameInfo', { predictionId: 7 }, services, signedIn());
  await screen.findByLabelText('分享');
  return writes;
}

async function awaitDialog() {
  await screen.findByText('消耗');
  await settle(DOUBLE_TAP_MS + 50);
}

test.each([
  [
    GuessGameCategory.Custom,
    {
      call: 'POST /userPredictions',
      body: {
        predictionId: 7,
        entryQuantity: 2,
        userSurvey: {
          surveyId: 70,
          questions: [{ questionId: 701, userAnswerDtos: [{ answerId: 2 }] }],
        },
      },
    },
  ],
  [GuessGameCategory.Combi, { call: 'PATCH /userPredictions/9/entry/2' }],
])('a raise in category %i is sent once, and closes the dialog', async (category, write) => {
  const game = entered(aPrediction({ category }), 2, 1);
  const writes = await openGame(() => game);
  const [userPrediction = {}] = game.userPredictions ?? [];
  act(() => showGuessGameSubmitFromUserPrediction({ ...game, userPrediction }));
  await awaitDialog();
  expect(screen.queryByText('13.4') === null).toBe(category === GuessGameCategory.Combi);
  press('增加');
  press('确认加注');
  press('确认加注');
  await screen.findByText('参赛成功！');
  await settle();
  expect(screen.queryByText('消耗')).toBeNull();
  expect(writes).toEqual([write]);
});

test.each([
  ['a success', { body: {} }, '参赛成功！'],
  ['a refusal', { status: 400, body: { code: 706, message: '竞猜已截止' } }, '竞猜已截止'],
])('the dialog stays during its request, and %s reaches the screen beneath', async (...row) => {
  const [, response, toast] = row;
  const prediction = aPrediction();
  let game: GuessGameDto = { prediction };
  let respond = () => {};
  await openGame(
    () => game,
    () => new Promise(resolve => (respond = () => resolve(response))),
  );
  expect(screen.getByRole('button', { name: '10点券 确认参赛' })).toBeDisabled();
  fireEvent.press(screen.getByText('大分'));
  press('10点券 确认参赛');
  await awaitDialog();
  press('确认参赛');
  await settle();
  press('取消');
  await settle();
  expect(screen.getByText('消耗')).toBeOnTheScreen();

  game = entered(prediction, 2, 1);
  respond();
  await waitFor(() => expect(selectErrorInfo(store.getState()).text).toBe(toast));
  // After a refusal the dialog is still open.
  if (screen.queryByText('消耗')) press('取消');
  await screen.findByText('已参赛 1注');
  await settle(DOUBLE_TAP_MS + 50);
  fireEvent.press(screen.getByText('大分'));
  await screen.findByText('您已经做出了选择，如需追加请点击您的选项');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/小分/);
});

test('the dialog can be left once its response is lost, and the entry is still found', async () => {
  const prediction = aPrediction();
  let game: GuessGameDto = { prediction };
  let isDown = false;
  const services: Services = (url, { method }) => {
    if (url.includes('/userPredictions') && method === 'POST') {
      game = entered(prediction, 1, 1);
      isDown = true;
    }
    return isDown ? undefined : { body: url.includes('/prediction/') ? game : { id: 1 } };
  };
  store = await openScreen('Lobby.GuessGameInfo', { predictionId: 7 }, services, signedIn());
  fireEvent.press(await screen.findByText('大分'));
  press('10点券 确认参赛');
  await awaitDialog();
  press('确认参赛');
  const toast = () => selectErrorInfo(store.getState()).text;
  await waitFor(() => expect(toast()).toBe('网络异常，正在确认结果'));
  press('取消');
  await settle();
  expect(screen.queryByText('消耗')).toBeNull();
  isDown = false;
  await screen.findByText('参赛成功！', {}, { timeout: 10_000 });
});

test.each([
  ['coins', EntryFeeType.GoldCoin, false],
  ['tickets', EntryFeeType.Ticket, true],
])('whether a refusal for too few %s opens the recharge screen', async (_, id, canRecharge) => {
  const prediction = aPrediction({ entryFeeTypesSet: [{ id }] });
  const game = entered(prediction, 2, 1);
  await openGame(
    () => game,
    () => ({ status: 400, body: { code: 303, message: '余额不足' } }),
  );
  const [userPrediction = {}] = game.userPredictions ?? [];
  act(() => showGuessGameSubmitFromUserPrediction({ prediction, userPrediction }));
  await awaitDialog();
  press('确认加注');
  await settle();
  expect(selectErrorInfo(store.getState()).text).toBe('余额不足');
  expect(isModalShown('Setting.AddFund')).toBe(canRecharge);
});

test('a pick survives a new balance, and the dialog closes for another user', async () => {
  await openGame(() => ({ prediction: aPrediction() }));
  fireEvent.press(screen.getByText('大分'));
  const [, user] = signedIn({ id: 1, currentPoint: 480 });
  await act(async () => void store.dispatch(user));
  press('10点券 确认参赛');
  await awaitDialog();
  await act(async () => void signedIn({ id: 2 }).forEach(store.dispatch));
  await settle();
  expect(screen.queryByText('消耗')).toBeNull();
});

describe('an entry whose reload fails keeps its toast and leaves a retry', () => {
  const odds = aPrediction(WITH_ODDS);
  const combination = entered({ ...aCombination(), id: 7 }, 11, 1);
  const own = entered(aPrediction(), 2, 1);
  test.each<[string, RouteName, GuessGameDto, (string | RegExp)[]]>([
    ['a single game', 'Lobby.GuessGameInfo', { prediction: aPrediction() }, ['大分', /确认参赛$/]],
    ['a combination', 'Lobby.GuessGameInfo', combination, ['加注']],
    ['an odds card', 'Lobby.GuessGameList', { prediction: odds }, ['大分']],
    ["the user's own card", 'MyContests', own, ['我的赛事', '竞猜', /^0注/]],
  ])('%s', async (_, route, game, steps) => {
    let isDown = false;
    const services: Services = (url, { method }) => {
      if (url.includes('/userPredictions') && method !== 'GET') isDown = true;
      else if (isDown) return undefined;
      if (url.includes('/joinable')) return { body: [game] };
      if (url.includes('/userPredictions/search')) return { body: game.userPredictions };
      return { body: url.includes('/prediction/') ? game : {} };
    };
    await openScreen(route, { predictionId: 7, initialTabIdx: 1 }, services, signedIn());
    for (const step of steps) fireEvent.press(await screen.findByText(step));
    await awaitDialog();
    press(/^确认/);
    await screen.findByText('参赛成功！');
    await settle(400);
    expect(screen.getByText('参赛成功！')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: '重试' })).toBeOnTheScreen();
    expect(screen.queryByText(steps[steps.length - 1])).toBeNull();
  });
});
