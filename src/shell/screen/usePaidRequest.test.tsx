import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { loginUserRequest } from '@/service/endpoints/account';
import { redeemPointMallOrders } from '@/service/endpoints/mall';
import { getReuseLineups } from '@/service/endpoints/userContests';
import {
  selectAuthModal,
  selectErrorInfo,
  selectLoadingMaskIsVisible,
  selectResult,
} from '@/service/selectors';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import * as dialogs from '../modals/show';
import { isPushLocked, releasePushLock, takePushLock } from '../navigation/pushLock';
import { openScreen, type Services, settle } from '../testing';
import { usePaidRequest } from './usePaidRequest';

type Answer = ReturnType<Services>;
const slow = { timeout: 10_000 };

/** Each call returns the next of these, and the last one again and again. */
const inTurn = (answers: Answer[]) => () => (answers.length > 1 ? answers.shift() : answers[0]);

/** The server's record of the payments is a list that grows by one with each. */
async function mount(post: () => Answer, list = (): Answer => ({ body: [] }), isSignedIn = true) {
  const posts = jest.fn(post);
  const store = await openScreen('Lobby', {}, url => {
    if (url.includes('pointMallOrders')) return posts();
    if (url.includes('oauth/token') && isSessionOver) return { status: 400 };
    return url.includes('userLineups') ? list() : { body: { access_token: 's', ...user } };
  });
  let isSessionOver = false;
  const endSession = () => {
    isSessionOver = true;
  };
  let user = {};
  const beUser = async (id: number) => {
    user = { id };
    await act(async () => void store.dispatch(setUserInfo(user)));
  };
  const tokens = isSignedIn ? { authToken: 't', refreshToken: 'r' } : undefined;
  await act(async () => void store.dispatch(setAuthTokens(tokens)));
  const handlers = { onDone: jest.fn(), onPaid: jest.fn(), onRefused: jest.fn() };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const open = () =>
    renderHook(
      () =>
        usePaidRequest(redeemPointMallOrders, {
          ...handlers,
          doneText: '兑换成功',
          snapshot: read => read(getReuseLineups, { gamesGroupingId: 1 }),
          onLost: async (read, _, before) => {
            const after = await read(getReuseLineups, { gamesGroupingId: 1 });
            return before && after.length > before.length ? { id: 9 } : undefined;
          },
        }),
      { wrapper },
    );
  let { result, unmount } = open();
  const reopen = () => {
    unmount();
    ({ result, unmount } = open());
  };
  const press = () => act(() => void result.current.send({ itemId: 1 }));
  const toast = () => {
    const { visible, text } = selectErrorInfo(store.getState());
    return visible ? text : undefined;
  };
  return { ...handlers, store, posts, result, unmount, reopen, beUser, endSession, press, toast };
}

test('pays once for many presses, and again only a moment after it is unlocked', async () => {
  const { press, posts, result, onDone } = await mount(() => ({ body: { id: 1 } }));
  press();
  press();
  await waitFor(() => expect(onDone).toHaveBeenCalledWith({ id: 1 }, { itemId: 1 }));
  press();
  await settle();
  expect(result.current.isBusy).toBe(true);
  expect(posts).toHaveBeenCalledTimes(1);

  act(() => result.current.unlock());
  press();
  expect(posts).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(result.current.isBusy).toBe(false), slow);
  press();
  await waitFor(() => expect(posts).toHaveBeenCalledTimes(2));
});

test('too few tickets open the recharge and free the button', async () => {
  const recharge = jest.spyOn(dialogs, 'onFailureJumpToAddFunds').mockReturnValue(true);
  const { press, result, onRefused } = await mount(() => ({ status: 400, body: { code: 303 } }));
  press();
  await waitFor(() => expect(onRefused).toHaveBeenCalled());
  expect(recharge).toHaveBeenCalledWith(undefined, expect.objectContaining({ code: 303 }));
  await waitFor(() => expect(result.current.isBusy).toBe(false));
  recharge.mockRestore();
});

