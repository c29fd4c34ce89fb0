import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import { isCustomGuessGameWithOdds } from '@/foundation/helpers';
import type { GuessGameDto } from '@/foundation/records';
import { Arrow } from '@/ui/kit/contest/card/Arrow';
import ContestCard from '@/ui/kit/contest/card/ContestCard';
import { EntryFeeLabel } from '@/ui/kit/contest/labels/EntryFeeLabel';
import { ParticipantsLabel } from '@/ui/kit/contest/labels/ParticipantsLabel';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { hs, onPhone, ws } from '@/ui/kit/units';
import { PredictionMatchUp } from '../matchUp/PredictionMatchUp';
import { renderPrize } from '../prizes';
import { OddsGuessGameCard, type OddsGuessGameCardProps } from './OddsGuessGameCard';
import { useIsCountingDown } from './StartTimeLabel';
import { TimeStrip } from './TimeStrip';

type Props = OddsGuessGameCardProps & { onPress?: (guessGame: GuessGameDto) => void };

/** A guess game in a list. A game with odds renders as `OddsGuessGameCard`. */
export const GuessGameCard = memo(function GuessGameCard(props: Props) {
  const { guessGame, onPress } = props;
  const isCountingDown = useIsCountingDown(guessGame?.prediction?.startTime);
  if (!guessGame) return null;
  const { prediction, userEntryQuantity = 0 } = guessGame;
  if (isCustomGuessGameWithOdds(prediction)) return <OddsGuessGameCard {...props} />;

  return (
    <ContestCard
      style={styles.card}
      mainStyle={styles.main}
      secondaryStyle={styles.strip}
      secondaryContent={renderStrip(guessGame)}
      onPress={() => onPress?.(guessGame)}
    >
      <TimeStrip prediction={prediction} isWide={isCountingDown} />
      <View style={styles.middle}>
        <View style={styles.subject}>
          {prediction?.category === GuessGameCategory.Combi ? (
            <>
              <Image source={icons.guessGame.icon} resizeMode="contain" style={styles.combi} />
              <Text numberOfLines={2} style={styles.title}>
                {prediction.title}
              </Text>
            </>
          ) : (
            <PredictionMatchUp
              hideCustomPhoto
              prediction={prediction}
              logoHeight={LOGO_HEIGHT}
              vsStyle={styles.vs}
            />
          )}
        </View>
        {renderPrize({
          prizePool: prediction?.currentTotalPrizePool,
          rewardType: prediction?.rewardType?.id,
        })}
      </View>
      {userEntryQuantity > 0 ? (
        <Image source={icons.guessGame['guess-game-banner-joined']} style={styles.joined} />
      ) : null}
    </ContestCard>
  );
});

function renderStrip({ prediction, userEntryQuantity }: GuessGameDto) {
  const { curParticipant, entryFee = 0, entryFeeTypesSet } = prediction ?? {};
  return (
    <>
      <ParticipantsLabel
        curParticipant={curParticipant}
        textStyle={!curParticipant && styles.nobody}
      />
      <EntryFeeLabel entryFee={entryFee} entryFeeType={entryFeeTypesSet?.[0]?.id} />
      <View style={styles.end}>
        {userEntryQuantity ? (
          <Text style={styles.entries}>
            已参赛<Text style={styles.count}>{userEntryQuantity}</Text>注
          </Text>
        ) : null}
        <Arrow color={colors.dark.quiet} />
      </View>
    </>
  );
}

/** The card's height follows the width scale, so on tall phones the logo must too. */
const LOGO_HEIGHT = Math.min(hs(onPhone(90, 100)), ws(104));

const styles = StyleSheet.create({
  card: { height: ws(284) },
  main: { borderBottomWidth: 0 },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: ws(40) },
  subject: { flex: 1, alignItems: 'flex-start', gap: space.xs, marginRight: space.s },
  combi: { width: ws(155), height: ws(40) },
  title: { ...text.body, ...fonts.medium, maxWidth: ws(440), color: colors.light.text },
  vs: { marginHorizontal: ws(38), marginTop: ws(32), fontSize: 16, color: colors.light.quiet },
  joined: { position: 'absolute', top: 0, right: 0, width: ws(90), height: ws(90) },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    height: ws(60),
    marginHorizontal: ws(24),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
  nobody: { color: colors.dark.quiet },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  entries: { ...text.small, color: colors.light.quiet },
  count: { color: colors.action },
});
