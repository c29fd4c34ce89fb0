import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { isPaidInCoins } from '@/foundation/costRules';
import type { CombiViewModel, PredictionDto } from '@/foundation/records';
import { createUserGuessGameCombi } from '@/service/endpoints/guessGames';
import { type CombiSession, setGuessGameSession } from '@/service/state/guessGame';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { entryProof } from '../entry/entryProof';

export type CombiEntry = ReturnType<typeof useCombiEntry>;

/** Holds the quantity of a first entry in a combination and sends the paid request. */
export function useCombiEntry(
  predictionId: number,
  prediction: PredictionDto | undefined,
  onEntered: (prediction: PredictionDto, entryQuantity: number) => void,
) {
  const dispatch = useDispatch();
  const [entryQuantity, setEntryQuantity] = useState(1);
  const entered = useRef<PredictionDto>({});
  // If the session has ended on the way, the picks have been cleared.
  const restorePicks = (model: Partial<CombiViewModel>) =>
    dispatch(setGuessGameSession({ predictionId, ...model }));

  const { send, isBusy } = usePaidRequest(createUserGuessGameCombi, {
    ...entryProof(predictionId),
    doneText: '参赛成功！',
    // Recharging buys tickets, not coins.
    opensRecharge: !isPaidInCoins(prediction),
    onDone: (_entry, sent) => {
      restorePicks(sent.model);
      setEntryQuantity(1);
      onEntered(entered.current, sent.entryQuantity);
    },
    onRefused: (_failure, sent) => restorePicks(sent.model),
  });

  const submit = (prediction: PredictionDto = {}, { questions, selectedAnswers }: CombiSession) => {
    entered.current = prediction;
    const surveyId = prediction.survey?.id;
    send({ entryQuantity, predictionId, surveyId, model: { questions, selectedAnswers } });
  };
  return { entryQuantity, setEntryQuantity, submit, isBusy };
}
