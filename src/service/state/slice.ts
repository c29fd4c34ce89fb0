import { fromJS, type Map as ImmutableMap, is, isCollection, isKeyed, isMap } from 'immutable';
import type { UnknownAction } from 'redux';

/** Helpers that the store's slices are built from. */
export type ImmutableRecord = ImmutableMap<string, unknown>;

type Case<State> = [type: string, handle: (state: State, payload: never) => State];

/** Declares how one action changes a slice. */
export function on<State, Payload>(
  action: { type: string; (...args: never[]): { payload: Payload } } | string,
  handle: (state: State, payload: Payload) => State,
): Case<State> {
  return [typeof action === 'string' ? action : action.type, handle];
}

/** Builds a reducer from its cases. Any other action returns the same state object. */
export function createSlice<State>(initial: State, ...cases: Case<State>[]) {
  const byType = new Map(cases);
  return (state: State = initial, action: UnknownAction & { payload?: unknown }): State => {
    const handle = byType.get(action.type);
    return handle ? handle(state, action.payload as never) : state;
  };
}

/** Caches the plain form of each Immutable value, so that it is converted at most once. */
const plainForms = new WeakMap<object, unknown>();

/**
 * Converts a value to its deep Immutable form. The plain value is cached and returned by `toPlain`,
 * so the caller must not mutate it afterwards.
 */
export function toImmutable(value: Readonly<Record<string, unknown>>): ImmutableRecord;
export function toImmutable(value: unknown): unknown;
export function toImmutable(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || isCollection(value)) return value;
  const immutable = fromJS(value);
  if (isCollection(immutable)) plainForms.set(immutable, value);
  return immutable;
}

/** Converts a store value to plain data. The same value always gives the same object. */
export function toPlain(value: unknown): unknown {
  if (!isCollection(value)) return value;
  const known = plainForms.get(value);
  if (known) return known;
  const plain = isKeyed(value)
    ? Object.fromEntries(value.entrySeq().map(([key, item]) => [key, toPlain(item)]))
    : value.valueSeq().toArray().map(toPlain);
  plainForms.set(value, plain);
  return plain;
}

/** Stores the immutable form of a value, or keeps the old object when the two are equal. */
export function setValue(state: ImmutableRecord, key: string, value: unknown): ImmutableRecord {
  const next = toImmutable(value);
  return state.has(key) && is(state.get(key), next) ? state : state.set(key, next);
}

/** Merges maps recursively. Any other value replaces the previous one. */
export const deepMerge = <Target>(target: Target, patch: unknown) =>
  merge(target, toImmutable(patch)) as Target;

function merge(target: unknown, next: unknown): unknown {
  if (!isMap(target) || !isMap(next)) return is(target, next) ? target : next;
  return target.withMutations(merged => {
    for (const [key, value] of next) merged.set(key, merge(merged.get(key), value));
  });
}
