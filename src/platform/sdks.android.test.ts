import type * as Crashes from './crashReporter';
import type * as Push from './push';

const keys = { JPUSH_APPKEY: 'key', SENTRY_DSN: 'https://dsn.example' };

/** Loads the adapters as a build with these settings would, with or without the native modules. */
function start(settings: object, { isLinked }: { isLinked: boolean }) {
  const jpush = {
    init: jest.fn(),
    setBackgroundEnable: jest.fn(),
    getRegistrationID: jest.fn(tell => tell({ registerID: '' })),
    addConnectEventListener: jest.fn(),
    addNotificationListener: jest.fn(),
  };
  const sentry = { init: jest.fn(), captureException: jest.fn() };
  const nativeHalf = isLinked ? {} : null;
  jest.resetModules();
  jest.doMock('./buildSettings', () => ({ buildSettings: settings }));
  jest.doMock('./ask', () => ({}));
  jest.doMock('expo', () => ({ requireOptionalNativeModule: () => nativeHalf }));
  jest.doMock('react-native', () => ({
    Platform: { OS: 'android', Version: 30 },
    NativeModules: { JPushModule: nativeHalf },
    TurboModuleRegistry: { get: () => nativeHalf },
  }));
  jest.doMock('jpush-react-native', () => ({ default: jpush }));
  jest.doMock('@sentry/react-native', () => sentry);
  const { push }: typeof Push = require('./push');
  const { crashReporter }: typeof Crashes = require('./crashReporter');
  return { push, crashReporter, jpush, sentry };
}

test.each([
  ['without a key', {}, true, undefined],
  ['without the native half', keys, false, undefined],
  ['in Expo Go', { ...keys, STAND_INS: 'on' }, false, 'development-registration'],
])('%s the SDKs stay untouched', async (_, settings, isLinked, registrationId) => {
  const { push, crashReporter, jpush, sentry } = start(settings, { isLinked });
  push.init();
  crashReporter.report(new Error('boom'));
  expect(await push.getRegistrationId()).toBe(registrationId);
  expect(jpush.init).not.toHaveBeenCalled();
  expect(sentry.captureException).not.toHaveBeenCalled();
});

test('the push id waits until the phone is registered', async () => {
  const { push, jpush } = start(keys, { isLinked: true });
  push.init();
  const id = push.getRegistrationId();
  const [[tellConnection]] = jpush.addConnectEventListener.mock.calls;
  tellConnection({ connectEnable: false });
  jpush.getRegistrationID.mockImplementation(tell => tell({ registerID: 'phone-1' }));
  tellConnection({ connectEnable: true });
  expect(await id).toBe('phone-1');
});

test('only an opened notification is passed on, also the one that started the app', () => {
  const { push, jpush } = start(keys, { isLinked: true });
  const extras = { deepLink: 'zembrix://go/Setting' };
  jpush.init.mockImplementation(() => {
    const [[tell]] = jpush.addNotificationListener.mock.calls;
    tell({ notificationEventType: 'notificationArrived', messageID: '1', extras });
    tell({ notificationEventType: 'notificationOpened', messageID: '2', extras });
  });
  const onOpened = jest.fn();
  push.onOpened(onOpened);
  push.init();
  push.init();
  expect(onOpened.mock.calls).toEqual([[{ id: '2', extras }]]);
});

test('a notification opened while no screen is mounted is delivered to the next one, once', () => {
  const { push, jpush } = start(keys, { isLinked: true });
  push.onOpened(jest.fn())(); // The screens of an activity that Android has destroyed.
  push.init();
  const [[tell]] = jpush.addNotificationListener.mock.calls;
  const extras = { deepLink: 'zembrix://go/Setting' };
  tell({ notificationEventType: 'notificationOpened', messageID: '3', extras });
  const onOpened = jest.fn();
  push.onOpened(onOpened);
  push.onOpened(onOpened);
  expect(onOpened.mock.calls).toEqual([[{ id: '3', extras }]]);
});

test('Sentry gets the reports, and the global handler is left to it', () => {
  const setGlobalHandler = jest.fn();
  Object.assign(globalThis, { ErrorUtils: { getGlobalHandler: jest.fn(), setGlobalHandler } });
  const { crashReporter, sentry } = start(keys, { isLinked: true });
  const error = new Error('boom');
  crashReporter.init();
  crashReporter.report(error);
  expect(sentry.init).toHaveBeenCalledWith({ dsn: keys.SENTRY_DSN, maxBreadcrumbs: 0 });
  expect(sentry.captureException).toHaveBeenCalledWith(error);
  expect(setGlobalHandler).not.toHaveBeenCalled();
});
