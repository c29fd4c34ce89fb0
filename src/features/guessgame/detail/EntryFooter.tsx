import { StyleSheet, Text, View } from 'react-native';
import type { GuessGameDto } from '@/foundation/records';
import { Button } from '@/ui/kit/buttons/Button';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SUBMIT_FOOTER_BASE_HEIGHT, SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { colors, text } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { enhanceFromPrediction, isAtEntryLimit } from '../rules';

type Props = { guessGame: GuessGameDto; disabled: boolean; onPress: () => void };

/** Shows the user's entry count and the button that opens the entry dialog. */
export function EntryFooter({ guessGame, disabled, onPress }: Props) {
  const { entryFee, entryFeeTypeName = '', currentEntries } = enhanceFromPrediction(guessGame);
  const isAtLimit = isAtEntryLimit(currentEntries, guessGame.prediction);
  const label = currentEntries > 0 ? '加注' : `${entryFee}${entryFeeTypeName} 确认参赛`;
  const EntryButton = currentEntries > 0 ? OutlinedButton : Button;
  return (
    <SubmitFooter style={styles.footer}>
      <Text style={styles.entries}>已参赛 {currentEntries}注</Text>
      <View style={styles.row}>
        <EntryButton disabled={isAtLimit || disabled} onPress={onPress}>
          {isAtLimit ? '加注已达上限' : label}
        </EntryButton>
      </View>
    </SubmitFooter>
  );
}

const styles = StyleSheet.create({
  footer: {
    height: SUBMIT_FOOTER_BASE_HEIGHT + onPhone(18, 34),
    flexDirection: 'column',
    justifyContent: 'space-between',
    paddingTop: onPhone(8, 14),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
  entries: { ...text.small, textAlign: 'center', color: colors.light.quiet },
  row: { flexDirection: 'row' },
});
