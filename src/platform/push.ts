import { buildSettings } from './buildSettings';
import { makeEmitter } from './emitter';
import { askForNotifications } from './notificationConsent';
import { loadPush, type PushSdk } from './sdks';
import { isStandInOn, recordStandInCall } from './standIn';

/** A notification as the push service delivers it. `extras` is an object or a JSON string. */
export type OpenedNotification = {
  id?: string | number;
  extras?: string | { deepLink?: string };
  deepLink?: string;
};

type PushService = {
  init(): void;
  notifyJsLoaded(): void;
  /** Waits until the phone is registered. Undefined in a build without a push service. */
  getRegistrationId(): Promise<string | undefined>;
  clearAllNotifications(): void;
  setBadge(count: number): void;
};

const emitter = makeEmitter<{ opened: OpenedNotification; connected: undefined }>();

/**
 * A notification that was reported while nothing listened. Android can destroy the activity, and
 * with it every screen, while the JavaScript runs on; a tap on a notification is then reported
 * before the new screens have mounted.
 */
let unheard: OpenedNotification | undefined;

function reportOpened(notification: OpenedNotification) {
  if (!emitter.emit('opened', notification)) unheard = notification;
}

function bindJPush(sdk: PushSdk): PushService {
  let isStarted = false;
  return {
    init() {
      if (isStarted) return;
      isStarted = true;
      // Listen first: `init` delivers the notification that has started the app.
      sdk.addNotificationListener(({ notificationEventType, messageID, extras }) => {
        if (notificationEventType !== 'notificationOpened') return;
        reportOpened({ id: messageID, extras });
      });
      sdk.addConnectEventListener(() => emitter.emit('connected', undefined));
      // By default JPush disconnects in the background, and nothing arrives until the app returns.
      sdk.setBackgroundEnable(true);
      sdk.init({
        appKey: buildSettings.JPUSH_APPKEY ?? '',
        channel: 'default',
        production: !__DEV__,
      });
      askForNotifications();
    },
    getRegistrationId: () =>
      new Promise(resolve => {
        // The id is empty until the SDK has connected for the first time.
        const ask = () =>
          sdk.getRegistrationID(({ registerID }) => {
            if (!registerID) return;
            stopWaiting();
            resolve(registerID);
          });
        const stopWaiting = emitter.on('connected', ask);
        ask();
      }),
    clearAllNotifications: () => sdk.clearAllNotifications(),
    // JPush needs no such signal: `init` serves as one.
    notifyJsLoaded() {},
    // The app sets a badge on iPhones only.
    setBadge() {},
  };
}

const record = (operation: string, details?: unknown) =>
  recordStandInCall('推送', operation, details);

const standIn: PushService = {
  init: () => record('init'),
  notifyJsLoaded: () => record('notifyJsLoaded'),
  getRegistrationId: async () => (isStandInOn() ? 'development-registration' : undefined),
  clearAllNotifications: () => record('clearAllNotifications'),
  setBadge: count => record('setBadge', count),
};

const sdk = loadPush();

/** Push notifications: JPush on Android. On iOS it is unbound and nothing arrives. */
export const push = {
  ...(sdk ? bindJPush(sdk) : standIn),
  onOpened(listener: (notification: OpenedNotification) => void): () => void {
    const missed = unheard;
    unheard = undefined;
    if (missed) listener(missed);
    return emitter.on('opened', listener);
  },
  /** Simulates a tap on a notification. */
  simulateOpened: reportOpened,
};
