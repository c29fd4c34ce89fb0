import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { GuessGameDto } from '@/foundation/records';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { useAccount } from '@/shell/screen/useAccount';
import { useToast } from '@/ui/kit/hooks/useToast';
import { isSameId, isSingleChoice, userAnswerOf } from '../rules';

/** The selected answer: the one that the user has just picked, else the one that is entered. */
export function useAnswerChoice({ prediction, userPredictions }: GuessGameDto) {
  const dispatch = useDispatch();
  const toast = useToast();
  const account = useAccount();
  const entered = userAnswerOf(userPredictions?.[0]);
  const lockedAnswer = entered !== undefined && isSingleChoice(prediction);

  const [picked, setPicked] = useState<number>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: either change resets the pick
  useEffect(() => setPicked(undefined), [account, entered]);

  const pick = (answerId?: number) => {
    if (!lockedAnswer) {
      dispatch(toggleErrorInfo({ text: '', visible: false }));
      setPicked(answerId);
    } else if (!isSameId(answerId, entered)) toast('您已经做出了选择，如需追加请点击您的选项');
  };
  return {
    selectedAnswerId: lockedAnswer ? entered : (picked ?? entered),
    lockedAnswer,
    pick,
    dropPick: () => setPicked(undefined),
  };
}
