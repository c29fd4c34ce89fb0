import { fromJS, type Map as ImmutableMap, is, isCollection, isKeyed, isMap } from 'immutable';
import type { UnknownAction } from 'redux';

/** What the slices of the store are made of. */
export type ImmutableRecord = ImmutableMap<string, unknown>;

type Case<State> = [type: string, handle: (state: State, payload: never) => State];

/** One case of a slice: what an action does to it. */
export function on<State, Payload>(
  action: { type: string; (...args: never[]): { payload: Payload } } | string,
  handle: (state: State, payload: Payload) => State,
): Case<State> {
  return [typeof action === 'string' ? action : action.type, handle];
}

/** A reducer from its cases. Every other action leaves the very same state. */
export function createSlice<State>(initial: State, ...cases: Case<State>[]) {
  const byType = new Map(cases);
  return (state: State = initial, action: UnknownAction & { payload?: unknown }): State => {
    const handle = byType.get(action.type);
    return handle ? handle(state, action.payload as never) : state;
  };
}

/** Plain forms of immutable values, so that a value is converted at most once. */
const plainForms = new WeakMap<object, unknown>();

/**
 * The deep immutable form of a value. The plain value is remembered beside it: reading it back
 * costs nothing, so nobody may change it any more.
 */
export function toImmutable(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || isCollection(value)) return value;
  const immutable = fromJS(value);
  if (isCollection(immutable)) plainForms.set(immutable, value);
  return immutable;
}

/** The plain form of a value of the store: the same object for the same value. */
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

/** Merges maps into maps, key by key. Whatever is no map replaces the value before it. */
export function deepMerge<Target>(target: Target, patch: unknown): Target {
  const next = toImmutable(patch);
  if (!isMap(target) || !isMap(next)) return is(target, next) ? target : (next as Target);
  return target.withMutations(merged => {
    for (const [key, value] of next) merged.set(key, deepMerge(merged.get(key), value));
  }) as Target;
}
