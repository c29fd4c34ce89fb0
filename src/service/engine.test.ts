import { authStorage } from '@/foundation/storage';
import { secureStorage } from '@/platform/secureStorage';
import './endpoints/registry';
import { getAppConfig } from './endpoints/configFiles';
import { getUserInfo } from './endpoints/user';
import { createUserContests } from './endpoints/userContests';
import { cancelFetch, endpoint, type RequestName } from './httpAction';
import { exListViewFetchDataAction } from './paging';
import {
  selectAuthTokens,
  selectConfigFile,
  selectErrorInfo,
  selectIsSending,
  selectLoadingMaskIsVisible,
  selectResult,
  selectUserInfo,
} from './selectors';
import { startLoginSaga } from './state/auth';
import { setAuthTokens } from './state/storage';
import { setUserInfo } from './state/userInfo';
import { startEngine } from './testing/engine';
import type { Handler } from './testing/localServer';

const getThings = endpoint<{ id?: string; withUser?: boolean }, { name: string }[]>(
  'getThings',
  'GET fantasy/things',
  { token: 'service', cache: 300, query: ['id'] },
);
const getOwnThing = endpoint<{ id: string }, { name: string }>(
  'getOwnThing',
  'GET fantasy/own/{id}',
  {
    token: 'user',
  },
);
const saveThing = endpoint<{ photos?: string[] }>('saveThing', 'PUT fantasy/things', {
  token: 'service',
  body: ['photos'],
});
const getBrokenThing = endpoint('getBrokenThing', 'GET fantasy/broken', {
  reply: (): never => {
    throw new Error('unexpected reply');
  },
});

const result = (name: RequestName) => selectResult(String(name) as 'getUserInfo');
const serviceToken: Handler = () => ({ body: { access_token: 'service-1', expires_in: 60 } });

type Engine = Awaited<ReturnType<typeof startEngine>>;
let engine: Engine;

async function start(handlers: Record<string, Handler>, tokens: object = {}) {
  engine = await startEngine({ 'POST /account/oauth/token': serviceToken, ...handlers });
  engine.store.dispatch(setAuthTokens(tokens));
  return engine;
}

const lines = () => engine.log.map(({ line }) => line);
const outcome = (request: { success: RequestName; failure: RequestName }) =>
  engine.next(request.success, request.failure);

/** Advances the clock and lets the local server respond until this has happened. */
async function passTimeUntil(hasHappened: () => boolean) {
  const end = Date.now() + 60_000;
  while (!hasHappened()) {
    if (Date.now() > end) {
      const seen = engine.actions.map(({ type }) => type).join(', ');
      throw new Error(`It hasn't happened within a minute of the test's clock. Actions: ${seen}`);
    }
    await jest.advanceTimersByTimeAsync(10);
    await new Promise(setImmediate);
  }
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));
afterEach(async () => {
  jest.useRealTimers();
  await engine.close();
});

test('a request gets the service token, wraps its list and hides the loading mask', async () => {
  const { store, state, log } = await start({
    'GET /fantasy/things': () => ({ body: [{ name: 'a' }], headers: { 'X-Total-Count': '37' } }),
  });
  const callback = jest.fn();
  store.dispatch(getThings({ id: '7', onSuccess: { callback, payload: { page: 2 } } }));
  await outcome(getThings);

  expect(log[1]).toMatchObject({
    line: 'GET /fantasy/things?id=7',
    headers: { authorization: 'Bearer service-1' },
  });
  expect(result(getThings)(state())).toMatchObject({
    status: 'success',
    payload: { asArray: [{ name: 'a' }], page: 2 },
  });
  await Promise.resolve();
  expect(callback).toHaveBeenCalledWith(
    expect.objectContaining({
      headers: { totalCount: 37 },
      page: 2,
      fetchUrl: `${engine.url}/fantasy/things`,
    }),
  );
  expect(selectLoadingMaskIsVisible(state())).toBe(false);
});

