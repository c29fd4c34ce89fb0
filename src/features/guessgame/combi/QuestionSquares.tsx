import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text } from 'react-native';
import { width } from '@/foundation/constants';
import type { CombiViewModel } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, touchSlop } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { combiColors } from './combiColors';

type Props = CombiViewModel & {
  current: number;
  isLocked: boolean;
  onPress: (index: number) => void;
};

export const SQUARES_HEIGHT = ws(160);
const SIDE = ws(80);
const GAP = ws(24);
const MARGIN = ws(40);

/** One numbered square for each question, with the current one kept in view. */
export function QuestionSquares({ questions, selectedAnswers, current, isLocked, onPress }: Props) {
  const scroller = useRef<ScrollView>(null);
  const x = Math.max(0, MARGIN + current * (SIDE + GAP) + (SIDE - width) / 2);
  useEffect(() => scroller.current?.scrollTo({ x }), [x]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      onContentSizeChange={() => scroller.current?.scrollTo({ x, animated: false })}
    >
      {questions.map(({ questionId }, index) => {
        const isCurrent = index === current;
        const showsNumber = isCurrent || selectedAnswers[index] !== undefined;
        const isFilled = isLocked ? isCurrent : showsNumber && !isCurrent;
        return (
          <Touchable
            key={questionId ?? index}
            role="tab"
            aria-label={`第${index + 1}题`}
            aria-selected={isCurrent}
            disabled={isLocked || isCurrent}
            hitSlop={touchSlop(SIDE)}
            style={[
              styles.square,
              isFilled && styles.filled,
              !isLocked && !showsNumber && styles.unanswered,
            ]}
            onPress={() => onPress(index)}
          >
            {showsNumber ? (
              <Text style={[styles.number, isFilled && styles.onFilled]}>{index + 1}</Text>
            ) : (
              <Image source={icons.navbar.guessgameInactive} style={styles.icon} />
            )}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: GAP, paddingHorizontal: MARGIN },
  square: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: combiColors.violet,
    borderRadius: radius.m,
    backgroundColor: colors.light.card,
  },
  filled: { backgroundColor: combiColors.violet },
  unanswered: { borderColor: combiColors.unanswered, backgroundColor: combiColors.unanswered },
  number: { ...fonts.numberBold, fontSize: 18, color: combiColors.violet },
  onFilled: { color: colors.onAction },
  icon: {
    width: ws(44),
    height: ws(44),
    resizeMode: 'contain',
    tintColor: combiColors.unansweredIcon,
  },
});
