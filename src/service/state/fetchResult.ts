import { Map as ImmutableMap } from 'immutable';
import type { UnknownAction } from 'redux';
import { namesOf, removeFetchResult, requests } from '../httpAction';
import { keepEqual } from './keepEqual';

export type FetchStatus = 'fetching' | 'refreshing' | 'success' | 'failure';

/** The latest outcome of one request. It is always replaced, never mutated. */
export type FetchResultEntry = {
  payload?: unknown;
  error?: unknown;
  __fetchStatus: FetchStatus;
  requestKey?: string;
};

type Outcomes = ImmutableMap<string, FetchResultEntry>;
type Change = (entry: FetchResultEntry | undefined, payload: unknown) => FetchResultEntry;

const isRefreshing = (payload: unknown) =>
  Boolean((payload as { refreshing?: unknown } | undefined)?.refreshing);

/**
 * A request action has its key inside the payload; a success or failure action has it on the
 * action.
 */
const requestKeyOf = (holder: unknown) =>
  (holder as { requestKey?: string } | undefined)?.requestKey;

/** Builds the reducer. It runs when the store is created, because it needs every endpoint table. */
export function createFetchResult() {
  const changes = new Map<string, [name: string, change: Change]>();
  for (const [name, request] of Object.entries(requests)) {
    const { preservePayload, supportsImmutable, success, failure } = request;
    const start: Change = (entry, payload) => ({
      ...(preservePayload && entry && 'payload' in entry && { payload: entry.payload }),
      __fetchStatus: isRefreshing(payload) ? 'refreshing' : 'fetching',
    });
    const succeed: Change = (entry, payload) => ({
      payload: supportsImmutable ? keepEqual(entry?.payload, payload) : payload,
      __fetchStatus: 'success',
    });
    const fail: Change = (_, error) => ({ error, __fetchStatus: 'failure' });
    changes.set(name, [name, start]);
    changes.set(success.type, [name, succeed]);
    changes.set(failure.type, [name, fail]);
  }

  return (
    state: Outcomes = ImmutableMap(),
    action: UnknownAction & { payload?: unknown },
  ): Outcomes => {
    if (removeFetchResult.match(action)) return state.deleteAll(namesOf(action.payload));
    const found = changes.get(action.type);
    if (!found) return state;
    const [name, change] = found;
    const entry = change(state.get(name), action.payload);
    const requestKey = requestKeyOf(action.type === name ? action.payload : action);
    return state.set(name, requestKey ? { ...entry, requestKey } : entry);
  };
}
