/**
 * Actions between the screens and the sagas for purchases, push, ads and sharing. Unless noted
 * otherwise, a newer action cancels the handler of the older one.
 */

import type { FailedPurchaseOrder } from '@/foundation/storage';
import { createAction } from './createAction';
import type { FetchResultEntry } from './state/fetchResult';

export type AdsState = {
  [network in 'admob' | 'inmobi' | 'baidu']?: { showTimes?: number; isRewardVideoReady?: boolean };
};

export const fetchAllConfigFiles = createAction('fetchAllConfigFiles');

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
