/*
 * Lets the user pick contests of one slate and enter them all with an existing lineup. The
 * selection lives here as a map by contest id and feeds the rows, the submit bar, the ticket
 * dialog and the request. Pressing the button checks the cost first, then sends the entry through
 * useBulkEntry, whose result is stored and shown in a dialog. Continuing from there unlocks the
 * screen, empties the selection and loads the contests again.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ContestListView } from '@/features/lobby';
import { getShortageText, getTotalCost } from '@/foundation/lineupRules';
import type { BulkEntryResultDto, ContestDto } from '@/foundation/records';
import { getAvailableContestsByGamesGroup } from '@/service/endpoints/contests';
import { getUserInfo } from '@/service/endpoints/user';
import { selectIsSignedIn, selectUserInfo } from '@/service/selectors';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { EnhancedContestItem } from '@/ui/kit/contest/card/EnhancedContestItem';
import type { ContestPress } from '@/ui/kit/contest/card/viewModel';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { colors } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';
import { BulkResultDialog } from './BulkResultDialog';
import { InsufficientTicketsDialog } from './InsufficientTicketsDialog';
import { MultiEntrySubmitBar } from './MultiEntrySubmitBar';
import { useBulkEntry } from './useBulkEntry';

/**
 * The ids tie toggleModal to the dialogs: each dialog receives its own id as confirmType.
 */
const RESULT = 'multicontestreuselineup.result';
const INSUFFICIENT_FUNDS = 'multicontestreuselineup.insufficientfunds';
/**
 * These values stand outside the component so that each render passes the same object. A new one
 * per render would look like a change to hooks and children that compare by reference.
 */
const QUIETLY = { refreshing: true, disableErrorInfo: true };
const NONE: readonly ContestDto[] = [];
const NONE_CHOSEN: ReadonlyMap<number, ContestDto> = new Map();

type Props = ScreenProps<'Lobby.MultiContestReuseLineup'>;

