import { act, fireEvent, screen } from '@testing-library/react-native';
import { isModalShown, onScreenAppearance, startSingleScreenApp } from '@/platform/navigation';
import { push } from '@/platform/push';
import { getMetaData } from '@/service/endpoints/account';
import { cancelFetch } from '@/service/httpAction';
import { syncIsReviewVersion, toggleErrorInfo } from '@/service/state/commonUI';
import { openScreen, openShell, type Services, settle, signedIn } from '../testing';
import { paramRules } from './paramRules';
import type { RouteName } from './routes';
import { entryOf, routeNames, ScreenTree, tabNames } from './screenTree';

// Without the push lock, one link can follow another at once.
jest.mock('./pushLock');
jest.setTimeout(180_000);

let topScreen = '';
beforeAll(() => {
  // The tab roots only pass links on here, and would make every query slow.
  for (const tab of tabNames) ScreenTree[tab].load = async () => () => null;
  onScreenAppearance(appearance => {
    topScreen = appearance.screen;
  });
});

const CRASH = '页面出错了';
const isModal = (route: RouteName) => route.startsWith('Modal.');
// The news tab doesn't handle links.
const linkable = routeNames.filter(
  route => !tabNames.includes(route) && !isModal(route) && !route.startsWith('News.'),
);

/** The backend knows no record at all. */
const nothingFound: Services = url =>
  /token/i.test(url) ? { body: { access_token: 'service' } } : { status: 404 };

const hostile = [
  { number: 987654, league: 1, text: 'javascript:alert(1)' },
  { number: -1, league: 99, text: '../../x' },
  { number: '9'.repeat(30), league: 'NaN', text: `[{}]${'长'.repeat(2000)}` },
];

type Kinds = Partial<Record<string, string>>;

/** The route's link without a query, and one for each set of hostile values. */
function linksTo(route: RouteName): string[] {
  const rules: Partial<Record<string, { needs?: Kinds; takes?: Kinds }>> = paramRules;
  const params = Object.entries({ ...rules[route]?.needs, ...rules[route]?.takes });
  const queries = hostile.map(({ number, league, text }) => {
    const values: Record<string, unknown> = { number, id: number, league };
    return params.map(([name, kind = '']) => `${name}=${values[kind] ?? text}`).join('&');
  });
  return [...new Set(['', ...queries])].map(query => `zembrix://go/${route}?${query}`);
}

async function follow(deepLink: string) {
  await act(async () => push.simulateOpened({ deepLink }));
  await settle(0);
  await settle(0);
}

// The chat keeps reconnecting, since there is no socket server here.
const isLoading = () =>
  topScreen !== 'Community.ChatLobby' && screen.queryAllByLabelText('加载中').length > 0;

/** What is wrong with the screen on top, if anything. Leaves the screen. */
async function findFault(route: RouteName): Promise<string | undefined> {
  if (topScreen !== route) return 'not opened';
  if (screen.queryByText(CRASH)) return 'crash page';
  if (isLoading()) return 'endless spinner';
  const texts = screen.queryAllByText(/\p{L}/u).map(text => text.children.join(''));
  if (texts.every(text => text === entryOf(route).title)) return 'blank page';
  const [back] = screen.queryAllByLabelText('返回');
  if (back) await act(async () => fireEvent.press(back));
  return topScreen === route ? 'no way back' : undefined;
}

test.each([
  ['a guest', [], linkable],
  // The help pages are the same for everybody.
  [
    'a signed-in user',
    signedIn({ id: 7, nick: '阿泽' }),
    linkable.filter(route => !route.includes('HowToPlay')),
  ],
])('every link shows %s a page with words and a way back', async (_, user, routes) => {
  const started = [syncIsReviewVersion(false), getMetaData({ hasAuthToken: false })];
  const store = await openScreen('Lobby', {}, nothingFound, [...started, ...user]);
  const faults: string[] = [];
  for (const route of routes) {
    for (const link of linksTo(route)) {
      await follow(link);
      if (isModalShown('Modal.AuthDialog')) await act(async () => store.dispatch(cancelFetch()));
      for (let tries = 0; tries < 30 && isLoading(); tries++) await settle(100);
      // A toast doesn't count as the page's words.
      await act(async () => store.dispatch(toggleErrorInfo({ visible: false })));
      const fault = await findFault(route);
      if (fault) faults.push(`${fault}: ${link.slice(0, 100)}`);
    }
  }
  expect(faults).toEqual([]);
});

test.each([
  ['Lobby.ContestInfo?id=5', '加载失败，内容不存在或已下线'],
  ['Setting.AddFund.BillRecord', '加载失败，请登录后重试'],
  ['Lobby.ContestInfo?id=0', '页面不存在或链接已失效'],
])('%s tells a guest why it has no content', async (path, message) => {
  const store = await openScreen('Lobby', {}, nothingFound);
  await follow(`zembrix://go/${path}`);
  if (isModalShown('Modal.AuthDialog')) await act(async () => store.dispatch(cancelFetch()));
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('the screens that no link opens render without parameters', async () => {
  openShell();
  const crashed: RouteName[] = [];
  for (const route of routeNames.filter(name => isModal(name) || name.startsWith('News.'))) {
    await act(async () => startSingleScreenApp({ screen: route }));
    await settle();
    if (screen.queryByText(CRASH)) crashed.push(route);
  }
  expect(crashed).toEqual([]);
});
