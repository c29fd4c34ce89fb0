import { memo, useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { GuessGameDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import ContestCard from '@/ui/kit/contest/card/ContestCard';
import { EntryFeeLabel } from '@/ui/kit/contest/labels/EntryFeeLabel';
import { ParticipantsLabel } from '@/ui/kit/contest/labels/ParticipantsLabel';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, TOUCH_TARGET, touchSlop } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { showGuessGameSubmitFromGuessGame } from '../entry/launchers';
import { enhanceFromPrediction, questionTextOf, userAnswerOf } from '../rules';
import { OddsCardSelection, type OddsCardSelectionHandle } from './OddsCardSelection';
import { HAS_TALL_ANSWERS } from './oddsTheme';
import { ShareButton } from './ShareButton';
import { TimeStrip } from './TimeStrip';

export type OddsGuessGameCardProps = {
  guessGame?: GuessGameDto;
  /** Set while an entry is under way or has made the list out of date. */
  isLocked?: boolean;
  onSharePress?: () => void;
  onShowOddsRulesPress?: () => void;
};

/** A guess game with odds, which the user enters and raises by tapping an answer. */
export const OddsGuessGameCard = memo(function OddsGuessGameCard(props: OddsGuessGameCardProps) {
  const { guessGame, isLocked, onSharePress } = props;
  const selector = useRef<OddsCardSelectionHandle>(null);
  if (!guessGame) return null;
  const { prediction } = guessGame;
  const { entryFee, entryFeeTypesSet, currentEntries, max } = enhanceFromPrediction(guessGame);

  const enter = (selectedAnswerId?: number) =>
    showGuessGameSubmitFromGuessGame({
      guessGame,
      selectedAnswerId,
      onCancel: () => selector.current?.resetSelected(),
    });
  const strip = (
    <>
      <View style={styles.third} />
      <EntryFeeLabel
        showEntryFeeName
        appendText="起投"
        entryFee={entryFee}
        entryFeeType={entryFeeTypesSet?.[0]?.id}
      />
      <ParticipantsLabel
        curParticipant={prediction?.curParticipant}
        constantImageColor={colors.light.line}
        style={styles.third}
      />
    </>
  );

  return (
    <ContestCard style={styles.card} secondaryStyle={styles.strip} secondaryContent={strip}>
      <TimeStrip prediction={prediction} />
      <View style={styles.body}>
        <Touchable
          accessibilityHint="玩法说明"
          hitSlop={touchSlop(TOUCH_TARGET, PILL_HEIGHT)}
          style={styles.pill}
          onPress={() => props.onShowOddsRulesPress?.()}
        >
          <Text numberOfLines={1} style={styles.question}>
            {questionTextOf(prediction)}
          </Text>
          <Image source={icons.guessGame.question} style={styles.help} />
        </Touchable>
        <OddsCardSelection
          ref={selector}
          horizontal
          prediction={prediction}
          selectedAnswerId={userAnswerOf(guessGame.userPredictions?.[0])}
          currentEntries={currentEntries}
          maxEntries={max}
          containerWidth={ws(604)}
          disabled={isLocked}
          textStyle={currentEntries > 0 && styles.underBadge}
          onPressAnswerHandler={enter}
        />
      </View>
      {currentEntries > 0 ? (
        <Image source={icons.guessGame['guess-game-banner-top-joined']} style={styles.joined} />
      ) : null}
      {onSharePress ? (
        <ShareButton imageStyle={styles.share} onPressHandler={onSharePress} />
      ) : null}
    </ContestCard>
  );
});

const PILL_HEIGHT = ws(44);

const styles = StyleSheet.create({
  card: { height: ws(HAS_TALL_ANSWERS ? 462 : 456) },
  body: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    maxWidth: ws(560),
    height: PILL_HEIGHT,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: colors.light.ground,
  },
  question: { ...fonts.medium, flexShrink: 1, fontSize: onPhone(11, 12), color: colors.light.text },
  help: { width: 13, height: 13 },
  underBadge: { marginTop: ws(16) },
  joined: { position: 'absolute', top: 0, alignSelf: 'center', width: 68, height: 17 },
  share: { tintColor: colors.unchecked },
  strip: { flexDirection: 'row', alignItems: 'center', height: ws(60) },
  third: { flex: 1 },
});
