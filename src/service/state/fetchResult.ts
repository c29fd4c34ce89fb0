import type { UnknownAction } from '@reduxjs/toolkit';
import { Map as ImmutableMap, is } from 'immutable';
import { namesOf, type RequestEntry, removeFetchResult, requests } from '../httpAction';
import type { FetchStatus } from '../sagaActions';
import { type ImmutableRecord, toImmutable } from './slice';

/** The latest outcome of one request, as the store holds it. */
export type FetchResultEntry = {
  payload?: unknown;
  error?: unknown;
  __fetchStatus: FetchStatus;
};

type Entry = FetchResultEntry | ImmutableRecord | undefined;
type Change = (entry: Entry, payload: unknown) => Entry;

const running = (payload: unknown): FetchStatus =>
  (payload as { refreshing?: unknown } | undefined)?.refreshing ? 'refreshing' : 'fetching';

const STATUS = '__fetchStatus';

/** Plain entries are replaced whole. */
function plainChanges({ preservePayload }: RequestEntry): Change[] {
  return [
    (entry, payload) => ({
      payload: preservePayload ? (entry as FetchResultEntry | undefined)?.payload : undefined,
      [STATUS]: running(payload),
    }),
    (_, payload) => ({ payload, [STATUS]: 'success' }),
    (_, error) => ({ error, [STATUS]: 'failure' }),
  ];
}

/** Immutable entries keep the very same payload when an equal reply comes. */
function immutableChanges({ preservePayload }: RequestEntry): Change[] {
  const none: ImmutableRecord = ImmutableMap();
  return [
    (entry, payload) => {
      const kept = preservePayload ? ((entry as ImmutableRecord) ?? none).delete('error') : none;
      return kept.set(STATUS, running(payload));
    },
    (entry, payload) => {
      const next = toImmutable(payload);
      const stored = (entry as ImmutableRecord | undefined)?.get('payload');
      return none.set('payload', is(stored, next) ? stored : next).set(STATUS, 'success');
    },
    (_, error) => none.set('error', toImmutable(error)).set(STATUS, 'failure'),
  ];
}

/** Made when the store is, since it needs every endpoint table. */
export function createFetchResult() {
  const changes = new Map<string, [name: string, change: Change]>();
  for (const [name, entry] of Object.entries(requests)) {
    const [start, success, failure] = entry.supportsImmutable
      ? immutableChanges(entry)
      : plainChanges(entry);
    changes.set(name, [name, start]);
    changes.set(entry.success.type, [name, success]);
    changes.set(entry.failure.type, [name, failure]);
  }

  return (
    state: ImmutableRecord = ImmutableMap(),
    action: UnknownAction & { payload?: unknown },
  ): ImmutableRecord => {
    if (removeFetchResult.match(action)) return state.deleteAll(namesOf(action.payload));
    const found = changes.get(action.type);
    if (!found) return state;
    const [name, change] = found;
    return state.set(name, change(state.get(name) as Entry, action.payload));
  };
}
