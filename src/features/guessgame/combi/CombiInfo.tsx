import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { GuessGameDto } from '@/foundation/records';
import { selectIsSending } from '@/service/selectors';
import type { CombiSession } from '@/service/state/guessGame';
import type { Jump } from '@/shell/navigation/routes';
import type { Loaded } from '@/shell/screen/useRequest';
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
  /** True while a payment or a save has made the record out of date. */
  isReloading: boolean;
  refreshFirst: Loaded<GuessGameDto>['refreshFirst'];
  title?: string;
  jump: Jump;
};

/** The answers of a combination that the user has entered, to edit them or to raise. */
export function CombiInfo(props: Props) {
  const { guessGame, combiSession, isReloading, refreshFirst, title, jump } = props;
  const { prediction, userEntryQuantity, userPredictions } = guessGame;
  const { inEditMode } = combiSession;
  const predictionId = prediction?.id ?? 0;
  const onPickAnswer = useStoreAnswer(predictionId);
  const { edit, cancel, save, isSaving } = useAnswerEditing(guessGame, combiSession);
  const isRaising = useSelector(selectIsSending('addGuessGameEntries'));
  const isAtLimit = isAtEntryLimit(userEntryQuantity, prediction);

  // Another device may have changed the answers, and a save sends all of them.
  const beginEditing = () => refreshFirst(edit);
  const openQuestion = (questionId: number) => {
    const targetQuestionIdx = indexOfQuestion(combiSession, questionId);
    jump('Lobby.CombiPickSingle', { predictionId, title, targetQuestionIdx, onPickAnswer });
  };
  const raise = () =>
    showGuessGameSubmitFromUserPrediction({
      viewMode: ViewMode.FOOTER,
      userPrediction: userPredictions?.[0] ?? {},
      prediction,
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
        <OutlinedButton disabled={isSaving} onPress={inEditMode ? cancel : beginEditing}>
          {inEditMode ? '取消' : '编辑答案'}
        </OutlinedButton>
        {inEditMode ? (
          <OutlinedButton disabled={isSaving || isReloading} onPress={save}>
            保存
          </OutlinedButton>
        ) : (
          <OutlinedButton
            disabled={isSaving || isReloading || isRaising || isAtLimit}
            onPress={raise}
          >
            {isAtLimit ? '加注已达上限' : '加注'}
          </OutlinedButton>
        )}
      </SubmitFooter>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: SUMMARY_BG_COLOR } });
