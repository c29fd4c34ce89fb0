import { StyleSheet, View } from 'react-native';
import { GuessGameCategory } from '@/foundation/codes/account';
import { getUserPredictionDetail } from '@/service/endpoints/guessGames';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useReappearance } from '@/shell/screen/useReappearance';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { GuessGameNavBar } from '../detail/GuessGameNavBar';
import { useCombiSession } from '../detail/useGuessGameDetail';
import { MyCombiInfo } from './MyCombiInfo';
import { SingleResult } from './SingleResult';

/** The result of one of the user's entries. The route's `predictionId` is the id of that entry. */
export function MyGuessGameInfo(props: ScreenProps<'MyContests.MyGuessGameInfo'>) {
  const { predictionId: id, navigator, jump } = props;
  const detail = useRequest(getUserPredictionDetail, { id, expand: 'opponents,user' });
  const { data: entry = {} } = detail;
  const { prediction } = entry;
  const combiSession = useCombiSession(prediction);
  const isCombi = prediction?.category === GuessGameCategory.Combi;
  const title = props.title ?? prediction?.title;
  // A deep link may have opened another combination on top and replaced the session.
  useReappearance(() => {
    if (isCombi && !combiSession) detail.refresh();
  });

  const showRules = () => jump('Lobby.CombiDetail', { predictionId: prediction?.id ?? 0 });
  return (
    <View style={styles.page}>
      <GuessGameNavBar
        navigator={navigator}
        title={title}
        onHelp={isCombi ? showRules : undefined}
      />
      <Loadable
        ground="light"
        status={detail.status}
        hasData={!!prediction}
        onRetry={detail.reload}
        empty="暂无竞猜"
      >
        {isCombi ? (
          <MyCombiInfo entry={entry} combiSession={combiSession} title={title} jump={jump} />
        ) : (
          <SingleResult entry={entry} jump={jump} />
        )}
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
