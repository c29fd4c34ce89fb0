import { StyleSheet, View } from 'react-native';
import type { GuessGameDto } from '@/foundation/records';
import type { CombiSession } from '@/service/state/guessGame';
import type { ScreenProps } from '@/shell/navigation/routes';
import type { Loaded } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { GuessGameNavBar } from '../detail/GuessGameNavBar';
import { CombiInfo } from './CombiInfo';
import { CombiPickMulti } from './CombiPickMulti';
import type { CombiEntry } from './useCombiEntry';

type Props = ScreenProps<'Lobby.GuessGameInfo'> & {
  detail: Loaded<GuessGameDto>;
  combiSession?: CombiSession;
  combiEntry: CombiEntry;
};

/** The detail screen of a combination: the picker before the first entry, the answers after it. */
export function CombiGuessGame({ detail, combiSession, predictionId, jump, ...props }: Props) {
  const { data: guessGame = {}, status, reload, refreshFirst } = detail;
  const { prediction = {}, userEntryQuantity = 0 } = guessGame;
  const title = props.title ?? prediction.title;

  const renderBody = () => {
    if (!combiSession) return null;
    const shared = { guessGame, combiSession, isReloading: status === 'refreshing' };
    if (userEntryQuantity === 0) return <CombiPickMulti {...shared} entry={props.combiEntry} />;
    return <CombiInfo {...shared} refreshFirst={refreshFirst} title={title} jump={jump} />;
  };
  return (
    <View style={styles.page}>
      <GuessGameNavBar
        navigator={props.navigator}
        title={title}
        share={{ predictionId, title }}
        onHelp={() => jump('Lobby.CombiDetail', { prediction })}
      />
      <Loadable
        ground="light"
        status={status}
        hasData={!!combiSession?.questions?.length}
        onRetry={reload}
        empty="暂无竞猜"
      >
        {renderBody()}
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
