/**
 * What costs money or can be done only once is sent once. The request saga locks the name of such a
 * request for as long as a run lasts; until then further presses are dropped here, before a reducer
 * or a saga sees them, and the controls are disabled.
 */
import type { Middleware } from 'redux';
import { createAction } from '../createAction';
import type { ImmutableRecord } from './slice';

export const startSending = createAction<string>('startSending');
export const endSending = createAction<string>('endSending');

export const isSending = (state: ImmutableRecord, name: string) =>
  state.hasIn(['CommonUI', 'sending', name]);

export const dropWhileSending: Middleware<object, ImmutableRecord> = store => next => action => {
  const { type } = action as { type: string };
  return isSending(store.getState(), type) ? action : next(action);
};
