import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { buildSettings } from '@/platform/buildSettings';
import { getDuibaMallUrl } from '@/service/endpoints/mall';
import { getUserInfo } from '@/service/endpoints/user';
import { type RootState, selectIsSignedIn } from '@/service/selectors';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { WebViewContainer } from '@/shell/screen/WebViewContainer';
import { Loadable } from '@/ui/kit/feedback/Loadable';

const TITLE = '商城';

/** Back on the mall's home page closes the screen: the only earlier page is the sign-in URL. */
const handleCanGoBackUrl = (url?: string) =>
  Boolean(url) && !url?.startsWith(buildSettings.OUTSIDE_MALL_HOME ?? '');

/** The third-party mall in a web view, opened through a URL that signs the user in. */
export function DuibaMall({ navigator, onBeforePop }: ScreenProps<'Setting.DuibaMall'>) {
  const store = useStore<RootState>();
  const { data, status, reload } = useRequest(getDuibaMallUrl, { disableLoadingMask: true });

  // The back key and the swipe skip `onBeforePop`, so the balance is also refetched on unmount.
  const hasNotifiedOpener = useRef(false);
  useEffect(
    () => () => {
      if (hasNotifiedOpener.current || !selectIsSignedIn(store.getState())) return;
      store.dispatch(getUserInfo({ refreshing: true, disableLoadingMask: true }));
    },
    [store],
  );
  const notifyOpener = () => {
    if (typeof onBeforePop !== 'function') return undefined;
    hasNotifiedOpener.current = true;
    return onBeforePop();
  };

  if (data?.result) {
    return (
      <WebViewContainer
        title={TITLE}
        source={data.result}
        navigator={navigator}
        onBeforePop={notifyOpener}
        handleCanGoBackUrl={handleCanGoBackUrl}
      />
    );
  }
  return (
    <>
      <NavBar navigator={navigator} title={TITLE} />
      <Loadable
        status={status}
        hasData={false}
        onRetry={reload}
        empty="商城暂未开放"
        ground="light"
      />
    </>
  );
}
