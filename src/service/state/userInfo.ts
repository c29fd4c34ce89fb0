import { Map as ImmutableMap, is } from 'immutable';
import type { UserInfoDto } from '@/foundation/records';
import { createAction } from '../createAction';
import { createSlice, type ImmutableRecord, on, toImmutable } from './slice';

/** The signed-in user; an empty record when nobody is signed in. */
export const setUserInfo = createAction<Partial<UserInfoDto>>('setUserInfo');

export const userInfo = createSlice<ImmutableRecord>(
  ImmutableMap(),
  on(setUserInfo, (state, user) => {
    const next = toImmutable(user ?? {});
    return is(state, next) ? state : next;
  }),
);
