import { StyleSheet, View } from 'react-native';
import { GuessGameCategory } from '@/foundation/codes/account';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { CombiGuessGame } from '../combi/CombiGuessGame';
import { GuessGameNavBar } from './GuessGameNavBar';
import { SingleGuessGame } from './SingleGuessGame';
import { useGuessGameDetail } from './useGuessGameDetail';

/** The detail screen of a guess game, where the user enters or raises. */
export function GuessGameInfo(props: ScreenProps<'Lobby.GuessGameInfo'>) {
  const { predictionId, navigator, jump } = props;
  const detail = useGuessGameDetail(predictionId);
  const { guessGameDetail, status, reload, fetchGuessGameDetail } = detail;
  const prediction = guessGameDetail?.prediction;
  if (prediction?.category === GuessGameCategory.Combi) {
    return <CombiGuessGame {...props} detail={detail} />;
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
        {guessGameDetail ? (
          <SingleGuessGame
            guessGame={guessGameDetail}
            jump={jump}
            onChanged={fetchGuessGameDetail}
          />
        ) : null}
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
