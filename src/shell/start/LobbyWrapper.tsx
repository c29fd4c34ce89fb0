import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { IsAndroid } from '@/foundation/constants';
import { onAppStateChange } from '@/platform/appState';
import { codeUpdates } from '@/platform/codeUpdates';
import { links } from '@/platform/links';
import type { Navigator } from '@/platform/navigation';
import { type OpenedNotification, push } from '@/platform/push';
import { syncRegistrationId } from '@/service/sagaActions';
import { broadcastDeeplink } from '../navigation/deepLinks';
import { whenTabsAreMounted } from './TabRoot';

/** Android delivers a notification anew whenever the lobby starts to listen. */
let lastNotificationId: OpenedNotification['id'];

function readExtras(extras: OpenedNotification['extras']): { deepLink?: string } | undefined {
  if (typeof extras !== 'string') return extras;
  try {
    return JSON.parse(extras) ?? undefined;
  } catch {
    return undefined;
  }
}

/** The link of a notification that the user has opened, unless it was followed before. */
function takeNotificationLink(notification: OpenedNotification): string | undefined {
  const { id, extras, deepLink } = notification;
  if (!IsAndroid) return deepLink || readExtras(extras)?.deepLink;
  if (id === lastNotificationId) return undefined;
  lastNotificationId = id;
  return readExtras(extras)?.deepLink;
}

/**
 * Three listeners of the whole app, which last as long as the lobby's first screen: notifications
 * that the user opens, links from outside, and new code over the air. Draws nothing.
 */
export function LobbyWrapper({ navigator }: { navigator: Navigator }) {
  const dispatch = useDispatch();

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
      whenTabsAreMounted(() => broadcastDeeplink(navigator, url));
    const stopNotifications = push.onOpened(opened => follow(takeNotificationLink(opened)));
    const stopLinks = links.onUrl(follow);
    links.getInitial().then(follow, () => {});
    return () => {
      stopNotifications();
      stopLinks();
      if (IsAndroid) push.clearAllNotifications();
    };
  }, [navigator]);

  useEffect(
    () =>
      onAppStateChange(async state => {
        if (state !== 'active') return;
        // What was fetched at an earlier return runs from this one on.
        if (!(await codeUpdates.installWaiting())) await codeUpdates.check();
      }),
    [],
  );

  return null;
}
