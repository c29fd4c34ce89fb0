import type { SagaIterator } from 'redux-saga';
import { delay, put, takeLatest } from 'redux-saga/effects';
import { IsAndroid } from '@/foundation/constants';
import { announce } from '@/platform/announce';
import type { PayloadAction } from '../createAction';
import { type ErrorInfo, toggleErrorInfo } from '../state/commonUI';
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
