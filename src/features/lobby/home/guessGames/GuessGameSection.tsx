import { memo } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PredictionDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { PinnedGuessGame } from './PinnedGuessGame';

export type GuessGameSectionProps = {
  predictions?: readonly PredictionDto[];
  onPress: (prediction: PredictionDto) => void;
  showAllOnPress: () => void;
};

const MOST_IN_ONE_ROW = 3;

function toColumns(predictions: readonly PredictionDto[]): PredictionDto[][] {
  const rows = predictions.length > MOST_IN_ONE_ROW ? 2 : 1;
  return Array.from({ length: Math.ceil(predictions.length / rows) }, (_, column) =>
    predictions.slice(column * rows, (column + 1) * rows),
  );
}

/** A header that links to all guess games, above a horizontal strip of the pinned ones. */
export const GuessGameSection = memo(function GuessGameSection(props: GuessGameSectionProps) {
  const { predictions = [], onPress } = props;
  return (
    <View>
      <View style={styles.header}>
        <Image source={icons.home.guessGameSectionLogo} style={styles.logo} />
        <Text role="heading" style={styles.title}>
          竞猜
        </Text>
        <Touchable style={styles.more} onPress={props.showAllOnPress}>
          <Text style={styles.quiet}>更多竞猜</Text>
          <Image source={icons.home['arrow-right']} style={styles.arrow} />
        </Touchable>
      </View>
      {predictions.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {toColumns(predictions).map(column => (
            <View key={column[0].id} style={styles.column}>
              {column.map(prediction => (
                <PinnedGuessGame key={prediction.id} prediction={prediction} onPress={onPress} />
              ))}
            </View>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          <Image source={icons.navbar.guessgameInactive} style={styles.emptyIcon} />
          <Text style={styles.quiet}>暂无比赛</Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: ws(90),
    paddingLeft: ws(24),
  },
  logo: { width: ws(48), height: ws(48) },
  title: { ...text.heading, ...fonts.semibold, flex: 1, color: colors.dark.text },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: space.xs,
    paddingHorizontal: ws(24),
  },
  quiet: { ...text.small, color: colors.dark.quiet },
  arrow: { width: 12, height: 12, tintColor: colors.dark.quiet },
  strip: { gap: space.s, padding: ws(24), paddingTop: 0 },
  column: { gap: space.s },
  empty: { alignItems: 'center', gap: space.s, paddingVertical: space.xl },
  emptyIcon: { width: 40, height: 40, resizeMode: 'contain', tintColor: colors.light.quiet },
});
