/*
 * Shows how many players have joined out of the maximum.
 */
import { StyleSheet, Text } from 'react-native';
import { shortenNumber } from '@/foundation/contestRules';
import { colors, fonts, text } from '@/ui/kit/theme';

type Props = { curParticipant: number; maxParticipant: number; large: boolean };

export function CustomContestParticipantsLabel({ curParticipant, maxParticipant, large }: Props) {
  // Only the maximum is shortened; the current number appears in full. In the large form a line
  // break puts the words below the count, otherwise a space keeps them on one line.
  const count = `${curParticipant}/${shortenNumber(maxParticipant)}`;
  return (
    <Text style={styles.label}>
      <Text style={[fonts.semibold, large && styles.large]}>{count}</Text>
      {large ? '\n' : ' '}人已参加
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...text.small, textAlign: 'center', color: colors.light.quiet },
  large: { fontSize: 18, lineHeight: 26 },
});
