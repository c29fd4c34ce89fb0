import { act, render } from '@testing-library/react-native';
import type { UnknownAction } from 'redux';
import { END } from 'redux-saga';
import { init } from '@/foundation/config';
import type { UserInfoDto } from '@/foundation/records';
import { createClientConfig } from '@/foundation/startup';
import { authStorage } from '@/foundation/storage';
import { showModal } from '@/platform/navigation';
import { emptyMemoryCache } from '@/service/responseCache';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { configureStore } from '@/service/store';
import * as navDelays from './navigation/navDelays';
import type { RouteName, RouteParams } from './navigation/routes';
import { entryOf, tabNames } from './navigation/screenTree';
import { registerScreens } from './screen/baseScreen';
import { dropAllLostPayments } from './screen/lostPayments';
import { AppRoot } from './start/AppRoot';
import { connectPorts } from './start/ports';
import { startTabs } from './start/startApp';

type FakeResponse = { status?: number; body?: unknown; headers?: Record<string, string> };
/** A fake backend. Returning nothing simulates a network failure; a promise delays the response. */
export type Services = (
  url: string,
  options: RequestInit,
) => FakeResponse | undefined | Promise<FakeResponse | undefined>;

function fakeFetch(services: Services): void {
  globalThis.fetch = (async (url: string, options: RequestInit = {}) => {
    const response = await services(url, options);
    if (!response) throw new TypeError('Network request failed');
    return {
      status: response.status ?? 200,
      headers: new Map(Object.entries(response.headers ?? {})),
      text: async () => JSON.stringify(response.body) ?? '',
    };
  }) as unknown as typeof fetch;
}

// The first test of a file also pays for transforming its screens' modules.
jest.setTimeout(30_000);

const { navSleep } = navDelays;

/** The search for a lost payment waits seconds between two requests. */
function shortenRetries(): void {
  jest
    .spyOn(navDelays, 'navSleep')
    .mockImplementation((ms, ...rest) => navSleep(ms === 3_000 ? 50 : ms, ...rest));
}

let running: ReturnType<typeof configureStore>['store'] | undefined;
afterEach(async () => {
  if (!running) return;
  // Pending sagas would keep Jest from exiting.
  running.dispatch(END);
  running = undefined;
  // The next test starts as a guest, with an empty response cache.
  emptyMemoryCache();
  dropAllLostPayments();
  await authStorage.logout();
});

/** Renders the app root with the real store, sagas, ports and screens, but starts no screen. */
export function openShell(services: Services = () => undefined) {
  // Timers and sagas update state between a test's steps, so React's act warnings are turned off.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  init(createClientConfig());
  fakeFetch(services);
  shortenRetries();
  connectPorts();
  registerScreens();
  const { store, runSaga } = configureStore();
  runSaga();
  running = store;
  render(<AppRoot store={store} />);
  return store;
}

/** Waits for pending screen imports, responses and effects. */
export const settle = (ms = 20) =>
  act(async () => {
    await new Promise(resolve => setTimeout(resolve, ms));
  });

/** The actions that sign a user in: `openScreen(route, params, services, signedIn({ id: 7 }))`. */
export const signedIn = (user: Partial<UserInfoDto> = { id: 1 }): UnknownAction[] => [
  setAuthTokens({ authToken: `token-of-${user.id}`, refreshToken: 'refresh' }),
  setUserInfo(user),
];

/**
 * Mounts a screen in the running app, as a modal over the tabs and inside the base screen. The
 * actions in `before` are dispatched first. For a tab root, press its tab afterwards.
 */
export async function openScreen<R extends RouteName>(
  route: R,
  params?: Partial<RouteParams[R]>,
  services?: Services,
  before: UnknownAction[] = [],
) {
  const store = openShell(services);
  await settle();
  for (const action of before) store.dispatch(action);
  await act(async () => startTabs());
  if (!tabNames.includes(route)) {
    const { title } = entryOf(route);
    await act(async () => showModal({ screen: route, title, passProps: { ...params } }));
  }
  await settle();
  return store;
}
