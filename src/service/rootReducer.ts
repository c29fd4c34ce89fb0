import { Map as ImmutableMap } from 'immutable';
import type { UnknownAction } from 'redux';
import { auth } from './state/auth';
import { createCommonUI } from './state/commonUI';
import { configCache } from './state/configCache';
import { createFetchResult } from './state/fetchResult';
import { guessGame } from './state/guessGame';
import {
  lineupComparison,
  myContestLineupIsEditing,
  myLineup,
  playerSelector,
} from './state/lineup';
import { listViewRefinement } from './state/listViewRefinement';
import { Ads, alipay, appFetchResult, appleIap, JPush, socialNetwork } from './state/outside';
import { popupUI } from './state/popupUI';
import type { ImmutableRecord } from './state/slice';
import { storage } from './state/storage';
import { userInfo } from './state/userInfo';

/** The whole state. Read it through `selectors.ts`. */
export type RootState = ImmutableRecord;

type Reducer = (state: never, action: UnknownAction) => unknown;

/**
 * Call this after every endpoint table has loaded: a request registered later gets no store slot.
 */
export function createRootReducer() {
  const slices: [name: string, reducer: Reducer][] = Object.entries({
    FetchResult: createFetchResult(),
    CommonUI: createCommonUI(),
    listViewRefinement,
    userInfo,
    myLineup,
    playerSelector,
    myContestLineupIsEditing,
    lineupComparison,
    auth,
    popupUI,
    storage,
    socialNetwork,
    alipay,
    configCache,
    guessGame,
    JPush,
    appFetchResult,
    appleIap,
    Ads,
  });

  return (state: RootState = ImmutableMap(), action: UnknownAction): RootState => {
    let next = state;
    for (const [name, reduce] of slices) {
      const before = state.get(name);
      const after = reduce(before as never, action);
      if (after !== before) next = next.set(name, after);
    }
    return next;
  };
}
