import { useEffect } from 'react';
import type { Navigator, NavigatorEvent, NavigatorEventHandler } from '@/platform/navigation/types';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { type DeepLink, DeepLinkAction } from './deepLinks';

// Each helper returns true when it has handled the event, so that a screen can chain them with
// "||".

type Handled = true | undefined;

function when(matches: boolean, run: () => void): Handled {
  if (!matches) return undefined;
  run();
  return true;
}

const isScreenChange = (event: NavigatorEvent, id: string) =>
  event.type === 'ScreenChangedEvent' && event.id === id;

export const handleScreenDidAppear = (event: NavigatorEvent, run: () => void) =>
  when(isScreenChange(event, 'didAppear'), run);

export const handleScreenDidDisappear = (event: NavigatorEvent, run: () => void) =>
  when(isScreenChange(event, 'didDisappear'), run);

export function handleNavBarButtonPress(
  event: NavigatorEvent,
  buttonIds: string | readonly string[],
  run: () => void,
): Handled {
  const ids = typeof buttonIds === 'string' ? [buttonIds] : buttonIds;
  return when(
    event.type === 'NavBarButtonPress' && event.id !== undefined && ids.includes(event.id),
    run,
  );
}

/** Fires only on screens that were opened with `disabledBackGesture` or `takesBackKey`. */
export const handleAndroidBack = (event: NavigatorEvent, run: () => void) =>
  handleNavBarButtonPress(event, 'backPress', run);

export const handleTabWasSelected = (event: NavigatorEvent, tabIndex: number, run: () => void) =>
  when(event.id === 'bottomTabSelected' && event.selectedTabIndex === tabIndex, run);

/** Returns the link of a deep-link event if it has the given action. */
export function linkOf(event: NavigatorEvent, action: DeepLinkAction): DeepLink | undefined {
  const link = event.payload as DeepLink | undefined;
  return event.type === 'DeepLink' && link?.action === action ? link : undefined;
}

/**
 * Handles another screen's request to open `route`. Only one screen should listen for each route.
 */
export function handleInternalJump(
  event: NavigatorEvent,
  route: string,
  run: (link: DeepLink) => void,
): Handled {
  const link = linkOf(event, DeepLinkAction.InternalJump);
  if (link?.path?.toLowerCase() !== route.toLowerCase()) return undefined;
  run(link);
  return true;
}

/**
 * Subscribes to the screen's navigator events while it is mounted. The handler needn't be stable.
 */
export function useNavigatorEvent(navigator: Navigator, handler: NavigatorEventHandler): void {
  const listener = useStableCallback(handler);
  useEffect(() => navigator.setOnNavigatorEvent(listener), [navigator, listener]);
}
