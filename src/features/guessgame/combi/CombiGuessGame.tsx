import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { GuessGameNavBar } from '../detail/GuessGameNavBar';
import type { useGuessGameDetail } from '../detail/useGuessGameDetail';
import { CombiInfo } from './CombiInfo';
import { CombiPickMulti } from './CombiPickMulti';
import { useCombiEntry } from './useCombiEntry';

type Props = ScreenProps<'Lobby.GuessGameInfo'> & { detail: ReturnType<typeof useGuessGameDetail> };

/** The detail screen of a combination: the picker before the first entry, the answers after it. */
export function CombiGuessGame({ detail, predictionId, navigator, jump, ...props }: Props) {
  const { guessGameDetail: guessGame = {}, combiSession, fetchGuessGameDetail: refresh } = detail;
  const { prediction = {}, userEntryQuantity = 0 } = guessGame;
  const title = props.title ?? prediction.title;
  // This state lives here because a lost response reloads the detail, which unmounts the picker.
  const entry = useCombiEntry({
    prediction,
    onEntered: entryQuantity =>
      jump('Lobby.CombiEnterSuccess', { title, entryQuantity, prediction }),
    onStale: refresh,
  });

  const renderBody = () => {
    if (!combiSession) return null;
    const shared = { guessGame, combiSession };
    if (userEntryQuantity === 0) return <CombiPickMulti {...shared} entry={entry} />;
    return <CombiInfo {...shared} title={title} jump={jump} onChanged={refresh} />;
  };
  return (
    <View style={styles.page}>
      <GuessGameNavBar
        navigator={navigator}
        title={title}
        share={{ predictionId, title }}
        onHelp={() => jump('Lobby.CombiDetail', { prediction })}
      />
      <Loadable
        ground="light"
        status={detail.status}
        hasData={!!combiSession?.questions?.length}
        onRetry={detail.reload}
        empty="暂无竞猜"
      >
        {renderBody()}
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
