import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import { isCustomGuessGameWithOdds } from '@/foundation/helpers';
import type { UserPredictionDto } from '@/foundation/records';
import { getCurrentUserGuessGames } from '@/service/endpoints/guessGames';
import { selectIsSending } from '@/service/selectors';
import { showShareWebAppLink } from '@/service/state/popupUI';
import type { Jump } from '@/shell/navigation/routes';
import { useChange } from '@/shell/screen/changes';
import { ws } from '@/ui/kit/units';
import { GuessGameContainer } from '../cards/GuessGameContainer';
import { OddsCardSelection } from '../cards/OddsCardSelection';
import { PredictionJoinedTimes } from '../cards/PredictionJoinedTimes';
import { showGuessGameSubmitFromUserPrediction } from '../entry/launchers';
import { isAtEntryLimit, questionTextOf, userAnswerOf } from '../rules';
import { CardMatchUp } from './CardMatchUp';
import { cardStyles } from './cardStyles';

type Props = { entry: UserPredictionDto; jump: Jump };

/** An entry in a guess game that hasn't started: the user can open it, raise and share it. */
export function UpcomingCard({ entry, jump }: Props) {
  const dispatch = useDispatch();
  const { id, prediction, numberOfEntries } = entry;
  const predictionId = entry.predictionId ?? prediction?.id ?? 0;
  const title = prediction?.title;
  const hasOdds = isCustomGuessGameWithOdds(prediction);

  // After a raise the card waits for the list's new record.
  const [outdated, setOutdated] = useState<UserPredictionDto>();
  useChange(getCurrentUserGuessGames, {}, () => setOutdated(entry));
  const isCombi = prediction?.category === GuessGameCategory.Combi;
  const request = isCombi ? 'addGuessGameEntries' : 'createUserGuessGame';
  const isLocked = useSelector(selectIsSending(request)) || outdated === entry;

  const open = () => jump('Lobby.GuessGameInfo', { title, predictionId, userPredictionId: id });
  const raise = () => showGuessGameSubmitFromUserPrediction({ userPrediction: entry, prediction });
  const share = () =>
    dispatch(
      showShareWebAppLink({
        visible: true,
        theme: 'dark',
        modalTitle: '分享竞猜',
        titleOverride: title,
        guessGame: { predictionId },
      }),
    );

  const renderOdds = () => (
    <>
      <Text numberOfLines={1} style={cardStyles.question}>
        {questionTextOf(prediction)}
      </Text>
      <OddsCardSelection
        useDarkTheme
        horizontal
        prediction={prediction}
        containerWidth={ws(604)}
        disabled={isLocked}
        selectedAnswerId={userAnswerOf(entry)}
        currentEntries={numberOfEntries}
        maxEntries={prediction?.userMaxTotalEntryQuantity}
        onPressAnswerHandler={raise}
      />
    </>
  );
  const renderMatchUp = () => (
    <View style={cardStyles.row}>
      <CardMatchUp prediction={prediction} />
      <View style={styles.entries}>
        <PredictionJoinedTimes
          joinedTimes={entry.entryQuantity}
          disabled={isLocked || isAtEntryLimit(numberOfEntries, prediction)}
          style={styles.circle}
          onPressHandler={raise}
        />
      </View>
    </View>
  );
  return (
    <GuessGameContainer
      showParticipant
      item={entry}
      style={hasOdds && styles.odds}
      renderContent={hasOdds ? renderOdds : renderMatchUp}
      onCardPressHandler={hasOdds ? undefined : open}
      onSharePressHandler={share}
    />
  );
}

const styles = StyleSheet.create({
  odds: { height: ws(412) },
  entries: { width: ws(193), alignItems: 'center' },
  circle: { width: ws(100), height: ws(100) },
});
