import type { SagaIterator } from 'redux-saga';
import { fork, takeEvery, takeLatest } from 'redux-saga/effects';
import {
  bindPhoneToThirdPartyUser,
  getVerifyCode,
  loginUserRequest,
  refreshAuthToken,
  registerUserRequest,
  resetPassword,
  verifyVCodeIsCorrect,
} from '@/service/endpoints/account';
import { getUserInfo } from '@/service/endpoints/user';
import { cancelFetch } from '@/service/httpAction';
import { guarded } from '@/service/sagas/guarded';
import {
  logoutUserRequest,
  setLoginError,
  setVCodeCountDown,
  startLoginSaga,
  startQQLogin,
  startWechatLogin,
  startWeiboLogin,
} from '@/service/state/auth';
import {
  authRequestFailureSaga,
  clearLoginErrorSaga,
  closeAuthDialogSaga,
  loginFailureSaga,
  vcodeCountDownSaga,
} from './dialogSagas';
import { loginFlowSaga, signInRequests } from './loginFlow';
import {
  lateUserInfoSaga,
  logoutSaga,
  newTokensSaga,
  persistTokensSaga,
  refreshFailureSaga,
} from './session';
import { qqLoginSaga, wechatLoginSaga, weiboLoginSaga } from './socialLogin';

const formRequests = [
  registerUserRequest,
  getVerifyCode,
  verifyVCodeIsCorrect,
  resetPassword,
  bindPhoneToThirdPartyUser,
];

/**
 * Runs sign-in, sign-out and token storage. Watchers of the same action run in the order listed: a
 * failed login must set its error before a social sign-in switches the mode, which clears it.
 */
export function* authSaga(): SagaIterator<void> {
  yield takeLatest(startLoginSaga, guarded(loginFlowSaga));
  yield takeLatest(setLoginError, guarded(clearLoginErrorSaga));
  yield takeEvery(cancelFetch, guarded(closeAuthDialogSaga));
  yield takeLatest(setVCodeCountDown, guarded(vcodeCountDownSaga));
  yield takeEvery(loginUserRequest.failure, guarded(loginFailureSaga));
  yield takeEvery(
    formRequests.map(request => request.failure.type),
    guarded(authRequestFailureSaga),
  );
  yield takeLatest(startWechatLogin, guarded(wechatLoginSaga));
  yield takeLatest(startQQLogin, guarded(qqLoginSaga));
  yield takeLatest(startWeiboLogin, guarded(weiboLoginSaga));
  yield takeEvery(logoutUserRequest, guarded(logoutSaga));
  yield takeEvery(
    [...signInRequests, refreshAuthToken].map(request => request.success.type),
    guarded(newTokensSaga),
  );
  yield takeEvery(refreshAuthToken.failure, guarded(refreshFailureSaga));
  yield takeEvery(getUserInfo.success, guarded(lateUserInfoSaga));
  yield fork(persistTokensSaga);
}
