import { useSelector } from 'react-redux';
import { selectGuessGameSession } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { CombiPick } from './CombiPick';

/** Lets the user see the new answer checked before the screen closes. */
const CLOSE_DELAY_MS = 100;

/** Shows one question of a combination's session to change its answer. Read-only without `onPickAnswer`. */
export function CombiPickSingle(props: ScreenProps<'Lobby.CombiPickSingle'>) {
  const { predictionId, targetQuestionIdx, onPickAnswer, navigator } = props;
  const session = useSelector(selectGuessGameSession(predictionId));
  const { questions, selectedAnswers = [] } = session ?? {};
  const later = useTimeout();
  if (!questions?.[targetQuestionIdx]) return null;

  const pick = (questionIdx: number, answerId: number) => {
    if (onPickAnswer) {
      onPickAnswer(questionIdx, answerId);
      later(() => navigator.pop(), CLOSE_DELAY_MS);
    }
    return true;
  };
  return (
    <CombiPick
      lockPageChange
      initialPage={targetQuestionIdx}
      questions={questions}
      selectedAnswers={selectedAnswers}
      onPickAnswer={pick}
    />
  );
}