describe('an expired user token', () => {
  const own: Handler = ({ headers }) =>
    headers.authorization === 'Bearer new' ? { body: { name: 'mine' } } : { status: 401 };
  const held = { authToken: 'old', refreshToken: 'refresh' };

  test('is refreshed once for all waiting requests, and each request is repeated once', async () => {
    const { store } = await start(
      {
        'GET /fantasy/own/1': own,
        'GET /account/signedin/users': own,
        'POST /account/oauth/token': () => ({ body: { id_token: 'new', expires_in: 60 } }),
      },
      held,
    );
    store.dispatch(getOwnThing({ id: '1' }));
    store.dispatch(getUserInfo());
    const both = Promise.all([outcome(getOwnThing), outcome(getUserInfo)]);
    await engine.next('refreshAuthToken.success');
    await jest.advanceTimersByTimeAsync(600);
    expect((await both).map(({ type }) => type)).toEqual([
      'getOwnThing.success',
      'getUserInfo.success',
    ]);
    expect(lines().filter(line => line.startsWith('POST'))).toHaveLength(1);
    expect(lines()).toHaveLength(5);
  });

  test.each([
    ['two requests', [getUserInfo(), getOwnThing({ id: '1' })]],
    ['a request and its successor', [getOwnThing({ id: '2' }), getOwnThing({ id: '1' })]],
  ])('is renewed once for %s that one callback sends', async (_, both) => {
    const { store, actions } = await start(
      {
        'GET /fantasy/things': () => ({ body: [] }),
        'GET /fantasy/own/1': own,
        'POST /account/oauth/token': () => ({ body: { id_token: 'new' } }),
      },
      { refreshToken: 'refresh', serviceToken: 's' },
    );
    store.dispatch(getThings({ onSuccess: { callback: () => both.map(store.dispatch) } }));
    expect((await outcome(getOwnThing)).type).toBe('getOwnThing.success');
    expect(actions.filter(({ type }) => type === 'refreshAuthToken')).toHaveLength(1);
  });

  test('does not repeat the request when the user signs out before the retry', async () => {
    const { store, actions } = await start(
      {
        'GET /fantasy/own/1': own,
        'POST /account/oauth/token': () => ({ body: { id_token: 'new' } }),
      },
      held,
    );
    store.dispatch(getOwnThing({ id: '1' }));
    await engine.next('refreshAuthToken.success');
    store.dispatch(setAuthTokens());
    await jest.advanceTimersByTimeAsync(600);
    expect(actions.map(({ type }) => type)).not.toContain(startLoginSaga.type);
  });

  test.each([
    ['a lost connection', { lost: true }, '请求失败，请重试（网络连接错误）', false],
    ['a broken server', { status: 502 }, '系统繁忙，请稍后再试', false],
    ['a busy gateway', { status: 429 }, '请求失败，请重试', false],
    ['a firewall', { status: 403 }, '请求失败，请重试', false],
    [
      'a gateway with a status of its own',
      { status: 503, body: { status: 400 } },
      '系统繁忙，请稍后再试',
      false,
    ],
    ['the page of a public network', { body: '<html>' }, '请求失败，请重试', false],
    ['a refusal', { status: 400 }, undefined, true],
  ])('that can not be renewed because of %s', async (_, answer, text, asksToSignIn) => {
    const { store, state, actions } = await start(
      { 'POST /account/oauth/token': () => answer },
      { refreshToken: 'refresh' },
    );
    const ended = outcome(getOwnThing);
    store.dispatch(getOwnThing({ id: '1' }));
    await passTimeUntil(() => actions.some(({ type }) => type === getOwnThing.failure.type));
    const { payload } = await ended;
    expect(payload).toMatchObject(text ? { ok: false, message: text } : { ok: false });
    expect(actions.some(({ type }) => type === startLoginSaga.type)).toBe(asksToSignIn);
    expect(selectAuthTokens(state()).refreshToken).toBe('refresh');
    expect(lines()).toHaveLength(1);
  });

  describe('whose refresh token another browser tab has used up', () => {
    beforeEach(() => void jest.replaceProperty(secureStorage, 'isShared', true));
    afterEach(() => {
      jest.restoreAllMocks();
      return authStorage.logout();
    });

    /** The other tab stores its refresh token only this long after this tab's was refused. */
    async function startTab(userId: number, storesAfter: number) {
      const stored = JSON.stringify({ value: 'theirs', expiresAt: null });
      await authStorage.saveRefreshToken('refresh');
      await start(
        {
          'GET /fantasy/own/1': own,
          'GET /account/signedin/users': () => ({ body: { id: userId } }),
          'POST /account/oauth/token': ({ body }) => {
            if (body.includes('theirs')) return { body: { id_token: 'new' } };
            setTimeout(() => secureStorage.setItem('refreshToken', stored), storesAfter);
            return { status: 401 };
          },
        },
        held,
      );
      engine.store.dispatch(setUserInfo({ id: 1 }));
      engine.store.dispatch(getOwnThing({ id: '1' }));
      const isOver = ({ type }: { type: string }) =>
        [getOwnThing.success.type, getOwnThing.failure.type].includes(type);
      await passTimeUntil(() => engine.actions.some(isOver));
      return engine;
    }
    const ownRequests = () => lines().filter(line => line === 'GET /fantasy/own/1');

    test.each([0, 500])("is renewed with that tab's after %i ms", async storesAfter => {
      const { state, actions } = await startTab(1, storesAfter);
      expect(result(getOwnThing)(state())).toMatchObject({ payload: { name: 'mine' } });
      expect(selectAuthTokens(state())).toMatchObject({ authToken: 'new', refreshToken: 'theirs' });
      // Nobody was signed out in between.
      expect(actions.filter(({ type }) => type === setUserInfo.type)).toHaveLength(1);
      expect(await authStorage.getRefreshToken()).toBe('theirs');
    });

    test("isn't renewed for the request of a user whom that tab has replaced", async () => {
      const { state, actions } = await startTab(2, 0);
      await passTimeUntil(() => selectAuthTokens(state()).authToken === 'new');
      await jest.advanceTimersByTimeAsync(1000);
      expect(ownRequests()).toHaveLength(1);
      expect(selectUserInfo(state())).toEqual({});
      const types = actions.map(({ type }) => type);
      expect(types).toContain('getMetaData');
      expect(types).not.toContain(startLoginSaga.type);
      expect(await authStorage.getRefreshToken()).toBe('theirs');
    });
  });

  test('that is refused on a phone asks to sign in at once', async () => {
    const { store, actions } = await start(
      { 'POST /account/oauth/token': () => ({ status: 401 }) },
      { refreshToken: 'refresh' },
    );
    store.dispatch(getOwnThing({ id: '1' }));
    await engine.next(startLoginSaga);
    expect(actions.map(({ type }) => type)).toContain('refreshAuthToken.failure');
  });

  test('that is rejected again ends in the account error message', async () => {
    const { store, state } = await start(
      {
        'GET /fantasy/own/1': () => ({ status: 401 }),
        'POST /account/oauth/token': () => ({ body: { id_token: 'new' } }),
      },
      held,
    );
    store.dispatch(getOwnThing({ id: '1' }));
    const ended = outcome(getOwnThing);
    await engine.next('refreshAuthToken.success');
    await jest.advanceTimersByTimeAsync(600);
    await ended;
    expect(selectErrorInfo(state())).toEqual({ visible: true, text: '您的账号异常，请重新登录' });
  });
});

