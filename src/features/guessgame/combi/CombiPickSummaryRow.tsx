import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CombiQuestion } from '@/foundation/records';
import { CombiQuestionStatus } from '@/service/endpoints/guessGames';
import { GuessGameIcons, SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { AnswerPreview } from '../cards/AnswerPreview';
import { combiColors } from './combiColors';

type Props = {
  question: CombiQuestion;
  index: number;
  selectedAnswerId?: number;
  status?: CombiQuestionStatus;
  hideLine?: boolean;
  onPress?: (questionId: number) => void;
};

const MARK_WIDTH = 15;
const arrows = (color: string) => SvgIcons.playerExchangeIcon(MARK_WIDTH, 13, color);

const marks: { [Status in CombiQuestionStatus]?: () => ReactNode } = {
  [CombiQuestionStatus.Edit]: () => arrows(combiColors.violet),
  [CombiQuestionStatus.Placeholder]: () => arrows(combiColors.placeholder),
  [CombiQuestionStatus.Correct]: () => null,
  [CombiQuestionStatus.Incorrect]: () => (
    <View accessible aria-label="答错">
      {GuessGameIcons.getAnswerIncorrect(MARK_WIDTH)}
    </View>
  ),
};

export function CombiPickSummaryRow({ index, selectedAnswerId, status, onPress, ...props }: Props) {
  const { questionId, question, answers } = props.question;
  const answer = answers.find(({ answerId }) => answerId === selectedAnswerId);
  const renderMark = marks[status ?? CombiQuestionStatus.None];
  const style = [styles.row, !props.hideLine && styles.line];
  const cells = (
    <>
      <View style={styles.left}>
        <Text style={styles.number}>{index + 1}</Text>
        <Text style={styles.question}>{question}</Text>
      </View>
      <View style={styles.right}>
        {answer ? <AnswerPreview answer={answer} textStyle={styles.answer} /> : null}
        {renderMark ? <View style={styles.mark}>{renderMark()}</View> : null}
      </View>
    </>
  );
  if (!onPress || questionId === undefined) return <View style={style}>{cells}</View>;
  return (
    <Touchable style={style} onPress={() => onPress(questionId)}>
      {cells}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 80,
    marginHorizontal: space.l,
    paddingVertical: space.s,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.light.line },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', maxWidth: ws(onPhone(390, 410)) },
  number: { ...fonts.numberBold, minWidth: 26, fontSize: 20, color: combiColors.violet },
  question: { ...fonts.regular, flex: 1, fontSize: onPhone(12, 14), color: colors.light.text },
  right: { flexDirection: 'row', alignItems: 'center' },
  answer: { fontSize: onPhone(10, 11) },
  mark: { width: MARK_WIDTH },
});
