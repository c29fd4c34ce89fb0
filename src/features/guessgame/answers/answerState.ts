import type { PredictionAnswerDto, PredictionDto } from '@/foundation/records';
import { isSameId, NO_FIGURE } from '../rules';

export type FinalResult = { entryTimes?: number; rewardAmount?: number };

/** The user's part in a question. */
export type Choice = {
  prediction?: PredictionDto;
  selectedAnswerId?: number;
  /** Locks out every answer but the selected one. */
  lockedAnswer?: boolean;
  /** With it the answers show the user's result in place of estimates. */
  finalResult?: FinalResult;
};

export type AnswerState = ReturnType<typeof stateOf>;

/** How one answer is shown, in a row or on a card. */
export function stateOf(answer: PredictionAnswerDto, choice: Choice) {
  const { finalResult } = choice;
  const { averageReward, totalPersons = 0 } = answer.predictionAnswerStatistic ?? {};
  const isSelected = isSameId(answer.id, choice.selectedAnswerId);
  const reward = (isSelected && finalResult?.rewardAmount) || NO_FIGURE;
  return {
    isSelected,
    isLockedOut: Boolean(choice.lockedAnswer) && !isSelected,
    finalResult,
    totalPersons,
    amount: finalResult ? reward : (averageReward ?? NO_FIGURE),
    rewardName: choice.prediction?.rewardType?.name ?? '',
  };
}
