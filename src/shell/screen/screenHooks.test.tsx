import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';
import { deleteFriendRelation, getFriends } from '@/service/endpoints/community';
import { getContestDetail } from '@/service/endpoints/contests';
import { getUserPointLogs } from '@/service/endpoints/user';
import { editUserContests, getUserContestDetail } from '@/service/endpoints/userContests';
import {
  selectAuthModal,
  selectErrorInfo,
  selectLoadingMaskIsVisible,
  selectResult,
} from '@/service/selectors';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { setAuthTokens } from '@/service/state/storage';
import { openShell, settle, signedIn } from '../testing';
import { announceChanges, changeOf } from './changes';
import { holdUser } from './holdUser';
import { usePagedRequest } from './usePagedRequest';
import { useRequest } from './useRequest';
import { useSignInGate } from './useSignInGate';
import { useSubmit } from './useSubmit';

type Call = { url: string; token?: string; answer: (body?: unknown) => Promise<void> };

/**
 * Requests stay pending until the test responds; a response without a body is a lost connection.
 */
async function start(before: UnknownAction[] = signedIn({ id: 1 })) {
  const calls: Call[] = [];
  const store = openShell((url, { headers }) => {
    if (!/contests\/\d|friends|userPointLogs/i.test(url)) return { body: { access_token: 's' } };
    return new Promise(resolve => {
      const answer = (body?: unknown) => {
        resolve(body ? { body } : undefined);
        return settle();
      };
      calls.push({ url, token: new Headers(headers).get('Authorization') ?? undefined, answer });
    });
  });
  await settle();
  const dispatch = async (...actions: UnknownAction[]) => {
    await act(async () => actions.forEach(action => void store.dispatch(action)));
    await settle();
  };
  await dispatch(...before);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  async function mount<Result>(useHook: (id: number) => Result, id = 1) {
    const mounted = renderHook(useHook, { wrapper, initialProps: id });
    await settle();
    return mounted;
  }
  return { store, calls, dispatch, mount };
}

const useContest = (id: number) => useRequest(getContestDetail, { id });
const useLogs = (type: number) =>
  usePagedRequest(getUserPointLogs, { types: [type], pageSize: 5 }, logs => logs);
const onDone = jest.fn();
const useDelete = (id: number) =>
  useSubmit(deleteFriendRelation, { onDone, doneText: `已删除${id}` });

