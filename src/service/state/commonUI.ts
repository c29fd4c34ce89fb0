import { Set as ImmutableSet, isMap } from 'immutable';
import { CelebRoomScore } from '@/foundation/codes/contests';
import { getConfig } from '@/foundation/config';
import type { TimeInput } from '@/foundation/dates';
import type { ClientMetadataDto, ContestDto, PredictionDto } from '@/foundation/records';
import type {
  FantasyRankFilterState,
  HomeExpandState,
  NewsFilterState,
} from '@/foundation/storage';
import { createAction } from '../createAction';
import { endSending, startSending } from './sending';
import { createSlice, deepMerge, type ImmutableRecord, on, setValue, toImmutable } from './slice';

export type CurrentRoute = { name?: string; fullPath?: string };
export type ErrorInfo = { visible: boolean; text?: unknown; delayTime?: number };
type AddFundActivity = { enable: boolean; startDate: TimeInput; endDate: TimeInput };

type Dot = { isShowed?: boolean };

/** Red dots and counters. League and contest-type ids are string keys. */
export type RedDotFlags = {
  lobbyTab: Dot & {
    [sportsId: string]: boolean | (Dot & { [contestType: string]: unknown }) | undefined;
  };
  userContestLobby: Dot & { completed?: Dot; guessGameCompleted?: Dot };
  message: Dot & { count?: number; newMessageCount?: number };
  community: {
    showOnTab?: boolean;
    hasNewFriendRequest?: boolean;
    friendRequestCount?: number;
    hasNewContestInvite?: boolean;
  };
  redPacket: Record<string, unknown>;
  withdrawLimits?: { redPackWithdrawPerDayLimit?: number; qqCoinWithdrawPerDayLimit?: number };
};

export type PinnedGroup = {
  earliestStartTimeOfAll?: string;
  pinnedPredictions?: PredictionDto[];
  pinnedContests?: ContestDto[];
  sportEarliestTimeMap?: Record<string, string | undefined>;
};

export type CategoryPinnedInfo = {
  BASKETBALL: PinnedGroup;
  SOCCER: PinnedGroup;
  ESPORTS: PinnedGroup;
  GUESSGAME: { pinnedPredictions?: PredictionDto[] };
  LLGCONTESTSTART?: string;
};

export type CommonUI = {
  currentRoute: CurrentRoute;
  loadingMaskIsVisible: boolean;
  networkActivityIndicatorVisible: boolean;
  currentModal: string;
  ErrorInfo: ErrorInfo;
  metaData: RedDotFlags;
  promotions?: { addFundActivity?: AddFundActivity };
  categoryPinnedInfo: CategoryPinnedInfo;
  isReviewVersion: boolean;
  homeExpandState?: HomeExpandState;
  newsFilterState?: NewsFilterState;
  fantasyRankFilterState?: FantasyRankFilterState;
  contestListTags: Record<string, unknown>;
  uiShownFlags: string[];
  celebScoringRules: Record<string, number>;
  navigatorBar: { title: string };
  forceJumpToRoute: string;
  /** The locks of `sending.ts`, by request name. */
  sending: Record<string, true>;
};

export const syncCurrentRoute = createAction<CurrentRoute>('syncCurrentRoute');
export const toggleLoadingMask = createAction<boolean>('toggleLoadingMask');
export const toggleNetworkActivityIndicatorVisible = createAction<boolean>(
  'toggleNetworkActivityIndicatorVisible',
);
/** Opens the in-screen dialog with that id; an empty string closes it. */
export const toggleModal = createAction<string>('toggleModal');
export const toggleErrorInfo = createAction<ErrorInfo>('toggleErrorInfo');
export const syncRedDotFlags = createAction<RedDotFlags>('syncRedDotFlags');
export const syncIsReviewVersion = createAction<boolean>('syncIsReviewVersion');
export const syncCategoryPinnedInfo = createAction<CategoryPinnedInfo>('syncCategoryPinnedInfo');
export const syncContestListTags = createAction<Record<string, unknown>>('syncContestListTags');
export const syncPromotions = createAction<{ addFundActivity: AddFundActivity }>('syncPromotions');
export const syncHomeExpandState = createAction<HomeExpandState>('syncHomeExpandState');
export const syncNewsFilter = createAction<NewsFilterState>('syncNewsFilter');
export const syncFantasyRankFilter = createAction<FantasyRankFilterState>('syncFantasyRankFilter');
/** Remembers a one-time hint or "new" badge as shown. */
export const setUiShownFlag = createAction<string | undefined>('setUiShownFlag');
export const syncNavigatorBar = createAction<{ title: string }>('syncNavigatorBar');
export const forceJumpTo = createAction<string>('forceJumpTo');
export const toggleIsRefreshing = createAction<boolean>('toggleIsRefreshing');

