import { StyleSheet, View } from 'react-native';
import type { GuessGameDto } from '@/foundation/records';
import type { CombiSession } from '@/service/state/guessGame';
import type { Jump } from '@/shell/navigation/routes';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { showGuessGameSubmitFromUserPrediction, ViewMode } from '../entry/launchers';
import { isAtEntryLimit } from '../rules';
import { CombiPickSummary } from './CombiPickSummary';
import { CombiRule } from './CombiRule';
import { SUMMARY_BG_COLOR } from './combiColors';
import { indexOfQuestion, useStoreAnswer } from './session';
import { useAnswerEditing } from './useAnswerEditing';

type Props = {
  guessGame: GuessGameDto;
  combiSession: CombiSession;
  title?: string;
  jump: Jump;
  /** Called when the entry on the server differs from the one shown. */
  onChanged: () => void;
};

/** The answers of a combination that the user has entered, to edit them or to raise. */
export function CombiInfo({ guessGame, combiSession, title, jump, onChanged }: Props) {
  const { prediction, userEntryQuantity, userPredictions } = guessGame;
  const { inEditMode } = combiSession;
  const predictionId = prediction?.id ?? 0;
  const onPickAnswer = useStoreAnswer(predictionId);
  const { edit, cancel, save, isSaving } = useAnswerEditing(guessGame, combiSession);
  const isAtLimit = isAtEntryLimit(userEntryQuantity, prediction);

  const openQuestion = (questionId: number) => {
    const targetQuestionIdx = indexOfQuestion(combiSession, questionId);
    jump('Lobby.CombiPickSingle', { predictionId, title, targetQuestionIdx, onPickAnswer });
  };
  const raise = () =>
    showGuessGameSubmitFromUserPrediction({
      viewMode: ViewMode.FOOTER,
      userPrediction: userPredictions?.[0] ?? {},
      prediction,
      onSuccess: onChanged,
    });

  return (
    <View style={styles.page}>
      <CombiRule prediction={prediction} />
      <CombiPickSummary
        questions={combiSession.questions}
        selectedAnswers={combiSession.selectedAnswers}
        questionStatus={combiSession.questionStatus}
        onPressRow={inEditMode && !isSaving ? openQuestion : undefined}
      />
      <SubmitFooter>
        <OutlinedButton disabled={isSaving} onPress={inEditMode ? cancel : edit}>
          {inEditMode ? '取消' : '编辑答案'}
        </OutlinedButton>
        {inEditMode ? (
          <OutlinedButton disabled={isSaving} onPress={save}>
            保存
          </OutlinedButton>
        ) : (
          <OutlinedButton disabled={isSaving || isAtLimit} onPress={raise}>
            {isAtLimit ? '加注已达上限' : '加注'}
          </OutlinedButton>
        )}
      </SubmitFooter>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: SUMMARY_BG_COLOR } });
