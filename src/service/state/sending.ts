/**
 * The lock for `sentOnce` requests. The request saga locks a request's name while it runs. The
 * middleware below drops further actions of that name before any reducer or saga sees them, and
 * screens disable their controls.
 */
import type { Middleware } from 'redux';
import { createAction } from '../createAction';
import type { ImmutableRecord } from './slice';

export const startSending = createAction<string>('startSending');
export const endSending = createAction<string>('endSending');

export const isSending = (state: ImmutableRecord, name: string) =>
  state.hasIn(['CommonUI', 'sending', name]);

export const isSendingAny = (state: ImmutableRecord) =>
  Boolean((state.getIn(['CommonUI', 'sending']) as ImmutableRecord | undefined)?.size);

export const dropWhileSending: Middleware<object, ImmutableRecord> = store => next => action => {
  const { type } = action as { type: string };
  return isSending(store.getState(), type) ? action : next(action);
};
