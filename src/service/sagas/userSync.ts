import type { SagaIterator } from 'redux-saga';
import { put, takeEvery, takeLatest } from 'redux-saga/effects';
import { SportsGroupsMap } from '@/foundation/codes/sports';
import { getConfig } from '@/foundation/config';
import type { ClientMetadataDto, SportsLobbyDto, UserInfoDto } from '@/foundation/records';
import type { PayloadAction } from '../createAction';
import { getMetaData } from '../endpoints/account';
import { getUserInfo } from '../endpoints/user';
import {
  type CategoryPinnedInfo,
  type PinnedGroup,
  syncCategoryPinnedInfo,
  syncContestListTags,
} from '../state/commonUI';
import { setUserInfo } from '../state/userInfo';
import { guarded } from './guarded';

/** Copies the user and the lobby's metadata from responses into the shared state. */
export function* userInfoSaga(): SagaIterator<void> {
  yield takeLatest(getUserInfo.success, guarded(keepUser));
  yield takeEvery(setUserInfo, guarded(setAnalyticsUser));
  yield takeLatest(getMetaData.success, guarded(keepPinnedInfo));
  yield takeLatest(getMetaData.success, guarded(keepContestListTags));
}

function* keepUser({ payload }: PayloadAction<UserInfoDto>): SagaIterator<void> {
  yield put(setUserInfo(payload));
}

function setAnalyticsUser({ payload }: PayloadAction<UserInfoDto | undefined>) {
  const id = payload?.id;
  getConfig().analyticsTracker.setUser(id == null ? null : String(id));
}

function* keepPinnedInfo({ payload }: PayloadAction<ClientMetadataDto>): SagaIterator<void> {
  yield put(syncCategoryPinnedInfo(toPinnedInfo(payload)));
}

function* keepContestListTags({ payload }: PayloadAction<ClientMetadataDto>): SagaIterator<void> {
  yield put(syncContestListTags(payload.sportsToContestTags ?? {}));
}

const groupNames: Readonly<Record<number, 'BASKETBALL' | 'SOCCER' | 'ESPORTS' | undefined>> = {
  [SportsGroupsMap.Basketball]: 'BASKETBALL',
  [SportsGroupsMap.Soccer]: 'SOCCER',
  [SportsGroupsMap.Esports]: 'ESPORTS',
};

/** What the lobby pins at the top of each sports group. */
function toPinnedInfo(metadata: ClientMetadataDto): CategoryPinnedInfo {
  const info: CategoryPinnedInfo = {
    BASKETBALL: {},
    SOCCER: {},
    ESPORTS: {},
    GUESSGAME: { pinnedPredictions: metadata.predictions ?? [] },
    LLGCONTESTSTART: metadata.promotionContestStartTime ?? '',
  };
  for (const lobby of metadata.sportsLobbyDtos ?? []) {
    const name = groupNames[lobby.sportsGroup?.id ?? 0];
    if (name) info[name] = toPinnedGroup(lobby);
  }
  return info;
}

const toPinnedGroup = (lobby: SportsLobbyDto): PinnedGroup => ({
  earliestStartTimeOfAll: lobby.earliestStartTimeOfAll,
  pinnedPredictions: lobby.pinnedPredictions ?? [],
  pinnedContests: lobby.pinnedContests ?? [],
  sportEarliestTimeMap: Object.fromEntries(
    Object.values(lobby.contestLobbyOptions ?? {}).map(league => [
      league.sportsId ?? 0,
      league.earliestContestStartTime,
    ]),
  ),
});
