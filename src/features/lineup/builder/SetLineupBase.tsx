import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PlayerPool } from '@/foundation/records';
import { ask } from '@/platform/ask';
import type { Navigator } from '@/platform/navigation/types';
import { setPlayerSelector } from '@/service/state/lineup';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import {
  handleAndroidBack,
  handleScreenDidAppear,
  useNavigatorEvent,
} from '@/shell/navigation/navigatorEvents';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { colors } from '@/ui/kit/theme';
import { LineupSelector, type Submission } from './LineupSelector';
import { fitsContest, getEmptyLineup, isOpen } from './slots';
import type { LineupSelectorContext } from './types';
import { useOwnedLineup } from './useOwnedLineup';

/** The host's part of the id of the rules dialog. */
export const RULES_SUB_TYPE = 'setLineup';

type Props = BaseScreenProps & {
  title?: string;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  context: Omit<LineupSelectorContext, 'players'>;
  /** Asks for the players and calls one of the two. */
  fetchPlayers: (onSuccess: (pool: PlayerPool) => void, onFailure: () => void) => void;
  submitLineup: (submission: Submission) => void;
  /** Whether something but the request itself must be waited for. */
  submitInProgress?: boolean;
  /** The dialog that the help button opens. */
  renderRules: () => ReactNode;
};

/**
 * A screen on which a lineup is built. Each screen says where the players come from, what is entered
 * and which rules hold; everything else is the same.
 */
export function SetLineupBase(props: Props) {
  const { navigator, context, toggleModal } = props;
  const { lineupTemplate, contestInfo } = context;
  const dispatch = useDispatch();
  // Held here: a screen in another tab may ask for another contest's players meanwhile.
  const [players, setPlayers] = useState<PlayerPool>();
  const [hasFailed, setHasFailed] = useState(false);
  const { lineup, setLineup } = useOwnedLineup({
    navigator,
    getSource: () => getEmptyLineup(lineupTemplate?.lineupPositions),
    fits: players && (slots => fitsContest(slots, lineupTemplate, players.players)),
  });

  const offerPlayers = (playersByPosition: PlayerPool) => {
    const { teamMap, gamesMap } = contestInfo;
    dispatch(setPlayerSelector({ teamMap, gamesMap, playersByPosition }));
  };
  const fetchPlayers = () => {
    setHasFailed(false);
    const take = (pool: PlayerPool) => {
      offerPlayers(pool);
      setPlayers(pool);
    };
    props.fetchPlayers(take, () => setHasFailed(true));
  };
  const goBack = async (from: Navigator) => {
    if (!lineup.every(isOpen)) {
      const buttons = [{ text: '确定返回', style: 'destructive' as const }, { text: '留在本页' }];
      if ((await ask('返回将清空已选球员，是否确认返回？', undefined, buttons)) !== 0) return;
    }
    from.pop();
  };
  useNavigatorEvent(
    navigator,
    event =>
      handleAndroidBack(event, () => goBack(navigator)) ||
      handleScreenDidAppear(event, () => {
        if (players) offerPlayers(players);
        else if (!hasFailed) fetchPlayers();
      }),
  );

  return (
    <View style={styles.page}>
      <NavBar
        navigator={navigator}
        title={props.title}
        backConfirm={goBack}
        renderRightButton={() => (
          <NavRightButton
            Type={DialogType.ContestRule}
            onPress={() => toggleModal(fullDialogId(DialogType.ContestRule, RULES_SUB_TYPE))}
          />
        )}
      />
      {hasFailed ? (
        <RetryView ground="light" onRetry={fetchPlayers} />
      ) : (
        <LineupSelector
          {...props}
          context={{ ...context, players }}
          myLineup={lineup}
          syncMyLineup={setLineup}
          onSubmit={props.submitLineup}
        />
      )}
      {props.renderRules()}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.light.card } });
