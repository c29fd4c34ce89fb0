import { standInCalls } from '@/platform/standIn';
import { AnalyticsFactory } from './analytics';

const tracker = AnalyticsFactory.create('id', 'key');

beforeEach(() => {
  standInCalls.length = 0;
});

test('one id has one tracker, set up with the first key', () => {
  expect(AnalyticsFactory.create('id', 'other key')).toBe(tracker);
  expect(AnalyticsFactory.create('other id')).not.toBe(tracker);
});

test('an event goes to both services, to JAnalytics with string values only', () => {
  const extras = { label: null, value: 1 };
  tracker.trackEvent('auth', 'login', extras);
  expect(standInCalls).toEqual([
    {
      service: 'Google Analytics',
      operation: 'trackEvent',
      details: { category: 'auth', action: 'login', extras },
    },
    {
      service: 'JAnalytics',
      operation: 'postEvent',
      details: { type: 'count', id: 'auth_login', extra: { value: '1' } },
    },
  ]);
});

test('screens, exceptions and users are reported under their own ids', () => {
  tracker.trackScreenView('Lobby');
  tracker.trackException('lost');
  tracker.setUser('5');
  const posted = standInCalls.filter(({ operation }) => operation === 'postEvent');
  expect(posted.map(({ details }) => details)).toEqual([
    { type: 'count', id: 'pageView_Lobby', extra: {} },
    { type: 'count', id: 'excption', extra: { message: 'lost', fatal: 'false' } },
    { type: 'login', extra: { userId: '5' }, method: 'mobile app login', success: true },
  ]);
});