test('onFailure runs for a missing service token, but not while a sign-in is pending', async () => {
  const { store } = await start({ 'POST /account/oauth/token': () => ({ status: 503 }) });
  const answer = jest.fn();
  exListViewFetchDataAction(
    (payload: object) => store.dispatch(getUserInfo(payload)),
    {},
    () => [],
    answer,
  );
  expect(answer).not.toHaveBeenCalled();
  exListViewFetchDataAction(
    (payload: object) => store.dispatch(getThings(payload)),
    {},
    () => [],
    answer,
  );
  await outcome(getThings);
  expect(answer.mock.calls).toEqual([[undefined, {}]]);
});

test('a null field reaches the store as an absent one', async () => {
  const body = [{ name: null }];
  const { store } = await start({ 'GET /fantasy/things': () => ({ body }) });
  store.dispatch(getThings());
  expect((await outcome(getThings)).payload).toStrictEqual({ asArray: [{}] });
});

test('no response within 30 s is a failure, and the late response still fills the cache', async () => {
  let answer = (_: { body: unknown }) => {};
  const { store, state, next } = await start(
    {
      'GET /fantasy/things': () =>
        new Promise(resolve => {
          answer = resolve;
        }),
    },
    { serviceToken: 's' },
  );
  store.dispatch(getThings());
  const failed = next(getThings.failure);
  while (!lines().length) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(31_000);
  expect((await failed).payload).toEqual({ ok: false, message: '请求服务器超时' });
  expect(selectLoadingMaskIsVisible(state())).toBe(false);

  answer({ body: [{ name: 'late' }] });
  for (let turns = 0; turns < 50; turns++) await new Promise(setImmediate);
  store.dispatch(getThings());
  await next(getThings.success);
  expect(lines()).toHaveLength(1);
});

