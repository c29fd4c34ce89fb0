/**
 * Actions to and from the sagas for the app's state, purchases, push, ads and sharing. Unless noted
 * otherwise, a newer action cancels the handler of the older one.
 */

import type { FailedPurchaseOrder } from '@/foundation/storage';
import { createAction } from './createAction';
import type { FetchResultEntry } from './state/fetchResult';

export type AdsState = {
  [network in 'admob' | 'inmobi' | 'baidu']?: { showTimes?: number; isRewardVideoReady?: boolean };
};

/** "appInit" once, then each change of the platform's app state. None cancels another. */
export const appStateChange = createAction<'appInit' | 'active' | 'background' | 'inactive'>(
  'appStateChange',
);
export const forceRefreshAuthToken = createAction('forceRefreshAuthToken');
export const fetchAllConfigFiles = createAction('fetchAllConfigFiles');

export type Payment = { itemId: number | string; successCallback?: () => void };

/** Both are ignored while an order is being sent. */
export const payWechat = createAction<Payment>('payWechat');
export const payAlipay = createAction<Payment>('payAlipay');

export const getAppleInAppProducts = createAction<{ products: string[] }>('getAppleInAppProducts');
export const setAppleInAppProducts = createAction<FetchResultEntry>('setAppleInAppProducts');
/** Ignored while an earlier one is running, as are the resubmit and restore actions below. */
export const buyAppleInAppProduct = createAction<{
  appleProductIdentifier: string;
  itemId: number | string;
  successCallback?: () => void;
}>('buyAppleInAppProduct');
export const setBuyIapStatus = createAction<FetchResultEntry>('setBuyIapStatus');
export const setFailedIapTransactions = createAction<FailedPurchaseOrder[]>(
  'setFailedIapTransactions',
);
export const resubmitFailedIapTransactions = createAction<{ successCallback?: () => void }>(
  'resubmitFailedIapTransactions',
);
/**
 * Submits the user's kept orders and the purchases that Apple lists as unfinished. Apple knows
 * product ids, not our item ids.
 */
export const restoreAppleInAppProducts = createAction<{
  itemIdByProduct: Record<string, number | undefined>;
}>('restoreAppleInAppProducts');

export const syncRegistrationId = createAction<{ registrationId?: string } | undefined>(
  'syncRegistrationId',
);
/** No saga handles this action: no reminder is scheduled. */
export const addContestStartLocalPush = createAction<{ sportsId: number; startTime: unknown }[]>(
  'addContestStartLocalPush',
);

export const callAdsApi = createAction<{
  type: 'admob';
  functionName: 'requestAd' | 'showAd';
  args?: unknown;
  onSuccess?: { callback?: (result?: unknown) => void };
  disableErrorInfo?: boolean;
}>('callAdsApi');
export const syncAdsState = createAction<AdsState>('syncAdsState');

export type SocialApiCall = {
  type: string;
  functionName: string;
  args?: unknown;
  onSuccess?: { callback?: (result: never) => void };
  onFailure?: { callback?: (failure: unknown) => void };
  disableErrorInfo?: boolean;
};

export const callSocialNetworkApi = createAction<SocialApiCall>('callSocialNetworkApi');

type Share<Content> = {
  /** A `SocialPlatform`. */
  type: string;
  /** The operation of its SDK, such as "shareToTimeline". */
  functionName: string;
  onSuccess?: { callback?: (result?: unknown) => void };
  disableErrorInfo?: boolean;
} & Content;

/** Shares don't cancel each other. This one also accepts the type "chatRoom". */
export const shareViewShot = createAction<Share<{ viewRef: unknown }>>('shareViewShot');
export const shareAppInvite =
  createAction<Share<{ inviteCode: string; activityName?: string }>>('shareAppInvite');
export const shareGeneralLink =
  createAction<
    Share<{ title?: string; description?: string; imageUrl?: string; webpageUrl: string }>
  >('shareGeneralLink');
export const shareWebAppLink =
  createAction<
    Share<{
      title?: string;
      imageUrl?: string;
      nick?: string;
      contest?: {
        sportsId: number;
        contestId: number;
        contestType?: number;
        isPromotion?: boolean;
      };
      guessGame?: { predictionId: number };
      guessGameList?: { urlTemplate: string; tabIdx: number; sportsGroup: number };
    }>
  >('shareWebAppLink');
