import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { createDateTimeString } from '@/foundation/dates';
import type { PredictionDto } from '@/foundation/records';
import { useClock } from '@/ui/kit/hooks/useClock';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { firstQuestionOf, questionTextOf } from '../rules';

type Props = { prediction?: PredictionDto; contentWidth?: number; style?: StyleProp<ViewStyle> };

/** The start time as the guess-game screens show it. */
export const useStartText = (prediction?: PredictionDto) =>
  useClock(() => createDateTimeString(prediction?.startTime, 'M月D日 HH:mm'));

/** The question of a guess game with its start time and picture. */
export function PredictionTitle({ prediction, contentWidth = 100, style }: Props) {
  const start = useStartText(prediction);
  const url = firstQuestionOf(prediction)?.photoUrl;
  return (
    <View style={[styles.column, style]}>
      <Text style={styles.question}>{questionTextOf(prediction)}</Text>
      <Text style={styles.start}>{start}</Text>
      {url ? (
        <NetworkImage key={url} url={url} targetWidth={contentWidth} style={styles.picture} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.s },
  question: { ...fonts.semibold, fontSize: onPhone(14, 18), color: colors.light.text },
  start: { ...text.small, color: colors.light.quiet },
  picture: { alignSelf: 'center' },
});