/** The bulk entry screen: enters more contests of a slate with an existing lineup. */
export function MultiContestReuseLineup(props: Props) {
  const { sportsId, gamesGroupingId, lineupId, jump, navigator, toggleModal } = props;
  const toast = useToast();
  const user = useSelector(selectUserInfo);
  const { id: userId, currentPoint, currentPromotionPoint, currentRedeemablePoint } = user;
  // Without a sport or a group there is nothing to ask for, and useRequest gets undefined in place
  // of parameters.
  const slate = sportsId && gamesGroupingId ? { sportsId, gamesGroupingId } : undefined;
  const { data: contests, status, refresh } = useRequest(getAvailableContestsByGamesGroup, slate);
  const isSignedIn = useSelector(selectIsSignedIn);
  useRequest(getUserInfo, isSignedIn ? QUIETLY : undefined, { keepResult: true });
  /** The selected contests by id. */
  const [chosen, setChosen] = useState(NONE_CHOSEN);
  // Starts empty because BulkResultDialog is part of the tree before any entry has been made.
  const [result, setResult] = useState<BulkEntryResultDto>({});
  const isLoading = status === 'fetching' || status === 'refreshing';
  // In a fixed order, so that a lost entry is recognised when the same contests are chosen again.
  const selectedContests = [...chosen.values()].sort((a, b) => Number(a.id) - Number(b.id));
  // The next user doesn't inherit the selection.
  useEffect(() => {
    // Setting the shared empty map again when nothing is chosen keeps the same reference, so React
    // has no state change to apply.
    if (!contests) setChosen(NONE_CHOSEN);
  }, [contests]);

  // Begins a new round, both after a result and when the user retries a failed load. Without the
  // unlock, choose would go on ignoring presses if the last entry had left the screen locked.
  const start = () => {
    unlock();
    setChosen(NONE_CHOSEN);
    refresh();
  };
  const { send, isBusy, isLocked, unlock } = useBulkEntry({
    contests: selectedContests,
    // Receives complete and partial results alike; the dialog tells them apart by their errors.
    onResult: response => {
      setResult(response);
      toggleModal(RESULT);
    },
    // The outcome is open, so the user has to choose again deliberately before another attempt.
    onUnconfirmed: () => setChosen(NONE_CHOSEN),
  });
  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, 'go-lobby', () => jump('Lobby')),
  );

  // The checks run in order, and the first one that fails ends the attempt. A shortage text
  // becomes a toast, missing tickets open the recharge dialog, and without a lineup nothing
  // happens.
  const enter = () => {
    const cost = getTotalCost(
      selectedContests,
      currentPromotionPoint,
      currentPoint,
      currentRedeemablePoint,
    );
    const shortage = getShortageText(cost);
    if (shortage) return toast(shortage);
    if (cost.ticketsMissing > 0) return toggleModal(INSUFFICIENT_FUNDS);
    if (!lineupId) return;
    // The default only satisfies the optional type: choose accepts no contest without an id, so 0
    // isn't sent.
    const contestIds = selectedContests.map(({ id = 0 }) => id);
    // useBulkEntry shows its own messages for failures, hence disableErrorInfo.
    send({ contestIds, gamesGroupingId, lineupId, disableErrorInfo: true });
  };

  const choose = useStableCallback((contest: ContestDto, isChosen: boolean) => {
    // While an entry holds the lock the selection must stay as it was sent, since the hook derives
    // the missed contests from it. A contest without an id can't serve as a key.
    if (isLocked || !contest.id) return;
    // Works on a copy. Changing the map in place would keep its reference, and neither the state
    // nor renderRow would update.
    const next = new Map(chosen);
    if (isChosen) next.set(contest.id, contest);
    else next.delete(contest.id);
    setChosen(next);
  });
  // The fields of the press are spread first, so the values named below win over any of the same
  // name.
  const open = useStableCallback(({ contest, ...pressed }: ContestPress) =>
    jump('Lobby.ContestInfo', {
      ...pressed,
      id: contest.id ?? 0,
      contestType: contest.contestType,
      tbg: ContestUIUtils.getContestInfoBg(sportsId),
      sportsId,
      // Entry happens on this screen, so the detail hides its entry buttons.
      hideFooter: true,
    }),
  );
  // The rows read their check mark from chosen, so it must be a dependency: each change of the
  // selection makes a new renderRow.
  const renderRow = useCallback(
    (contest: ContestDto) => (
      <EnhancedContestItem
        enableSelect
        contest={contest}
        userId={userId}
        isSelected={chosen.has(contest.id ?? 0)}
        onSelect={isChosen => choose(contest, isChosen)}
        onPress={open}
      />
    ),
    [userId, chosen, choose, open],
  );
  // The list counts as complete after a success, and also without a group, where no load could
  // ever finish it. The button stays disabled during an entry, during a load and while there are
  // no contests.
  return (
    <View style={styles.page}>
      <View style={styles.list}>
        <ContestListView
          rowSource={contests ?? NONE}
          renderRow={renderRow}
          page={0}
          sportsId={sportsId}
          isCompleted={status === 'success' || !gamesGroupingId}
          hasFailed={status === 'failure'}
          onRetry={start}
          disableAutoScrollToTop
        />
      </View>
      <MultiEntrySubmitBar
        currentPoint={currentPoint}
        currentPromotionPoint={currentPromotionPoint}
        currentRedeemablePoint={currentRedeemablePoint}
        selectedContests={selectedContests}
        disableJoinButton={isBusy || isLoading || !contests?.length}
        onJoinButtonPressed={enter}
      />
      <BulkResultDialog
        confirmType={RESULT}
        result={result}
        onContinue={start}
        onLeave={() => jump('Lobby')}
      />
      <InsufficientTicketsDialog
        navigator={navigator}
        toggleModal={toggleModal}
        currentPoint={currentPoint}
        currentPromotionPoint={currentPromotionPoint}
        height={hs(450)}
        confirmType={INSUFFICIENT_FUNDS}
        selectedContests={selectedContests}
      />
    </View>
  );
}

// Makes the dialog ids available to code that holds the component.
MultiContestReuseLineup.confirmDialogCreateResult = RESULT;
MultiContestReuseLineup.insufficientFundsDialog = INSUFFICIENT_FUNDS;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  list: { flex: 1 },
});
