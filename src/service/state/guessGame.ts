import { GuessGameCategory } from '@/foundation/codes/account';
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

export const setGuessGameSession = createAction<CombiSession>('setGuessGameSession');
export const clearGuessGameSession = createAction('clearGuessGameSession');

const initial = toImmutable({
  combi: {
    questions: undefined,
    selectedAnswers: undefined,
    inEditMode: false,
    questionStatus: undefined,
    originalAnswers: undefined,
  },
}) as ImmutableRecord;

const isNumeric = (id: unknown) =>
  id === null || (id !== undefined && id !== '' && Number.isFinite(Number(id)));

function statusOf(correct: unknown, selected: unknown): CombiQuestionStatus {
  if (!isNumeric(correct) || !isNumeric(selected)) return CombiQuestionStatus.None;
  return String(correct) === String(selected)
    ? CombiQuestionStatus.Correct
    : CombiQuestionStatus.Incorrect;
}

/**
 * Keeps a picked but unsubmitted answer across a reload, such as the one after a failed payment.
 */
function draftFor({ questionId, answers }: CombiQuestion, session: CombiSession) {
  const index = session.questions?.findIndex(old => old.questionId === questionId) ?? -1;
  if (session.originalAnswers?.[index] !== undefined) return undefined;
  const picked = session.selectedAnswers?.[index];
  return answers.some(({ answerId }) => answerId === picked) ? picked : undefined;
}

/** Loads the session for the guess game's detail screen. Answers get no right or wrong status. */
function loadFromDetail(state: ImmutableRecord, detail?: GuessGameDto) {
  if (detail?.prediction?.category !== GuessGameCategory.Combi) return state;
  const entry = detail.userPredictions?.[0];
  const { questions, selectedAnswers: originalAnswers } = toCombiViewModels(
    detail.prediction,
    entry,
  );
  const session = toPlain(state.get('combi')) as CombiSession;
  const selectedAnswers = entry ? originalAnswers : questions.map(each => draftFor(each, session));
  return setValue(state, 'combi', { questions, selectedAnswers, originalAnswers });
}

/** Loads the session for the screen of the user's entry, with a status for each question. */
function loadFromEntry(state: ImmutableRecord, entry?: UserPredictionDto) {
  if (entry?.prediction?.category !== GuessGameCategory.Combi) return state;
  const { questions, selectedAnswers } = toCombiViewModels(entry.prediction, entry);
  return setValue(state, 'combi', {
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
  on(setGuessGameSession, (state, session) => deepMerge(state, { combi: session })),
  on(clearGuessGameSession, () => initial),
  on('getGuessGameDetail.success', loadFromDetail),
  on('getUserPredictionDetail.success', loadFromEntry),
  on('editUserGuessGameCombi.success', state =>
    state
      .setIn(['combi', 'originalAnswers'], state.getIn(['combi', 'selectedAnswers']))
      .setIn(['combi', 'inEditMode'], false),
  ),
);
