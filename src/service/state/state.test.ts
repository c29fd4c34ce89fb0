import '../endpoints/registry';
import type { UnknownAction } from 'redux';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import { getAvailableContests } from '../endpoints/contests';
import { getGuessGameDetail } from '../endpoints/guessGames';
import { getUserInfo } from '../endpoints/user';
import { removeFetchResult } from '../httpAction';
import { createRootReducer } from '../rootReducer';
import { setBuyIapStatus } from '../sagaActions';
import * as read from '../selectors';
import { setFormState, setLoginError, setVCodeCountDown, toggleAuthDialog } from './auth';
import * as ui from './commonUI';
import { setGuessGameSession } from './guessGame';
import { toggleListViewRefinementModal, updateListViewRefinement } from './listViewRefinement';
import { setSocialNetworkState } from './outside';
import { setAuthTokens } from './storage';

const reduce = createRootReducer();
const start = reduce(undefined, { type: 'start' });
const reduced = (...actions: UnknownAction[]) => actions.reduce(reduce, start);
const fail = { ok: false as const, message: 'x' };

describe('the outcome of a request', () => {
  const user = read.selectResult('getUserInfo');
  const contests = read.selectResult('getAvailableContests');
  const list = () => ({ asArray: [{ id: 1, name: 'a' }] }) as never;
  const loaded = reduced(getAvailableContests.success(list()));

  test('is replaced whole', () => {
    const failed = reduced(getUserInfo.success({ nick: 'a' } as never), getUserInfo.failure(fail));
    expect(user(failed)).toEqual({ status: 'failure', payload: undefined, error: fail });
    expect(user(reduce(failed, getUserInfo({ refreshing: 1 }))).status).toBe('refreshing');
    expect(user(reduce(failed, getUserInfo())).error).toBeUndefined();
  });

  test('stays the same object for an equal response, and visible during a reload', () => {
    const { payload } = contests(loaded);
    const again = reduce(loaded, getAvailableContests({ sportsId: 1 }));
    expect(contests(again)).toEqual({ status: 'fetching', payload, error: undefined });
    expect(contests(again).payload).toBe(payload);
    expect(contests(reduce(again, getAvailableContests.success(list()))).payload).toBe(payload);
    expect(contests(reduce(loaded, getAvailableContests.failure(fail))).payload).toBeUndefined();
  });

  test('is removed by name, as is that of a purchase', () => {
    const state = reduce(loaded, setBuyIapStatus({ __fetchStatus: 'success' }));
    const forgotten = reduce(
      state,
      removeFetchResult([getUserInfo, getAvailableContests, setBuyIapStatus]),
    );
    expect(contests(forgotten)).toEqual({});
    expect(read.selectPurchaseStatus('setBuyIapStatus')(forgotten)).toBeUndefined();
    expect(
      reduce(
        loaded,
        removeFetchResult(() => 'no request'),
      ),
    ).toBe(loaded);
  });
});

test('an action that changes nothing returns the same state object', () => {
  const state = reduced(
    ui.toggleLoadingMask(true),
    ui.setUiShownFlag('hint'),
    setAuthTokens({ authToken: 'a' }),
  );
  for (const action of [
    { type: 'unknown' },
    ui.toggleLoadingMask(true),
    ui.setUiShownFlag('hint'),
    ui.setUiShownFlag(undefined),
    ui.toggleErrorInfo({ visible: false }),
    setAuthTokens({ authToken: 'a' }),
    toggleListViewRefinementModal(undefined),
  ]) {
    expect(reduce(state, action)).toBe(state);
  }
});

test('partial updates are merged into the state', () => {
  const state = reduced(
    ui.toggleErrorInfo({ visible: true, text: 'x' }),
    ui.toggleErrorInfo({ visible: false }),
    updateListViewRefinement({ search: { text: 'b' } }),
    setSocialNetworkState({ weibo: { installed: true } }),
    setSocialNetworkState({ weibo: { supportsApi: true } }),
    setGuessGameSession({ predictionId: 5, selectedAnswers: [1, 2], inEditMode: true }),
    setGuessGameSession({ predictionId: 5, selectedAnswers: [1, 3] }),
    setGuessGameSession({ predictionId: 6, selectedAnswers: [] }),
  );
  expect(read.selectErrorInfo(state)).toEqual({ visible: false, text: 'x' });
  expect(read.selectListViewRefinement(state).search).toEqual({ visible: false, text: 'b' });
  expect(read.selectSocialNetwork(state).weibo).toEqual({ installed: true, supportsApi: true });
  expect(read.selectGuessGameSession(5)(state)).toEqual({
    selectedAnswers: [1, 3],
    inEditMode: true,
  });
});

