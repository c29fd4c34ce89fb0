import type { SagaIterator } from 'redux-saga';
import { call, put, select, take } from 'redux-saga/effects';
import { AuthDialogMode } from '@/foundation/codes/account';
import { getConfig } from '@/foundation/config';
import { weixin } from '@/platform/social/weixin';
import type { PayloadAction } from '@/service/createAction';
import { loginUserRequest, type SocialCredentials } from '@/service/endpoints/account';
import type { ApiFailure } from '@/service/httpAction';
import { selectAuthModal } from '@/service/selectors';
import { type AuthModalState, setFormState, setLoginMode } from '@/service/state/auth';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { callSocialNetworkSDKSaga } from '@/shell/sharing/socialNetworkSaga';
import { qqAccount, type SocialAccount, wechatAccount, weiboAccount } from '../socialAccounts';

/** The server's error code for an account that has no phone number yet. */
const NO_PHONE = 18;

const labels: Partial<Record<AuthDialogMode, string>> = {
  [AuthDialogMode.LoginWechat]: 'wechat login',
  [AuthDialogMode.LoginQQ]: 'qq login',
  [AuthDialogMode.LoginWeibo]: 'weibo login',
};

const report = (text: string) => getConfig().analyticsTracker.trackException(text, false);
const toast = (text: string) => put(toggleErrorInfo({ visible: true, text }));

async function authorizeWechat() {
  try {
    const result = await weixin.operations.sendAuthRequest(
      'snsapi_userinfo',
      'cn.tervana.app.wx_login',
    );
    return { result, problem: result ? undefined : 'cancelled' };
  } catch (error) {
    return { problem: String((error as Error | undefined)?.message ?? error) };
  }
}

export function* wechatLoginSaga(): SagaIterator<void> {
  const { result, problem }: Awaited<ReturnType<typeof authorizeWechat>> =
    yield call(authorizeWechat);
  if (problem) {
    report(problem);
    yield toast('已取消');
    return;
  }
  yield call(thirdPartyLoginSaga, wechatAccount, wechatAccount.read(result));
}

function* loginThroughSdk(account: SocialAccount, disableErrorInfo: boolean): SagaIterator<void> {
  const { platform: type, functionName, args, read } = account;
  const payload = { type, functionName, args: args(), disableErrorInfo };
  const result: Parameters<typeof read>[0] = yield call(callSocialNetworkSDKSaga, { payload });
  yield call(thirdPartyLoginSaga, account, read(result));
}

export const qqLoginSaga = () => loginThroughSdk(qqAccount, true);
export const weiboLoginSaga = () => loginThroughSdk(weiboAccount, false);

/**
 * Signs in with social credentials. An unknown account, or one without a phone, gets the phone
 * page.
 */
function* thirdPartyLoginSaga(
  { mode }: SocialAccount,
  credentials?: SocialCredentials,
): SagaIterator<void> {
  const { showAuthDialog }: AuthModalState = yield select(selectAuthModal);
  // The user closed the dialog while the SDK was authorising.
  if (!showAuthDialog) return;
  if (!credentials) {
    report(`no ${labels[mode]} code`);
    yield toast('请重试或使用手机号码登陆');
    return;
  }
  yield put(setFormState(credentials));
  yield put(loginUserRequest(credentials));
  const { type, payload }: PayloadAction<ApiFailure> = yield take([
    loginUserRequest.success.type,
    loginUserRequest.failure.type,
  ]);
  if (type === loginUserRequest.success.type) return;
  if (payload.status === 403 && Number(payload.code) === NO_PHONE) {
    yield put(setLoginMode({ mode, existingUserNoPhone: true }));
  } else if (payload.status === 404) {
    yield put(setLoginMode({ mode }));
  }
}
