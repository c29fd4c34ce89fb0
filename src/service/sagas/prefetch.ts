import type { SagaIterator } from 'redux-saga';
import { delay, put, takeEvery } from 'redux-saga/effects';
import type { AppConfig } from '@/foundation/records';
import { setScoring } from '@/foundation/scoring';
import type { PayloadAction } from '../createAction';
import {
  configMap,
  getAppConfig,
  leaderboardConfigFileNames,
  primaryConfigFileNames,
} from '../endpoints/configFiles';
import { ports } from '../ports';
import { guarded } from './guarded';

const SPACING_MS = 1_000;

/** Fetches the main files at once, then the season schedules one by one, to keep start-up fast. */
export function* fetchAllConfigFilesSaga(): SagaIterator<void> {
  for (const name of primaryConfigFileNames) yield put(configMap[name].requestAction());
  yield delay(SPACING_MS);
  for (const name of leaderboardConfigFileNames) {
    yield delay(SPACING_MS);
    yield put(configMap[name].requestAction());
  }
}

type Received = PayloadAction<AppConfig | undefined>;

function applyScoring({ payload }: Received) {
  if (payload?.scoring) setScoring(payload.scoring);
}

function applyPromotionTags({ payload }: Received) {
  if (payload?.promotionContestTags) ports.setPromotionContestTags(payload.promotionContestTags);
}

/** Passes a new base configuration to the modules that keep their own copy. */
export function* appConfigSaga(): SagaIterator<void> {
  yield takeEvery(getAppConfig.success, guarded(applyScoring));
  yield takeEvery(getAppConfig.success, guarded(applyPromotionTags));
}
