import { useEffect, useState } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';
import { dismissModal, type Navigator, type NavigatorEvent } from '@/platform/navigation';
import { onHardwareBackPress } from '../navigation/backKey';
import { readLinkParams } from '../navigation/checkParams';
import { DeepLinkAction } from '../navigation/deepLinks';
import {
  handleScreenDidAppear,
  handleScreenDidDisappear,
  linkOf,
  useNavigatorEvent,
} from '../navigation/navigatorEvents';
import type { Jump, RouteName } from '../navigation/routes';
import { getRoute, tabNames } from '../navigation/screenTree';

type Root = { navigator: Navigator; jump: Jump };

/** If an external link targets this tab, opens its screen on top of the tab root. */
function handleExternalJump(event: NavigatorEvent, tab: RouteName, root: Root) {
  const link = linkOf(event, DeepLinkAction.ExternalJump);
  if (!link?.path.toLowerCase().startsWith(tab.toLowerCase())) return undefined;
  const [route = link.path] = getRoute(link.path) ?? [];
  const params = readLinkParams(route, link.queryParams);
  dismissModal({ animated: false });
  root.navigator.popToRoot({ animated: false });
  root.navigator.switchToTab({ tabIndex: tabNames.indexOf(tab) });
  // A turn later, so that a browser's history counts the tab and the screen as two steps.
  setTimeout(() => root.jump(route as RouteName, params));
  return true;
}

// Links are queued until every tab root has mounted and listens for them. Android starts a recreated
// activity's tabs before it ends the old ones, which must not count the new ones out.
const mounted = new Map<string, Navigator>();
let waiting: (() => void)[] = [];

export function whenTabsAreMounted(run: () => void): void {
  if (mounted.size === tabNames.length) run();
  else waiting.push(run);
}

/** Behaviour shared by all tab roots: external links and Android's back key. Renders nothing. */
export function TabRoot({ tab, navigator, jump }: Root & { tab: RouteName }) {
  const [isOnTop, setIsOnTop] = useState(false);

  useNavigatorEvent(
    navigator,
    event =>
      handleScreenDidAppear(event, () => setIsOnTop(true)) ||
      handleScreenDidDisappear(event, () => setIsOnTop(false)) ||
      // The news tab doesn't handle external links.
      (tab !== 'News' && handleExternalJump(event, tab, { navigator, jump })),
  );

  useEffect(() => (isOnTop ? onHardwareBack(onHardwareBackPress) : undefined), [isOnTop]);

  useEffect(() => {
    mounted.set(tab, navigator);
    if (mounted.size === tabNames.length) {
      const held = waiting;
      waiting = [];
      // The last tab's stack takes screens only once it has finished mounting.
      setTimeout(() => {
        for (const run of held) run();
      });
    }
    return () => {
      if (mounted.get(tab) === navigator) mounted.delete(tab);
    };
  }, [tab, navigator]);

  return null;
}
