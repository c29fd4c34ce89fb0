import { type ComponentType, useCallback } from 'react';
import type { RouteName, ScreenProps } from '../navigation/routes';
import { ScreenTree } from '../navigation/screenTree';
import { useLoaded } from './useLoaded';

type Screen = ComponentType<ScreenProps<RouteName>>;

const loaded = new Map<RouteName, Screen>();

/** Fetches the code of a screen, unless it is there. */
export async function loadScreen(route: RouteName): Promise<Screen | undefined> {
  const { load } = ScreenTree[route];
  if (loaded.has(route)) return loaded.get(route);
  const screen = (await load()) as Screen;
  loaded.set(route, screen);
  return screen;
}

/** The screen of a route, at once when it was opened or fetched before. */
export function useScreen(route: RouteName) {
  const load = useCallback(() => loadScreen(route), [route]);
  return useLoaded(load, true, loaded.get(route));
}

/** The first screen gets its data and is drawn before anything else. */
const START_MS = 2000;
const PAUSE_MS = 200;

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Where most visits lead from the lobby. Every other screen loads when it is opened. */
const LIKELY_NEXT: RouteName[] = [
  'Lobby.ContestList',
  'Lobby.ContestInfo',
  'Lobby.SportsEntry',
  'Lobby.GuessGameList',
];

/** Loads the likely next screens one by one while the lobby is being read. */
export async function preloadScreens(): Promise<void> {
  await pause(START_MS);
  for (const route of LIKELY_NEXT) {
    // Without a network the screen tries again when it is opened.
    await loadScreen(route).catch(() => {});
    await pause(PAUSE_MS);
  }
}
