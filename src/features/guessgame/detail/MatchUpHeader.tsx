import { StyleSheet, Text, View } from 'react-native';
import { isCustomGuessGameWithOdds } from '@/foundation/helpers';
import type { PredictionDto } from '@/foundation/records';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { guessColors } from '../look';
import { getPredictionMatchUp } from '../matchUp/getPredictionMatchUp';
import type { OnSelectPlayer } from '../matchUp/PlayerProfile';
import { useStartText } from '../matchUp/PredictionTitle';
import { DEFAULT_MATCH_UP_LOGO_SIZE as LOGO } from '../matchUp/side';
import { questionTextOf } from '../rules';

type Props = { prediction?: PredictionDto; onSelectPlayer: OnSelectPlayer };

/** The detail screen's header: the two sides, with the start time below. */
export function MatchUpHeader({ prediction, onSelectPlayer }: Props) {
  const start = useStartText(prediction);
  const [left, right] = getPredictionMatchUp({
    prediction,
    onSelectPlayer,
    logoHeight: LOGO,
    full: true,
  });
  return (
    <View style={styles.header}>
      <View style={styles.sides}>
        <View style={styles.side}>{left}</View>
        <Text style={styles.vs}>vs</Text>
        <View style={styles.side}>{right}</View>
      </View>
      {/* The answers of an odds game make no sense without its question. */}
      {isCustomGuessGameWithOdds(prediction) ? (
        <Text style={styles.question}>{questionTextOf(prediction)}</Text>
      ) : null}
      <Text style={styles.start}>{start}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: space.s, paddingVertical: space.s },
  sides: { flexDirection: 'row', alignSelf: 'stretch', paddingHorizontal: space.l },
  side: { flex: 1, alignItems: 'center' },
  vs: { ...fonts.numberBold, fontSize: 28, lineHeight: LOGO, color: guessColors.caption },
  question: { ...text.body, ...fonts.semibold, textAlign: 'center', color: colors.light.text },
  start: { ...text.small, color: colors.light.quiet },
});
