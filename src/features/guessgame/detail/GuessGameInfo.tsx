import { StyleSheet, View } from 'react-native';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import { getGuessGameDetail } from '@/service/endpoints/guessGames';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { CombiGuessGame } from '../combi/CombiGuessGame';
import { useCombiSession } from '../combi/session';
import { useCombiEntry } from '../combi/useCombiEntry';
import { GuessGameNavBar } from './GuessGameNavBar';
import { SingleGuessGame } from './SingleGuessGame';

/** The detail screen of a guess game, where the user enters or raises. */
export function GuessGameInfo(props: ScreenProps<'Lobby.GuessGameInfo'>) {
  const { predictionId, navigator, jump } = props;
  const detail = useRequest(getGuessGameDetail, { id: predictionId });
  const { data: guessGame, status, reload } = detail;
  const prediction = guessGame?.prediction;
  const combiSession = useCombiSession(predictionId);
  // The payment lives here, because the picker unmounts when the session ends or a reload fails.
  const combiEntry = useCombiEntry(predictionId, prediction, (entered, entryQuantity) =>
    jump('Lobby.CombiEnterSuccess', {
      title: props.title ?? entered.title,
      entryQuantity,
      prediction: entered,
    }),
  );
  if (prediction?.category === GuessGameCategory.Combi) {
    return <CombiGuessGame {...props} {...{ detail, combiSession, combiEntry }} />;
  }
  const share = prediction && { predictionId, title: props.title ?? prediction.title };

  return (
    <View style={styles.page}>
      <GuessGameNavBar navigator={navigator} title="竞猜" share={share} />
      <Loadable
        ground="light"
        status={status}
        hasData={!!prediction}
        onRetry={reload}
        empty="暂无竞猜"
      >
        {guessGame ? (
          <SingleGuessGame
            guessGame={guessGame}
            isReloading={status === 'refreshing'}
            jump={jump}
          />
        ) : null}
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
