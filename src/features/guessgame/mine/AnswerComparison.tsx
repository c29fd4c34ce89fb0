import { StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH, width } from '@/foundation/constants';
import { getSimplifiedName } from '@/foundation/helpers';
import type { CombiQuestion, UserPredictionDto } from '@/foundation/records';
import { toCombiViewModels } from '@/service/endpoints/guessGames';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { AnswerPreview } from '../cards/AnswerPreview';
import { combiColors } from '../combi/combiColors';
import { barStyles, renderAvatar, renderCorrectCount } from './barParts';

type Props = { own: UserPredictionDto; opponent: UserPredictionDto };

/** Compares two entries: their correct counts, then both answers to each question. */
export function AnswerComparison({ own, opponent }: Props) {
  const { questions, selectedAnswers } = toCombiViewModels(own.prediction, own);
  const theirs = toCombiViewModels(opponent.prediction ?? own.prediction, opponent);
  return (
    <>
      <View style={[barStyles.bar, styles.header]}>
        {renderPlayer(own, false)}
        {renderPlayer(opponent, true)}
      </View>
      <ScrollPage contentContainerStyle={styles.rows}>
        {questions.map((question, index) => (
          <View key={question.questionId ?? index} role="listitem" style={styles.row}>
            {renderAnswer(question, selectedAnswers[index])}
            <View style={styles.box}>
              <Text style={styles.number}>Q{index + 1}</Text>
              <Text style={styles.question}>{question.question}</Text>
            </View>
            {renderAnswer(question, theirs.selectedAnswers[index])}
          </View>
        ))}
      </ScrollPage>
    </>
  );
}

const renderPlayer = ({ user, correctAnswer }: UserPredictionDto, isMirrored: boolean) => (
  <View style={[styles.player, isMirrored && styles.mirrored]}>
    {renderAvatar(user, onPhone(36, 42))}
    <View style={[styles.names, isMirrored && styles.atRight]}>
      <Text numberOfLines={1} style={barStyles.nick}>
        {getSimplifiedName(user?.nick ?? '', onPhone(12, 14))}
      </Text>
      {renderCorrectCount(correctAnswer, 20)}
    </View>
  </View>
);

function renderAnswer({ answers, correctAnswerId }: CombiQuestion, selectedId?: number) {
  const answer = answers.find(({ answerId }) => answerId === selectedId);
  if (!answer) return <Text style={[styles.side, styles.none]}>{CHINESE_DASH}</Text>;
  return (
    <AnswerPreview
      answer={answer}
      correctAnswerId={correctAnswerId}
      style={styles.side}
      textStyle={styles.answer}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: space.s, paddingHorizontal: space.l },
  player: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  mirrored: { flexDirection: 'row-reverse' },
  names: { flex: 1, gap: 2 },
  atRight: { alignItems: 'flex-end' },
  rows: { gap: space.m, paddingVertical: space.l },
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { minWidth: width * 0.27 },
  answer: { fontSize: 11 },
  none: { textAlign: 'center', color: colors.light.quiet },
  box: {
    flex: 1,
    alignItems: 'center',
    gap: space.xs,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: colors.light.card,
  },
  number: { ...fonts.numberBold, fontSize: 18, color: combiColors.violet },
  question: { ...text.small, textAlign: 'center', color: colors.light.text },
});
