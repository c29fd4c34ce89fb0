import type { SagaIterator } from 'redux-saga';
import { call, delay, put, spawn } from 'redux-saga/effects';
import { balanceSaga } from '../balance';
import { invalidateFetchResultSaga } from '../invalidation';
import { ports } from '../ports';
import { reportProblem } from '../problems';
import { requestSaga } from '../requestSaga';
import { toggleLoadingMask } from '../state/commonUI';
import { appStateSaga } from './appState';
import { uiStateSaga } from './persistence';
import { popupSaga } from './popups';
import { appConfigSaga } from './prefetch';
import { redDotFlagsSaga } from './redDots';
import { rewardDialogsSaga } from './rewards';
import { errorInfoSaga } from './toast';
import { userInfoSaga } from './userSync';

/** Registers no watcher: the app schedules no reminder for a contest's start. */
export function* contestStartLocalPushSaga(): SagaIterator<void> {}

/** The sagas start in this order. Each registers its watchers and returns at once. */
const parts: (() => unknown)[] = [
  requestSaga,
  errorInfoSaga,
  userInfoSaga,
  invalidateFetchResultSaga,
  balanceSaga,
  appConfigSaga,
  appStateSaga,
  redDotFlagsSaga,
  () => ports.authSaga(),
  () => ports.socialNetworkSaga(),
  () => ports.adsSaga(),
  uiStateSaga,
  contestStartLocalPushSaga,
  () => ports.appleIapSaga(),
  rewardDialogsSaga,
  popupSaga,
];

/** The root task, which runs for the lifetime of the app. */
export function* rootSaga(): SagaIterator<void> {
  for (const part of parts) yield spawn(keepAlive, part);
}

/** Handlers catch their own errors. If one escapes, only its saga ends, and is restarted here. */
function* keepAlive(part: () => unknown): SagaIterator<void> {
  while (true) {
    try {
      yield call(part);
      return;
    } catch (error) {
      reportProblem(error);
      yield put(toggleLoadingMask(false));
      yield delay(1_000);
    }
  }
}
