import type { AuthTokens } from '@/foundation/records';
import { createAction } from '../createAction';
import { createSlice, deepMerge, type ImmutableRecord, on, toImmutable } from './slice';

/** The in-memory copy of the values that are persisted on the device. */
export type Storage = {
  auth: AuthTokens & { serviceToken?: string };
  uiState: { lastPhoneUsed?: string };
  tutor: { introAppShown: boolean };
  promotion: { crowdFundingVoted: boolean };
  /** True once all persisted values have been read. */
  isLoaded: boolean;
};

/** The tokens after a sign-in or a refresh; without a payload the user is signed out. */
export const setAuthTokens = createAction<AuthTokens | undefined>('setAuthTokens');
/** Signs this browser tab out, and leaves the stored tokens, which all tabs share. */
export const NO_TOKENS: AuthTokens = { authToken: '', refreshToken: '' };
export const setLastUsedPhone = createAction<string>('setLastUsedPhone');

export const storage = createSlice<ImmutableRecord>(
  toImmutable({
    auth: { authToken: '', refreshToken: '', serviceToken: '' },
    uiState: { lastPhoneUsed: '' },
    tutor: { introAppShown: true },
    promotion: { crowdFundingVoted: true },
    isLoaded: false,
  }),
  on(setAuthTokens, (state, tokens) => {
    if (!tokens) return state.deleteIn(['auth', 'authToken']).deleteIn(['auth', 'refreshToken']);
    // A response without a token must not erase the stored one.
    const given = Object.entries(tokens).filter(([, value]) => value !== undefined);
    return deepMerge(state, { auth: Object.fromEntries(given) });
  }),
  on(setLastUsedPhone, (state, phone) => state.setIn(['uiState', 'lastPhoneUsed'], phone)),
  on('getServiceToken.success', (state, reply?: { serviceToken?: string }) =>
    state.setIn(['auth', 'serviceToken'], reply?.serviceToken),
  ),
);
