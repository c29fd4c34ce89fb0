/*
 * Starts a real sandbox server for a test and wraps it in helpers that talk to it over HTTP. All
 * calls pass through `send`; `asService` adds the service token fetched at the start, and `userOf`
 * binds a user's token to the calls made in that user's name. Signing up or in uses the service
 * token first and yields such a user. `draft` fetches a contest's players and lets `draftFrom`
 * choose a lineup to enter with. The caller must close the sandbox when the test ends.
 */
import type { ContestDto, LineupPick, PlayerGameDto, UserInfoDto } from '@/foundation/records';
import { controlOf } from '../controlClient';
import { startSandbox } from '../server';

// biome-ignore lint/suspicious/noExplicitAny: tests inspect responses field by field
export type Loose = any;

export type Reply<Body = Loose> = { status: number; body: Body; headers: Headers };

const ACCOUNT = '/auth/api';
const FANTASY = '/fantasy/api';

// No test waits on a timer, but a busy machine can be slow.
jest.setTimeout(60_000);

/** Starts a sandbox for one test, with helpers that call it as the app does. */
export async function openServices(seed = 1) {
  // Port 0 takes any free port, so test files running in parallel do not collide.
  const sandbox = await startSandbox({ port: 0, scene: 'quiet', seed });

  // A string body is sent as a form and an object as JSON. An error status does not throw; it
  // comes back in the reply for the test to check.
  const send = async <Body = Loose>(
    method: string,
    path: string,
    { token, body }: { token?: string; body?: object | string } = {},
  ): Promise<Reply<Body>> => {
    const response = await fetch(sandbox.url + path, {
      method,
      headers: {
        'content-type':
          typeof body === 'string' ? 'application/x-www-form-urlencoded' : 'application/json',
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: typeof body === 'object' ? JSON.stringify(body) : body,
    });
    const text = await response.text();
    // An empty response stays an empty string, because `JSON.parse` would throw on it.
    return { status: response.status, body: text && JSON.parse(text), headers: response.headers };
  };

  // Fetched before any helper is returned, since registering and logging in happen before a user
  // token exists.
  const grant = await send('POST', `${ACCOUNT}/oauth/token`, {
    body: 'grant_type=client_credentials&client_assertion=test',
  });
  const serviceToken: string = grant.body.access_token;
  const asService = <Body = Loose>(method: string, path: string, body?: object) =>
    send<Body>(method, path, { token: serviceToken, body });

  const userOf = (token: string) => {
    const call = <Body = Loose>(method: string, path: string, body?: object) =>
      send<Body>(method, path, { token, body });
    return {
      token,
      call,
      info: async () => (await call<UserInfoDto>('GET', `${ACCOUNT}/signedin/users`)).body,
      enter: (contestId: number, lineupPositions: Picks, more: object = {}) =>
        call('POST', `${FANTASY}/v0/userContests`, { contestId, lineupPositions, ...more }),
      contests: async (sportsId: number) =>
        (
          await call<ContestDto[]>(
            'GET',
            `${FANTASY}/v1/contests/${sportsId}/joinable?customizeTypes=0,2`,
          )
        ).body,
      contest: async (id: number) =>
        (await call<ContestDto>('GET', `${FANTASY}/v0/contests/${id}`)).body,
    };
  };

  return {
    ...sandbox,
    send,
    asService,
    control: controlOf(sandbox.url),
    async signUp(phone: string) {
      // The code is requested before registering, in the order a real sign-up follows.
      await asService('POST', `${ACCOUNT}/phone/${phone}/smsCodes`);
      const { body } = await asService('POST', `${ACCOUNT}/register`, { phone, vcode: 123456 });
      return userOf(body.id_token);
    },
    async signIn(phone: string) {
      const { body } = await asService('POST', `${ACCOUNT}/login`, { phone, password: 'demo1234' });
      return userOf(body.id_token);
    },
    /** Builds a lineup that is valid for any contest of the slate. */
    async draft(contest: ContestDto, skip = 0): Promise<Picks> {
      const { sportsId, id, lineupTemplate, salaryCap } = contest;
      const pool = await asService<{ data: PlayerGameDto[] }>(
        'GET',
        `${FANTASY}/v0/contests/${sportsId}/${id}/playerGames`,
      );
      return draftFrom(pool.body.data, lineupTemplate?.lineupPositions ?? [], salaryCap, skip);
    },
  };
}

/**
 * Derived from the functions themselves, so a new helper is typed in the tests without a second
 * declaration.
 */
export type Services = Awaited<ReturnType<typeof openServices>>;
export type User = Awaited<ReturnType<Services['signUp']>>;
export type Picks = Record<string, LineupPick>;

/** Picks for each slot the most expensive player within an equal share of the salary cap. */
function draftFrom(
  players: PlayerGameDto[],
  places: { id: number; sportsPosition: string }[],
  salaryCap = Number.POSITIVE_INFINITY,
  skip = 0,
): Picks {
  // Keeping each pick within an equal share keeps the whole lineup within the cap: 50,000 over 8
  // slots allows 6,250 each, and 8 times 6,250 is 50,000. Without a cap the share is infinite and
  // every salary passes.
  const share = salaryCap / places.length;
  const chosen = new Set<string>();
  const picks: Picks = {};
  for (const { id, sportsPosition } of places) {
    // A slot may accept several positions, split at `|`. The result keeps the order of `players`,
    // so the first one is the most expensive only if the pool arrives sorted by falling salary.
    const able = players.filter(
      ({ playerUniqueId = '', position = '', salary = 0, draftEnabled }) =>
        sportsPosition.split('|').includes(position) &&
        salary <= share &&
        draftEnabled &&
        !chosen.has(playerUniqueId),
    );
    // `skip` gives a different lineup from the same pool. If it reaches past the end, the first
    // player is used: with two candidates, a skip of 2 falls back to index 0. With no candidate at
    // all the destructuring throws, which ends the test here.
    const { playerUniqueId = '', gameUniqueId } = able[skip] ?? able[0];
    chosen.add(playerUniqueId);
    picks[id] = { lineupPositionId: id, playerUniqueId, gameUniqueId };
  }
  return picks;
}
