import type {
  Appearance,
  NavigatorEvent,
  NavigatorEventHandler,
  RegisteredScreen,
  TabDefinition,
  TabsStyle,
} from './types';

const registered = new Map<string, RegisteredScreen>();

export function registerScreen(id: string, screen: RegisteredScreen): void {
  registered.set(id, screen);
}

export function getScreen(id: string): RegisteredScreen {
  const screen = registered.get(id);
  if (!screen) throw new Error(`No screen is registered as ${id}`);
  return screen;
}

/** The tabs of the running tab app, in their order. */
export const tabs: { list: TabDefinition[]; style: TabsStyle } = {
  list: [],
  style: {
    tabBarButtonColor: '#888888',
    tabBarSelectedButtonColor: '#ffffff',
    tabBarBackgroundColor: '#000000',
  },
};

// The event handlers of each mounted screen, by screen key.
const handlers = new Map<string, Set<NavigatorEventHandler>>();
const onTop = new Set<string>();
const watchers = new Set<(appearance: Appearance) => void>();

export const didAppear: NavigatorEvent = { type: 'ScreenChangedEvent', id: 'didAppear' };
const didDisappear: NavigatorEvent = { type: 'ScreenChangedEvent', id: 'didDisappear' };

export function emit(key: string, event: NavigatorEvent): void {
  for (const handler of [...(handlers.get(key) ?? [])]) handler(event);
}

export function emitToAll(event: NavigatorEvent): void {
  for (const key of [...handlers.keys()]) emit(key, event);
}

export function listen(key: string, handler: NavigatorEventHandler): () => void {
  const own = handlers.get(key) ?? new Set();
  handlers.set(key, own.add(handler));
  // A lazily loaded screen subscribes after it has appeared, so the event is replayed.
  if (onTop.has(key)) handler(didAppear);
  return () => {
    own.delete(handler);
    if (own.size === 0 && handlers.get(key) === own) handlers.delete(key);
  };
}

/** Emits `didAppear`. Returns the function that emits `didDisappear`. */
export function appear(key: string, appearance: Appearance): () => void {
  onTop.add(key);
  for (const watcher of [...watchers]) watcher(appearance);
  emit(key, didAppear);
  return () => {
    onTop.delete(key);
    emit(key, didDisappear);
  };
}

/** Calls the watcher whenever any screen comes to the top. */
export function onScreenAppearance(watcher: (appearance: Appearance) => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}
