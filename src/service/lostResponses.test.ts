/*
 * Runs payments whose responses get lost against an engine with scripted replies, and checks what
 * is reloaded before the sending lock ends. Each test starts signed in on a fresh engine, loads
 * some data through `run`, sends a payment that ends as lost, then compares the store and the
 * number of logged calls. Handlers may be replaced during a test, so a reload can see a different
 * server state than the first load did.
 */
import './endpoints/registry';
import { GuessGameCategory } from '@/foundation/codes/account';
import { getAvailableContests } from './endpoints/contests';
import {
  createUserGuessGame,
  createUserGuessGameCombi,
  getAvailableGuessGames,
  getGuessGameDetail,
} from './endpoints/guessGames';
import { getUserInfo } from './endpoints/user';
import { createUserContests } from './endpoints/userContests';
import { removeFetchResult, requests } from './httpAction';
import { selectGuessGameSession, selectResult } from './selectors';
import { setGuessGameSession } from './state/guessGame';
import { endSending } from './state/sending';
import { setAuthTokens } from './state/storage';
import { startEngine } from './testing/engine';

const DETAIL = 'GET /fantasy/v0/prediction/5';
const prediction = {
  id: 5,
  category: GuessGameCategory.Combi,
  survey: { questions: [{ id: 1, answers: [{ id: 11 }, { id: 12 }] }] },
};
/**
 * Prediction 6 isn't the opened one, 5: a reload repeats the last detail request, whatever the
 * payment was for.
 */
const pick = createUserGuessGame({
  predictionId: 6,
  entryQuantity: 1,
  questionId: 2,
  answerId: 21,
});

let engine: Awaited<ReturnType<typeof startEngine>>;
let picks: number;

beforeEach(async () => {
  picks = 0;
  engine = await startEngine({
    'GET /account/signedin/users': () => ({ body: { id: 1 } }),
    'GET /fantasy/v0/predictions/joinable': () => ({ body: [{ picks }] }),
    'GET /fantasy/v1/contests/1/joinable': () => ({ body: [] }),
    [DETAIL]: () => ({ body: { prediction } }),
    'POST /fantasy/v0/userContests': () => ({ lost: true }),
    'POST /fantasy/v0/userPredictions': () => {
      // Counted before the response is lost, as if the payment had gone through, so a reloaded
      // list shows 1 where the first showed 0.
      picks += 1;
      return { lost: true };
    },
  });
  // Without a signed-in user `isWanted` is false and nothing would be reloaded.
  engine.store.dispatch(setAuthTokens({ authToken: 'user' }));
});
afterEach(() => engine.close());

/** Dispatches a request and waits for its success or, for a payment, for its lock to end. */
function run(action: { type: string }) {
  // Waiting starts before the dispatch, so that a quick ending isn't missed. A lost payment never
  // reports success, hence the wait for its lock.
  const ended = engine.next(requests[action.type].sentOnce ? endSending : `${action.type}.success`);
  engine.store.dispatch(action);
  return ended;
}

const timesAsked = (start: string) =>
  engine.log.filter(({ line }) => line.startsWith(start)).length;
const openDetail = () => run(getGuessGameDetail({ id: 5, authToken: true }));
const detail = () => selectResult('getGuessGameDetail')(engine.state());

test('the list of guess games shows a lost pick before the lock ends', async () => {
  await run(getAvailableGuessGames({ withOdds: true, authToken: true }));
  await run(pick);
  const { payload } = selectResult('getAvailableGuessGames')(engine.state());
  expect(payload).toEqual({ asArray: [{ picks: 1 }] });
  expect(timesAsked('GET /fantasy/v0/predictions/joinable?payoutSettings=3')).toBe(2);
});

// Two calls mean the second `run(list)` wasn't answered with the response cached by the first.
test('a lost entry drops the cached contest list', async () => {
  const list = getAvailableContests({ sportsId: 1, authToken: true });
  await run(list);
  await run(createUserContests({ data: { lineupPositions: {} } }));
  await run(list);
  expect(timesAsked('GET /fantasy/v1/contests/1/joinable')).toBe(2);
});

const entry = {
  userSurvey: { userQuestions: [{ questionId: 1, userAnswer: [{ answerId: 11 }] }] },
};

// The user has picked 12. With no entry in the reloaded detail, 12 stays selected and the only
// question has no original answer; with an entry for 11, both become 11.
test.each([
  ['stay when the detail shows no entry', [], [12], [undefined]],
  ['give way to the entry that the detail shows', [entry], [11], [11]],
])('picked answers %s', async (_, userPredictions, selectedAnswers, originalAnswers) => {
  await openDetail();
  engine.store.dispatch(setGuessGameSession({ selectedAnswers: [12] }));
  // Replaced after the first load, so only the reload can bring the entry.
  engine.handlers[DETAIL] = () => ({ body: { prediction, userPredictions } });
  const model = selectGuessGameSession(engine.state());
  await run(createUserGuessGameCombi({ predictionId: 5, entryQuantity: 1, model }));
  expect(timesAsked(DETAIL)).toBe(2);
  expect(selectGuessGameSession(engine.state())).toMatchObject({
    selectedAnswers,
    originalAnswers,
  });
});

test('the outcome of a closed screen is not reloaded, but the balance always is', async () => {
  await openDetail();
  engine.store.dispatch(removeFetchResult([getGuessGameDetail, getUserInfo]));
  await run(pick);
  expect(timesAsked(DETAIL)).toBe(1);
  expect(detail()).toEqual({});
  expect(timesAsked('GET /account/signedin/users')).toBe(1);
});

test('a screen that closes during the reload leaves no outcome', async () => {
  await openDetail();
  // The removal happens while the reload is under way, so its response arrives for a closed
  // screen.
  engine.handlers[DETAIL] = () => {
    engine.store.dispatch(removeFetchResult(getGuessGameDetail));
    return { body: { prediction } };
  };
  await run(pick);
  await run(getAvailableGuessGames({ authToken: true }));
  expect(detail()).toEqual({});
});

test('rereadWhenLost names only existing requests and always includes the balance', () => {
  const paid = Object.values(requests).filter(({ rereadWhenLost }) => rereadWhenLost);
  // The default only satisfies the type, as `paid` holds just the entries that have a list.
  for (const { sentOnce, rereadWhenLost = [] } of paid) {
    expect(sentOnce).toBe(true);
    expect(rereadWhenLost).toContain(getUserInfo.type);
    expect(rereadWhenLost.filter(name => !requests[name])).toEqual([]);
  }
});
