import { Map as ImmutableMap } from 'immutable';
import type { LineupSlot } from '@/foundation/lineupRules';
import type {
  ContestDto,
  ContestParticipantDto,
  GamesMap,
  PlayerPool,
  TeamMap,
} from '@/foundation/records';
import { createAction } from '../createAction';
import { createSlice, type ImmutableRecord, on, toImmutable } from './slice';

/** What the player picker chooses from. */
export type PlayerSelector = {
  gamesMap?: GamesMap;
  teamMap?: TeamMap;
  playersByPosition?: PlayerPool;
  contest?: ContestDto;
};

/** The two rows of a ranking whose lineups are compared. */
export type LineupComparison = {
  meLineup?: ContestParticipantDto;
  opponentLineup?: ContestParticipantDto;
  hideSalary?: boolean;
};

export const syncMyLineup = createAction<readonly LineupSlot[]>('syncMyLineup');
export const setPlayerSelector = createAction<PlayerSelector>('setPlayerSelector');
export const clearPlayerSelector = createAction('clearPlayerSelector');
export const toggleMyContestLineupIsEditing = createAction<boolean>(
  'toggleMyContestLineupIsEditing',
);
export const syncLineupComparison = createAction<LineupComparison | undefined>(
  'syncLineupComparison',
);

export const myLineup = createSlice<readonly LineupSlot[]>(
  [],
  on(syncMyLineup, (state, slots) => (slots.length || state.length ? slots : state)),
);

/**
 * This slice stays a plain object: converting a pool of hundreds of players would be wasted work.
 */
const emptySelector: PlayerSelector = {};

export const playerSelector = createSlice<PlayerSelector>(
  emptySelector,
  on(setPlayerSelector, (state, part) => ({ ...state, ...part })),
  on(clearPlayerSelector, () => emptySelector),
);

export const myContestLineupIsEditing = createSlice<boolean>(
  false,
  on(toggleMyContestLineupIsEditing, (_, editing) => editing),
);

export const lineupComparison = createSlice<ImmutableRecord>(
  ImmutableMap(),
  on(syncLineupComparison, (_, comparison) => toImmutable(comparison ?? {})),
);
