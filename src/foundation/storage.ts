import { buildSettings } from '@/platform/buildSettings';
import { secureStorage } from '@/platform/secureStorage';
import { sleep } from './appUtils';
import {
  asyncStorage,
  createExpiringRecords,
  type Expiry,
  type RecordAddress,
} from './recordStore';
import type { RedDotSnapshot } from './records';

const OTHER_TAB_READS = 10;
const READ_PAUSE_MS = 100;

const tokens = createExpiringRecords(secureStorage);
let savedAhead: string | undefined;

/** Returns `empty` for a missing, expired or corrupt record. Never rejects. */
async function read<T, Empty = undefined>(loading: Promise<unknown>, empty?: Empty) {
  try {
    return (await loading) as T;
  } catch {
    return empty as Empty;
  }
}

const load = <T>(address: RecordAddress) => read<T>(asyncStorage.load(address));

/** Saves a record, by default without an expiry. */
const keep = (address: RecordAddress, value: unknown, expiry: Expiry = null) =>
  asyncStorage.save(address, value, expiry);

/** Tokens are kept in the device's secure storage, apart from the other records. */
export const authStorage = {
  getAuthToken: () => read<string>(tokens.load('authToken')),
  getRefreshToken: () => read<string>(tokens.load('refreshToken')),
  getServiceToken: () => read<string>(tokens.load('serviceToken')),
  /**
   * The refresh token with which another browser tab has replaced the given one, if any. That tab may
   * still be receiving it.
   */
  async findNewerRefreshToken(used: string): Promise<string | undefined> {
    // Counted, because on a busy machine a single pause can outlast the time for all.
    for (let left = secureStorage.isShared ? OTHER_TAB_READS : 0; left > 0; left -= 1) {
      const stored = await read<string>(tokens.reload('refreshToken'));
      if (stored && stored !== used) return stored;
      await sleep(READ_PAUSE_MS);
    }
    return undefined;
  },
  saveAuthToken: (token: string, expiry?: Expiry) => tokens.save('authToken', token, expiry),
  /**
   * After a save with `isAhead`, the regular one is skipped: it could replace the token of another tab
   * that has used this one up meanwhile.
   */
  async saveRefreshToken(token: string, isAhead = false): Promise<void> {
    if (token === savedAhead) {
      savedAhead = undefined;
      return;
    }
    await tokens.save('refreshToken', token, Number(buildSettings.SERVICE_TOKEN_EXPIRES_MS));
    if (isAhead) savedAhead = token;
  },
  saveServiceToken: (token: string, expiry?: Expiry) => tokens.save('serviceToken', token, expiry),
  /** Removes the user's tokens. The service token isn't the user's and stays. */
  async logout(): Promise<void> {
    savedAhead = undefined;
    await Promise.all([tokens.remove('authToken'), tokens.remove('refreshToken')]);
  },
};

export type NewsFilterState = { sportsId?: number; categoryId?: number };
export type FantasyRankFilterState = { sportsId?: number; positionName?: string };
export type HomeExpandState = { [section: string]: boolean };

const lastPhoneUsed = { key: 'lastPhoneUsed' };
// These keys are misspelled, but installed apps already store records under them.
const newsFilterState = { key: 'newsFilteState' };
const fantasyRankFilterState = { key: 'fantasyRankFilteState' };
const homeExpandState = { key: 'homeExpandState' };
const introShownFlag = { key: 'intro201712ShownFlag' };
const crowdFundingVoted = { key: 'crowdFundingVoted' };
const metaData = { key: 'metaData' };
const uiShownFlag = (id: string) => ({ key: 'uiShownFlags', id });

export const uiState = {
  getLastPhoneUsed: () => load<string>(lastPhoneUsed),
  saveLastPhoneUsed: (phone: string) => keep(lastPhoneUsed, phone),
  getNewsFilterState: () => load<NewsFilterState>(newsFilterState),
  saveNewsFilterState: (state: NewsFilterState) => keep(newsFilterState, state),
  getFantasyRankFilterState: () => load<FantasyRankFilterState>(fantasyRankFilterState),
  saveFantasyRankFilterState: (state: FantasyRankFilterState) =>
    keep(fantasyRankFilterState, state),
  getHomeExpandState: () => load<HomeExpandState>(homeExpandState),
  setHomeExpandState: (state: HomeExpandState) => keep(homeExpandState, state),
  getIntroShownFlag: () => read<boolean, false>(asyncStorage.load(introShownFlag), false),
  setIntroShownFlag: () => keep(introShownFlag, true),
  getCrowdFundingVoted: () => read<boolean, false>(asyncStorage.load(crowdFundingVoted), false),
  setCrowdFundingVoted: () => keep(crowdFundingVoted, true),
  getMetaData: () => read<RedDotSnapshot, false>(asyncStorage.load(metaData), false),
  setMetaData: (snapshot: RedDotSnapshot) => keep(metaData, snapshot),
  getAllUiShownFlags: () => read<string[], string[]>(asyncStorage.getIds('uiShownFlags'), []),
  getUiShownFlag: (id: string) => load<unknown>(uiShownFlag(id)),
  saveUiShownFlag: (id: string, value: unknown, expiry?: Expiry) =>
    keep(uiShownFlag(id), value, expiry),
};

/** How often a notice was snoozed, and until when. */
export type NotificationSnooze = { snoozeCount: number; snoozeUntilAsUnix: number };

const notification = (id: string | number) => ({ key: `notification-${id}` });

export const notificationState = {
  getNotificationState: (id: string | number) => load<NotificationSnooze | true>(notification(id)),
  saveNotificationState: (id: string | number, value: NotificationSnooze | true, expiry?: Expiry) =>
    keep(notification(id), value, expiry),
};

/** A response as the response cache keeps it. */
type StoredReply = { res?: unknown };

const cacheItem = (id: string) => ({ key: 'http', id });

export const httpState = {
  getAllCacheItemKeys: () => read<string[], string[]>(asyncStorage.getIds('http'), []),
  getCacheItem: <Entry extends StoredReply = StoredReply>(id: string) => load<Entry>(cacheItem(id)),
  saveCacheItem: (id: string, entry: StoredReply, expiry?: Expiry) =>
    keep(cacheItem(id), entry, expiry),
  removeCacheItem: (id: string) => asyncStorage.remove(cacheItem(id)),
};

const localPush = { key: 'localPushState' };

export const localPushState = {
  getLocalPushState: () => load<unknown>(localPush),
  setLocalPushState: (schedule: unknown) => keep(localPush, schedule),
};

/** A purchase whose receipt the server has not accepted yet, or has accepted lately. */
export type FailedPurchaseOrder = {
  itemId: number | string;
  paymentOption: number;
  iapReceiptInBase64: string;
  /** Apple's id, by which the purchase is finished once it is accepted. It isn't sent. */
  transactionId?: string;
  /** Only this user's orders are submitted. It isn't sent. */
  buyerId?: number;
  /**
   * It needs a new receipt: the service has refused this one, or another purchase has used it. It
   * isn't sent.
   */
  isRefused?: boolean;
  /** It is kept for its receipt, which must not be sent again. */
  isAccepted?: boolean;
};

const failedPurchaseOrders = { key: 'failedPurchaseOrders' };

export const appleIapStorage = {
  getFailedTransactions: () => load<FailedPurchaseOrder[]>(failedPurchaseOrders),
  saveFailedTransactions: (orders: FailedPurchaseOrder[]) => keep(failedPurchaseOrders, orders),
};
