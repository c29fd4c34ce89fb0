import type { SagaIterator } from 'redux-saga';
import { call, delay, put, takeEvery, takeLatest } from 'redux-saga/effects';
import { IsAndroid } from '@/foundation/constants';
import { uiState } from '@/foundation/storage';
import { announce } from '@/platform/announce';
import type { PayloadAction } from '../createAction';
import {
  type ErrorInfo,
  setUiShownFlag,
  syncFantasyRankFilter,
  syncHomeExpandState,
  syncNewsFilter,
  toggleErrorInfo,
} from '../state/commonUI';
import { guarded } from './guarded';

const TOAST_MS = 3_000;

function* followToast({ payload }: PayloadAction<ErrorInfo | undefined>): SagaIterator<void> {
  if (payload?.visible !== true) return;
  // On Android, TalkBack reads out the toast's live region.
  if (typeof payload.text === 'string' && !IsAndroid) announce(payload.text);
  yield delay(payload.delayTime || TOAST_MS);
  yield put(toggleErrorInfo({ visible: false }));
}

/** Says each toast aloud and hides it after its timeout. A newer toast restarts the timer. */
export function* errorInfoSaga(): SagaIterator<void> {
  yield takeLatest(toggleErrorInfo, guarded(followToast));
}

/** The UI choices that are persisted, each with the function that saves it. */
const keptChoices: [action: { type: string }, save: (choice: never) => Promise<unknown>][] = [
  [syncHomeExpandState, uiState.setHomeExpandState],
  [syncNewsFilter, uiState.saveNewsFilterState],
  [syncFantasyRankFilter, uiState.saveFantasyRankFilterState],
  [setUiShownFlag, (id: string) => uiState.saveUiShownFlag(id, true)],
];

export function* uiStateSaga(): SagaIterator<void> {
  for (const [action, save] of keptChoices) {
    const keep = function* ({ payload }: PayloadAction<never>): SagaIterator<void> {
      if (payload) yield call(save, payload);
    };
    yield takeEvery(action.type, guarded(keep));
  }
}

/** Registers no watcher: the app schedules no reminder for a contest's start. */
export function* contestStartLocalPushSaga(): SagaIterator<void> {}