test.each([
  ['a write', 30, {}],
  ['a write with 1 MB of photos', 40, { photos: ['A'.repeat(500_000), 'B'.repeat(500_000)] }],
])('%s is aborted if there is no response in %i s', async (_, seconds, fields) => {
  const { store } = await start(
    { 'PUT /fantasy/things': () => new Promise(() => {}) },
    { serviceToken: 's' },
  );
  const fetch = jest.spyOn(globalThis, 'fetch');
  store.dispatch(saveThing(fields));
  const failed = outcome(saveThing);
  while (!lines().length) await new Promise(setImmediate);
  const { signal } = fetch.mock.calls[0][1] as RequestInit;
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1000);
  expect(signal?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(2000);
  expect((await failed).payload).toEqual({ ok: false, message: '请求服务器超时' });
  expect(signal?.aborted).toBe(true); // Otherwise it could get through later and undo the next one.
});

test('a newer request supersedes the older one silently; cancelFetch fails every request', async () => {
  const { store, state, actions, next } = await start(
    { 'GET /fantasy/things': () => new Promise(() => {}) },
    { serviceToken: 's' },
  );
  const onSuperseded = jest.fn();
  store.dispatch(getThings({ id: '1', onSuperseded }));
  expect(onSuperseded).not.toHaveBeenCalled();
  store.dispatch(
    getThings({ id: '2', refreshing: true, onSuperseded: () => onSuperseded('second') }),
  );
  expect(onSuperseded.mock.calls).toEqual([[undefined]]);
  expect(selectLoadingMaskIsVisible(state())).toBe(false);
  const failed = next(getThings.failure);
  store.dispatch(cancelFetch());
  expect((await failed).payload).toEqual({ ok: false, message: '请求取消' });
  expect(actions.filter(({ type }) => type === getThings.failure.type)).toHaveLength(1);
});

test('a request that can not be built or parsed fails without affecting others', async () => {
  const { store, problems } = await start(
    {
      'GET /fantasy/broken': () => ({ body: {} }),
      'GET /fantasy/things': () => ({
        status: 400,
        body: { ok: true, code: 303, message: '余额不足' },
      }),
    },
    { authToken: 'user', serviceToken: 's' },
  );
  store.dispatch(getOwnThing({ id: '..' }));
  expect(result(getOwnThing)(engine.state())).toMatchObject({ status: 'failure' });
  expect(lines()).toEqual([]);

  store.dispatch(getBrokenThing());
  expect((await outcome(getBrokenThing)).payload).toMatchObject({ message: '请求失败，请重试' });

  const onFailure = {
    callback: () => {
      throw new Error('a screen went wrong');
    },
  };
  store.dispatch(getThings({ onFailure }));
  expect(await outcome(getThings)).toMatchObject({
    type: 'getThings.failure',
    payload: { ok: false, status: 400, code: 303, message: '余额不足' },
  });
  const expected = ['Invalid path segment', 'unexpected reply', 'a screen went wrong'];
  expect(problems).toEqual(expect.arrayContaining(expected));
});

