/**
 * The only way that the upper layers read the store. Each selector returns a plain typed value, and
 * the same object for as long as the value is unchanged.
 */
import { UserPermissions } from '@/foundation/codes/account';
import { UserInfoUtils } from '@/foundation/helpers';
import type { LineupSlot } from '@/foundation/lineupRules';
import type { AppConfig, AuthTokens, CarouselConfig, UserInfoDto } from '@/foundation/records';
import type { FailedPurchaseOrder } from '@/foundation/storage';
import type * as api from './apiClientIndex';
import type { ConfigFileName } from './endpoints/configFiles';
import type { ApiFailure } from './httpAction';
import type { RootState } from './rootReducer';
import type { AdsState } from './sagaActions';
import type { AuthModalState } from './state/auth';
import type { CommonUI } from './state/commonUI';
import type { FetchResultEntry, FetchStatus } from './state/fetchResult';
import type { CombiSession } from './state/guessGame';
import type { LineupComparison, PlayerSelector } from './state/lineup';
import type { ListViewRefinement } from './state/listViewRefinement';
import type { SocialNetwork } from './state/outside';
import type { LoginRewards, OverlayContainer } from './state/popupUI';
import { isSending } from './state/sending';
import { toPlain } from './state/slice';
import type { Storage } from './state/storage';

export type { RootState } from './rootReducer';

type Api = typeof api;

/** The names of all requests. */
export type ApiRequestName = {
  [Name in keyof Api]: Api[Name] extends { type: string; success: unknown } ? Name : never;
}[keyof Api];

/** What the store holds after a request succeeded. */
export type PayloadOf<Name extends ApiRequestName> = Api[Name] extends {
  success: (...args: never[]) => { payload: infer Payload };
}
  ? Payload
  : never;

export type FetchResult<Payload> = {
  /** Absent when the request has not run, or when its outcome was removed. */
  status?: FetchStatus;
  payload?: Payload;
  error?: ApiFailure;
  /** The `requestKey` of the run, if it had one. */
  requestKey?: string;
};

type ResultSelector<Payload> = (state: RootState) => FetchResult<Payload>;

const notRun: FetchResult<never> = {};
const results = new WeakMap<FetchResultEntry, FetchResult<never>>();

/** The latest outcome of a request. */
export const selectResult =
  <Name extends ApiRequestName>(name: Name): ResultSelector<PayloadOf<Name>> =>
  state => {
    const entry = state.getIn(['FetchResult', name]) as FetchResultEntry | undefined;
    if (!entry) return notRun;
    let result = results.get(entry);
    if (!result) {
      const { __fetchStatus: status, payload, error, requestKey } = entry;
      result = {
        status,
        payload: payload as never,
        error: error as ApiFailure | undefined,
        requestKey,
      };
      results.set(entry, result);
    }
    return result;
  };

/** Whether a `sentOnce` request is in flight. Disable its controls meanwhile. */
export const selectIsSending = (name: ApiRequestName) => (state: RootState) =>
  isSending(state, name);

const select =
  <Value>(...path: string[]) =>
  (state: RootState) =>
    toPlain(state.getIn(path)) as Value;

const selectCommonUI = <Key extends keyof CommonUI>(key: Key) =>
  select<CommonUI[Key]>('CommonUI', key);

export const selectCurrentRoute = selectCommonUI('currentRoute');
export const selectLoadingMaskIsVisible = selectCommonUI('loadingMaskIsVisible');
export const selectNetworkActivityIndicatorVisible = selectCommonUI(
  'networkActivityIndicatorVisible',
);
export const selectCurrentModal = selectCommonUI('currentModal');
export const selectErrorInfo = selectCommonUI('ErrorInfo');
export const selectRedDotFlags = selectCommonUI('metaData');
export const selectPromotions = selectCommonUI('promotions');
export const selectCategoryPinnedInfo = selectCommonUI('categoryPinnedInfo');
export const selectIsReviewVersion = selectCommonUI('isReviewVersion');
export const selectHomeExpandState = selectCommonUI('homeExpandState');
export const selectNewsFilter = selectCommonUI('newsFilterState');
export const selectFantasyRankFilter = selectCommonUI('fantasyRankFilterState');
export const selectContestListTags = selectCommonUI('contestListTags');
export const selectUiShownFlags = selectCommonUI('uiShownFlags');
export const selectCelebScoringRules = selectCommonUI('celebScoringRules');

export const selectListViewRefinement = select<ListViewRefinement>('listViewRefinement');

/** The signed-in user; an empty record when nobody is signed in. */
export const selectUserInfo = select<Partial<UserInfoDto>>('userInfo');
export const selectUserId = (state: RootState) => selectUserInfo(state).id;
export const selectIsForumAdmin = (state: RootState) =>
  UserInfoUtils.checkUserInfoPermission(selectUserInfo(state), UserPermissions.ForumAdministration);

export const selectMyLineup = select<readonly LineupSlot[]>('myLineup');
export const selectPlayerSelector = select<PlayerSelector>('playerSelector');
export const selectMyContestLineupIsEditing = select<boolean>('myContestLineupIsEditing');
export const selectLineupComparison = select<LineupComparison>('lineupComparison');

export const selectAuthModal = select<AuthModalState>('auth', 'modal');

export const selectLoginRewards = select<LoginRewards | undefined>('popupUI', 'rewards');
export const selectOverlayContainer = select<OverlayContainer>('popupUI', 'overlayContainer');
export const selectContestPasswordWarning = select<string | undefined>(
  'popupUI',
  'contestPasswordWarning',
);

export const selectAuthTokens = select<AuthTokens & { serviceToken?: string }>('storage', 'auth');
/** Whether a session exists. If its token has expired, the next request refreshes it. */
export const selectIsSignedIn = (state: RootState) => {
  const { authToken, refreshToken } = selectAuthTokens(state);
  return Boolean(authToken || refreshToken);
};
export const selectStorage = select<Storage>('storage');

export const selectSocialNetwork = select<SocialNetwork>('socialNetwork');

type ConfigFile<Name extends ConfigFileName> = PayloadOf<Name> | undefined;

/** The last known copy of a remote configuration file. */
export const selectConfigFile = <Name extends ConfigFileName>(name: Name) =>
  select<ConfigFile<Name>>('configCache', name);
export const selectAppConfig = select<AppConfig | undefined>('configCache', 'getAppConfig');
export const selectCarousel = select<CarouselConfig | undefined>('configCache', 'getCarousel');

/** A combination's answers; undefined until its detail has loaded. */
export const selectGuessGameSession = (predictionId?: number) =>
  select<CombiSession | undefined>('guessGame', 'combi', String(predictionId));

/** The push service's id of this device. */
export const selectRegistrationId = select<string | undefined>('JPush', 'registrationId');

export const selectPurchaseStatus = (name: 'setAppleInAppProducts' | 'setBuyIapStatus') =>
  select<FetchResultEntry | undefined>('appFetchResult', name);
export const selectFailedTransactions = select<FailedPurchaseOrder[] | undefined>(
  'appleIap',
  'failedTransactions',
);
export const selectAds = select<AdsState>('Ads');
