import { buildSettings } from '@/platform/buildSettings';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';
import { appleIapStorage, authStorage, httpState, notificationState, uiState } from './storage';

jest.mock('@/platform/buildSettings', () => ({
  buildSettings: { SERVICE_TOKEN_EXPIRES_MS: '5000' },
}));

afterEach(() => jest.useRealTimers());

test('a fresh install reads empty values without failing', async () => {
  expect(await authStorage.getAuthToken()).toBeUndefined();
  expect(await uiState.getHomeExpandState()).toBeUndefined();
  expect(await uiState.getIntroShownFlag()).toBe(false);
  expect(await uiState.getCrowdFundingVoted()).toBe(false);
  expect(await uiState.getMetaData()).toBe(false);
  expect(await uiState.getAllUiShownFlags()).toEqual([]);
  expect(await httpState.getAllCacheItemKeys()).toEqual([]);
  expect(await appleIapStorage.getFailedTransactions()).toBeUndefined();
});

test('corrupt records read as missing', async () => {
  await keyValueStorage.setItem('lastPhoneUsed', '{"val');
  await keyValueStorage.setItem('homeExpandState', 'null');
  await secureStorage.setItem('refreshToken', 'not ours');
  expect(await uiState.getLastPhoneUsed()).toBeUndefined();
  expect(await uiState.getHomeExpandState()).toBeUndefined();
  expect(await authStorage.getRefreshToken()).toBeUndefined();
});

test('tokens are kept in the secure storage alone, and signing out keeps the service token', async () => {
  await authStorage.saveAuthToken('user', 60_000);
  await authStorage.saveRefreshToken('refresh');
  await authStorage.saveServiceToken('service', 60_000);
  expect((await keyValueStorage.getAllKeys()).filter(key => /token/i.test(key))).toEqual([]);
  expect(await secureStorage.getItem('authToken')).toContain('user');

  await authStorage.logout();
  expect(await authStorage.getAuthToken()).toBeUndefined();
  expect(await authStorage.getRefreshToken()).toBeUndefined();
  expect(await authStorage.getServiceToken()).toBe('service');
});

test('the refresh token lasts as long as the build says', async () => {
  jest.useFakeTimers();
  expect(buildSettings.SERVICE_TOKEN_EXPIRES_MS).toBe('5000');
  await authStorage.saveRefreshToken('refresh');
  jest.setSystemTime(Date.now() + 4999);
  expect(await authStorage.getRefreshToken()).toBe('refresh');
  jest.setSystemTime(Date.now() + 1);
  expect(await authStorage.getRefreshToken()).toBeUndefined();
});

test("a refresh token that was saved ahead doesn't replace another tab's newer one", async () => {
  await authStorage.saveRefreshToken('taken over', true);
  await secureStorage.setItem('refreshToken', 'newer');
  await authStorage.saveRefreshToken('taken over');
  expect(await secureStorage.getItem('refreshToken')).toBe('newer');
  // A server may return the same token with every refresh.
  await authStorage.saveRefreshToken('taken over');
  expect(await secureStorage.getItem('refreshToken')).toContain('taken over');
});

test('flags, snoozes and cached files come back under their ids', async () => {
  await uiState.saveUiShownFlag('share-chat-new', true);
  await httpState.saveCacheItem('getAppConfig', { res: { alerts: [] } });
  await httpState.saveCacheItem('getEmojis', { res: {} });
  await httpState.removeCacheItem('getEmojis');
  await notificationState.saveNotificationState(7, { snoozeCount: 1, snoozeUntilAsUnix: 9 });
  expect(await uiState.getAllUiShownFlags()).toEqual(['share-chat-new']);
  expect(await httpState.getAllCacheItemKeys()).toEqual(['getAppConfig']);
  expect(await httpState.getCacheItem('getAppConfig')).toEqual({ res: { alerts: [] } });
  expect(await notificationState.getNotificationState(7)).toMatchObject({ snoozeCount: 1 });
  expect(await notificationState.getNotificationState('new-version')).toBeUndefined();
});
