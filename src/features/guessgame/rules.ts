/** Pure helpers that read guess games and the user's entries. */
import { GuessGameRewardStatus, QuestionType } from '@/foundation/codes/guessGames';
import { isCustomGuessGame } from '@/foundation/helpers';
import type { GuessGameDto, PredictionDto, UserPredictionDto } from '@/foundation/records';

/** Placeholder for a number that is missing from the response. */
export const NO_FIGURE = '--';

const GUESS_GAME_CHANGED = 706;
const MAX_ANSWERS_IN_ROWS = 3;

/** Whether the value is a number or a numeric string. */
export const isNumeric = (value: unknown): boolean =>
  value !== undefined && value !== null && value !== '' && Number.isFinite(Number(value));

/** Compares ids that may be numbers or strings. A missing id equals nothing. */
export const isSameId = (one: unknown, other: unknown): boolean =>
  isNumeric(one) && isNumeric(other) && Number(one) === Number(other);

export const firstQuestionOf = (prediction?: PredictionDto) => prediction?.survey?.questions?.[0];

export const answersOf = (prediction?: PredictionDto) => firstQuestionOf(prediction)?.answers ?? [];

/** The text of a question or an answer. */
export const textOf = (item?: { contentZhCn?: string; content?: string }): string =>
  item?.contentZhCn || item?.content || '';

export const questionTextOf = (prediction?: PredictionDto) => textOf(firstQuestionOf(prediction));

/** The answer that an entry holds for the first question. */
export const userAnswerOf = (entry?: UserPredictionDto): number | undefined =>
  entry?.userSurvey?.userQuestions?.[0]?.userAnswer?.[0]?.answerId;

/** False for a guess game that has no entry limit. */
export const isAtEntryLimit = (entries: number | undefined, prediction?: PredictionDto): boolean =>
  typeof entries === 'number' && entries === prediction?.userMaxTotalEntryQuantity;

export const isSingleChoice = (prediction?: PredictionDto): boolean =>
  firstQuestionOf(prediction)?.type === QuestionType.SingleChoice;

/** Whether the answers render as a grid of cards instead of rows under a match-up. */
export const hasAnswerGrid = (prediction?: PredictionDto): boolean =>
  answersOf(prediction).length > MAX_ANSWERS_IN_ROWS || isCustomGuessGame(prediction);

/** Whether an entry was refused because the game has closed or another answer is entered. */
export const hasGuessGameChanged = (failure?: { code?: unknown }): boolean =>
  Number(failure?.code) === GUESS_GAME_CHANGED;

export const isWinner = (rewardStatus?: number): boolean =>
  rewardStatus === GuessGameRewardStatus.CompletedWinReward ||
  rewardStatus === GuessGameRewardStatus.CompletedPendingPayout;

export const isLoser = (rewardStatus?: number): boolean =>
  rewardStatus === GuessGameRewardStatus.CompletedNoReward;

/** What one entry on the answer would win now, and the name of the reward's currency. */
export function getEstimatePrizeAndReward(
  guessGame: GuessGameDto | undefined,
  questionIdx: number,
  answerId?: number | string,
): [prize: number | typeof NO_FIGURE, rewardName: string | undefined] {
  const prediction = guessGame?.prediction;
  const answers = prediction?.survey?.questions?.[questionIdx]?.answers;
  const answer = answers?.find(({ id }) => isSameId(id, answerId));
  return [
    answer?.predictionAnswerStatistic?.averageReward ?? NO_FIGURE,
    prediction?.rewardType?.name,
  ];
}

/** The fee and entry counts that an entry footer needs, with their defaults. */
export function enhanceFromPrediction(guessGameDetail?: GuessGameDto) {
  const prediction = guessGameDetail?.prediction;
  return {
    entryFee: prediction?.entryFee ?? 0,
    currentEntries: guessGameDetail?.userEntryQuantity ?? 0,
    max: prediction?.userMaxTotalEntryQuantity ?? 1,
    entryFeeTypeName: prediction?.entryFeeTypesSet?.[0]?.name,
    entryFeeTypesSet: prediction?.entryFeeTypesSet,
  };
}

export const keyOfGuessGame = ({ prediction }: GuessGameDto, index: number) =>
  String(prediction?.id ?? index);