const emptyGroup = { earliestStartTimeOfAll: '', pinnedPredictions: [], pinnedContests: [] };

const initial = () =>
  toImmutable({
    currentRoute: { name: undefined, fullPath: undefined },
    loadingMaskIsVisible: false,
    networkActivityIndicatorVisible: false,
    currentModal: '',
    ErrorInfo: { text: '', visible: false },
    metaData: { lobbyTab: {}, userContestLobby: {}, message: {}, community: {}, redPacket: {} },
    promotions: undefined,
    categoryPinnedInfo: {
      BASKETBALL: emptyGroup,
      SOCCER: emptyGroup,
      ESPORTS: emptyGroup,
      GUESSGAME: { pinnedPredictions: [] },
    },
    isReviewVersion: getConfig()?.isReviewVersionDefault ?? false,
    homeExpandState: {},
    newsFilterState: {},
    fantasyRankFilterState: {},
    contestListTags: {},
    celebScoringRules: {},
    navigatorBar: { title: '' },
    forceJumpToRoute: '',
    sending: {},
  }).set('uiShownFlags', ImmutableSet<string>());

type ScoreProperties = ClientMetadataDto['contestScoreProperties'];

function celebScoringRules(state: ImmutableRecord, given?: ScoreProperties) {
  if (!given) return state;
  return setValue(state, 'celebScoringRules', {
    [CelebRoomScore.Joined]: given.scoreRatioUserContestJoined ?? 1,
    [CelebRoomScore.JoinedWithRewards]: given.scoreRatioUserContestJoinedWithRewards ?? 2,
    [CelebRoomScore.JoinedRankOne]: given.scoreRatioUserContestJoinedWithRankOne ?? 3,
    ownerRewardPercentage: given.ownerRewardPercentage ?? 10,
  });
}

type Predicted = { prediction?: PredictionDto };

/** Replaces pinned guess games with their newer copies from a response. */
function refreshPinned(state: ImmutableRecord, items: Predicted[] = []) {
  const info = state.get('categoryPinnedInfo') as CategoryPinnedInfo;
  // The initial value is an Immutable map; the first metadata response replaces it with a plain
  // object.
  const pinned = isMap(info) ? undefined : info.GUESSGAME?.pinnedPredictions;
  if (!Array.isArray(pinned)) return state;
  const newer = new Map(
    items.flatMap(({ prediction }) => (prediction ? [[String(prediction.id), prediction]] : [])),
  );
  if (!pinned.some(({ id }) => newer.has(String(id)))) return state;
  const pinnedPredictions = pinned.map(old => newer.get(String(old.id)) ?? old);
  return state.set('categoryPinnedInfo', { ...info, GUESSGAME: { pinnedPredictions } });
}

const store = (key: keyof CommonUI) => (state: ImmutableRecord, value: unknown) =>
  setValue(state, key, value);

export const createCommonUI = () =>
  createSlice<ImmutableRecord>(
    initial(),
    on(syncCurrentRoute, (state, route) => deepMerge(state, { currentRoute: route })),
    on(toggleErrorInfo, (state, info) => deepMerge(state, { ErrorInfo: info })),
    on(toggleLoadingMask, store('loadingMaskIsVisible')),
    on(toggleNetworkActivityIndicatorVisible, store('networkActivityIndicatorVisible')),
    on(toggleModal, store('currentModal')),
    on(syncRedDotFlags, store('metaData')),
    on(syncIsReviewVersion, store('isReviewVersion')),
    on(syncCategoryPinnedInfo, (state, info) => state.set('categoryPinnedInfo', info)),
    on(syncContestListTags, store('contestListTags')),
    on(syncPromotions, store('promotions')),
    on(syncHomeExpandState, store('homeExpandState')),
    on(syncNewsFilter, store('newsFilterState')),
    on(syncFantasyRankFilter, store('fantasyRankFilterState')),
    on(syncNavigatorBar, store('navigatorBar')),
    on(forceJumpTo, store('forceJumpToRoute')),
    on(startSending, (state, name) => state.setIn(['sending', name], true)),
    on(endSending, (state, name) => state.deleteIn(['sending', name])),
    on(setUiShownFlag, (state, id) =>
      id ? state.update('uiShownFlags', flags => (flags as ImmutableSet<string>).add(id)) : state,
    ),
    on('getMetaData.success', (state, payload?: { contestScoreProperties?: ScoreProperties }) =>
      celebScoringRules(state, payload?.contestScoreProperties),
    ),
    on('getAvailableGuessGames.success', (state, payload?: { asArray?: Predicted[] }) =>
      refreshPinned(state, payload?.asArray),
    ),
    on('getGuessGameDetail.success', (state, payload?: Predicted) =>
      refreshPinned(state, payload && [payload]),
    ),
  );
