import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import { Keyboard, Platform } from 'react-native';
import { emitToAll, listen, tabs } from './screens';
import type {
  ModalRequest,
  Navigator,
  PassProps,
  PushRequest,
  ScreenRequest,
  TabDefinition,
  TabsStyle,
} from './types';

// Props are stored under a symbol, because React Navigation warns about functions in parameters.
const PROPS = Symbol('props');

export type ScreenParams = Omit<PushRequest & ModalRequest, 'passProps' | 'screen'> & {
  id: string;
  /** Marks a modal that was closed while another one covered it. */
  isDismissed?: boolean;
  /** The visit in which the screen was opened. A tab's root has none. */
  visit?: number;
  [PROPS]?: PassProps;
};

let currentVisit = 0;

/** Call it when a user leaves: the browser's history won't restore the screens they have closed. */
export function endVisit(): void {
  currentVisit++;
}

export const isOfEarlierVisit = ({ visit = currentVisit }: Partial<ScreenParams> = {}) =>
  visit < currentVisit;

export const pack = ({ passProps, screen, ...rest }: PushRequest | ModalRequest): ScreenParams => ({
  ...rest,
  id: screen,
  visit: currentVisit,
  [PROPS]: passProps,
});

export const propsOf = (params: ScreenParams): PassProps | undefined => params[PROPS];

export const container = createNavigationContainerRef<Record<string, object | undefined>>();

type Root = { name: 'Tabs' | 'Single'; params?: ScreenParams };

/**
 * The root of the latest start. The container mounts with it, also when Android recreates the
 * activity.
 */
let latestRoot: Root | undefined;
const rootListeners = new Set<() => void>();

export const getLatestRoot = () => latestRoot;
export function onRootChange(listener: () => void): () => void {
  rootListeners.add(listener);
  return () => void rootListeners.delete(listener);
}

export type StackState = { key: string; index: number; routes: { key: string; name: string }[] };

export const rootState = () => (container.isReady() ? container.getRootState() : undefined);

export const send = (action: NavigationAction, state: { key: string }) =>
  container.dispatch({ ...action, target: state.key });

function start(root: Root): void {
  Keyboard.dismiss();
  latestRoot = root;
  const running = rootState();
  if (!running) {
    for (const listener of [...rootListeners]) listener();
    return;
  }
  const reset = () => send(CommonActions.reset({ index: 0, routes: [root] }), running);
  const { name, state: stack } = running.routes[0];
  if (Platform.OS === 'web' && name === 'Single' && stack?.key && stack.index) {
    // A reset replaces only the browser's current history entry. Screens pushed over the splash ad
    // are popped first, or the ad's entry would remain and swallow one press of Back.
    send(StackActions.popToTop(), { key: stack.key });
    setTimeout(reset);
  } else reset();
}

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

let hasModalJustClosed = false;

/** A browser's history counts a modal and a screen that close in the same tick as a single step. */
export function noteModalClosed(): void {
  if (Platform.OS !== 'web') return;
  hasModalJustClosed = true;
  setTimeout(() => {
    hasModalJustClosed = false;
  });
}

export type Leaving = { animated?: boolean };

/**
 * A screen closes with the animation in its own parameters. To close without one, the parameter is
 * changed first and the screen removed a tick later. Browsers animate nothing anyway.
 */
export function leave(stack: { key: string }, source: string, how: Leaving, remove: () => void) {
  if (how.animated !== false || Platform.OS === 'web') return remove();
  send({ ...CommonActions.setParams({ animated: false }), source }, stack);
  setTimeout(remove);
}

export function switchToTab(tabIndex: number): void {
  const selected = tabs.list[tabIndex];
  const state = rootState()?.routes[0].state;
  if (!selected || state?.key === undefined || state.index === undefined) return;
  const unselectedTabIndex = state.index;
  if (unselectedTabIndex === tabIndex) return;
  send(TabActions.jumpTo(selected.screen), { key: state.key });
  emitToAll({ id: 'bottomTabSelected', selectedTabIndex: tabIndex, unselectedTabIndex });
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

type Frame = Pick<Navigator, 'setTitle' | 'setButtons' | 'setStyle' | 'isGone' | 'dismissModal'>;

/** Creates the navigator for the screen with this key. */
export function createNavigator(key: string, getStack: () => StackState, frame: Frame): Navigator {
  // A stack's first screen is never popped: the action would close the modal around the stack.
  const popWith = (action: NavigationAction, source: string, how: Leaving = {}) => {
    const isPushed = () => getStack().routes.findIndex(route => route.key === source) > 0;
    if (frame.isGone() || !isPushed()) return;
    const remove = () => {
      if (!frame.isGone() && isPushed()) send({ ...action, source }, getStack());
    };
    if (hasModalJustClosed) setTimeout(remove);
    else leave(getStack(), source, how, remove);
  };
  return {
    ...frame,
    push: request => {
      if (frame.isGone()) return;
      Keyboard.dismiss();
      send(StackActions.push('Screen', pack(request)), getStack());
    },
    pop: how => popWith(StackActions.pop(), key, how),
    popToRoot: how => {
      const { routes, index } = getStack();
      popWith(StackActions.popToTop(), routes[index].key, how);
    },
    switchToTab: ({ tabIndex }) => switchToTab(tabIndex),
    setTabBadge,
    handleDeepLink: ({ link, payload }) => emitToAll({ type: 'DeepLink', link, payload }),
    setOnNavigatorEvent: handler => listen(key, handler),
  };
}
