import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createSelector } from 'reselect';
import { type ClientConfig, init } from '@/foundation/config';
import { endpoint } from '@/service/httpAction';
import { requestSaga } from '@/service/requestSaga';
import { type ApiRequestName, selectResult } from '@/service/selectors';
import { syncCurrentRoute } from '@/service/state/commonUI';
import { startStore } from '@/service/testing/store';
import type { Bench } from './run';

type Contest = { id: number; contestGames: object[] } & Record<string, unknown>;

const getSmallThing = endpoint<object, { name: string }>('getSmallThing', 'GET media/small');
const getContests = endpoint<object, Contest[]>('getContests', 'GET media/contests', {
  supportsImmutable: true,
  preservePayload: true,
});

const contests = (): Contest[] =>
  Array.from({ length: 1_000 }, (_, id) => ({
    id,
    name: `contest ${id}`,
    sportsId: 1,
    status: 1,
    contestType: id % 5,
    entryFee: 100,
    maxEntries: 20,
    entryCount: id % 20,
    prizePayouts: [1, 2, 3].map(rank => ({ rank, amount: 1_000 / rank, type: 1 })),
    contestGames: [1, 2, 3, 4].map(game => ({
      game: { data: { id: game, homeTeamAlias: 'BOS', awayTeamAlias: 'ATL' } },
    })),
  }));

const createApp = () => startStore(requestSaga).store;

const middle = (times: number[]) => times.sort((one, other) => one - other)[times.length >> 1];

async function timed(run: () => unknown): Promise<number> {
  const start = performance.now();
  await run();
  return performance.now() - start;
}

async function engineCost(): Promise<string> {
  const server = createServer((_, reply) => reply.end('{"name":"small"}'));
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  init({ staticMediaDomain: url } as ClientConfig);
  const { dispatch } = createApp();
  const bare = async () => (await fetch(`${url}/small`)).json();
  const whole = () =>
    new Promise<void>(callback =>
      dispatch(getSmallThing({ onSuccess: { callback: () => callback() } })),
    );

  const times = { bare: [] as number[], whole: [] as number[] };
  // By turns, so that both meet the same machine.
  for (let round = 0; round < 1_500; round += 1) {
    const one = await timed(bare);
    const other = await timed(whole);
    if (round >= 500) {
      times.bare.push(one);
      times.whole.push(other);
    }
  }
  server.close();
  const [alone, engine] = [middle(times.bare), middle(times.whole)];
  return `${(engine - alone).toFixed(2)} ms more, ${(engine / alone).toFixed(2)} × the bare fetch`;
}

const select = selectResult(getContests.type as ApiRequestName);

async function timeToScreen(again: boolean): Promise<string> {
  const times: number[] = [];
  for (let round = 0; round < 30; round += 1) {
    const { dispatch, getState } = createApp();
    if (again) dispatch(getContests.success({ asArray: contests() }));
    const asArray = contests();
    times.push(
      await timed(() => {
        dispatch(getContests.success({ asArray }));
        return select(getState());
      }),
    );
  }
  return `${middle(times).toFixed(1)} ms`;
}

function recomputations(): string {
  const { dispatch, getState } = createApp();
  dispatch(getContests.success({ asArray: contests() }));
  const count = createSelector([select], ({ payload }) => Object.keys(payload ?? {}).length);
  count(getState());
  for (let round = 0; round < 1_000; round += 1) {
    dispatch(syncCurrentRoute({ name: `Screen${round}` }));
    count(getState());
  }
  return String(count.recomputations() - 1);
}

export const benches: Bench[] = [
  { name: 'a request through the whole engine (at most 0.25 ms more)', run: engineCost },
  {
    name: 'a reply of 1,000 contests, stored and read (within 30 ms)',
    run: () => timeToScreen(false),
  },
  { name: 'an equal reply of 1,000 contests after it', run: () => timeToScreen(true) },
  { name: 'selectors computed anew by 1,000 unrelated actions (none)', run: recomputations },
];
