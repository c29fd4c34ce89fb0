import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerPool } from '@/foundation/records';
import { ask } from '@/platform/ask';
import type { Navigator } from '@/platform/navigation/types';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import type { Loaded } from '@/shell/screen/useRequest';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { colors } from '@/ui/kit/theme';
import { LineupSelector, type Submission } from './LineupSelector';
import { fitsContest, getEmptyLineup, isOpen } from './slots';
import type { LineupSelectorContext } from './types';
import { useOwnedLineup } from './useOwnedLineup';

/** The suffix of the rules dialog's id on the lineup screens. */
export const RULES_SUB_TYPE = 'setLineup';

type Props = BaseScreenProps & {
  title?: string;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  context: Omit<LineupSelectorContext, 'players'>;
  /** The request for the players to choose from. */
  pool: Loaded<PlayerPool>;
  submitLineup: (submission: Submission) => void;
  submitInProgress: boolean;
  /** Whether the lineup has been sent and the outcome isn't known yet. */
  isPaying: boolean;
  /** The dialog that the help button opens. */
  renderRules: () => ReactNode;
};

/**
 * The shared body of the lineup-building screens. Each screen supplies its player request, its
 * submit handler and its rules dialog.
 */
export function SetLineupBase(props: Props) {
  const { navigator, context, toggleModal } = props;
  const { lineupTemplate } = context;
  const { data: players, status, reload } = props.pool;
  const { lineup, setLineup } = useOwnedLineup({
    navigator,
    getSource: () => getEmptyLineup(lineupTemplate?.lineupPositions),
    fits: players && (slots => fitsContest(slots, lineupTemplate, players.players)),
  });

  const goBack = async (from: Navigator) => {
    // Code can't close an alert on phones, so it would stay open over the success screen.
    if (!props.isPaying && !lineup.every(isOpen)) {
      const buttons = [{ text: '确定返回', style: 'destructive' as const }, { text: '留在本页' }];
      if ((await ask('返回将清空已选球员，是否确认返回？', undefined, buttons)) !== 0) return;
    }
    from.pop();
  };
  useNavigatorEvent(navigator, event => handleAndroidBack(event, () => goBack(navigator)));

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
      {!players && status === 'failure' ? (
        <RetryView ground="light" onRetry={reload} />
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
