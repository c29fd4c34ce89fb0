/** State of the external services: social apps, push, ads and in-app purchases. */

import { Map as ImmutableMap } from 'immutable';
import { createAction } from '../createAction';
import { namesOf, removeFetchResult } from '../httpAction';
import {
  type AdsState,
  setAppleInAppProducts,
  setBuyIapStatus,
  setFailedIapTransactions,
  syncAdsState,
  syncRegistrationId,
} from '../sagaActions';
import { createSlice, deepMerge, type ImmutableRecord, on, setValue, toImmutable } from './slice';

type SocialApp = { installed?: boolean; supportsApi?: boolean };

export type SocialNetwork = { wechat: SocialApp; qq: SocialApp; weibo?: SocialApp };

export const setSocialNetworkState = createAction<{ [platform: string]: SocialApp }>(
  'setSocialNetworkState',
);

export const socialNetwork = createSlice<ImmutableRecord>(
  toImmutable({ wechat: { installed: false }, qq: { installed: false } }),
  on(setSocialNetworkState, (state, apps) => deepMerge(state, apps)),
);

/** This slice is empty: an Alipay payment reports its result through a callback. */
export const alipay = createSlice<ImmutableRecord>(ImmutableMap());

export const JPush = createSlice<ImmutableRecord>(
  toImmutable({ registrationId: null }),
  on(syncRegistrationId, (state, push) => state.set('registrationId', push?.registrationId)),
);

/** Progress of in-app purchases, stored in the same shape as a request's outcome. */
export const appFetchResult = createSlice<ImmutableRecord>(
  ImmutableMap(),
  on(setAppleInAppProducts, (state, status) => state.set(setAppleInAppProducts.type, status)),
  on(setBuyIapStatus, (state, status) => state.set(setBuyIapStatus.type, status)),
  on(removeFetchResult, (state, named) => state.deleteAll(namesOf(named))),
);

export const appleIap = createSlice<ImmutableRecord>(
  ImmutableMap(),
  on(setFailedIapTransactions, (state, list) => setValue(state, 'failedTransactions', list)),
);

const noAds = { admob: { showTimes: 0 }, inmobi: { showTimes: 0 }, baidu: { showTimes: 0 } };

export const Ads = createSlice<ImmutableRecord>(
  toImmutable(noAds satisfies AdsState),
  on(syncAdsState, (state, part) => deepMerge(state, part)),
);
