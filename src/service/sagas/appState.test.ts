import type { ActivityDto } from '@/foundation/records';
import { getActivity, getMetaData } from '../endpoints/account';
import { getAppConfig } from '../endpoints/configFiles';
import { getShareInfo, getUserInfo } from '../endpoints/user';
import { fillPorts } from '../ports';
import { appStateChange } from '../sagaActions';
import { selectIsReviewVersion, selectPromotions } from '../selectors';
import { syncCurrentRoute, syncIsReviewVersion } from '../state/commonUI';
import { toggleOverlayContainer } from '../state/popupUI';
import { setAuthTokens } from '../state/storage';
import { startSaga } from '../testing/saga';
import { appStateSaga } from './appState';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-05T11:00:00Z') });
});
afterEach(() => jest.useRealTimers());

const typesOf = (actions: { type: string }[]) => actions.map(({ type }) => type);
const signedIn = setAuthTokens({ authToken: 't' });
const failed = { ok: false } as const;

test.each([
  ['appInit', 'AddFund', true],
  ['active', 'Lobby', true],
  ['active', 'AddFund', false],
  ['active', 'BillRecord', false],
  ['background', 'Lobby', false],
  ['inactive', 'Lobby', false],
] as const)('%s on %s refreshes: %s', async (state, name, refreshes) => {
  const { play } = startSaga(appStateSaga);
  await play(signedIn, syncCurrentRoute({ name, fullPath: name }));
  const sent = typesOf(await play(appStateChange(state)));
  expect(sent.includes('getMetaData')).toBe(refreshes);
  expect(sent.includes('getAppConfig')).toBe(refreshes);
  expect(sent.includes('getActivity')).toBe(state === 'appInit');
});

test('a signed-in user gets the daily check-in and is reloaded', async () => {
  const { play } = startSaga(appStateSaga);
  await play(signedIn, appStateChange('active'));
  const known = await play(getMetaData.success({}));
  expect(typesOf(known)).toEqual(['userSignIn', 'getShareInfo', 'getUserInfo']);
  await play(getShareInfo.success({}), appStateChange('active'));
  expect(typesOf(await play(getMetaData.success({})))).toEqual(['userSignIn', 'getUserInfo']);
  await play(appStateChange('active'));
  expect(typesOf(await play(getMetaData.failure(failed)))).toEqual(['getUserInfo']);
});

test('a sign-out while the metadata load sends no user request', async () => {
  const { play } = startSaga(appStateSaga);
  await play(signedIn, appStateChange('active'));
  expect(await play(setAuthTokens(), getMetaData.failure(failed))).toEqual([]);
});

test.each([
  ['lost', {}, ['getAppConfig', 'getUserInfo']],
  ['refused', { httpStatus: 403 }, ['getAppConfig']],
])('the next screen repeats what a start has failed to load: %s', async (_, reason, expected) => {
  const { play } = startSaga(appStateSaga);
  const show = syncCurrentRoute({ name: 'Setting', fullPath: 'Setting' });
  await play(signedIn, appStateChange('appInit'));
  expect(await play(show)).toEqual([]);
  await play(getMetaData.failure(failed), getAppConfig.failure(failed));
  await play(getUserInfo.failure({ ok: false, ...reason }));
  const sent = typesOf(await play(show));
  expect(sent.filter(type => /AppConfig|UserInfo/.test(type))).toEqual(expected);
  expect(await play(show)).toEqual([]);
});

test('a guest triggers no user request', async () => {
  const { play } = startSaga(appStateSaga);
  const sent = await play(setAuthTokens(), appStateChange('active'));
  expect(sent).toContainEqual(getMetaData({ hasAuthToken: false }));
  expect(await play(getMetaData.success({}))).toEqual([]);
});

test('after a failed request the last known configuration ends the review mode', async () => {
  const { play, read } = startSaga(appStateSaga);
  await play(getAppConfig.success({}), syncIsReviewVersion(true), getAppConfig.failure(failed));
  expect(read(selectIsReviewVersion)).toBe(false);
});

const recharge = (startHour: number, endHour: number, rest = {}): ActivityDto => ({
  id: 10,
  activityType: 8,
  startDateTime: `2026-03-05T${startHour}:00:00Z`,
  endDateTime: `2026-03-05T${endHour}:00:00Z`,
  ...rest,
});

describe('the recharge activity', () => {
  fillPorts({ renderPromotionPage: () => null });
  const open = toggleOverlayContainer({ visible: true });
  const closed = toggleOverlayContainer({ visible: false });

  async function start(activity: ActivityDto) {
    const saga = startSaga(appStateSaga);
    await saga.play(setAuthTokens(), appStateChange('appInit'));
    const answer = () => saga.play(getActivity.success({ activities: [{ id: 10 }, activity] }));
    return { ...saga, answer };
  }

  test.each([
    ['is on while it runs', recharge(10, 12), true],
    ['is off at its very start', recharge(11, 12), false],
    ['is off at its very end', recharge(10, 11), false],
    ['is off with another type', recharge(10, 12, { activityType: 7 }), false],
    ['is off without a readable end', recharge(10, 12, { endDateTime: 'soon' }), false],
    ['is on with codes as texts', recharge(10, 12, { id: '10', activityType: '8' }), true],
  ])('%s', async (_when, activity, isOn) => {
    const { play, answer, read } = await start(activity);
    await play(syncIsReviewVersion(false), getAppConfig.failure(failed));
    expect(typesOf(await answer())).toEqual(
      isOn ? ['syncPromotions', 'toggleOverlayContainer'] : [],
    );
    expect(Boolean(read(selectPromotions)?.addFundActivity?.enable)).toBe(isOn);
  });

  test('is presented once the configuration has ended the review mode', async () => {
    const { play, answer, read } = await start(recharge(10, 12));
    expect(typesOf(await answer())).toEqual(['syncPromotions']);
    const sent = await play(getAppConfig.success({}));
    expect(read(selectIsReviewVersion)).toBe(false);
    expect(typesOf(sent)).toEqual(['syncIsReviewVersion', 'toggleOverlayContainer']);
  });

  test('is not presented in review mode', async () => {
    const { play, answer } = await start(recharge(10, 12));
    await play(getAppConfig.failure(failed));
    expect(typesOf(await answer())).toEqual(['syncPromotions']);
  });

  test('waits until an open notice is closed', async () => {
    const { play, answer, sent } = await start(recharge(10, 12));
    await play(getAppConfig.success({}), open);
    expect(typesOf(await answer())).toEqual(['syncPromotions']);
    expect(await play(closed)).toEqual([]);
    await jest.advanceTimersByTimeAsync(500);
    expect(typesOf(sent())).toEqual(['toggleOverlayContainer']);
  });
});