test.each([
  ['the page of a public network', '<html>log in</html>', false],
  ['a torn reply', '[{"name":"a"},{"na', false],
  ['nothing', '', true],
  ['a word', 'OK', true],
])('%s in place of a record', async (_, body, succeeds) => {
  const { store } = await start({ 'GET /fantasy/things': () => ({ body }) }, { serviceToken: 's' });
  store.dispatch(getThings());
  const { type, payload } = await outcome(getThings);
  expect(type).toBe(succeeds ? 'getThings.success' : 'getThings.failure');
  if (!succeeds) expect(payload).toMatchObject({ ok: false, message: '请求失败，请重试' });
  // An unparsable response isn't cached, so the request is sent again.
  store.dispatch(getThings());
  await outcome(getThings);
  expect(lines()).toHaveLength(2);
});

describe('a configuration file', () => {
  const file =
    (): Handler =>
    ({ headers }) =>
      headers['if-none-match'] === '"1"'
        ? { status: 304 }
        : { body: { general: { inviteBanner: 'a.png' } }, headers: { ETag: '"1"' } };

  test('is revalidated with its ETag, and a broken response keeps the stored copy', async () => {
    const { store, handlers, files, state } = await start({
      'GET /media/appconfig/base.json': file(),
    });
    store.dispatch(getAppConfig());
    await outcome(getAppConfig);
    const first = selectConfigFile('getAppConfig')(state());

    store.dispatch(getAppConfig({ refreshing: true }));
    await outcome(getAppConfig);
    expect(lines()).toHaveLength(2);
    expect(selectConfigFile('getAppConfig')(state())).toBe(first);

    handlers['GET /media/appconfig/base.json'] = () => ({ body: '<html>log in</html>' });
    store.dispatch(getAppConfig({ refreshing: true }));
    expect((await outcome(getAppConfig)).type).toBe('getAppConfig.failure');
    expect(selectConfigFile('getAppConfig')(state())).toBe(first);
    expect(files.get('getAppConfig')).toMatchObject({ res: first });
  });

  test('is revalidated when the clock was ahead at the last time', async () => {
    const { store } = await start({ 'GET /media/appconfig/base.json': file() });
    jest.setSystemTime(Date.now() + 6 * 3_600_000);
    store.dispatch(getAppConfig());
    await outcome(getAppConfig);
    jest.setSystemTime(Date.now() - 6 * 3_600_000);
    for (const requests of [2, 2]) {
      store.dispatch(getAppConfig());
      await outcome(getAppConfig);
      expect(lines()).toHaveLength(requests);
    }
  });
});

test('after a change of account no response of the old one is shown', async () => {
  let name = 'first';
  let hold: Promise<void> | undefined;
  const { store, state, next, actions } = await start(
    {
      'GET /account/signedin/users': async () => {
        const body = { nick: name };
        await hold;
        return { body };
      },
    },
    { authToken: 'first' },
  );
  const ask = async () => {
    store.dispatch(getUserInfo());
    await next(getUserInfo.success);
    return selectResult('getUserInfo')(state()).payload?.nick;
  };
  expect(await ask()).toBe('first');
  // A response for the first user is still in flight when the second signs in.
  let release = () => {};
  hold = new Promise(resolve => {
    release = resolve;
  });
  store.dispatch(getUserInfo({ refreshing: true }));
  while (lines().length < 2) await new Promise(setImmediate);
  store.dispatch(setAuthTokens());
  expect(result(getUserInfo)(state())).toMatchObject({ status: 'failure', error: { ok: false } });
  name = 'second';
  store.dispatch(setAuthTokens({ authToken: 'second' }));
  release();
  hold = undefined;
  for (let turns = 0; turns < 50; turns++) await new Promise(setImmediate);
  expect(await ask()).toBe('second');
  expect(actions.filter(({ type }) => type === getUserInfo.success.type)).toHaveLength(2);
});

