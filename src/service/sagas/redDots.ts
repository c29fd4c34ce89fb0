import type { SagaIterator } from 'redux-saga';
import { call, put, select, takeLatest } from 'redux-saga/effects';
import type { ClientMetadataDto, RedDotSnapshot } from '@/foundation/records';
import { uiState } from '@/foundation/storage';
import type { PayloadAction } from '../createAction';
import { getMetaData } from '../endpoints/account';
import { selectIsSignedIn, selectRedDotFlags } from '../selectors';
import { type RedDotFlags, syncRedDotFlags } from '../state/commonUI';
import { deepMerge, toImmutable, toPlain } from '../state/slice';
import { guarded } from './guarded';
import { findRedDots, toSnapshot } from './redDotRules';

export { testOnly_getSettedFlag } from './redDotRules';

/** Raises red dots for what is new in each metadata response. */
export function* redDotFlagsSaga(): SagaIterator<void> {
  yield takeLatest(getMetaData.success, guarded(raiseRedDots));
}

function* raiseRedDots({ payload }: PayloadAction<ClientMetadataDto>): SagaIterator<void> {
  const old: RedDotSnapshot | false = yield call(uiState.getMetaData);
  // The flags are read after the storage call, because a screen may have cleared a dot meanwhile.
  const flags: RedDotFlags = yield select(selectRedDotFlags);
  const now = toSnapshot(payload, yield select(selectIsSignedIn));

  const { redPackWithdrawPerDayLimit, qqCoinWithdrawPerDayLimit } = payload;
  const withdrawLimits = { redPackWithdrawPerDayLimit, qqCoinWithdrawPerDayLimit };
  const changes = [{ withdrawLimits }, ...findRedDots(old || {}, now)];
  const raised = toPlain(changes.reduce(deepMerge, toImmutable(flags))) as RedDotFlags;

  yield put(syncRedDotFlags(raised));
  const message = { ...now.message, newMessageCount: raised.message.newMessageCount };
  yield call(uiState.setMetaData, { ...now, message });
}

/**
 * Clears the user's red dots. The lobby's stay, since its contests are the same for the next user.
 */
export function* clearUserRedDots(): SagaIterator<void> {
  const { lobbyTab, redPacket }: RedDotFlags = yield select(selectRedDotFlags);
  yield put(
    syncRedDotFlags({ lobbyTab, userContestLobby: {}, message: {}, community: {}, redPacket }),
  );
  const old: RedDotSnapshot | false = yield call(uiState.getMetaData);
  yield call(uiState.setMetaData, old ? { contestLobby: old.contestLobby } : {});
}