describe('useRequest', () => {
  test('two screens with one request each keep their own response', async () => {
    const { calls, mount, store } = await start();
    const first = await mount(useContest, 1);
    const second = await mount(useContest, 2);
    await calls[0].answer({ id: 1 });
    await calls[1].answer({ id: 2 });
    expect([first.result.current.data?.id, second.result.current.data?.id]).toEqual([1, 2]);

    first.unmount();
    expect(selectResult('getContestDetail')(store.getState()).payload?.id).toBe(2);
    second.unmount();
    expect(selectResult('getContestDetail')(store.getState()).status).toBeUndefined();
    expect(calls).toHaveLength(2);
  });

  test('data survives a failed refresh, and is dropped when the fields change', async () => {
    const { calls, mount } = await start();
    const { result, rerender } = await mount(useContest);
    await calls[0].answer({ id: 1 });
    await act(async () => result.current.refresh());
    expect(result.current).toMatchObject({ status: 'refreshing', data: { id: 1 } });
    await calls[1].answer();
    expect(result.current).toMatchObject({ status: 'failure', data: { id: 1 } });

    await act(async () => result.current.reload());
    rerender(2);
    await calls[2].answer({ id: 1 });
    expect(result.current).toMatchObject({ status: 'fetching', data: undefined });
  });

  test('refreshFirst shows the mask and waits for a fresh record', async () => {
    const { calls, mount, store } = await start();
    const { result } = await mount(useContest);
    await calls[0].answer({ id: 1 });
    const onFresh = jest.fn();
    const press = () => act(async () => result.current.refreshFirst(onFresh));
    await press();
    expect(selectLoadingMaskIsVisible(store.getState())).toBe(true);
    await calls[1].answer();
    expect(selectLoadingMaskIsVisible(store.getState())).toBe(false);
    expect(onFresh).not.toHaveBeenCalled();
    await press();
    await calls[2].answer({ id: 1, name: '新名' });
    expect(onFresh.mock.calls).toEqual([[expect.objectContaining({ name: '新名' })]]);
  });

  test.each(['before', 'after'])(
    'a read sent %s a success leaves its toast in place',
    async when => {
      const { calls, mount, dispatch, store } = await start();
      const succeed = () => dispatch(toggleErrorInfo({ visible: true, text: '发布成功' }));
      if (when === 'after') await succeed();
      const { result } = await mount(useContest);
      if (when === 'before') await succeed();
      await calls[0].answer();
      expect(result.current.status).toBe('failure');
      expect(selectErrorInfo(store.getState()).text).toBe('发布成功');
    },
  );

  test('a failed refresh is reported, even if it was sent under the toast of an earlier one', async () => {
    const { calls, mount, dispatch, store } = await start();
    const text = () => selectErrorInfo(store.getState()).text;
    const { result } = await mount(useContest);
    await calls[0].answer();
    const first = text();
    expect(first).toEqual(expect.stringContaining('请求失败'));
    await act(async () => result.current.refresh());
    await dispatch(toggleErrorInfo({ visible: false, text: '' }));
    await calls[1].answer();
    expect(selectErrorInfo(store.getState())).toMatchObject({ visible: true, text: first });
  });

  test('a superseded request is sent again after the newer one', async () => {
    const { calls, mount, dispatch } = await start();
    const { result } = await mount(useContest);
    await dispatch(getContestDetail({ id: 9 }));
    expect(calls).toHaveLength(2);
    await calls[1].answer({ id: 9 });
    expect(result.current.data).toBeUndefined();
    await calls[2].answer({ id: 1 });
    expect(result.current.data?.id).toBe(1);
  });

  test("adopts a saga's response for the same fields, but not for others", async () => {
    const { calls, mount, dispatch, store } = await start();
    const { result } = await mount(() => useRequest(getUserPointLogs, {}));
    await calls[0].answer([{ id: 1 }]);
    const { requestKey } = selectResult('getUserPointLogs')(store.getState());
    await dispatch(getUserPointLogs({ requestKey, refreshing: true }));
    await calls[1].answer([{ id: 2 }]);
    await dispatch(getUserPointLogs({ pageNo: 3 }));
    await calls[2].answer([{ id: 3 }]);
    expect(result.current.data).toMatchObject([{ id: 2 }]);
  });

  test('a write reloads the record that it has changed and no other, and data that stays out of date is dropped', async () => {
    const { calls, mount, store } = await start();
    const hooks = [await mount(useContest, 1), await mount(useContest, 2)];
    await calls[0].answer({ id: 1 });
    await calls[1].answer({ id: 2 });
    await act(async () => announceChanges([changeOf(getContestDetail, { id: 1 })]));
    await settle();
    expect(hooks[0].result.current).toMatchObject({ status: 'refreshing', data: { id: 1 } });
    expect(calls).toHaveLength(3);
    await calls[2].answer();
    expect(hooks[0].result.current).toMatchObject({ status: 'failure', data: undefined });
    expect(hooks[1].result.current.data?.id).toBe(2);
    expect(selectErrorInfo(store.getState()).visible).toBe(false);
  });

  test('two screens that lack the same data do not request it in turns', async () => {
    let requests = 0;
    const store = openShell(url => {
      if (!url.includes('/friends')) return undefined;
      requests += 1;
      // The first two fail. Responses this fast leave no time to render, so the turns need an end.
      return requests > 2 && requests < 20 ? { body: {} } : undefined;
    });
    await settle();
    for (const action of signedIn()) store.dispatch(action);
    const wrapper = ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    );
    const mount = () => renderHook(() => useRequest(getFriends, {}), { wrapper });
    const { result } = mount();
    mount();
    await settle(100);
    result.current.reload();
    await settle(100);
    expect(requests).toBe(4);
  });

  test('a retry after a lost write skips the cached response', async () => {
    const { calls, mount } = await start();
    const { result } = await mount(() => ({
      entry: useRequest(getUserContestDetail, { id: 1 }),
      saving: useSubmit(editUserContests),
    }));
    await calls[0].answer({ id: 1, contest: {} });
    await act(async () => result.current.saving.send({ contestId: 1, lineupPositions: {} }));
    await calls[1].answer();
    await act(async () => result.current.entry.reload());
    await settle();
    expect(calls).toHaveLength(3);
  });

  test("a guest's data stays during the sign-in; a user's never shows to the next", async () => {
    const { calls, mount, dispatch } = await start([]);
    const { result } = await mount(useContest);
    await calls[0].answer({ id: 1 });
    const [tokens, record] = signedIn({ id: 1 });
    await dispatch(tokens);
    await dispatch(record);
    expect(result.current.data?.id).toBe(1);
    await calls[1].answer({ id: 1, userEntryCount: 2 });

    await dispatch(...signedIn({ id: 2 }));
    expect(result.current.data).toBeUndefined();
    expect(calls.map(({ token }) => token)).toEqual([
      'Bearer s',
      'Bearer token-of-1',
      'Bearer token-of-2',
    ]);
  });

  test('after a sign-out only a retry opens the sign-in dialog', async () => {
    const { calls, mount, dispatch, store } = await start();
    const { result } = await mount(() => useRequest(getFriends, {}));
    await calls[0].answer({});
    await dispatch(setAuthTokens());
    expect(result.current).toMatchObject({ status: 'failure', data: undefined });
    expect(selectAuthModal(store.getState()).showAuthDialog).toBe(false);
    await act(async () => result.current.reload());
    expect(selectAuthModal(store.getState()).showAuthDialog).toBe(true);
  });
});

