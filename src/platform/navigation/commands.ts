import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import { Keyboard, Platform } from 'react-native';
import { listen, tabs, tellAll } from './screens';
import type {
  ModalRequest,
  Navigator,
  PassProps,
  PushRequest,
  ScreenRequest,
  TabDefinition,
  TabsStyle,
} from './types';

// Under a symbol, because the navigator warns about functions in its parameters.
const PROPS = Symbol('props');

export type ScreenParams = Omit<PushRequest & ModalRequest, 'passProps' | 'screen'> & {
  id: string;
  [PROPS]?: PassProps;
};

const pack = ({ passProps, screen, ...rest }: PushRequest | ModalRequest): ScreenParams => ({
  ...rest,
  id: screen,
  [PROPS]: passProps,
});

export const propsOf = (params: ScreenParams): PassProps | undefined => params[PROPS];

export const container = createNavigationContainerRef<Record<string, object | undefined>>();

type Root = { name: 'Tabs' | 'Single'; params?: ScreenParams };

/** What the app began with. The container mounts with it; later starts replace everything. */
let first: Root | undefined;
const waiting = new Set<() => void>();

export const getFirst = () => first;
export function onFirst(listener: () => void): () => void {
  waiting.add(listener);
  return () => void waiting.delete(listener);
}

export type StackState = { key: string; index: number; routes: { key: string; name: string }[] };

const rootState = () => (container.isReady() ? container.getRootState() : undefined);

const send = (action: NavigationAction, state: { key: string }) =>
  container.dispatch({ ...action, target: state.key });

function start(root: Root): void {
  Keyboard.dismiss();
  const running = rootState();
  if (running) {
    send(CommonActions.reset({ index: 0, routes: [root] }), running);
    return;
  }
  first = root;
  for (const listener of [...waiting]) listener();
}

/** A browser goes back, or sets a whole old state; this app itself does neither. */
export const isLeftByHistory = ({ type, payload }: NavigationAction) =>
  type === 'GO_BACK' ||
  (type === 'RESET' && (payload as { stale?: boolean } | undefined)?.stale !== undefined);

/** Replaces whatever is showing with the tabs, all of them mounted. */
export function startTabBasedApp(request: { tabs: TabDefinition[]; style: TabsStyle }): void {
  tabs.list = request.tabs;
  tabs.style = request.style;
  start({ name: 'Tabs' });
}

/** Replaces whatever is showing with one screen. */
export function startSingleScreenApp(request: ScreenRequest & ModalRequest): void {
  start({ name: 'Single', params: pack(request) });
}

const hasModal = (root: NavigationState) => root.routes.some(route => route.name === 'Modal');

/** Lays a screen over everything, with a stack of its own. Modal screens stack. */
export function showModal(request: ModalRequest): void {
  const root = rootState();
  if (!root) return;
  Keyboard.dismiss();
  send(StackActions.push('Modal', pack(request)), root);
}

type Leaving = { animated?: boolean };

/**
 * A screen goes in the way that its own settings say. One that shall go at once is told so first,
 * and takes it in before it leaves a turn later. Browsers move nothing anyway.
 */
function leave(getStack: () => StackState | undefined, back: NavigationAction, how: Leaving = {}) {
  const goBack = () => {
    const stack = getStack();
    if (stack && stack.index > 0) send(back, stack);
  };
  const stack = getStack();
  if (how.animated !== false || Platform.OS === 'web' || !stack?.index) return goBack();
  const atOnce = CommonActions.setParams({ animated: false });
  container.dispatch({ ...atOnce, source: stack.routes[stack.index].key });
  setTimeout(goBack);
}

const getModals = () => {
  const root = rootState();
  return root && hasModal(root) ? root : undefined;
};

/** Without a modal screen nothing happens. */
export const dismissModal = (how?: Leaving): void => leave(getModals, StackActions.pop(), how);

export function dismissAllModals(): void {
  const root = rootState();
  if (root && hasModal(root)) send(StackActions.popToTop(), root);
}

/** The navigator is the one to ask: a modal screen may also be closed by the platform. */
export function isModalShown(screen: string): boolean {
  const modals = rootState()?.routes.filter(route => route.name === 'Modal') ?? [];
  return modals.some(route => (route.params as ScreenParams).id === screen);
}

export function switchToTab(tabIndex: number): void {
  const selected = tabs.list[tabIndex];
  const state = rootState()?.routes[0].state;
  if (!selected || state?.key === undefined || state.index === undefined) return;
  const unselectedTabIndex = state.index;
  if (unselectedTabIndex === tabIndex) return;
  send(TabActions.jumpTo(selected.screen), { key: state.key });
  tellAll({ id: 'bottomTabSelected', selectedTabIndex: tabIndex, unselectedTabIndex });
}

/** Badges by tab index. */
let badges: Readonly<Record<number, number | string | null>> = {};
const badgeListeners = new Set<() => void>();
export const getBadges = () => badges;
export function onBadges(listener: () => void): () => void {
  badgeListeners.add(listener);
  return () => void badgeListeners.delete(listener);
}

function setTabBadge({ tabIndex, badge }: Parameters<Navigator['setTabBadge']>[0]): void {
  if ((badges[tabIndex] ?? null) === badge) return;
  badges = { ...badges, [tabIndex]: badge };
  for (const listener of [...badgeListeners]) listener();
}

type Frame = Pick<Navigator, 'setTitle' | 'setButtons' | 'setStyle'>;

/** The handle of the stack in which the screen with that key lies. */
export function createNavigator(key: string, getStack: () => StackState, frame: Frame): Navigator {
  return {
    ...frame,
    push: request => {
      Keyboard.dismiss();
      send(StackActions.push('Screen', pack(request)), getStack());
    },
    // On its first screen a stack would hand these on to the stack around it.
    pop: how => leave(getStack, StackActions.pop(), how),
    popToRoot: how => leave(getStack, StackActions.popToTop(), how),
    switchToTab: ({ tabIndex }) => switchToTab(tabIndex),
    setTabBadge,
    handleDeepLink: ({ link, payload }) => tellAll({ type: 'DeepLink', link, payload }),
    setOnNavigatorEvent: handler => listen(key, handler),
  };
}
