import { useLayoutEffect } from 'react';
import type { Navigator } from '@/platform/navigation';
import { BlankPage } from '@/ui/kit/feedback/BlankPage';
import { NavBar } from '../navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '../navigation/navigatorEvents';

/** Replaces a screen whose required parameters are missing or invalid, as after a broken link. */
export function EmptyPage({ navigator, title }: { navigator: Navigator; title?: string }) {
  // The route's own bar may lack the back arrow, or have buttons that nothing would handle.
  useLayoutEffect(
    () => navigator.setStyle({ navBarHidden: true, statusBarTextColorScheme: 'light' }),
    [navigator],
  );
  useNavigatorEvent(navigator, event => handleAndroidBack(event, () => navigator.pop()));
  return (
    <>
      <NavBar navigator={navigator} title={title} />
      <BlankPage text="页面不存在或链接已失效" />
    </>
  );
}