test.each([
  [{ body: {} }, '兑换成功'],
  [{ status: 400, body: { message: '库存不足' } }, '库存不足'],
])('a response after the screen has unmounted shows a toast: %j', async (answer, text) => {
  const { press, unmount, toast, onDone, onRefused } = await mount(() => answer);
  press();
  unmount();
  await waitFor(() => expect(toast()).toBe(text));
  expect(onDone).not.toHaveBeenCalled();
  expect(onRefused).not.toHaveBeenCalled();
});

test('a success waits for a screen that is just opening, which would keep it from navigating', async () => {
  const { press, posts, onDone } = await mount(() => ({ body: {} }));
  press();
  takePushLock();
  await waitFor(() => expect(posts).toHaveBeenCalled());
  await settle(200);
  expect(onDone).not.toHaveBeenCalled();
  releasePushLock();
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  expect(isPushLocked()).toBe(false);
});

test('a lost response is searched for until the server responds', async () => {
  const lists = [{ body: [] }, undefined, { body: [{}] }];
  const { store, press, posts, result, toast, onDone } = await mount(
    () => undefined,
    () => lists.shift(),
  );
  const masks = new Set<boolean>();
  store.subscribe(() => {
    const state = store.getState();
    const isReadingBalance = selectResult('getUserInfo')(state).status === 'refreshing';
    if (isReadingBalance && lists.length) masks.add(selectLoadingMaskIsVisible(state));
  });
  press();
  await waitFor(() => expect(lists).toHaveLength(1));
  press();
  expect(result.current.isBusy).toBe(true);
  await waitFor(() => expect(onDone).toHaveBeenCalledWith({ id: 9 }, { itemId: 1 }), slow);
  expect(toast()).toBeUndefined();
  expect(posts).toHaveBeenCalledTimes(1);
  expect([...masks]).toEqual([true]);
});

test.each([
  ['finds nothing new', { body: [{}] }, '系统繁忙，请稍后再试'],
  ['is refused', { status: 404 }, '请稍后再试'],
])('a search that %s ends as a failure', async (_, second, text) => {
  const { press, result, toast, onDone, onRefused } = await mount(
    () => ({ status: 503, body: { status: 'error' } }),
    inTurn([{ body: [{}] }, second]),
  );
  press();
  await waitFor(() => expect(onRefused).toHaveBeenCalled());
  await waitFor(() => expect(result.current.isBusy).toBe(false));
  expect(toast()).toBe(text);
  expect(onDone).not.toHaveBeenCalled();
});

const NOT_FOUND = Array.from({ length: 6 }, () => []);

test.each([
  ['a moment later', [[], [], [], [{}]], 1, 1, 1],
  ['before the next press', [...NOT_FOUND, [{}]], 1, 2, 1],
  ['never', NOT_FOUND, 1, 2, 2],
  ["before the next user's press", [...NOT_FOUND, [{}]], 2, 2, 2],
])('a lost payment that is booked %s', async (_, lists, nextUser, presses, sent) => {
  const { beUser, press, reopen, posts, onDone, onRefused } = await mount(
    () => ({ status: 504 }),
    inTurn(lists.map(body => ({ body }))),
  );
  await beUser(1);
  press();
  if (presses > 1) {
    await waitFor(() => expect(onRefused).toHaveBeenCalled(), slow);
    await beUser(nextUser);
    reopen();
    press();
  }
  const ended = sent > 1 ? onRefused : onDone;
  await waitFor(() => expect(ended).toHaveBeenCalledTimes(sent), slow);
  expect(posts).toHaveBeenCalledTimes(sent);
});

test('a lost payment is looked for again after a search that was refused', async () => {
  const lists = [...NOT_FOUND.map(body => ({ body })), { status: 403 }, { body: [{}] }];
  const { press, posts, onDone, onRefused } = await mount(() => ({ status: 504 }), inTurn(lists));
  for (const times of [1, 2]) {
    press();
    await waitFor(() => expect(onRefused).toHaveBeenCalledTimes(times), slow);
  }
  press();
  await waitFor(() => expect(onDone).toHaveBeenCalled(), slow);
  expect(posts).toHaveBeenCalledTimes(1);
});

