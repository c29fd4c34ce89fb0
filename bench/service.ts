/*
 * Runs the app's store and root saga in Node and measures them in three ways: the cost of a
 * request compared with a bare fetch, the way of a large response from its text to the selector,
 * and whether unrelated actions disturb that selector. A small server in the same process answers
 * the requests of the first bench; the other two dispatch the success action themselves. The first
 * import must stay first, since it puts replacements for native packages in place before the app's
 * modules load them.
 */
import './node/nativeModules';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type ClientConfig, init } from '@/foundation/config';
import '@/service/endpoints/registry';
import { endpoint } from '@/service/httpAction';
import { parseReply } from '@/service/parseReply';
import { fillPorts } from '@/service/ports';
import { rootSaga } from '@/service/sagas/root';
import { type ApiRequestName, selectResult } from '@/service/selectors';
import { syncCurrentRoute } from '@/service/state/commonUI';
import { startStore } from '@/service/testing/store';
import { type Bench, median, time } from './report/figures';

type Contest = { id: number; contestGames: object[] } & Record<string, unknown>;

const getSmallThing = endpoint<object, { name: string }>('getSmallThing', 'GET media/small');
/**
 * This request is never sent. The benches use its success action and its type.
 */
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

// The features' four sagas import screens, which Node can't load; all the other watchers run.
function* idle() {}
fillPorts({ authSaga: idle, socialNetworkSaga: idle, adsSaga: idle, appleIapSaga: idle });

/**
 * Each call starts a new store with its own sagas, so no data is left from an earlier round.
 */
const createApp = () => startStore(rootSaga).store;

/** Milliseconds of processor time, which a busy machine stretches less than the clock. */
async function timed(run: () => unknown): Promise<number> {
  // Counts the whole process, so the work of the local server is part of both the bare and the
  // whole request.
  const start = process.cpuUsage();
  await run();
  const { user, system } = process.cpuUsage(start);
  // Node gives microseconds; 1,500 of them become 1.5 ms.
  return (user + system) / 1000;
}

async function engineCost() {
  const server = createServer((_, reply) => reply.end('{"name":"small"}'));
  // Port 0 lets the system choose a free port, which can be read once the server listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  init({ staticMediaDomain: url } as ClientConfig);
  const { dispatch } = createApp();
  const bare = async () => (await fetch(`${url}/small`)).json();
  // Turns the success callback into a promise, so `timed` measures from the dispatch until the
  // saga reports its result.
  const whole = () =>
    new Promise<void>(callback =>
      dispatch(getSmallThing({ onSuccess: { callback: () => callback() } })),
    );

  const times = { bare: [] as number[], whole: [] as number[] };
  // The two alternate, so that other load affects both alike.
  for (let round = 0; round < 1_500; round += 1) {
    const one = await timed(bare);
    const other = await timed(whole);
    // The first 500 rounds warm up the code and aren't kept, which leaves 1,000 of each kind.
    if (round >= 500) {
      times.bare.push(one);
      times.whole.push(other);
    }
  }
  server.close();
  const [alone, engine] = [median(times.bare), median(times.whole)];
  // With medians of 0.4 ms bare and 0.7 ms whole, the first figure is 0.3 ms and the second 1.75×.
  return [
    time('more than a bare fetch', engine - alone, 0.5),
    { name: 'the bare fetch', value: engine / alone, unit: '×' },
  ];
}

const select = selectResult(getContests.type as ApiRequestName);

async function timeToScreen(again: boolean) {
  const text = JSON.stringify(contests());
  const times: number[] = [];
  for (let round = 0; round < 30; round += 1) {
    const { dispatch, getState } = createApp();
    // Parsing is part of the time, but the text was made once outside it. Reading the state at the
    // end makes the selector do its work too.
    const receive = () => {
      dispatch(getContests.success({ asArray: parseReply(text) as Contest[] }));
      return select(getState());
    };
    // Fills the store untimed, so that the timed response equals one that is already there.
    // Otherwise the store starts without contests.
    if (again) receive();
    times.push(await timed(receive));
  }
  return times;
}

function recomputations() {
  const { dispatch, getState } = createApp();
  dispatch(getContests.success({ asArray: contests() }));
  // A set compares objects by identity. As long as the selector returns the same object, the size
  // stays 1 and the figure 0; three new objects would make it 3.
  const results = new Set([select(getState())]);
  for (let round = 0; round < 1_000; round += 1) {
    dispatch(syncCurrentRoute({ name: `Screen${round}` }));
    results.add(select(getState()));
  }
  return [{ name: 'selectors recomputed', value: results.size - 1, limit: 0 }];
}

/**
 * The second series starts after the first has ended. Run together, they would count each other's
 * processor time.
 */
const receiveContests = async () => [
  time('parsed, stored and read', await timeToScreen(false), 30),
  time('an equal response after it', await timeToScreen(true)),
];

export const benches: Bench[] = [
  { name: 'a request through the root saga', run: engineCost },
  { name: 'a response of 1,000 contests, from its text', run: receiveContests },
  { name: '1,000 unrelated actions', run: recomputations },
];
