import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import { getRelease } from '@/foundation/appUtils';
import { parseDateTimeCached } from '@/foundation/dates';
import type { AlertConfig, AppConfig, ReleaseConfig } from '@/foundation/records';
import { type NotificationSnooze, notificationState } from '@/foundation/storage';
import { device } from '@/platform/device';
import { ports } from '../ports';
import { reportProblem } from '../problems';
import { selectAppConfig, selectCurrentRoute, selectOverlayContainer } from '../selectors';
import type { CurrentRoute } from '../state/commonUI';
import { type OverlayContainer, toggleOverlayContainer } from '../state/popupUI';

const UPDATE_RECORD = 'new-version';
const UPDATE_SNOOZE_MS = 172_800_000;

/** Shows the operator's first due notice, or else the prompt to update the app. */
export function* displaySingleNotification(): SagaIterator<void> {
  const config: AppConfig | undefined = yield select(selectAppConfig);
  if (!config) return;
  for (const alert of config.alerts ?? []) {
    const snooze: NotificationSnooze | undefined = yield call(
      notificationState.getNotificationState,
      alert.id,
    );
    if (!isDue(alert, snooze)) continue;
    yield call(showNotice, {
      render: close => ports.modalNotificationCreator(close, alert),
      onClosed: () => snoozeAlert(alert, snooze),
    });
    return;
  }
  yield call(offerUpdate, getRelease(config));
}

function isDue(alert: AlertConfig, snooze?: NotificationSnooze): boolean {
  const { maxSnoozeCount, delaySeconds } = alert;
  const now = dayjs();
  if (snooze) {
    if (typeof maxSnoozeCount === 'number' && snooze.snoozeCount >= maxSnoozeCount) return false;
    const isAway = now.unix() < (snooze.snoozeUntilAsUnix ?? 0);
    if (typeof delaySeconds === 'number' && isAway) return false;
  }
  const start = parseDateTimeCached(alert.startDateUtc);
  const end = parseDateTimeCached(alert.endDateUtc);
  // An alert without two valid dates has no time limit.
  if (!start.isValid() || !end.isValid()) return true;
  return !now.isBefore(start) && now.isBefore(end);
}

const snoozeAlert = ({ id, delaySeconds = 0 }: AlertConfig, before?: NotificationSnooze) =>
  notificationState.saveNotificationState(id, {
    snoozeCount: (before?.snoozeCount ?? 0) + 1,
    snoozeUntilAsUnix: dayjs().unix() + delaySeconds,
  });

/**
 * Offers an update on a tab's root screen only. An optional one is snoozed for two days when
 * closed.
 */
function* offerUpdate(release?: ReleaseConfig): SagaIterator<void> {
  const route: CurrentRoute | undefined = yield select(selectCurrentRoute);
  if (!release || route?.fullPath?.includes('.')) return;
  const [newest, running] = [valid(release.version), valid(device.appVersion)];
  if (!newest || !running || !lt(running, newest)) return;

  const requireAction = Boolean(release.mandatoryUpdate);
  const wasRefused: unknown = yield call(notificationState.getNotificationState, UPDATE_RECORD);
  if (wasRefused && !requireAction) return;
  yield call(showNotice, {
    requireAction,
    render: close => ports.modalNotificationVersionUpdateCreator(close, release),
    onClosed: () => notificationState.saveNotificationState(UPDATE_RECORD, true, UPDATE_SNOOZE_MS),
  });
}

type Notice = {
  render: (close: () => void) => ReactNode;
  onClosed: () => Promise<unknown>;
  requireAction?: boolean;
};

function* showNotice({ render, onClosed, requireAction }: Notice): SagaIterator<void> {
  const overlay: OverlayContainer | undefined = yield select(selectOverlayContainer);
  if (overlay?.visible) return;
  const componentCreator = (close: () => void) =>
    render(() => {
      close();
      onClosed().catch(reportProblem);
    });
  yield put(
    toggleOverlayContainer({
      visible: true,
      requireAction,
      componentCreator,
    }),
  );
}
