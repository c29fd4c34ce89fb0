import { useDispatch } from 'react-redux';
import type { GuessGameDto } from '@/foundation/records';
import {
  CombiQuestionStatus,
  editUserGuessGameCombi,
  getGuessGameDetail,
} from '@/service/endpoints/guessGames';
import { type CombiSession, setGuessGameSession } from '@/service/state/guessGame';
import { changeOf } from '@/shell/screen/changes';
import { useSubmit } from '@/shell/screen/useSubmit';

const NOT_EDITING: CombiSession = { inEditMode: false, questionStatus: undefined };

/** Edits, saves or reverts the answers of an entered combination. The state is in the session. */
export function useAnswerEditing(
  { prediction, userPredictions }: GuessGameDto,
  { questions = [], selectedAnswers = [], originalAnswers = [] }: CombiSession,
) {
  const dispatch = useDispatch();
  const predictionId = prediction?.id ?? 0;
  const update = (change: CombiSession) =>
    dispatch(setGuessGameSession({ predictionId, ...change }));
  const areSelected = (answers: CombiSession['selectedAnswers'] = []) =>
    questions.every((_, at) => selectedAnswers[at] === answers[at]);

  const { send, isBusy } = useSubmit(editUserGuessGameCombi, {
    doneText: '保存成功',
    changes: [changeOf(getGuessGameDetail, { id: predictionId })],
    onDone: (_entry, { model }) => {
      update({ originalAnswers: model.selectedAnswers });
      // An answer that was still open when the save was sent may have been changed since.
      if (areSelected(model.selectedAnswers)) update(NOT_EDITING);
    },
  });

  const edit = () => {
    const questionStatus = questions.map(() => CombiQuestionStatus.Edit);
    update({ inEditMode: true, questionStatus });
  };
  const cancel = () => update({ ...NOT_EDITING, selectedAnswers: originalAnswers });
  const save = () => {
    if (areSelected(originalAnswers)) return cancel();
    send({
      userPredictionId: userPredictions?.[0]?.id ?? 0,
      surveyId: prediction?.survey?.id,
      model: { questions, selectedAnswers },
    });
  };
  return { edit, cancel, save, isSaving: isBusy };
}
