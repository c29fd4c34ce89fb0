import { StyleSheet, Text, View } from 'react-native';
import { GuessGameRewardStatus, width } from '@/foundation/constants';
import { isCustomGuessGameWithOdds } from '@/foundation/helpers';
import type { UserPredictionDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { colors, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { CONTAINER_PADDING_LEFT, GuessGameContainer } from '../cards/GuessGameContainer';
import { OddsCardSelection } from '../cards/OddsCardSelection';
import { PredictionJoinedTimes } from '../cards/PredictionJoinedTimes';
import { firstQuestionOf, questionTextOf, userAnswerOf } from '../rules';
import { CardMatchUp } from './CardMatchUp';
import { cardStyles } from './cardStyles';
import { OutcomeBox } from './OutcomeBox';

const TICKET_LEDGER = 0;
const OUTCOME_WIDTH = ws(270);
const ODDS_WIDTH = width - OUTCOME_WIDTH - CONTAINER_PADDING_LEFT - ws(16 + 8);

/** An entry in a guess game that has started, with its outcome. */
export function CompletedCard({ entry, jump }: { entry: UserPredictionDto; jump: Jump }) {
  const { id = 0, prediction } = entry;
  const hasOdds = isCustomGuessGameWithOdds(prediction);
  const isCancelled = entry.rewardStatus?.id === GuessGameRewardStatus.Canceled;
  const open = () => {
    if (isCancelled) jump('Setting.AccountRecord', { initialPage: TICKET_LEDGER });
    else jump('MyContests.MyGuessGameInfo', { predictionId: id, title: prediction?.title });
  };

  const entries = <PredictionJoinedTimes disabled joinedTimes={entry.entryQuantity} />;
  const renderOdds = () => (
    <>
      <Text numberOfLines={1} style={cardStyles.question}>
        {questionTextOf(prediction)}
      </Text>
      <View style={styles.oddsRow}>
        <OddsCardSelection
          disabled
          useDarkTheme
          isStarted
          prediction={prediction}
          selectedAnswerId={userAnswerOf(entry)}
          correctAnswerId={firstQuestionOf(prediction)?.resultAnswerId}
          currentEntries={entry.numberOfEntries}
          maxEntries={prediction?.userMaxTotalEntryQuantity}
          containerWidth={ODDS_WIDTH - space.l}
          buttonOutlineWidth={0}
          style={styles.selection}
          answersContainerStyle={styles.answers}
          buttonStyle={styles.answer}
        />
        <View style={styles.oddsOutcome}>
          <OutcomeBox entry={entry} />
          {entries}
        </View>
      </View>
    </>
  );
  const renderMatchUp = () => (
    <View style={cardStyles.row}>
      <CardMatchUp prediction={prediction} />
      <View style={styles.outcome}>
        {entries}
        <OutcomeBox entry={entry} />
      </View>
    </View>
  );
  return (
    <GuessGameContainer
      item={entry}
      style={hasOdds && styles.odds}
      renderContent={hasOdds ? renderOdds : renderMatchUp}
      onCardPressHandler={isCancelled || !hasOdds ? open : undefined}
    />
  );
}

const styles = StyleSheet.create({
  outcome: {
    width: OUTCOME_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  odds: { height: ws(440) },
  oddsRow: { flexDirection: 'row', justifyContent: 'space-between' },
  selection: { width: ODDS_WIDTH },
  answers: { borderRadius: radius.m, backgroundColor: colors.dark.card },
  answer: { height: ws(104) },
  oddsOutcome: { alignItems: 'center', justifyContent: 'space-around' },
});
