import { Map as ImmutableMap, Set as ImmutableSet } from 'immutable';
import { checkCurrentAppIsReviewVersion } from '@/foundation/appUtils';
import { getConfig } from '@/foundation/config';
import type { AppConfig } from '@/foundation/records';
import { appleIapStorage, authStorage, uiState } from '@/foundation/storage';
import { withTimeout } from '@/platform/timeouts';
import { ports } from './ports';
import { reportProblem } from './problems';
import { type ImmutableRecord, toImmutable } from './state/slice';

const CHECK_TIMEOUT_MS = 2_000;

/** The app renders nothing until the state is loaded, so a failing step must not stop the rest. */
async function settled<Value, Empty>(step: () => Promise<Value>, empty: Empty) {
  try {
    return await step();
  } catch (error) {
    reportProblem(error);
    return empty;
  }
}

/** An external app counts as not installed if the check fails or times out. */
const isInstalled = async (platform: 'wechat' | 'qq' | 'weibo') =>
  Boolean(
    await settled(() => withTimeout(CHECK_TIMEOUT_MS, ports.checkAppInstalled(platform)), false),
  );

/** The remote configuration files as they were last received, by request name. */
async function readConfigFiles(): Promise<Record<string, unknown>> {
  const files = getConfig().httpLocalStorage;
  const ids = await files.getAllCacheItemKeys();
  const read = async (id: string) => [id, (await files.getCacheItem(id))?.res] as const;
  const found = await Promise.all(ids.map(read));
  return Object.fromEntries(found.filter(([, file]) => file !== undefined));
}

/** Loads the persisted values, shaped like the state that they are merged into. */
export async function loadInitialState(): Promise<ImmutableRecord> {
  const read = <Value>(step: () => Promise<Value>) => settled(step, undefined);
  const [wechat, qq, weibo] = (['wechat', 'qq', 'weibo'] as const).map(isInstalled);
  const phone = read(uiState.getLastPhoneUsed);
  const authToken = read(authStorage.getAuthToken);
  const refreshToken = read(authStorage.getRefreshToken);
  const serviceToken = read(authStorage.getServiceToken);
  const introAppShown = settled(uiState.getIntroShownFlag, false);
  const crowdFundingVoted = settled(uiState.getCrowdFundingVoted, false);
  const homeExpandState = read(uiState.getHomeExpandState);
  const newsFilterState = read(uiState.getNewsFilterState);
  const fantasyRankFilterState = read(uiState.getFantasyRankFilterState);
  const uiShownFlags = settled(uiState.getAllUiShownFlags, []);
  const failedTransactions = read(appleIapStorage.getFailedTransactions);
  const configCache = await settled(readConfigFiles, {} as Record<string, unknown>);
  const inReview = await settled(
    async () => checkCurrentAppIsReviewVersion(configCache.getAppConfig as AppConfig),
    false,
  );

  const loaded = toImmutable({
    auth: { modal: { phone: await phone } },
    storage: {
      auth: {
        authToken: await authToken,
        refreshToken: await refreshToken,
        serviceToken: await serviceToken,
      },
      uiState: { lastPhoneUsed: await phone },
      tutor: { introAppShown: await introAppShown },
      promotion: { crowdFundingVoted: await crowdFundingVoted },
      isLoaded: true,
    },
    socialNetwork: {
      wechat: { installed: await wechat },
      qq: { installed: await qq },
      weibo: { installed: await weibo },
    },
    configCache: ImmutableMap(configCache),
    CommonUI: {
      homeExpandState: await homeExpandState,
      newsFilterState: await newsFilterState,
      fantasyRankFilterState: await fantasyRankFilterState,
      // The cached configuration can only turn review mode on; a fresh one may turn it off later.
      ...(inReview && { isReviewVersion: true }),
    },
    appleIap: { failedTransactions: await failedTransactions },
  });
  return loaded.setIn(['CommonUI', 'uiShownFlags'], ImmutableSet(await uiShownFlags));
}
