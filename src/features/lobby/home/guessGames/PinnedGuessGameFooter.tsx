import { Image, StyleSheet, Text, View } from 'react-native';
import { sliceString } from '@/foundation/helpers';
import type { PredictionDto } from '@/foundation/records';
import { EntryFeeLabel } from '@/ui/kit/contest/labels/EntryFeeLabel';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';

type Props = { prediction: PredictionDto; isOdds: boolean };

/** Shows a pinned guess game's pool and fee, or the start of an odds game's question. */
export function PinnedGuessGameFooter({ prediction, isOdds }: Props) {
  return (
    <View style={styles.footer}>
      <View style={styles.facts}>
        {isOdds ? renderQuestion(prediction) : renderPool(prediction)}
      </View>
      <Image source={icons.home.guessGameSectionText} resizeMode="contain" style={styles.enter} />
    </View>
  );
}

function renderQuestion({ survey }: PredictionDto) {
  const question = survey?.questions?.[0]?.contentZhCn;
  if (!question) return null;
  return (
    <View style={styles.pill}>
      <Text numberOfLines={1} style={styles.question}>
        {sliceString(question, onPhone(8, 10))}
      </Text>
    </View>
  );
}

const renderPool = ({ currentTotalPrizePool, entryFee = 0, entryFeeTypesSet }: PredictionDto) => (
  <>
    <Image source={icons.trophy} resizeMode="contain" style={styles.trophy} />
    <Text numberOfLines={1} style={styles.pool}>
      {currentTotalPrizePool}
    </Text>
    <EntryFeeLabel
      useDarkTheme
      full={false}
      entryFee={entryFee}
      entryFeeType={entryFeeTypesSet?.[0]?.id}
      scale={onPhone(entryFee === 0 ? 0.8 : 0.85, undefined)}
    />
  </>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ws(60),
    paddingHorizontal: ws(12),
    backgroundColor: colors.dark.card,
  },
  // The fee goes under a pool that leaves it no room.
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  trophy: { width: 12, height: 12, tintColor: colors.prize },
  pool: {
    ...fonts.numberBold,
    flexShrink: 1,
    marginLeft: 2,
    marginRight: space.xs,
    fontSize: onPhone(11, 13),
    color: colors.prize,
  },
  pill: { paddingHorizontal: 6, borderRadius: radius.round, backgroundColor: colors.dark.line },
  question: { ...fonts.regular, fontSize: 10, lineHeight: 16, color: colors.dark.quiet },
  enter: { width: ws(93), height: ws(24) },
});