test('a token that is renewed during the sign-out signs nobody in again', async () => {
  let answer = (_: { body: unknown }) => {};
  const { store, state, actions } = await start(
    {
      'POST /account/oauth/token': () =>
        new Promise(resolve => {
          answer = resolve;
        }),
    },
    { refreshToken: 'refresh' },
  );
  store.dispatch(getOwnThing({ id: '1' }));
  while (!lines().length) await new Promise(setImmediate);
  store.dispatch(setAuthTokens());
  answer({ body: { id_token: 'new', refresh_token: 'newer' } });
  for (let turns = 0; turns < 50; turns++) await new Promise(setImmediate);
  expect(selectAuthTokens(state()).authToken).toBeUndefined();
  // The sign-in dialog stays closed and no error toast shows.
  expect(actions.map(({ type }) => type)).not.toContain(startLoginSaga.type);
  expect(selectErrorInfo(state()).visible).toBe(false);
});

describe('an entry that costs money', () => {
  const entry = { data: { contestId: 1, lineupPositions: {} } } as never;
  const handlers = (answer: Handler): Record<string, Handler> => ({
    'POST /fantasy/v0/userContests': answer,
    'GET /account/signedin/users': () => ({ body: { nick: 'me' } }),
    'GET /fantasy/v2/userContests/search': () => ({ body: {} }),
  });
  const isLocked = () => selectIsSending('createUserContests')(engine.state());

  test('is sent once, however often the button is pressed', async () => {
    const { store } = await start(
      handlers(() => ({ body: { id: 5 } })),
      { authToken: 'user' },
    );
    store.dispatch(createUserContests(entry));
    store.dispatch(createUserContests(entry));
    expect(isLocked()).toBe(true);
    await outcome(createUserContests);
    expect(lines()).toHaveLength(1);
    await new Promise(setImmediate);
    expect(isLocked()).toBe(false);
  });

  test('releases the lock as soon as its response arrives', async () => {
    const { store } = await start(
      handlers(() => ({ body: { id: 5 } })),
      { authToken: 'user' },
    );
    const sendNext = () => store.dispatch(createUserContests(entry));
    store.dispatch(createUserContests(Object.assign({ onSuccess: { callback: sendNext } }, entry)));
    await outcome(createUserContests);
    await outcome(createUserContests);
    expect(lines().filter(line => line.startsWith('POST'))).toHaveLength(2);
  });

  test('reports its outcome though the next one is sent the moment its lock ends', async () => {
    const { store } = await start(
      handlers(() => ({ body: { id: 5 } })),
      { authToken: 'user' },
    );
    const callback = jest.fn();
    store.dispatch(createUserContests(Object.assign({ onSuccess: { callback } }, entry)));
    const stop = store.subscribe(() => {
      if (isLocked()) return;
      stop();
      store.dispatch(createUserContests(entry));
    });
    await outcome(createUserContests);
    await outcome(createUserContests);
    expect(callback).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['is lost', { lost: true }],
    ['comes from a broken server', { status: 502 }],
  ])('and whose response %s stays locked until the balance has been read', async (_, answer) => {
    const { store, next } = await start(
      handlers(() => answer),
      { authToken: 'user' },
    );
    store.dispatch(createUserContests(entry));
    await outcome(createUserContests);
    expect(isLocked()).toBe(true);
    await next(getUserInfo.success);
    await new Promise(setImmediate);
    expect(isLocked()).toBe(false);
  });
});
