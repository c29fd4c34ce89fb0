import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EntryFeeType } from '@/foundation/codes/contests';
import type { GuessGameDto } from '@/foundation/records';
import { dismissAllModals, dismissModal, isModalShown, showModal } from '@/platform/navigation';
import { loginUserRequest } from '@/service/endpoints/account';
import { selectAuthModal } from '@/service/selectors';
import { setUserInfo } from '@/service/state/userInfo';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';
import { aCombination, anEntry } from './testing';

type Answer = ReturnType<Services>;
const slow = { timeout: 10_000 };

const combination = (id: number, answers?: number[]): GuessGameDto => ({
  prediction: { ...aCombination(), id, title: `竞猜${id}` },
  userEntryQuantity: answers ? 1 : 0,
  userPredictions: answers ? [anEntry(answers, { id: 10 * id })] : [],
});

/** Opens the combination 5. Every write waits in `writes` until the test responds. */
async function start(games: Record<number, GuessGameDto>) {
  const writes: { url: string; body: string; respond: (answer?: Answer) => void }[] = [];
  const user = { id: 1 };
  const services: Services = (url, { method, body }) => {
    if (url.includes('/userPredictions') && method !== 'GET') {
      return new Promise(respond => writes.push({ url, body: String(body), respond }));
    }
    if (String(body).includes('refresh_token')) return { status: 401 };
    const id = url.match(/prediction\/(\d)/)?.[1];
    return { body: id ? games[Number(id)] : { ...user, access_token: 's' } };
  };
  const store = await openScreen('Lobby.GuessGameInfo', { predictionId: 5 }, services, signedIn());
  return { store, writes, user };
}

const open = (predictionId: number) =>
  act(async () => showModal({ screen: 'Lobby.GuessGameInfo', passProps: { predictionId } }));

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

async function openFirstAnswer() {
  await press('编辑答案');
  await settle(600);
  await press(/题1/);
  await screen.findByRole('radio', { name: '1乙' });
}

async function changeFirstAnswer() {
  fireEvent.press(await screen.findByRole('radio', { name: '1乙' }));
  await screen.findByText('保存');
}

async function enter() {
  for (const name of ['1甲', '2甲', '3甲']) {
    fireEvent.press(await screen.findByRole('radio', { name }));
    await settle(350);
  }
  // The summary takes no touches while it fades in.
  await settle(600);
  await press('确认参赛');
}

test.each([
  ['a save', [11, 21, 31], { body: {} }],
  ['a lost entry', undefined, undefined],
])("%s that ends late leaves another combination's edits alone", async (_, answers, outcome) => {
  const { writes } = await start({ 5: combination(5, answers), 6: combination(6, [11, 21, 31]) });
  if (answers) {
    await openFirstAnswer();
    await changeFirstAnswer();
    await press('保存');
  } else await enter();
  await settle();
  await open(6);
  await openFirstAnswer();
  await changeFirstAnswer();
  writes[0].respond(outcome);
  // Several searches for the lost entry.
  await settle(600);
  expect(screen.getByText('1乙')).toBeOnTheScreen();
  await press('保存');
  await waitFor(() => expect(writes).toHaveLength(2), slow);
  expect(writes[1].url).toContain('/userPredictions/60');
  writes[1].respond({ body: {} });
  await screen.findByText('保存成功');
});

test('an answer that is changed during a save still counts as unsaved', async () => {
  const { writes } = await start({ 5: combination(5, [11, 21, 31]) });
  await openFirstAnswer();
  await changeFirstAnswer();
  await settle(600);
  const hastyTaps = [/题2/, '保存'].map(name => screen.getByRole('button', { name }));
  for (const control of hastyTaps) fireEvent.press(control);
  fireEvent.press(await screen.findByRole('radio', { name: '2乙' }));
  await waitFor(() => expect(writes).toHaveLength(1), slow);
  writes[0].respond({ body: {} });
  await screen.findByText('保存成功', {}, slow);
  await settle(100);
  await press('保存');
  await waitFor(() => expect(writes).toHaveLength(2), slow);
  expect(writes[1].body).toContain('22');
  writes[1].respond({ body: {} });
  await screen.findByText('编辑答案', {}, slow);
});

test('a question stays with its combination when a link has opened another one on top', async () => {
  const survey = { questions: [{ id: 9, contentZhCn: '别的题' }] };
  const other = { prediction: { ...aCombination(), id: 6, survey } };
  await start({ 5: combination(5, [11, 21, 31]), 6: other });
  await openFirstAnswer();
  await open(6);
  await screen.findByText('别的题');
  await act(async () => dismissModal());
  await changeFirstAnswer();
  expect(screen.getByText('1乙')).toBeOnTheScreen();
});

test('a refusal for too few coins opens no recharge screen', async () => {
  const entryFeeTypesSet = [{ id: EntryFeeType.GoldCoin }];
  const { writes } = await start({ 5: { prediction: { ...aCombination(), entryFeeTypesSet } } });
  await enter();
  await settle();
  writes[0].respond({ status: 400, body: { code: 303, message: '金币不足' } });
  await screen.findByText('金币不足');
  expect(isModalShown('Setting.AddFund')).toBe(false);
});

test('a late entry reaches a combination that was opened anew', async () => {
  const games = { 5: combination(5) };
  const { writes } = await start(games);
  await enter();
  await settle();
  await act(async () => dismissAllModals());
  await open(5);
  await screen.findByRole('radio', { name: '1甲' });
  games[5] = combination(5, [11, 21, 31]);
  writes[0].respond({ body: {} });
  await screen.findByText('编辑答案', {}, slow);
});

test.each([
  ['the same user', 1, 2],
  ['another user', 2, 1],
])('an entry whose session has ended, when %s signs in', async (_, id, times) => {
  const { store, writes, user } = await start({ 5: combination(5) });
  await enter();
  await settle();
  writes[0].respond({ status: 401 });
  await waitFor(() => expect(selectAuthModal(store.getState()).showAuthDialog).toBe(true), slow);
  user.id = id;
  await act(async () => {
    store.dispatch(loginUserRequest.success({ authToken: 't' }));
    store.dispatch(setUserInfo({ id }));
  });
  await settle(1_500);
  expect(writes).toHaveLength(times);
  if (times === 1) return expect(screen.queryByRole('radio', { checked: true })).toBeNull();

  expect(writes[1].body).toBe(writes[0].body);
  writes[1].respond({ body: {} });
  await screen.findByText('参赛成功', {}, slow);
  expect(screen.getByText('1甲')).toBeOnTheScreen();
});
