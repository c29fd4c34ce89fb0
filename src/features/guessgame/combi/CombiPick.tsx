import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import type { CombiViewModel } from '@/foundation/records';
import { markBusy } from '@/platform/busy';
import { FADE_MS, useFade } from '@/ui/kit/hooks/useFade';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { PageStrip } from '@/ui/kit/tabs/PageStrip';
import { hidden } from '@/ui/kit/theme';
import { nextPage } from './nextPage';
import { QuestionPage } from './QuestionPage';
import { QuestionSquares, SQUARES_HEIGHT } from './QuestionSquares';

export type CombiPickHandle = { onPressPaginationDot(index: number): void };

type Props = CombiViewModel & {
  initialPage?: number;
  /** Shows only the question at `initialPage`. */
  lockPageChange?: boolean;
  /** Records a pick. Returning true keeps the page from turning. */
  onPickAnswer?: (questionIdx: number, answerId: number) => boolean;
  onQuestionChange?: (page: number) => void;
  renderSummaryPage?: () => ReactNode;
  preGoToSummaryPage?: () => void;
  postGoToSummaryPage?: () => void;
  ref?: Ref<CombiPickHandle>;
};

/** A tap this soon after another would land on the next question's answers. */
const PICK_PAUSE_MS = 300;
const JUMP_PAUSE_MS = 600;
const SQUARES_FADE_IN_MS = 500;

/**
 * The questions of a combination, one per page. Picks and the squares change the page; swiping is
 * off.
 */
export function CombiPick({ questions, selectedAnswers, ref, ...props }: Props) {
  const { initialPage = 0, lockPageChange = false, renderSummaryPage } = props;
  const later = useTimeout();
  const [wantedPage, setPage] = useState(Math.max(initialPage, 0));
  const [isFinishing, setIsFinishing] = useState(false);
  const summaryPage = questions.length;
  const page = Math.min(wantedPage, summaryPage);
  const showsSquares = page < summaryPage && !isFinishing;
  const fade = useFade(showsSquares, showsSquares ? SQUARES_FADE_IN_MS : FADE_MS);

  const scrollToPage = (next: number) => {
    setPage(next);
    props.onQuestionChange?.(next);
  };
  const showSummary = useStableCallback(() => {
    props.preGoToSummaryPage?.();
    scrollToPage(summaryPage);
    setIsFinishing(false);
    props.postGoToSummaryPage?.();
  });

  const lastTap = useRef(Number.NEGATIVE_INFINITY);
  const pickAnswer = useStableCallback((questionIdx: number, answerId: number) => {
    const isHasty = performance.now() - lastTap.current < PICK_PAUSE_MS;
    lastTap.current = performance.now();
    markBusy('pick', PICK_PAUSE_MS);
    if (isHasty || isFinishing) return;
    if (props.onPickAnswer?.(questionIdx, answerId) || lockPageChange) return;
    const next = nextPage({ questions, selectedAnswers }, questionIdx);
    if (next < summaryPage) return scrollToPage(next);
    if (!renderSummaryPage) return;
    setIsFinishing(true);
    later(showSummary, FADE_MS);
  });

  const lastJump = useRef(Number.NEGATIVE_INFINITY);
  const onPressPaginationDot = useStableCallback((index: number) => {
    if (performance.now() - lastJump.current < JUMP_PAUSE_MS) return;
    lastJump.current = performance.now();
    scrollToPage(index);
  });
  useImperativeHandle(ref, () => ({ onPressPaginationDot }), [onPressPaginationDot]);

  // Pages hold pictures, so only the current one and its neighbours are mounted.
  const reach = lockPageChange ? 0 : 1;
  const pages = questions.map((question, index) => (
    <View key={`q_${question.questionId ?? index}`} style={styles.fill}>
      {Math.abs(index - page) <= reach ? (
        <QuestionPage
          question={question}
          index={index}
          selectedAnswerId={selectedAnswers[index]}
          onPick={pickAnswer}
        />
      ) : null}
    </View>
  ));
  const summary = (
    <View key="summary" style={styles.fill}>
      {page === summaryPage ? renderSummaryPage?.() : null}
    </View>
  );

  return (
    <View style={styles.fill}>
      <PageStrip index={page} pageWidth={width} pages={[...pages, summary]} />
      <Animated.View
        aria-hidden={!showsSquares}
        pointerEvents={showsSquares ? 'auto' : 'none'}
        style={[styles.squares, fade, page === summaryPage && hidden]}
      >
        <QuestionSquares
          questions={questions}
          selectedAnswers={selectedAnswers}
          current={page}
          isLocked={lockPageChange}
          onPress={onPressPaginationDot}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  squares: { position: 'absolute', top: 0, left: 0, right: 0, height: SQUARES_HEIGHT },
});
