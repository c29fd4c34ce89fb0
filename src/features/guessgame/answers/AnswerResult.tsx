import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { guessColors } from '../look';
import type { AnswerState } from './answerState';

type Props = { state: AnswerState; align: 'center' | 'flex-end' };

/** The user's entries on an answer and what they won. */
export function AnswerResult({ state, align }: Props) {
  return (
    <View style={{ alignItems: align }}>
      {state.isSelected ? (
        <Text style={answerTexts.label}>
          已参赛<Text style={styles.times}>{state.finalResult?.entryTimes ?? 0}</Text>次
        </Text>
      ) : null}
      <Text style={[answerTexts.amount, state.isLockedOut && answerTexts.lockedOut]}>
        {state.amount}
        {state.rewardName}
      </Text>
    </View>
  );
}

export const answerTexts = StyleSheet.create({
  label: { ...fonts.regular, fontSize: onPhone(11, 12), color: colors.light.quiet },
  amount: { ...fonts.semibold, fontSize: onPhone(12, 14), color: colors.action },
  lockedOut: { color: guessColors.lockedOut },
});

const styles = StyleSheet.create({ times: { color: colors.action } });
