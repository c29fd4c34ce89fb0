import type { SagaIterator, Task } from 'redux-saga';
import { call, cancel, delay, fork, put, select, take } from 'redux-saga/effects';
import { IsAndroid, PaymentType, SocialPlatform } from '@/foundation/constants';
import { WECHAT_CANCELLED, type WechatPayRequest } from '@/platform/social/types';
import type { PayloadAction } from '@/service/createAction';
import { getPaymentStatus } from '@/service/endpoints/user';
import type { ApiResult } from '@/service/httpAction';
import { type Payment, payAlipay, payWechat } from '@/service/sagaActions';
import { guarded } from '@/service/sagas/guarded';
import { type PayloadOf, selectUserId } from '@/service/selectors';
import { toggleLoadingMask } from '@/service/state/commonUI';
import { endSending, startSending } from '@/service/state/sending';
import { wasRefused } from '@/service/tokens';
import { callSocialNetworkSDKSaga, checkAppInstalled } from '@/shell/sharing/socialNetworkSaga';
import {
  CHECKING,
  expectLateBooking,
  type OrderResult,
  RETRY_MS,
  readUserId,
  selectIsOrdering,
  send,
  sendOrder,
  toast,
  untilUnlocked,
  updateBalance,
} from './effects';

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

/**
 * Asks until the service answers or refuses, because the user may have paid already. Nothing else
 * can be paid meanwhile, but the user can leave the screen.
 */
function* checkIsPaid(userId: number, id: number): SagaIterator<boolean> {
  // Two checks at once would cancel each other's requests.
  yield call(untilUnlocked);
  yield put(startSending(CHECKING));
  try {
    while ((yield select(selectUserId)) === userId) {
      const result: StatusResult = yield call(() =>
        send(getPaymentStatus, { id, disableErrorInfo: true }),
      );
      if (result.ok) return result.res?.status?.name === '成功';
      if (wasRefused(result)) return false;
      yield put(toggleLoadingMask(true));
      yield delay(RETRY_MS);
    }
    return false;
  } finally {
    yield put(toggleLoadingMask(false));
    yield put(endSending(CHECKING));
  }
}

/** The lock's name while a wallet is open. It holds back updates over the air, but no payment. */
const WALLET = 'wallet';
/** A wallet may never respond. */
const WALLET_MS = 10 * 60_000;

function* holdUpdates(): SagaIterator<void> {
  yield put(startSending(WALLET));
  try {
    yield delay(WALLET_MS);
  } finally {
    yield put(endSending(WALLET));
  }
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

  let isPaid = false;
  try {
    const payload = { type: platform, functionName: operation, args };
    const hold: Task = yield fork(holdUpdates);
    const sdkResult: unknown = yield call(callSocialNetworkSDKSaga, { payload });
    yield cancel(hold);
    if (sdkResult === WECHAT_CANCELLED) return yield toast('支付取消');
    if (typeof sdkResult === 'string') yield toast(sdkResult);

    // The wallet's result proves nothing: only the service knows whether the order is paid.
    isPaid = yield call(checkIsPaid, userId, id);
  } finally {
    // Also when a newer payment has replaced this one.
    if (!isPaid) yield call(expectLateBooking);
  }
  // The next user must not be told.
  if ((yield select(selectUserId)) !== userId) return;
  if (!isPaid) return yield toast('支付失败');
  yield updateBalance();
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
