import { standInCalls } from '@/platform/standIn';
import { AUTH_SERVER_API_ROOT, FANTASY_API_ROOT, getConfig, STATIC_MEDIA_SERVER } from './config';
import { AnalyticsInstance, getInitialDeepLink, initialise, setInitialDeepLink } from './startup';

jest.mock('@/platform/buildSettings', () => ({
  buildSettings: {
    AUTH_SERVER: 'https://account',
    AUTH_SERVER_ROOT_PATH: 'auth/api',
    API_SERVER: 'https://fantasy',
    API_ROOT_PATH: 'fantasy/api',
    STATIC_MEDIA_SERVER: 'https://media',
  },
}));

const realConsole = { ...console };
afterEach(() => Object.assign(console, realConsole));

test('start-up sets the configuration and silences the console', () => {
  expect(getConfig()).toBeUndefined();
  const written = jest.spyOn(process.stdout, 'write');
  initialise();
  console.log('nobody reads this');
  expect(written).not.toHaveBeenCalled();

  expect(AUTH_SERVER_API_ROOT()).toBe('https://account/auth/api');
  expect(FANTASY_API_ROOT()).toBe('https://fantasy/fantasy/api');
  expect(STATIC_MEDIA_SERVER()).toBe('https://media');
  expect(getConfig()).toBe(getConfig());
  expect(getConfig()).toMatchObject({
    device: { platform: 'ios' },
    appendGzipHttpHeaders: true,
    isReviewVersionDefault: true,
    analyticsTracker: AnalyticsInstance,
  });
  expect(standInCalls).toContainEqual(
    expect.objectContaining({ operation: 'setDispatchInterval', details: 30 }),
  );
});

test('the initial deep link is empty until it is set', () => {
  expect(getInitialDeepLink()).toBeUndefined();
  expect(setInitialDeepLink('zembrix://jump/Lobby')).toBe('zembrix://jump/Lobby');
  expect(getInitialDeepLink()).toBe('zembrix://jump/Lobby');
});
