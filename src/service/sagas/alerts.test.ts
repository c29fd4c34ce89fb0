import { takeEvery } from 'redux-saga/effects';
import type { AlertConfig, ReleaseConfig } from '@/foundation/records';
import { device } from '@/platform/device';
import { getAppConfig } from '../endpoints/configFiles';
import { fillPorts } from '../ports';
import { syncCurrentRoute } from '../state/commonUI';
import { type OverlayContainer, toggleOverlayContainer } from '../state/popupUI';
import { settle, startSaga } from '../testing/saga';
import { displaySingleNotification } from './alerts';

const HOUR_MS = 3_600_000;
const fromNow = (hours: number) => new Date(Date.now() + hours * HOUR_MS).toISOString();

let notice: object | undefined;
let close = () => {};
const draw = (closeNotice: () => void, given: object) => {
  notice = given;
  close = closeNotice;
  return null;
};
fillPorts({ modalNotificationCreator: draw, modalNotificationVersionUpdateCreator: draw });

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-05T12:00:00Z') });
  device.appVersion = '2.0.9';
});
afterEach(() => jest.useRealTimers());

/** Runs one check and returns what the overlay was asked to show. */
async function check(alerts: AlertConfig[], release?: ReleaseConfig, fullPath = 'Lobby') {
  const { play } = startSaga(function* () {
    yield takeEvery('check', displaySingleNotification);
  });
  const file = { alerts, platforms: { IOS: release } };
  await play(getAppConfig.success(file), syncCurrentRoute({ fullPath }));
  const [shown] = (await play({ type: 'check' })) as { payload?: OverlayContainer }[];
  notice = undefined;
  shown?.payload?.componentCreator?.(() => {});
  return { notice, requireAction: shown?.payload?.requireAction };
}

async function closeNotice() {
  close();
  await settle();
}

test('shows the first notice that is due', async () => {
  const alerts = [
    { id: 'over', startDateUtc: fromNow(-3), endDateUtc: fromNow(0) },
    { id: 'early', startDateUtc: fromNow(1), endDateUtc: fromNow(2) },
    { id: 'now', startDateUtc: fromNow(0), endDateUtc: fromNow(1) },
    { id: 'also' },
  ];
  expect((await check(alerts)).notice).toBe(alerts[2]);
  const unreadable = { id: 'no window', startDateUtc: fromNow(-3), endDateUtc: 'soon' };
  expect((await check([unreadable])).notice).toBe(unreadable);
  expect((await check([])).notice).toBeUndefined();
});

test('a notice is snoozed after each close, and never returns after the last', async () => {
  const alert = { id: 'a', maxSnoozeCount: 2, delaySeconds: 3600 };
  const isShown = async () => (await check([alert])).notice === alert;
  expect(await isShown()).toBe(true);
  await closeNotice();
  expect(await isShown()).toBe(false);
  jest.advanceTimersByTime(HOUR_MS);
  expect(await isShown()).toBe(true);
  await closeNotice();
  jest.advanceTimersByTime(HOUR_MS);
  expect(await isShown()).toBe(false);
});

test.each<[version: string, running: string, fullPath: string, isOffered: boolean]>([
  ['2.1.0', '2.0.9', 'Lobby', true],
  ['2.1.0', '2.0.9', 'Lobby.ContestInfo', false],
  ['2.0.9', '2.0.9', 'Lobby', false],
  ['2.1', '2.0.9', 'Lobby', false],
  ['2.10.0', '2.9.0', 'Lobby', true],
])('version %s for %s on %s is offered: %s', async (version, running, fullPath, isOffered) => {
  device.appVersion = running;
  expect(Boolean((await check([], { version }, fullPath)).notice)).toBe(isOffered);
});

test('an optional update is snoozed for two days, a mandatory one never is', async () => {
  const version = '2.1.0';
  expect(await check([], { version })).toMatchObject({ notice: { version }, requireAction: false });
  await closeNotice();
  expect((await check([], { version: '2.2.0' })).notice).toBeUndefined();
  const mandatory = { version, mandatoryUpdate: true };
  expect(await check([], mandatory)).toEqual({ notice: mandatory, requireAction: true });
  jest.advanceTimersByTime(48 * HOUR_MS);
  expect((await check([], { version })).notice).toBeDefined();
});

test('nothing is shown over an open overlay', async () => {
  const { play } = startSaga(function* () {
    yield takeEvery('check', displaySingleNotification);
  });
  await play(getAppConfig.success({ alerts: [{ id: 'b' }] }));
  await play(toggleOverlayContainer({ visible: true }));
  expect(await play({ type: 'check' })).toEqual([]);
});
