import { GuessGamePayoutSetting } from '@/foundation/codes/guessGames';
import type {
  AnswerUserDto,
  CombiViewModel,
  GuessGameDto,
  PredictionDto,
  UserPredictionDto,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { AsUser, Expand, Id, Paging, Values } from './fields';

/** The state of one question of a combination while it is picked or once it is settled. */
export enum CombiQuestionStatus {
  None = 0,
  Edit = 1,
  Placeholder = 2,
  Correct = 3,
  Incorrect = 4,
}

const { DynamicByUserEntry, Fixed, WithOdds } = GuessGamePayoutSetting;

// Guess games

export const getAvailableGuessGames = endpoint<
  AsUser & { sportsGroups?: readonly Id[]; withOdds?: boolean },
  GuessGameDto[]
>('getAvailableGuessGames', 'GET fantasy/v0/predictions/joinable', {
  token: 'userOrService',
  preservePayload: true,
  supportsImmutable: true,
  disableLoadingMask: true,
  cache: 180,
  query: ({ sportsGroups, withOdds }) => ({
    sportsGroups,
    payoutSettings: withOdds ? `${WithOdds}` : `${DynamicByUserEntry},${Fixed}`,
  }),
});

export const getGuessGameDetail = endpoint<{ id: Id } & AsUser, GuessGameDto>(
  'getGuessGameDetail',
  'GET fantasy/v0/prediction/{id}',
  { token: 'userOrService', preservePayload: true, supportsImmutable: true },
);

/** The same for the proof of a payment. A separate name keeps it from replacing what screens show. */
export const getGuessGameEntries = endpoint<{ id: Id }, GuessGameDto>(
  'getGuessGameEntries',
  'GET fantasy/v0/prediction/{id}',
  { token: 'user' },
);

/** The users who chose an answer. */
export const getAnswerUserList = endpoint<
  Paging & Expand & { predictionId: Id; answerId: Id; fields?: Values },
  AnswerUserDto[]
>('getAnswerUserList', 'GET fantasy/v0/prediction/answerUserList', {
  token: 'user',
  query: ['predictionId', 'answerId', 'fields', 'expand', 'pageNo', 'pageSize'],
});

// Picks

type Pick = { entryQuantity: number; predictionId: Id; surveyId?: Id };
/** The store's combination session can be passed as `model` unchanged. */
type CombiAnswers = { model: Partial<CombiViewModel>; surveyId?: Id };

export const createUserGuessGame = endpoint<
  Pick & { questionId: Id; answerId: Id },
  UserPredictionDto
>('createUserGuessGame', 'POST fantasy/v0/userPredictions', {
  token: 'user',
  supportsImmutable: true,
  sentOnce: true,
  body: ({ entryQuantity, predictionId, questionId, answerId, surveyId }) => ({
    entryQuantity,
    predictionId,
    userSurvey: { questions: [toAnswered(questionId, answerId)], surveyId },
  }),
});

export const createUserGuessGameCombi = endpoint<Pick & CombiAnswers, UserPredictionDto>(
  'createUserGuessGameCombi',
  'POST fantasy/v0/userPredictions',
  {
    token: 'user',
    supportsImmutable: true,
    sentOnce: true,
    body: ({ entryQuantity, predictionId, model, surveyId }) => ({
      entryQuantity,
      predictionId,
      userSurvey: toUserSurvey({ model, surveyId }),
    }),
  },
);

export const addGuessGameEntries = endpoint<
  { userPredictionId: Id; entryQuantity: number },
  UserPredictionDto
>(
  'addGuessGameEntries',
  'PATCH fantasy/v0/userPredictions/{userPredictionId}/entry/{entryQuantity}',
  { token: 'user', supportsImmutable: true, sentOnce: true },
);

export const editUserGuessGameCombi = endpoint<
  { userPredictionId: Id } & CombiAnswers,
  UserPredictionDto
>('editUserGuessGameCombi', 'PUT fantasy/v0/userPredictions/{userPredictionId}', {
  token: 'user',
  supportsImmutable: true,
  body: toUserSurvey,
});

// The user's picks, and those of others

export const getCurrentUserGuessGames = endpoint<
  Paging & Expand & { predictionStatuses?: Values },
  UserPredictionDto[]
>('getCurrentUserGuessGames', 'GET fantasy/v0/userPredictions/search', {
  token: 'user',
  preservePayload: true,
  supportsImmutable: true,
  query: ['predictionStatuses', 'expand', 'pageNo', 'pageSize'],
});

const pickDetail = (name: string) =>
  endpoint<{ id: Id } & Expand, UserPredictionDto>(name, 'GET fantasy/v0/userPredictions/{id}', {
    token: 'user',
    supportsImmutable: true,
    query: ['expand'],
  });

export const getUserPredictionDetail = pickDetail('getUserPredictionDetail');
export const getOpponentPredictionDetail = pickDetail('getOpponentPredictionDetail');

/** Builds the questions of a combination, with the user's chosen answer for each. */
export function toCombiViewModels(
  prediction?: PredictionDto | null,
  userPrediction?: UserPredictionDto | null,
): CombiViewModel {
  const chosen = new Map(
    userPrediction?.userSurvey?.userQuestions?.map(({ questionId, userAnswer }) => [
      questionId,
      userAnswer?.[0]?.answerId,
    ]),
  );
  const questions = (prediction?.survey?.questions ?? []).map(question => ({
    questionId: question.id,
    question: question.contentZhCn,
    answers: (question.answers ?? []).map(answer => ({
      answerId: answer.id,
      title: answer.contentZhCn,
      contentText: answer.description,
      contentImageUrl: answer.photoUrl,
    })),
    correctAnswerId: question.resultAnswerId,
  }));
  return { questions, selectedAnswers: questions.map(({ questionId }) => chosen.get(questionId)) };
}

const toAnswered = (questionId?: Id, answerId?: Id) => ({
  questionId,
  userAnswerDtos: [{ answerId }],
});

/** The inverse of `toCombiViewModels`. An unanswered question is sent with an empty answer. */
function toUserSurvey({ model, surveyId }: CombiAnswers) {
  const { questions = [], selectedAnswers = [] } = model;
  return {
    questions: questions.map(({ questionId }, i) => toAnswered(questionId, selectedAnswers[i])),
    surveyId,
  };
}