test('a lost payment is looked for again after the sign-in, if the session has ended', async () => {
  const lists = [...NOT_FOUND.map(body => ({ body })), { status: 401 }, { body: [{}] }];
  const { beUser, endSession, store, press, posts, onDone, onRefused } = await mount(
    () => ({ status: 504 }),
    inTurn(lists),
  );
  await beUser(1);
  press();
  await waitFor(() => expect(onRefused).toHaveBeenCalled(), slow);
  endSession();
  press();
  await waitFor(() => expect(selectAuthModal(store.getState()).showAuthDialog).toBe(true), slow);
  await act(async () => void store.dispatch(loginUserRequest.success({ authToken: 't' })));
  await beUser(1);
  await waitFor(() => expect(onDone).toHaveBeenCalled(), slow);
  expect(posts).toHaveBeenCalledTimes(1);
});

test.each([
  ['stays', 1],
  ['has gone', 0],
])("a guest's payment after the sign-in, when the screen %s", async (where, times) => {
  const { store, press, posts, result, unmount } = await mount(() => ({}), undefined, false);
  press();
  await settle();
  await waitFor(() => expect(result.current.isBusy).toBe(false));
  if (where === 'has gone') unmount();
  await act(async () => void store.dispatch(loginUserRequest.success({ authToken: 't' })));
  await settle(1_500);
  await waitFor(() => expect(posts).toHaveBeenCalledTimes(times), slow);
});

test.each([
  ['the same user is back', 1, 1],
  ['another user signs in', 2, 0],
])('after the session has ended and %s, a payment is sent so many times', async (_, id, times) => {
  let endSession = () => {};
  const { store, press, posts, result } = await mount(
    () => ({ body: {} }),
    () => void endSession(),
  );
  await act(async () => void store.dispatch(setUserInfo({ id: 1 })));
  endSession = () => [setUserInfo({}), setAuthTokens()].forEach(store.dispatch);
  press();
  await waitFor(() => expect(selectAuthModal(store.getState()).showAuthDialog).toBe(true), slow);
  expect(result.current.isBusy).toBe(false);

  endSession = () => {};
  await act(async () => void store.dispatch(loginUserRequest.success({ authToken: 't' })));
  await act(async () => void store.dispatch(setUserInfo({ id })));
  await settle(3_000);
  expect(posts).toHaveBeenCalledTimes(times);
});

test('a press that cannot look for a lost payment fails at once and is not paid later', async () => {
  const lists = [...NOT_FOUND.map(body => ({ body })), { status: 503 }, { body: [] }];
  const { press, posts, result, onRefused } = await mount(() => ({ status: 504 }), inTurn(lists));
  press();
  await waitFor(() => expect(onRefused).toHaveBeenCalled(), slow);
  press();
  expect(result.current.isBusy).toBe(true);
  await waitFor(() => expect(result.current.isBusy).toBe(false), slow);
  await settle(500);
  expect(posts).toHaveBeenCalledTimes(1);
  // The screen stays as it is.
  expect(onRefused).toHaveBeenCalledTimes(1);
});

test('a lost payment is found although the next one was refused', async () => {
  const lists = [...NOT_FOUND, [], [], [{}]].map(body => ({ body }));
  const { press, posts, onDone, onRefused } = await mount(
    inTurn([{ status: 504 }, { status: 400 }]),
    inTurn(lists),
  );
  for (const times of [1, 2]) {
    press();
    await waitFor(() => expect(onRefused).toHaveBeenCalledTimes(times), slow);
  }
  press();
  await waitFor(() => expect(onDone).toHaveBeenCalled(), slow);
  expect(posts).toHaveBeenCalledTimes(2);
});

test("a lost payment is found although the user's record came after its press", async () => {
  const lists = [...NOT_FOUND, [{}]].map(body => ({ body }));
  const { beUser, press, posts, onDone, onRefused } = await mount(
    () => ({ status: 504 }),
    inTurn(lists),
  );
  press();
  await beUser(1);
  await waitFor(() => expect(onRefused).toHaveBeenCalled(), slow);
  press();
  await waitFor(() => expect(onDone).toHaveBeenCalled(), slow);
  expect(posts).toHaveBeenCalledTimes(1);
});
