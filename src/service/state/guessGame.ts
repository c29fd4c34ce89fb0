import { GuessGameCategory } from '@/foundation/codes/guessGames';
import type {
  CombiQuestion,
  CombiViewModel,
  GuessGameDto,
  UserPredictionDto,
} from '@/foundation/records';
import { createAction } from '../createAction';
import { CombiQuestionStatus, toCombiViewModels } from '../endpoints/guessGames';
import {
  createSlice,
  deepMerge,
  type ImmutableRecord,
  on,
  setValue,
  toImmutable,
  toPlain,
} from './slice';

type Answers = CombiViewModel['selectedAnswers'];

/** A combination guess game while the user picks or edits answers. */
export type CombiSession = {
  questions?: CombiQuestion[];
  /** One answer for each question, in the same order as the two lists below. */
  selectedAnswers?: Answers;
  questionStatus?: CombiQuestionStatus[];
  /** The answers as last saved, to detect edits. */
  originalAnswers?: Answers;
  inEditMode?: boolean;
};

/** Several combinations can be open at once, so each has its own session. */
export const setGuessGameSession = createAction<CombiSession & { predictionId: number }>(
  'setGuessGameSession',
);
/** Clears one guess game's session, or all of them. */
export const clearGuessGameSession = createAction<number | undefined>('clearGuessGameSession');

const initial = toImmutable({ combi: {} });

const isNumeric = (id: unknown) =>
  id === null || (id !== undefined && id !== '' && Number.isFinite(Number(id)));

function statusOf(correct: unknown, selected: unknown): CombiQuestionStatus {
  if (!isNumeric(correct) || !isNumeric(selected)) return CombiQuestionStatus.None;
  return String(correct) === String(selected)
    ? CombiQuestionStatus.Correct
    : CombiQuestionStatus.Incorrect;
}

function replaceSession(state: ImmutableRecord, id: number | undefined, session: CombiSession) {
  const sessions = state.get('combi') as ImmutableRecord;
  return state.set('combi', setValue(sessions, String(id), session));
}

/** The answer that the user has picked but neither entered nor saved. */
function draftFor({ questionId, answers }: CombiQuestion, session: CombiSession) {
  const index = session.questions?.findIndex(old => old.questionId === questionId) ?? -1;
  const picked = session.selectedAnswers?.[index];
  return answers.some(({ answerId }) => answerId === picked) ? picked : undefined;
}

/**
 * Loads the session for the guess game's detail screen. Answers get no right or wrong status. What
 * the user has picked or edited survives the reload that follows a payment or a save.
 */
function loadFromDetail(state: ImmutableRecord, detail?: GuessGameDto) {
  if (detail?.prediction?.category !== GuessGameCategory.Combi) return state;
  const { id } = detail.prediction;
  const entry = detail.userPredictions?.[0];
  const { questions, selectedAnswers: saved } = toCombiViewModels(detail.prediction, entry);
  const old = (toPlain(state.getIn(['combi', String(id)])) ?? {}) as CombiSession;
  const { inEditMode, questionStatus } = old;
  return replaceSession(state, id, {
    questions,
    selectedAnswers:
      entry && !inEditMode ? saved : questions.map((each, at) => draftFor(each, old) ?? saved[at]),
    originalAnswers: saved,
    ...(entry && inEditMode && { inEditMode, questionStatus }),
  });
}

/** Loads the session for the screen of the user's entry, with a status for each question. */
function loadFromEntry(state: ImmutableRecord, entry?: UserPredictionDto) {
  if (entry?.prediction?.category !== GuessGameCategory.Combi) return state;
  const { questions, selectedAnswers } = toCombiViewModels(entry.prediction, entry);
  return replaceSession(state, entry.prediction.id, {
    questions,
    selectedAnswers,
    originalAnswers: selectedAnswers,
    questionStatus: questions.map(({ correctAnswerId }, index) =>
      statusOf(correctAnswerId, selectedAnswers[index]),
    ),
  });
}

export const guessGame = createSlice<ImmutableRecord>(
  initial,
  on(setGuessGameSession, (state, { predictionId, ...session }) =>
    deepMerge(state, { combi: { [predictionId]: session } }),
  ),
  on(clearGuessGameSession, (state, predictionId) =>
    predictionId === undefined ? initial : state.deleteIn(['combi', String(predictionId)]),
  ),
  on('getGuessGameDetail.success', loadFromDetail),
  on('getUserPredictionDetail.success', loadFromEntry),
);
