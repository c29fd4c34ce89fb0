import type { SagaIterator, Task } from 'redux-saga';
import { call, cancel, delay, fork, put, select, take } from 'redux-saga/effects';
import { IsAndroid, PaymentType, SocialPlatform } from '@/foundation/constants';
import { WECHAT_CANCELLED, type WechatPayRequest } from '@/platform/social/types';
import type { PayloadAction } from '@/service/createAction';
import { createPurchaseOrder } from '@/service/endpoints/mall';
import { getPaymentStatus, getUserInfo } from '@/service/endpoints/user';
import type { ApiResult } from '@/service/httpAction';
import { guarded } from '@/service/sagas/guarded';
import { type PayloadOf, selectIsSignedIn } from '@/service/selectors';
import { type Payment, payAlipay, payWechat } from '@/service/state/commonUI';
import { endSending, startSending } from '@/service/state/sending';
import { wasRefused } from '@/service/tokens';
import { callSocialNetworkSDKSaga, checkAppInstalled } from '@/shell/sharing/socialNetworkSaga';
import {
  type OrderResult,
  readBalance,
  readUserId,
  selectIsOrdering,
  send,
  sendOrder,
  toast,
} from './effects';

const STATUS_RETRIES = 3;
const STATUS_RETRY_MS = 2_000;

type Wallet = {
  platform: SocialPlatform;
  paymentOption: PaymentType;
  notInstalled: string;
  operation: string;
  /**
   * Converts an order's `paymentParams` to the SDK's arguments, or to undefined if they are
   * invalid.
   */
  toSdkArgs: (paymentParams: string) => unknown;
};

function toWechatPayRequest(paymentParams: string): WechatPayRequest | undefined {
  try {
    const params = JSON.parse(paymentParams);
    return {
      partnerId: params.partnerid,
      prepayId: params.prepayid,
      nonceStr: params.noncestr,
      timeStamp: params.timestamp,
      package: params.package,
      sign: params.sign,
    };
  } catch {
    return undefined;
  }
}

const wechat: Wallet = {
  platform: SocialPlatform.Wechat,
  paymentOption: PaymentType.WechatAPP,
  notInstalled: '没有安装微信',
  operation: 'pay',
  toSdkArgs: toWechatPayRequest,
};

const alipay: Wallet = {
  platform: SocialPlatform.Alipay,
  paymentOption: PaymentType.AlipayAPP,
  notInstalled: '没有安装支付宝',
  operation: IsAndroid ? 'payAndroid' : 'payIOS',
  toSdkArgs: paymentParams => paymentParams,
};

type StatusResult = ApiResult<PayloadOf<'getPaymentStatus'> | undefined>;

const requestStatus = (id: number) => send(getPaymentStatus, { id });

/** The user may have paid already, so a lost response is retried while new payments are locked. */
function* checkIsPaid(id: number): SagaIterator<boolean> {
  let result: StatusResult = yield call(requestStatus, id);
  if (!result.ok && !wasRefused(result)) {
    yield put(startSending(createPurchaseOrder.type));
    try {
      for (let retry = 0; retry < STATUS_RETRIES && !result.ok && !wasRefused(result); retry++) {
        yield delay(STATUS_RETRY_MS);
        if (!(yield select(selectIsSignedIn))) return false;
        result = yield call(requestStatus, id);
      }
      if (!result.ok) yield call(() => send(getUserInfo, { refreshing: true }));
    } finally {
      yield put(endSending(createPurchaseOrder.type));
    }
  }
  return result.ok && result.res?.status?.name === '成功';
}

function* pay(wallet: Wallet, { itemId, successCallback }: Payment): SagaIterator<void> {
  const { platform, paymentOption, operation } = wallet;
  if (!(yield call(checkAppInstalled, platform))) return yield toast(wallet.notInstalled);
  const userId: number | undefined = yield call(readUserId);
  if (!userId) return yield toast('支付失败');
  if (yield select(selectIsOrdering)) return;

  const order: OrderResult = yield call(sendOrder, userId, { itemId, paymentOption });
  const { id, paymentParams } = (order.ok && order.res) || {};
  const args = paymentParams && wallet.toSdkArgs(paymentParams);
  if (!id || !args) return yield toast('支付失败');

  const payload = { type: platform, functionName: operation, args };
  const sdkResult: unknown = yield call(callSocialNetworkSDKSaga, { payload });
  if (sdkResult === WECHAT_CANCELLED) return yield toast('支付取消');
  if (typeof sdkResult === 'string') yield toast(sdkResult);

  // The wallet's result proves nothing: only the service knows whether the order is paid.
  if (!(yield call(checkIsPaid, id))) return yield toast('支付失败');
  yield readBalance();
  if (successCallback) yield fork(guarded(successCallback));
  yield toast('支付成功');
}

/** A newer payment replaces one that waits for its wallet, but never one whose order is being sent. */
function* watchPayments(type: string, wallet: Wallet): SagaIterator<void> {
  let running: Task | undefined;
  while (true) {
    const { payload }: PayloadAction<Payment> = yield take(type);
    if (yield select(selectIsOrdering)) continue;
    if (running) yield cancel(running);
    running = yield fork(guarded(pay), wallet, payload);
  }
}

export const wechatPaySaga = () => watchPayments(payWechat.type, wechat);
export const alipaySaga = () => watchPayments(payAlipay.type, alipay);
