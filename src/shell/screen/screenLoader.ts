import { type ComponentType, useCallback } from 'react';
import type { RouteName, ScreenProps } from '../navigation/routes';
import { ScreenTree } from '../navigation/screenTree';
import { useLoaded } from './useLoaded';

type Screen = ComponentType<ScreenProps<RouteName>>;

const loaded = new Map<RouteName, Screen>();

/** Imports a screen's component and caches it. */
export async function loadScreen(route: RouteName): Promise<Screen | undefined> {
  const { load } = ScreenTree[route];
  if (loaded.has(route)) return loaded.get(route);
  const screen = (await load()) as Screen;
  loaded.set(route, screen);
  return screen;
}

/** Returns a route's component; a cached one is available on the first render. */
export function useScreen(route: RouteName) {
  const load = useCallback(() => loadScreen(route), [route]);
  return useLoaded(load, true, loaded.get(route));
}

/** Preloading waits this long, so that the lobby loads its data and renders first. */
const START_MS = 2000;
const PAUSE_MS = 200;

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** The screens most often opened from the lobby. Every other screen loads when it is opened. */
const LIKELY_NEXT: RouteName[] = [
  'Lobby.ContestList',
  'Lobby.ContestInfo',
  'Lobby.SportsEntry',
  'Lobby.GuessGameList',
];

/** Loads the likely next screens one by one while the user looks at the lobby. */
export async function preloadScreens(): Promise<void> {
  await pause(START_MS);
  for (const route of LIKELY_NEXT) {
    // Without a network the screen tries again when it is opened.
    await loadScreen(route).catch(() => {});
    await pause(PAUSE_MS);
  }
}
