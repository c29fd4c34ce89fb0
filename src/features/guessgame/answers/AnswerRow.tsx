import { StyleSheet, Text, View } from 'react-native';
import type { PredictionAnswerDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ParticipantsLabel } from '@/ui/kit/contest/labels/ParticipantsLabel';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts } from '@/ui/kit/theme';
import { hs, onPhone, ws } from '@/ui/kit/units';
import { guessColors } from '../look';
import { renderLogo } from '../matchUp/side';
import { textOf } from '../rules';
import { AnswerResult, answerTexts } from './AnswerResult';
import type { AnswerState } from './answerState';

type Props = { answer: PredictionAnswerDto; state: AnswerState; onPress?: () => void };

/** An answer with its participant count and its estimated or final reward. */
export function AnswerRow({ answer, state, onPress }: Props) {
  const { photoUrl } = answer;
  const { isSelected, isLockedOut, amount, rewardName } = state;
  const grey = isLockedOut && answerTexts.lockedOut;
  // A placeholder picture doesn't identify the answer, so the text is shown too.
  const needsText = !photoUrl || photoUrl.indexOf('default') > 0;
  const spokenAmount = `${state.finalResult ? '' : '每次预计奖金'}${amount}${rewardName}`;
  return (
    <Touchable
      role="radio"
      aria-label={`${textOf(answer)}，${state.totalPersons}人参赛，${spokenAmount}`}
      aria-checked={isSelected}
      disabled={isLockedOut || isSelected}
      style={[styles.row, isSelected && styles.selected]}
      onPress={onPress}
    >
      <View style={styles.left}>
        <View style={styles.check}>
          {isSelected ? <Icon name="check" size={ws(36)} color={colors.accent} /> : null}
        </View>
        <View style={styles.answer}>
          {photoUrl ? renderLogo(photoUrl, hs(80)) : null}
          {needsText ? (
            <Text numberOfLines={2} style={[styles.name, !photoUrl && styles.nameAlone, grey]}>
              {textOf(answer)}
            </Text>
          ) : null}
        </View>
      </View>
      <ParticipantsLabel curParticipant={state.totalPersons} textStyle={grey} />
      <View style={styles.right}>
        {state.finalResult ? (
          <AnswerResult state={state} align="flex-end" />
        ) : (
          <>
            <Text style={[answerTexts.label, grey]}>预计奖金</Text>
            <Text numberOfLines={1} style={[answerTexts.label, grey]}>
              <Text style={[answerTexts.amount, grey]}>{amount}</Text>
              {rewardName}/次
            </Text>
          </>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: hs(130),
    borderTopWidth: 1,
    borderColor: colors.light.line,
  },
  selected: { backgroundColor: guessColors.selectedRow },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  check: { width: ws(40), marginLeft: ws(24), marginRight: ws(12) },
  answer: { flexShrink: 1, minWidth: hs(80), alignItems: 'center' },
  name: { ...fonts.regular, fontSize: 11, textAlign: 'center', color: colors.light.text },
  nameAlone: { ...fonts.semibold, fontSize: onPhone(12, 14) },
  right: { flex: 1, alignItems: 'flex-end', paddingRight: ws(35) },
});
