import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { CombiQuestion } from '@/foundation/records';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { AnswerCell } from './AnswerCell';
import { SQUARES_HEIGHT } from './QuestionSquares';

type Props = {
  question: CombiQuestion;
  index: number;
  selectedAnswerId?: number;
  onPick: (questionIdx: number, answerId: number) => void;
};

/** A question with its answers. The top padding leaves space for `QuestionSquares`. */
export const QuestionPage = memo(function QuestionPage(props: Props) {
  const { question, answers, correctAnswerId } = props.question;
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Image source={icons.guessGame.q} resizeMode="contain" style={styles.q} />
        <Text role="heading" style={styles.question}>
          {question}
        </Text>
      </View>
      <ScrollPage role="radiogroup" contentContainerStyle={styles.answers}>
        {answers.map(answer => (
          <AnswerCell
            key={answer.answerId}
            answer={answer}
            correctAnswerId={correctAnswerId}
            isPicked={answer.answerId !== undefined && answer.answerId === props.selectedAnswerId}
            onPress={() => {
              if (answer.answerId !== undefined) props.onPick(props.index, answer.answerId);
            }}
          />
        ))}
      </ScrollPage>
    </View>
  );
});

const MARGIN = ws(40);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: SQUARES_HEIGHT },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: MARGIN,
    paddingTop: space.s,
    paddingBottom: space.xl,
  },
  q: { width: ws(62), height: ws(62) },
  question: { ...fonts.semibold, flex: 1, fontSize: onPhone(15, 17), color: colors.light.text },
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: ws(30),
    paddingHorizontal: MARGIN,
    paddingBottom: MARGIN,
  },
});
