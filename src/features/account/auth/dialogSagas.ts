import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { announce } from '@/platform/announce';
import type { PayloadAction } from '@/service/createAction';
import {
  bindPhoneToThirdPartyUser,
  getVerifyCode,
  loginUserRequest,
  registerUserRequest,
  resetPassword,
  verifyVCodeIsCorrect,
} from '@/service/endpoints/account';
import { type ApiFailure, removeFetchResult } from '@/service/httpAction';
import { selectAuthModal } from '@/service/selectors';
import {
  type AuthModalState,
  decrementVCodeCountDown,
  setLoginError,
  toggleAuthDialog,
} from '@/service/state/auth';
import { wasRefused } from '@/service/tokens';
import { dismissAuthDialog } from './authScreen';
import { digitsOf } from './checks';

const ERROR_SHOWN_MS = 4_000;

const dialogRequests = [
  getVerifyCode,
  loginUserRequest,
  registerUserRequest,
  bindPhoneToThirdPartyUser,
  resetPassword,
  verifyVCodeIsCorrect,
];

export function* closeAuthDialogSaga(): SagaIterator<void> {
  yield put(toggleAuthDialog(false));
  yield call(dismissAuthDialog);
  yield put(removeFetchResult(dialogRequests));
}

type Failure = PayloadAction<ApiFailure & { autoRegister?: unknown; isTrial?: unknown }>;

/** The dialog's requests show no toast, so failures go to its error line. */
export function* authRequestFailureSaga({ payload }: Failure): SagaIterator<void> {
  const { showAuthDialog }: AuthModalState = yield select(selectAuthModal);
  // Closing the dialog cancels its requests. That failure must not show when it is reopened.
  if (showAuthDialog) yield put(setLoginError(payload.message || GENERAL_HTTP_ERROR));
}

/** An SMS code proves ownership of the phone, so a code login registers an unknown number. */
export function* loginFailureSaga(failure: Failure): SagaIterator<void> {
  const { autoRegister, isTrial, status } = failure.payload;
  // The form now sends the request that this sign-in stood in for, and shows that one's failure.
  if (isTrial && wasRefused(failure.payload)) return;
  if (autoRegister && (status === 404 || status === 409)) {
    const { phone, vcode }: AuthModalState = yield select(selectAuthModal);
    if (phone && vcode) {
      yield put(setLoginError(''));
      yield put(registerUserRequest({ phone: digitsOf(phone), vcode: digitsOf(vcode) }));
      return;
    }
  }
  yield call(authRequestFailureSaga, failure);
}

/** Says the error aloud and clears it after its timeout. */
export function* clearLoginErrorSaga({ payload }: PayloadAction<string>): SagaIterator<void> {
  if (!payload) return;
  // A social account without a phone opens the phone page, which clears the error at once.
  yield delay(0);
  const { errorMessage }: AuthModalState = yield select(selectAuthModal);
  if (errorMessage) announce(errorMessage);
  yield delay(ERROR_SHOWN_MS);
  yield put(setLoginError(''));
}

/** Keeps running after the dialog is closed, because a code can be requested only once a minute. */
export function* vcodeCountDownSaga(): SagaIterator<void> {
  while (((yield select(selectAuthModal)) as AuthModalState).vcodeCountDown >= 0) {
    yield delay(1_000);
    yield put(decrementVCodeCountDown());
  }
}
