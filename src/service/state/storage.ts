import type { AuthTokens } from '@/foundation/records';
import { createAction } from '../createAction';
import { createSlice, deepMerge, type ImmutableRecord, on, toImmutable } from './slice';

/** This run's copy of what is kept on the device. */
export type Storage = {
  auth: AuthTokens & { serviceToken?: string };
  uiState: { lastPhoneUsed?: string };
  tutor: { introAppShown: boolean };
  promotion: { crowdFundingVoted: boolean };
  /** Everything kept on the device has been read. */
  isLoaded: boolean;
};

/** The tokens after a sign-in or a refresh; without a payload the user is signed out. */
export const setAuthTokens = createAction<AuthTokens | undefined>('setAuthTokens');
export const setLastUsedPhone = createAction<string>('setLastUsedPhone');

export const storage = createSlice<ImmutableRecord>(
  toImmutable({
    auth: { authToken: '', refreshToken: '', serviceToken: '' },
    uiState: { lastPhoneUsed: '' },
    tutor: { introAppShown: true },
    promotion: { crowdFundingVoted: true },
    isLoaded: false,
  }) as ImmutableRecord,
  on(setAuthTokens, (state, tokens) => {
    if (!tokens) return state.deleteIn(['auth', 'authToken']).deleteIn(['auth', 'refreshToken']);
    // A reply that lacks a token must not wipe out the one that is held.
    const given = Object.entries(tokens).filter(([, value]) => value !== undefined);
    return deepMerge(state, { auth: Object.fromEntries(given) });
  }),
  on(setLastUsedPhone, (state, phone) => state.setIn(['uiState', 'lastPhoneUsed'], phone)),
  on('getServiceToken.success', (state, reply?: { serviceToken?: string }) =>
    state.setIn(['auth', 'serviceToken'], reply?.serviceToken),
  ),
);
