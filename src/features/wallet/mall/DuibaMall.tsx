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

/** Before the mall's home page the history holds only the sign-in, so back leaves from there. */
const handleCanGoBackUrl = (url?: string) =>
  Boolean(url) && !url?.startsWith(buildSettings.OUTSIDE_MALL_HOME ?? '');

/** The mall of an outside service, opened through an address that signs the user in there. */
export function DuibaMall({ navigator, onBeforePop }: ScreenProps<'Setting.DuibaMall'>) {
  const store = useStore<RootState>();
  const { data, status, reload } = useRequest(getDuibaMallUrl, { disableLoadingMask: true });

  // The back key and the swipe leave without `onBeforePop`, and coins may have been spent.
  const hasToldOpener = useRef(false);
  useEffect(
    () => () => {
      if (hasToldOpener.current || !selectIsSignedIn(store.getState())) return;
      store.dispatch(getUserInfo({ refreshing: true, disableLoadingMask: true }));
    },
    [store],
  );
  const tellOpener = () => {
    if (typeof onBeforePop !== 'function') return undefined;
    hasToldOpener.current = true;
    return onBeforePop();
  };

  if (data?.result) {
    return (
      <WebViewContainer
        title={TITLE}
        source={data.result}
        navigator={navigator}
        onBeforePop={tellOpener}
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
