import {
  type NavigationAction,
  type NavigationState,
  type Router,
  useNavigation,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { emulatesAndroid } from '../emulatesAndroid';
import { isOfEarlierVisit } from './commands';
import { sendBackToDialog } from './dialogBack';
import { isOpenModal } from './modals';
import { emit } from './screens';

/** The browser's history follows the navigator, unless Back emulates Android's back key. */
export const followsHistory = Platform.OS === 'web' && !emulatesAndroid;

/** Only the history resets to a complete earlier state; the app's own resets are partial. */
const isRestore = ({ type, payload }: NavigationAction) =>
  type === 'RESET' && (payload as { stale?: boolean } | undefined)?.stale !== undefined;

/** Back goes to an open dialog first, then to a screen that withholds the back key. */
export function useBrowserBack(screenKey: string, withholdBack = false): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!followsHistory) return;
    return navigation.addListener('beforeRemove', event => {
      const { action } = event.data;
      if (action.type !== 'GO_BACK' && !isRestore(action)) return;
      if (sendBackToDialog()) return event.preventDefault();
      if (!withholdBack) return;
      event.preventDefault();
      emit(screenKey, { type: 'NavBarButtonPress', id: 'backPress' });
    });
  }, [navigation, screenKey, withholdBack]);
}

type Level = { index: number; routes: { key: string; params?: object; state?: unknown }[] };

const keysIn = ({ routes }: Level): string[] =>
  routes.flatMap(({ key, state }) => [key, ...(state ? keysIn(state as Level) : [])]);

/** Removes the screens of earlier visits, except those that are still open. */
function withoutEarlierVisits<Some extends Level>(level: Some, open: string[]): Some {
  const routes = level.routes
    .filter(({ key, params }) => open.includes(key) || !isOfEarlierVisit(params))
    .map(route =>
      route.state ? { ...route, state: withoutEarlierVisits(route.state as Level, open) } : route,
    );
  return { ...level, routes, index: Math.min(level.index, routes.length - 1) };
}

/**
 * Stops the history from restoring finished screens: the intro, the start-up ad, modals, and those
 * of earlier visits.
 */
export function withoutEndedScreens<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const next = router.getStateForAction(state, action, options);
      if (next?.stale !== false || !isRestore(action)) return next;
      // A copy counts as a change, so the current state replaces the outdated history entry.
      if (next.routes[0].key !== state.routes[0].key) return { ...state };
      const open = state.routes.filter(isOpenModal).map(route => route.key);
      const routes = next.routes.map(route =>
        route.name !== 'Modal' || open.includes(route.key)
          ? route
          : { ...route, params: { ...route.params, isDismissed: true } },
      );
      return withoutEarlierVisits({ ...next, routes }, keysIn(state));
    },
  };
}
