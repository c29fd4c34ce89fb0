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
import type { RouteName, RouteParams } from './navigation/routes';
import { entryOf, tabNames } from './navigation/screenTree';
import { registerScreens } from './screen/baseScreen';
import { AppRoot } from './start/AppRoot';
import { connectPorts } from './start/ports';
import { startTabs } from './start/startApp';

type Answer = { status?: number; body?: unknown; headers?: Record<string, string> };
/** Plays the services. Without an answer there is no network; a promise makes it come late. */
export type Services = (
  url: string,
  options: RequestInit,
) => Answer | undefined | Promise<Answer | undefined>;

function playServices(services: Services): void {
  globalThis.fetch = (async (url: string, options: RequestInit = {}) => {
    const answer = await services(url, options);
    if (!answer) throw new TypeError('Network request failed');
    return {
      status: answer.status ?? 200,
      headers: new Map(Object.entries(answer.headers ?? {})),
      text: async () => JSON.stringify(answer.body) ?? '',
    };
  }) as unknown as typeof fetch;
}

// The first test of a file also waits until the code of its screens has been read.
jest.setTimeout(30_000);

let running: ReturnType<typeof configureStore>['store'] | undefined;
afterEach(async () => {
  if (!running) return;
  // Sagas that go on waiting would keep the process from ending.
  running.dispatch(END);
  running = undefined;
  // The next test starts as a guest, and its services are asked anew.
  emptyMemoryCache();
  await authStorage.logout();
});

/** The real store with its sagas, the ports and the registered screens. Nothing is started yet. */
export function openShell(services: Services = () => undefined) {
  // The app runs by its own clock here: what changes between two steps of a test is no mistake.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  init(createClientConfig());
  playServices(services);
  connectPorts();
  registerScreens();
  const { store, runSaga } = configureStore();
  runSaga();
  running = store;
  render(<AppRoot store={store} />);
  return store;
}

/** Lets what is under way finish: loading screens, answers of the services, effects. */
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
 * The one way to mount a screen in a test: in the running app, over the tabs, with its real frame
 * around it. The actions in `before` set up the store first. A tab's screen shows once its tab has
 * been pressed.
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
