import './endpoints/registry';
import { getAvailableContests } from './endpoints/contests';
import {
  createUserGuessGame,
  getCurrentUserGuessGames,
  getUserPredictionDetail,
} from './endpoints/guessGames';
import { getLottoDetail } from './endpoints/leaderboards';
import { getUserInfo } from './endpoints/user';
import { createUserContests, getCompletedUserContests } from './endpoints/userContests';
import { requests } from './httpAction';
import { selectResult } from './selectors';
import { endSending } from './state/sending';
import { setAuthTokens } from './state/storage';
import { startEngine } from './testing/engine';

const BALANCE = 'GET /account/signedin/users';

let engine: Awaited<ReturnType<typeof startEngine>>;
let balance: number;

beforeEach(async () => {
  balance = 500;
  engine = await startEngine({
    [BALANCE]: () => ({ body: { currentPoint: balance } }),
    'GET /fantasy/v1/contests/1/joinable': () => ({ body: [] }),
    'GET /fantasy/v2/userContests/search': () => ({ body: [] }),
    'GET /fantasy/v0/userPredictions/search': () => ({ body: [] }),
    'GET /fantasy/v0/userPredictions/3': () => ({ body: {} }),
    'GET /fantasy/v0/lottos/3': () => ({ body: {} }),
    'POST /fantasy/v0/userContests': () => ({ lost: true }),
    'POST /fantasy/v0/userPredictions': () => {
      balance -= 20;
      return { body: {} };
    },
  });
  engine.store.dispatch(setAuthTokens({ authToken: 'user' }));
});
afterEach(() => engine.close());

/** Dispatches a request and waits for its success or, for a payment, for its lock to end. */
function run(action: { type: string }) {
  const ended = engine.next(requests[action.type].sentOnce ? endSending : `${action.type}.success`);
  engine.store.dispatch(action);
  return ended;
}

const known = () => selectResult('getUserInfo')(engine.state()).payload?.currentPoint;
const pick = { predictionId: 6, entryQuantity: 1, questionId: 2, answerId: 21 };

test('the balance is read after a payment, again if the first read fails', async () => {
  const answer = engine.handlers[BALANCE];
  engine.handlers[BALANCE] = () => {
    engine.handlers[BALANCE] = answer;
    return { lost: true };
  };
  await run(createUserGuessGame(pick));
  await engine.next('getUserInfo.failure');
  await engine.next('getUserInfo.success');
  expect(known()).toBe(480);
});

test('a read from before a lost payment does not pass for the new balance', async () => {
  await run(getUserInfo());
  engine.handlers['POST /fantasy/v0/userPredictions'] = () => {
    balance -= 20;
    return { lost: true };
  };
  const ended = run(createUserGuessGame(pick));
  await engine.next('getUserInfo');
  // Another screen asks at the same time, and cancels the read that bypasses the cache.
  engine.store.dispatch(getUserInfo());
  await ended;
  expect(known()).toBe(480);
});

test.each([
  getCompletedUserContests({ statuses: '4', orderBy: '', order: '' }),
  getCurrentUserGuessGames({}),
  getUserPredictionDetail({ id: 3 }),
  getLottoDetail({ id: 3 }),
])('$type may show a prize, so the balance is read after it', async results => {
  await run(results);
  await engine.next('getUserInfo.success');
  expect(known()).toBe(500);
});

test('a lost entry drops the cached contest list', async () => {
  const list = getAvailableContests({ sportsId: 1, authToken: true });
  await run(list);
  await run(createUserContests({ data: { lineupPositions: {} } }));
  await run(list);
  const lines = engine.log.map(({ line }) => line);
  expect(lines.filter(line => line.includes('contests/1/joinable'))).toHaveLength(2);
});
