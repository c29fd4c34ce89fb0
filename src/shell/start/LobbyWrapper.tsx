import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { IsAndroid } from '@/foundation/constants';
import { onAppStateChange } from '@/platform/appState';
import { codeUpdates } from '@/platform/codeUpdates';
import { links } from '@/platform/links';
import type { Navigator } from '@/platform/navigation';
import { type OpenedNotification, push } from '@/platform/push';
import { syncRegistrationId } from '@/service/sagaActions';
import { selectIsRecharging } from '@/service/sagas/appState';
import { type RootState, selectCurrentRoute, selectOverlayContainer } from '@/service/selectors';
import { isSendingAny } from '@/service/state/sending';
import { broadcastDeeplink } from '../navigation/deepLinks';
import { whenTabsAreMounted } from './TabRoot';

/** Android redelivers the last notification whenever the lobby subscribes. */
let lastNotificationId: OpenedNotification['id'];

function readExtras(extras: OpenedNotification['extras']): { deepLink?: string } | undefined {
  if (typeof extras !== 'string') return extras;
  try {
    return JSON.parse(extras) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Returns the link of an opened notification, unless that notification was already handled. */
function takeNotificationLink(notification: OpenedNotification): string | undefined {
  const { id, extras, deepLink } = notification;
  if (!IsAndroid) return deepLink || readExtras(extras)?.deepLink;
  if (id === lastNotificationId) return undefined;
  lastNotificationId = id;
  return readExtras(extras)?.deepLink;
}

/**
 * Hosts three app-wide listeners while the lobby is mounted: opened push notifications, incoming
 * links and over-the-air updates. Renders nothing.
 */
export function LobbyWrapper({ navigator }: { navigator: Navigator }) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();

  useEffect(() => {
    if (IsAndroid) {
      push.init();
      push.notifyJsLoaded();
    }
    push.getRegistrationId().then(
      registrationId => dispatch(syncRegistrationId({ registrationId })),
      () => {}, // Without an id this phone gets no notifications; everything else works.
    );
  }, [dispatch]);

  useEffect(() => {
    const follow = (url: string | null | undefined) =>
      whenTabsAreMounted(() => {
        const { visible, requireAction } = selectOverlayContainer(getState());
        // Following a link closes the top modal, but a mandatory update can't be dismissed.
        if (!visible || !requireAction) broadcastDeeplink(navigator, url);
      });
    const stopNotifications = push.onOpened(opened => follow(takeNotificationLink(opened)));
    const stopLinks = links.onUrl(follow);
    links.getInitial().then(follow, () => {});
    return () => {
      stopNotifications();
      stopLinks();
      if (IsAndroid) push.clearAllNotifications();
    };
  }, [navigator, getState]);

  useEffect(
    () =>
      onAppStateChange(async state => {
        if (state !== 'active') return;
        // Installing restarts the app, which would interrupt a payment in WeChat or Alipay.
        if (isSendingAny(getState()) || selectIsRecharging(getState())) return;
        // An update downloaded on one return to the foreground is installed on a later one, when a
        // tab's root is on top: any other screen may hold a lineup, a text or a sign-in.
        const isAtRoot = !selectCurrentRoute(getState())?.fullPath?.includes('.');
        if (!(isAtRoot && (await codeUpdates.installWaiting()))) await codeUpdates.check();
      }),
    [getState],
  );

  return null;
}
