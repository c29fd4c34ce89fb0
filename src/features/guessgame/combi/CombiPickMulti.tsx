import { useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import type { GuessGameDto } from '@/foundation/records';
import { CombiQuestionStatus } from '@/service/endpoints/guessGames';
import type { CombiSession } from '@/service/state/guessGame';
import { FADE_MS, useFade } from '@/ui/kit/hooks/useFade';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { EntryQuantitySubmitFooter } from '../entry/EntryQuantitySubmitFooter';
import { enhanceFromPrediction } from '../rules';
import { CombiPick, type CombiPickHandle } from './CombiPick';
import { CombiPickSummary } from './CombiPickSummary';
import { CombiRule } from './CombiRule';
import { SUMMARY_BG_COLOR } from './combiColors';
import { indexOfQuestion, useStoreAnswer } from './session';
import { UnmountedWhileCovered } from './UnmountedWhileCovered';
import type { CombiEntry } from './useCombiEntry';

type Props = {
  guessGame: GuessGameDto;
  combiSession: CombiSession;
  isReloading: boolean;
  entry: CombiEntry;
};

/** Asks the questions one by one, then shows the answers over the entry footer. */
export function CombiPickMulti({ guessGame, combiSession, isReloading, entry }: Props) {
  const { questions = [], selectedAnswers = [] } = combiSession;
  const { entryFee, currentEntries, max, entryFeeTypesSet } = enhanceFromPrediction(guessGame);
  const storeAnswer = useStoreAnswer(guessGame.prediction?.id);
  const later = useTimeout();
  const picker = useRef<CombiPickHandle>(null);
  const lastPage = useRef(0);
  const [showsSummary, setShowsSummary] = useState(true);
  const fade = useFade(showsSummary, showsSummary ? FADE_MS : 0);

  const openQuestion = (questionId: number) =>
    picker.current?.onPressPaginationDot(indexOfQuestion(combiSession, questionId));

  const renderSummaryPage = () => (
    <Animated.View pointerEvents={showsSummary ? 'auto' : 'none'} style={[styles.summary, fade]}>
      <CombiRule prediction={guessGame.prediction} />
      <CombiPickSummary
        questions={questions}
        selectedAnswers={selectedAnswers}
        questionStatus={questions.map(() => CombiQuestionStatus.Placeholder)}
        // The answers on screen must stay the ones that are being paid for.
        onPressRow={entry.isBusy ? undefined : openQuestion}
      />
      <EntryQuantitySubmitFooter
        {...{ entryFee, currentEntries, max }}
        hideEstimate
        entryFeeType={entryFeeTypesSet}
        entryQuantity={entry.entryQuantity}
        submitInProgress={entry.isBusy || isReloading}
        onChange={entry.setEntryQuantity}
        onSubmitHandler={() => entry.submit(guessGame.prediction, combiSession)}
      />
    </Animated.View>
  );

  return (
    <UnmountedWhileCovered>
      <CombiPick
        ref={picker}
        questions={questions}
        selectedAnswers={selectedAnswers}
        initialPage={lastPage.current}
        onPickAnswer={(questionIdx, answerId) => {
          storeAnswer(questionIdx, answerId);
          return false;
        }}
        onQuestionChange={page => {
          lastPage.current = page;
        }}
        renderSummaryPage={renderSummaryPage}
        preGoToSummaryPage={() => setShowsSummary(IsAndroid)}
        postGoToSummaryPage={() => later(() => setShowsSummary(true), FADE_MS, false)}
      />
    </UnmountedWhileCovered>
  );
}

const styles = StyleSheet.create({ summary: { flex: 1, backgroundColor: SUMMARY_BG_COLOR } });