test('closing the sign-in dialog keeps the phone and a running countdown', () => {
  const state = reduced(
    toggleAuthDialog(true),
    setFormState({ phone: '138', vcode: '1', password: 'p' }),
    setFormState({ phone: null }),
    setVCodeCountDown(42),
    setLoginError('wrong'),
    toggleAuthDialog(false),
  );
  expect(read.selectAuthModal(state)).toMatchObject({
    showAuthDialog: false,
    phone: '138',
    vcode: '',
    password: '',
    errorMessage: '',
    vcodeCountDown: 42,
  });
});

test('signing out keeps the service token; a response without a token keeps the held one', () => {
  const state = reduced(
    { type: 'getServiceToken.success', payload: { serviceToken: 's' } },
    setAuthTokens({ authToken: 'a', refreshToken: 'r' }),
    setAuthTokens({ authToken: 'b', refreshToken: undefined }),
  );
  expect(read.selectAuthTokens(state)).toEqual({
    authToken: 'b',
    refreshToken: 'r',
    serviceToken: 's',
  });
  expect(read.selectAuthTokens(reduce(state, setAuthTokens()))).toEqual({ serviceToken: 's' });
});

test('a newer pinned guess game replaces its copy, and no other is added', () => {
  const reply = {
    type: 'getAvailableGuessGames.success',
    payload: { asArray: [{ prediction: { id: '2', name: 'new' } }, { prediction: { id: 3 } }] },
  };
  expect(read.selectCategoryPinnedInfo(reduced(reply))).toBe(read.selectCategoryPinnedInfo(start));
  const info = {
    BASKETBALL: {},
    SOCCER: {},
    ESPORTS: {},
    GUESSGAME: { pinnedPredictions: [{ id: 1 }, { id: 2 }] },
  };
  const state = reduced(ui.syncCategoryPinnedInfo(info as never), reply);
  expect(read.selectCategoryPinnedInfo(state)).toEqual({
    ...info,
    GUESSGAME: { pinnedPredictions: [{ id: 1 }, { id: '2', name: 'new' }] },
  });
});

test('the ratios of the celebrity rooms have defaults, but 0 stays 0', () => {
  const state = reduced({
    type: 'getMetaData.success',
    payload: { contestScoreProperties: { scoreRatioUserContestJoined: 0 } },
  });
  expect(read.selectCelebScoringRules(state)).toEqual({
    0: 0,
    1: 2,
    2: 3,
    ownerRewardPercentage: 10,
  });
});

test('the answers of an entered combination are marked right or wrong', () => {
  const question = (id: number, resultAnswerId?: number) => ({ id, resultAnswerId, answers: [] });
  const userQuestions = [1, 2, 3].map(questionId => ({
    questionId,
    userAnswer: [{ answerId: 12 }],
  }));
  const payload = {
    prediction: {
      id: 5,
      category: 4,
      survey: { questions: [question(1, 12), question(2, 13), question(3)] },
    },
    userSurvey: { userQuestions },
  };
  const state = reduced({ type: 'getUserPredictionDetail.success', payload });
  expect(read.selectGuessGameSession(5)(state)).toMatchObject({
    questionStatus: [3, 4, 0],
    originalAnswers: [12, 12, 12],
  });
});

const entry = {
  userSurvey: { userQuestions: [{ questionId: 1, userAnswer: [{ answerId: 11 }] }] },
};

test.each([
  ['stay while the guess game has no entry', false, [], [12], [undefined]],
  ['stay while an entry is edited', true, [entry], [12], [11]],
  ['give way to the entry', false, [entry], [11], [11]],
])('when a combination is reloaded, picked answers %s', (...row) => {
  const [, inEditMode, userPredictions, selectedAnswers, originalAnswers] = row;
  const prediction = {
    id: 5,
    category: GuessGameCategory.Combi,
    survey: { questions: [{ id: 1, answers: [{ id: 11 }, { id: 12 }] }] },
  };
  const state = reduced(
    getGuessGameDetail.success({ prediction } as never),
    setGuessGameSession({ predictionId: 5, selectedAnswers: [12], inEditMode }),
    getGuessGameDetail.success({ prediction, userPredictions } as never),
  );
  const session = read.selectGuessGameSession(5)(state);
  expect(session).toMatchObject({ selectedAnswers, originalAnswers });
  expect(session?.inEditMode ?? false).toBe(inEditMode);
});
