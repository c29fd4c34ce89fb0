import { useStore } from 'react-redux';
import { type RootState, selectGuessGameSession } from '@/service/selectors';
import { type CombiSession, setGuessGameSession } from '@/service/state/guessGame';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

export const indexOfQuestion = ({ questions = [] }: CombiSession, questionId: number) =>
  questions.findIndex(question => question.questionId === questionId);

/** Returns a function that stores one answer in the session. */
export function useStoreAnswer() {
  const store = useStore<RootState>();
  return useStableCallback((questionIdx: number, answerId: number) => {
    const selectedAnswers = [...(selectGuessGameSession(store.getState()).selectedAnswers ?? [])];
    selectedAnswers[questionIdx] = answerId;
    store.dispatch(setGuessGameSession({ selectedAnswers }));
  });
}
