import { MINUTE } from './core/clock';
import type { ReceivedRequest, Stub } from './core/stubs';

type Balance = { tickets?: number; coins?: number; coupons?: number };

type TokenSettings = {
  /** The lifetime of new tokens. */
  userSeconds?: number;
  serviceSeconds?: number;
  refuseRefresh?: boolean;
  omitRefreshToken?: boolean;
};

type UserTokens = { id_token: string; refresh_token: string; expires_in: number };

/** A client for the sandbox's control routes, for journeys and tests. */
export function controlOf(url: string) {
  const send = async <Reply = unknown>(
    method: string,
    path: string,
    body?: object,
  ): Promise<Reply> => {
    const response = await fetch(`${url}/_control${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    const reply = await response.json();
    if (!response.ok) throw new Error(`${method} ${path}: ${reply.message}`);
    return reply as Reply;
  };
  const post = <Reply = unknown>(path: string, body?: object) => send<Reply>('POST', path, body);

  return {
    /** Advances the sandbox's clock. */
    skipMinutes: (minutes: number) => post('/clock', { skip: Math.round(minutes * MINUTE) }),
    /** Advances a contest to its next state: live, completed, settled. */
    advanceContest: (contestId: number) =>
      post<{ state: string; skipped: number }>(`/contests/${contestId}/next`),
    cancelContest: (contestId: number) => post(`/contests/${contestId}/cancel`),
    addContests: (sportsId: number, count: number) =>
      post<{ ids: number[] }>('/contests', { sportsId, count }),
    /** Gives a waiting one-against-one entry an opponent. */
    beginMatch: (matchId: number) => post<{ contestId: number }>(`/matches/${matchId}/begin`),
    /** While true, recharge orders stay unpaid whatever the wallet reports. */
    failPayments: (fail: boolean) => post('/payments', { fail }),
    /** Advances a lottery period to its next `LottoStatus`; three steps settle an open one. */
    advanceLotto: (lottoId: number) => post<{ status: number }>(`/lottos/${lottoId}/next`),
    /** Makes a saved lineup the best one of a lottery period. */
    setBestLottoLineup: (lottoId: number, lineupId: number) =>
      post(`/lottos/${lottoId}/best`, { lineupId }),
    /** Advances a guess game to its next `GuessGameStatus`; five steps settle an open one. */
    advancePrediction: (predictionId: number) =>
      post<{ status: number }>(`/predictions/${predictionId}/next`),
    /** For each question, the id of the answer that will turn out right. */
    rightAnswers: (predictionId: number) =>
      send<number[]>('GET', `/predictions/${predictionId}/answers`),
    copyPrediction: (predictionId: number, count: number) =>
      post<{ ids: number[] }>(`/predictions/${predictionId}/copies`, { count }),
    cancelPrediction: (predictionId: number, reason?: string) =>
      post(`/predictions/${predictionId}/cancel`, { reason }),
    expireTokens: (kind: 'service' | 'user' | 'refresh') => post('/tokens/expire', { kind }),
    setTokens: (settings: TokenSettings) => post('/tokens', settings),
    /** Replaces or delays the responses of a path. */
    stub: (stub: Stub) => post('/stubs', stub),
    clearStubs: () => send('DELETE', '/stubs'),
    /** Merges changes into the base configuration; null deletes a key. */
    changeConfig: (change: object) => post('/config', change),
    requests: () => send<ReceivedRequest[]>('GET', '/requests'),
    setBalance: (phone: string, balance: Balance) => post(`/users/${phone}`, balance),
    tokensOf: (phone: string) => post<UserTokens>(`/users/${phone}/tokens`),
  };
}
