import { useRef, useState } from 'react';
import type { PredictionDto } from '@/foundation/records';
import { createUserGuessGameCombi } from '@/service/endpoints/guessGames';
import type { CombiSession } from '@/service/state/guessGame';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { useReappearance } from '@/shell/screen/useReappearance';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { entryProof } from '../entry/entryProof';

const SUCCESS_DELAY_MS = 350;

type Options = {
  prediction?: PredictionDto;
  onEntered: (entryQuantity: number) => void;
  /** Called when the screen reappears after the entry, since its detail is then out of date. */
  onStale: () => void;
};

export type CombiEntry = ReturnType<typeof useCombiEntry>;

/** Holds the quantity of a first entry in a combination and sends the paid request. */
export function useCombiEntry({ prediction, onEntered, onStale }: Options) {
  const later = useTimeout();
  const [entryQuantity, setEntryQuantity] = useState(1);
  const hasEntered = useRef(false);
  const predictionId = prediction?.id ?? 0;

  const { send, isBusy } = usePaidRequest(createUserGuessGameCombi, {
    ...entryProof(predictionId),
    doneText: '参赛成功！',
    onDone: (_entry, sent) => {
      hasEntered.current = true;
      setEntryQuantity(1);
      later(() => onEntered(sent.entryQuantity), SUCCESS_DELAY_MS);
    },
  });
  useReappearance(() => {
    if (hasEntered.current) onStale();
    hasEntered.current = false;
  });

  const submit = ({ questions, selectedAnswers }: CombiSession) => {
    send({
      entryQuantity,
      predictionId,
      surveyId: prediction?.survey?.id,
      model: { questions, selectedAnswers },
    });
  };
  return { entryQuantity, setEntryQuantity, submit, isBusy };
}
