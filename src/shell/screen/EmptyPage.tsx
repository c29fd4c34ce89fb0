import { useLayoutEffect } from 'react';
import type { Navigator } from '@/platform/navigation';
import { NavBar } from '../navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '../navigation/navigatorEvents';

/** Takes the place of a screen that lacks a required parameter: a bar with a way back, no more. */
export function EmptyPage({ navigator, title }: { navigator: Navigator; title?: string }) {
  // The route's own bar may lack the back arrow, or have buttons that nothing would handle.
  useLayoutEffect(
    () => navigator.setStyle({ navBarHidden: true, statusBarTextColorScheme: 'light' }),
    [navigator],
  );
  useNavigatorEvent(navigator, event => handleAndroidBack(event, () => navigator.pop()));
  return <NavBar navigator={navigator} title={title} />;
}
