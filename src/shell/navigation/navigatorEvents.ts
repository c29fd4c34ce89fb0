import { useEffect } from 'react';
import type { Navigator, NavigatorEvent, NavigatorEventHandler } from '@/platform/navigation/types';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { type DeepLink, DeepLinkAction } from './deepLinks';

// Each helper says true when the event was its own, so that a screen chains them with "||".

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

/** Only on screens that were opened without the back gesture. */
export const handleAndroidBack = (event: NavigatorEvent, run: () => void) =>
  handleNavBarButtonPress(event, 'backPress', run);

export const handleTabWasSelected = (event: NavigatorEvent, tabIndex: number, run: () => void) =>
  when(event.id === 'bottomTabSelected' && event.selectedTabIndex === tabIndex, run);

/** The link that a deep-link event carries, if it asks for that action. */
export function linkOf(event: NavigatorEvent, action: DeepLinkAction): DeepLink | undefined {
  const link = event.payload as DeepLink | undefined;
  return event.type === 'DeepLink' && link?.action === action ? link : undefined;
}

/** For the one screen that opens this route when another screen asks for it. */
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

/** Hears the events of a screen for as long as it is mounted. The handler may change freely. */
export function useNavigatorEvent(navigator: Navigator, handler: NavigatorEventHandler): void {
  const listener = useStableCallback(handler);
  useEffect(() => navigator.setOnNavigatorEvent(listener), [navigator, listener]);
}
