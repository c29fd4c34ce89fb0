import { Map as ImmutableMap } from 'immutable';
import { createAction } from '../createAction';
import { createSlice, type ImmutableRecord, on, toImmutable } from './slice';

/** One slot of the lineup that is being built; its form belongs to the lineup builder. */
export type LineupSlot = Record<string, unknown>;

/** What the player picker chooses from. */
export type PlayerSelector = {
  gamesMap: Record<string, unknown>;
  teamMap: Record<string, unknown>;
  playersByPosition: Record<string, unknown>;
  contest: Record<string, unknown>;
};

export const syncMyLineup = createAction<readonly unknown[]>('syncMyLineup');
export const setPlayerSelector =
  createAction<{ [Key in keyof PlayerSelector]?: object }>('setPlayerSelector');
export const clearPlayerSelector = createAction('clearPlayerSelector');
export const toggleMyContestLineupIsEditing = createAction<boolean>(
  'toggleMyContestLineupIsEditing',
);
export const syncLineupComparison = createAction<object | undefined>('syncLineupComparison');

export const myLineup = createSlice<readonly unknown[]>(
  [],
  on(syncMyLineup, (state, slots) => (slots.length || state.length ? slots : state)),
);

/** Held in plain form: the pool of a contest has hundreds of entries that nobody compares. */
const emptySelector: PlayerSelector = {
  gamesMap: {},
  teamMap: {},
  playersByPosition: {},
  contest: {},
};

export const playerSelector = createSlice<PlayerSelector>(
  emptySelector,
  on(setPlayerSelector, (state, part) => ({ ...state, ...part }) as PlayerSelector),
  on(clearPlayerSelector, () => emptySelector),
);

export const myContestLineupIsEditing = createSlice<boolean>(
  false,
  on(toggleMyContestLineupIsEditing, (_, editing) => editing),
);

export const lineupComparison = createSlice<ImmutableRecord>(
  ImmutableMap(),
  on(syncLineupComparison, (_, comparison) => toImmutable(comparison ?? {}) as ImmutableRecord),
);
