/** Functions that open and close the entry dialog. */
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import type { GuessGameDto, PredictionDto, UserPredictionDto } from '@/foundation/records';
import { dismissModal, isModalShown } from '@/platform/navigation';
import { dimmed, showRouteAsModal } from '@/shell/modals/show';
import type { RouteParams } from '@/shell/navigation/routes';
import {
  enhanceFromPrediction,
  firstQuestionOf,
  getEstimatePrizeAndReward,
  userAnswerOf,
} from '../rules';

const ROUTE = 'Modal.GuessGameSubmitting';

export enum ViewMode {
  FOOTER = 0,
  FLOAT = 1,
}

export type GuessGameSubmittingParams = RouteParams[typeof ROUTE];

function entryTerms(prediction: PredictionDto | undefined, answerId?: number) {
  const { entryFee, max } = enhanceFromPrediction({ prediction });
  const [prize] = getEstimatePrizeAndReward({ prediction }, 0, answerId);
  return {
    predictionId: prediction?.id ?? 0,
    entryFee,
    max,
    prize,
    entryFeeType: prediction?.entryFeeTypesSet?.[0]?.id,
    rewardType: prediction?.rewardType?.id,
  };
}

const createBody = (prediction: PredictionDto | undefined, answerId = 0) => ({
  predictionId: prediction?.id ?? 0,
  surveyId: prediction?.survey?.id,
  questionId: firstQuestionOf(prediction)?.id ?? 0,
  answerId,
  disableErrorInfo: true,
});

function show(params: GuessGameSubmittingParams): void {
  if (isModalShown(ROUTE)) return;
  const ground = params.viewMode === ViewMode.FLOAT ? {} : { screenBackgroundColor: 'transparent' };
  showRouteAsModal(ROUTE, params, {
    style: { ...dimmed, ...ground, statusBarHidden: true },
    animationType: 'slide-up',
  });
}

type FromGuessGame = Pick<GuessGameSubmittingParams, 'onFailure' | 'onCancel'> & {
  guessGame: GuessGameDto;
  selectedAnswerId?: number;
};

/** Opens the dialog to enter or raise a single-question guess game on the chosen answer. */
export function showGuessGameSubmitFromGuessGame(request: FromGuessGame): void {
  const { guessGame, selectedAnswerId, ...callbacks } = request;
  show({
    viewMode: ViewMode.FOOTER,
    currentEntries: guessGame.userEntryQuantity ?? 0,
    createPostBody: createBody(guessGame.prediction, selectedAnswerId),
    ...entryTerms(guessGame.prediction, selectedAnswerId),
    ...callbacks,
  });
}

type FromUserPrediction = {
  userPrediction: UserPredictionDto;
  prediction?: PredictionDto;
  viewMode?: ViewMode;
};

/** Opens the dialog to raise one of the user's entries. */
export function showGuessGameSubmitFromUserPrediction(request: FromUserPrediction): void {
  const { userPrediction, prediction, viewMode = ViewMode.FLOAT } = request;
  const shared = { viewMode, currentEntries: userPrediction.numberOfEntries };
  if (prediction?.category === GuessGameCategory.Combi) {
    const addEntriesPostBody = { userPredictionId: userPrediction.id ?? 0 };
    show({ ...shared, ...entryTerms(prediction), addEntriesPostBody, hideEstimate: true });
    return;
  }
  // The API has no raise for a single question; it takes another entry on the same answer.
  const answerId = userAnswerOf(userPrediction);
  const createPostBody = createBody(prediction, answerId);
  show({ ...shared, ...entryTerms(prediction, answerId), createPostBody });
}

export const dismissGuessGameSubmitting = () => dismissModal({ screen: ROUTE });
