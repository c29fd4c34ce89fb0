import { StyleSheet, View } from 'react-native';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import { getUserPredictionDetail } from '@/service/endpoints/guessGames';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { useCombiSession } from '../combi/session';
import { GuessGameNavBar } from '../detail/GuessGameNavBar';
import { MyCombiInfo } from './MyCombiInfo';
import { SingleResult } from './SingleResult';

/** The result of one of the user's entries. The route's `predictionId` is the id of that entry. */
export function MyGuessGameInfo(props: ScreenProps<'MyContests.MyGuessGameInfo'>) {
  const { predictionId: id, navigator, jump } = props;
  const detail = useRequest(
    getUserPredictionDetail,
    { id, expand: 'opponents,user' },
    { reloadOnReturn: true },
  );
  const { data: entry = {} } = detail;
  const { prediction } = entry;
  const combiSession = useCombiSession(prediction?.id);
  const isCombi = prediction?.category === GuessGameCategory.Combi;
  const title = props.title ?? prediction?.title;

  const showRules = () => prediction && jump('Lobby.CombiDetail', { prediction });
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
