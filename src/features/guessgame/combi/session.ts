import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { type RootState, selectGuessGameSession } from '@/service/selectors';
import {
  type CombiSession,
  clearGuessGameSession,
  setGuessGameSession,
} from '@/service/state/guessGame';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** The guess games of the mounted screens. One can be open twice, for example in two tabs. */
const open: number[] = [];

/**
 * For a screen whose request fills the session of a combination. Clears the session when the last
 * such screen unmounts.
 */
export function useCombiSession(predictionId?: number): CombiSession | undefined {
  const dispatch = useDispatch();
  useEffect(() => {
    if (predictionId === undefined) return;
    open.push(predictionId);
    return () => {
      open.splice(open.indexOf(predictionId), 1);
      if (!open.includes(predictionId)) dispatch(clearGuessGameSession(predictionId));
    };
  }, [dispatch, predictionId]);
  return useSelector(selectGuessGameSession(predictionId));
}

export const indexOfQuestion = ({ questions = [] }: CombiSession, questionId: number) =>
  questions.findIndex(question => question.questionId === questionId);

/** Returns a function that stores one answer in the session. */
export function useStoreAnswer(predictionId = 0) {
  const store = useStore<RootState>();
  return useStableCallback((questionIdx: number, answerId: number) => {
    const { selectedAnswers: old = [] } =
      selectGuessGameSession(predictionId)(store.getState()) ?? {};
    const selectedAnswers = [...old];
    selectedAnswers[questionIdx] = answerId;
    store.dispatch(setGuessGameSession({ predictionId, selectedAnswers }));
  });
}
