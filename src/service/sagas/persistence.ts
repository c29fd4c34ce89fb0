import type { SagaIterator } from 'redux-saga';
import { call, takeEvery } from 'redux-saga/effects';
import { uiState } from '@/foundation/storage';
import type { PayloadAction } from '../createAction';
import {
  setUiShownFlag,
  syncFantasyRankFilter,
  syncHomeExpandState,
  syncNewsFilter,
} from '../state/commonUI';
import { guarded } from './guarded';

/** The UI choices that are persisted, each with the function that saves it. */
const keptChoices: [action: { type: string }, save: (choice: never) => Promise<unknown>][] = [
  [syncHomeExpandState, uiState.setHomeExpandState],
  [syncNewsFilter, uiState.saveNewsFilterState],
  [syncFantasyRankFilter, uiState.saveFantasyRankFilterState],
  [setUiShownFlag, (id: string) => uiState.saveUiShownFlag(id, true)],
];

export function* uiStateSaga(): SagaIterator<void> {
  for (const [action, save] of keptChoices) {
    const keep = function* ({ payload }: PayloadAction<never>): SagaIterator<void> {
      if (payload) yield call(save, payload);
    };
    yield takeEvery(action.type, guarded(keep));
  }
}