test('two paged lists with one request both get their pages, and restart for another user', async () => {
  const { calls, mount, dispatch } = await start();
  const lists = [await mount(useLogs, 1), await mount(useLogs, 2)];
  const answer = jest.fn();
  for (const { result } of lists) result.current.fetchData(2, false, answer);
  await settle();
  await calls[0].answer([{ id: 1 }]);
  await calls[1].answer();
  expect(calls[0].url).toContain('pageNo=2');
  expect(answer.mock.calls.map(([rows]) => rows)).toMatchObject([[{ id: 1 }], undefined]);

  const { fetchKey } = lists[0].result.current;
  await dispatch(...signedIn({ id: 2 }));
  expect(lists[0].result.current.fetchKey).not.toBe(fetchKey);
});

test('a write is sent once, waits for another row, and only toasts after its screen has unmounted', async () => {
  const { calls, mount, store } = await start();
  const [first, second] = [await mount(useDelete, 1), await mount(useDelete, 2)];
  await act(async () => {
    first.result.current.send({ relationUserId: 1 });
    first.result.current.send({ relationUserId: 1 });
    second.result.current.send({ relationUserId: 2 });
  });
  expect(first.result.current.isBusy).toBe(true);
  second.unmount();
  await calls[0].answer({});
  await calls[1].answer({});
  expect(calls).toHaveLength(2);
  expect(first.result.current.isBusy).toBe(false);
  expect(onDone.mock.calls).toEqual([[{}, { relationUserId: 1 }]]);
  expect(selectErrorInfo(store.getState()).text).toBe('已删除2');
});

test("what a user has begun isn't the next one's, even if the record never arrived", async () => {
  const { store, dispatch } = await start([setAuthTokens({ authToken: 't', refreshToken: 'r' })]);
  const isOwn = holdUser(store);
  await dispatch(setAuthTokens());
  await dispatch(...signedIn({ id: 2 }));
  expect(isOwn()).toBe(false);
});

test('a user who holds only a refresh token passes the gate', async () => {
  const { mount } = await start([setAuthTokens({ refreshToken: 'r' })]);
  const action = jest.fn();
  (await mount(useSignInGate)).result.current(action);
  await waitFor(() => expect(action).toHaveBeenCalled());
});
