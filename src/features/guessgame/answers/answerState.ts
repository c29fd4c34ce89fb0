import type { PredictionAnswerDto, PredictionDto } from '@/foundation/records';
import { isSameId, NO_FIGURE } from '../rules';

type FinalResult = { entryTimes?: number; rewardAmount?: number };

/** The user's selection and result in a single-question guess game. */
export type Choice = {
  prediction?: PredictionDto;
  selectedAnswerId?: number;
  /** Locks out every answer but the selected one. */
  lockedAnswer?: boolean;
  /** When set, the answers show the user's result instead of estimates. */
  finalResult?: FinalResult;
};

export type AnswerState = ReturnType<typeof stateOf>;

/** Derives what an answer's row or card displays. */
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
