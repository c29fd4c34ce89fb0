import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { GuessGameDto } from '@/foundation/records';
import { CombiQuestionStatus, editUserGuessGameCombi } from '@/service/endpoints/guessGames';
import { type CombiSession, setGuessGameSession } from '@/service/state/guessGame';
import { wasRefused } from '@/service/tokens';
import { useSubmit } from '@/shell/screen/useSubmit';

const NOT_EDITING: CombiSession = { inEditMode: false, questionStatus: undefined };

/** Edits, saves or reverts the answers of an entered combination. The state is in the session. */
export function useAnswerEditing(
  { prediction, userPredictions }: GuessGameDto,
  { questions = [], selectedAnswers = [], originalAnswers = [] }: CombiSession,
  reloadDetail: () => void,
) {
  const dispatch = useDispatch();
  // After a lost response the server may have stored either the old or the new answers.
  const isSaveUnconfirmed = useRef(false);
  const { send, isBusy } = useSubmit(editUserGuessGameCombi, {
    doneText: '保存成功',
    onDone: () => {
      isSaveUnconfirmed.current = false;
      dispatch(setGuessGameSession(NOT_EDITING));
    },
    onFailed: failure => {
      if (!wasRefused(failure)) isSaveUnconfirmed.current = true;
    },
  });

  const edit = () => {
    const questionStatus = questions.map(() => CombiQuestionStatus.Edit);
    dispatch(setGuessGameSession({ inEditMode: true, questionStatus }));
  };
  const cancel = () => {
    dispatch(setGuessGameSession({ ...NOT_EDITING, selectedAnswers: originalAnswers }));
    if (isSaveUnconfirmed.current) reloadDetail();
    isSaveUnconfirmed.current = false;
  };
  const save = () => {
    const isUnchanged = questions.every((_, at) => selectedAnswers[at] === originalAnswers[at]);
    if (isUnchanged && !isSaveUnconfirmed.current) return cancel();
    send({
      userPredictionId: userPredictions?.[0]?.id ?? 0,
      surveyId: prediction?.survey?.id,
      model: { questions, selectedAnswers },
    });
  };
  return { edit, cancel, save, isSaving: isBusy };
}
