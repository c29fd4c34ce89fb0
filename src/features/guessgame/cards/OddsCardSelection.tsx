import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isCustomGuessGame } from '@/foundation/helpers';
import type { PredictionAnswerDto, PredictionDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { PredictionMatchUp } from '../matchUp/PredictionMatchUp';
import { answersOf, isNumeric, isSameId } from '../rules';
import { OddsAnswer, type OddsAnswerLook } from './OddsAnswer';

export type OddsCardSelectionHandle = {
  /** Clears the highlight of an answer that was tapped but not entered. */
  resetSelected(): void;
};

type Props = OddsAnswerLook & {
  prediction?: PredictionDto;
  /** The answer that the user has entered. */
  selectedAnswerId?: number;
  currentEntries?: number;
  maxEntries?: number;
  isStarted?: boolean;
  correctAnswerId?: number | null;
  /** Lays out the match-up above the answers horizontally. */
  horizontal?: boolean;
  /** The total width, divided equally among the answers. */
  containerWidth: number;
  /** How much narrower each button is than its share of the width. */
  buttonOutlineWidth?: number;
  disabled?: boolean;
  onPressAnswerHandler?: (answerId?: number) => void;
  style?: StyleProp<ViewStyle>;
  answersContainerStyle?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<OddsCardSelectionHandle>;
};

/**
 * The font size at which the odds of all answers fit on one line. A digit is about half as wide as it is
 * high.
 */
function oddsSizeOf(answers: PredictionAnswerDto[], buttonWidth: number): number {
  const longest = Math.max(...answers.map(({ odds = 0 }) => String(odds).length));
  const fitting = (2 * (buttonWidth - 2 * space.xs)) / longest;
  // Many answers leave no width, and Android crashes if a font size isn't positive.
  return Math.max(1, Math.min(onPhone(18, 20), fitting));
}

/** The match-up of an odds guess game, with its answer buttons below. */
export const OddsCardSelection = memo(function OddsCardSelection(props: Props) {
  const { prediction, selectedAnswerId, correctAnswerId, isStarted, horizontal } = props;
  const { currentEntries = 0, maxEntries = 1, buttonOutlineWidth = ws(42) } = props;
  const [tapped, setTapped] = useState<number>();
  useImperativeHandle(props.ref, () => ({ resetSelected: () => setTapped(undefined) }), []);
  // Clear the tapped answer, or it would be highlighted again when a sign-out removes the entry.
  if (selectedAnswerId !== undefined && tapped !== undefined) setTapped(undefined);

  const hasResult = isStarted && isNumeric(correctAnswerId);
  const activeValue = hasResult ? correctAnswerId : (selectedAnswerId ?? tapped);
  const answers = answersOf(prediction);
  const share = Math.floor(props.containerWidth / answers.length);
  const buttonWidth = share - buttonOutlineWidth;
  const oddsSize = oddsSizeOf(answers, buttonWidth);
  const badge = `${currentEntries === maxEntries ? '已达最大' : ''}${currentEntries}注`;

  const renderAnswer = (answer: PredictionAnswerDto, index: number) => {
    const isHeld = isSameId(answer.id, selectedAnswerId);
    const isOpenEntry = isHeld && !isStarted && currentEntries > 0;
    const canRaise = isOpenEntry && currentEntries < maxEntries;
    const result = isSameId(answer.id, correctAnswerId) ? 'right' : 'wrong';
    const press = () => {
      setTapped(answer.id);
      props.onPressAnswerHandler?.(answer.id);
    };
    const divider = isStarted && index < answers.length - 1 && styles.divider;
    return (
      <View
        key={answer.id ?? index}
        style={[styles.place, { width: share }, divider, props.buttonContainerStyle]}
      >
        <OddsAnswer
          answer={answer}
          look={props}
          width={buttonWidth}
          oddsSize={oddsSize}
          isActive={isSameId(answer.id, activeValue)}
          isSegment={isStarted}
          badge={isOpenEntry ? badge : undefined}
          canRaise={canRaise}
          result={hasResult && isHeld ? result : undefined}
          onPress={!props.disabled && (currentEntries === 0 || canRaise) ? press : undefined}
        />
      </View>
    );
  };

  return (
    <View style={[styles.column, { width: props.containerWidth }, props.style]}>
      <PredictionMatchUp
        full
        hideCustomPhoto
        prediction={prediction}
        horizontal={horizontal}
        useDarkTheme={props.useDarkTheme}
        logoHeight={isCustomGuessGame(prediction) ? 46 : ws(92)}
        vsStyle={horizontal ? styles.vs : styles.largeVs}
      />
      {answers.length > 0 ? (
        <View role="radiogroup" style={[styles.answers, props.answersContainerStyle]}>
          {answers.map(renderAnswer)}
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { gap: ws(16) },
  answers: { flexDirection: 'row', justifyContent: 'center' },
  place: { alignItems: 'center' },
  divider: { borderRightWidth: 1, borderColor: '#272B3E' },
  vs: { marginHorizontal: ws(16), fontSize: ws(40) },
  largeVs: { marginHorizontal: ws(40), marginTop: ws(20), fontSize: ws(46) },
});
