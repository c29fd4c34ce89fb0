import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ContestListView } from '@/features/lobby';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { getTotalCost } from '@/foundation/lineupRules';
import type { BulkEntryResultDto, ContestDto } from '@/foundation/records';
import { getAvailableContestsByGamesGroup } from '@/service/endpoints/contests';
import { getUserInfo } from '@/service/endpoints/user';
import { createUserContestsBulk } from '@/service/endpoints/userContests';
import { removeFetchResult } from '@/service/httpAction';
import { addContestStartLocalPush } from '@/service/sagaActions';
import { selectIsSending, selectResult, selectUserInfo } from '@/service/selectors';
import { wasRefused } from '@/service/tokens';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { EnhancedContestItem } from '@/ui/kit/contest/card/EnhancedContestItem';
import type { ContestPress } from '@/ui/kit/contest/card/viewModel';
import { hs } from '@/ui/kit/contest/units';
import { useLoadingMask } from '@/ui/kit/hooks/useLoadingMask';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { colors } from '@/ui/kit/theme';
import { BulkResultDialog } from './BulkResultDialog';
import { InsufficientTicketsDialog } from './InsufficientTicketsDialog';
import { MultiEntrySubmitBar } from './MultiEntrySubmitBar';

const RESULT = 'multicontestreuselineup.result';
const INSUFFICIENT_FUNDS = 'multicontestreuselineup.insufficientfunds';
const NONE: readonly ContestDto[] = [];
const NONE_CHOSEN: ReadonlyMap<number, ContestDto> = new Map();

type Props = ScreenProps<'Lobby.MultiContestReuseLineup'>;

/** Enters more contests of a slate with a lineup that has entered one. */
export function MultiContestReuseLineup(props: Props) {
  const { sportsId, gamesGroupingId, lineupId, jump, navigator, toggleModal, toggleErrorInfo } =
    props;
  const dispatch = useDispatch();
  const { id: userId, currentPoint, currentPromotionPoint } = useSelector(selectUserInfo);
  const { status, payload } = useSelector(selectResult('getAvailableContestsByGamesGroup'));
  const isSending = useSelector(selectIsSending('createUserContestsBulk'));
  const contests = payload?.asArray;
  /** In the order in which they were chosen. */
  const [chosen, setChosen] = useState(NONE_CHOSEN);
  const [result, setResult] = useState<BulkEntryResultDto>({});
  const [isAnswerLost, setIsAnswerLost] = useState(false);
  const selectedContests = [...chosen.values()];

  const start = useCallback(() => {
    setChosen(NONE_CHOSEN);
    if (!sportsId || !gamesGroupingId) return;
    dispatch(getUserInfo({ refreshing: true, disableLoadingMask: true, disableErrorInfo: true }));
    // Last, because only the last request for a user goes on after a sign-in.
    dispatch(getAvailableContestsByGamesGroup({ sportsId, gamesGroupingId }));
  }, [dispatch, sportsId, gamesGroupingId]);
  useEffect(start, [start]);
  useEffect(
    () => () =>
      void dispatch(removeFetchResult([getAvailableContestsByGamesGroup, createUserContestsBulk])),
    [dispatch],
  );
  useLoadingMask(isAnswerLost);
  // The entries may have been made: the user chooses anew, by what the contests say then.
  useEffect(() => {
    if (!isAnswerLost || isSending) return;
    setIsAnswerLost(false);
    start();
  }, [isAnswerLost, isSending, start]);
  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, 'go-lobby', () => jump('Lobby')),
  );

  const enter = () => {
    const { couponMissing, ticketsMissing } = getTotalCost(
      selectedContests,
      currentPromotionPoint,
      currentPoint,
    );
    if (couponMissing > 0) {
      toggleErrorInfo({ visible: true, text: `参赛券不足, 缺少${couponMissing}` });
      return;
    }
    if (ticketsMissing > 0) return toggleModal(INSUFFICIENT_FUNDS);
    if (!lineupId) return;
    dispatch(
      createUserContestsBulk({
        contestIds: [...chosen.keys()],
        gamesGroupingId,
        lineupId,
        disableErrorInfo: true,
        onSuccess: {
          callback: ({ res }) => {
            const starts = selectedContests.map(contest => ({
              sportsId: contest.sportsId ?? sportsId ?? 0,
              startTime: contest.startTime,
            }));
            dispatch(addContestStartLocalPush(starts));
            showResult(res);
          },
        },
        onFailure: {
          callback: failure => {
            // Some contests may have refused the entry while others took it.
            if (failure.errors) return showResult(failure as BulkEntryResultDto);
            toggleErrorInfo({ visible: true, text: failure.message || GENERAL_HTTP_ERROR });
            setIsAnswerLost(!wasRefused(failure));
          },
        },
      }),
    );
  };
  const showResult = (answer: BulkEntryResultDto) => {
    setResult(answer);
    toggleModal(RESULT);
  };

  const choose = useStableCallback((contest: ContestDto, isChosen: boolean) => {
    if (isSending || !contest.id) return;
    const next = new Map(chosen);
    if (isChosen) next.set(contest.id, contest);
    else next.delete(contest.id);
    setChosen(next);
  });
  const open = useStableCallback(({ contest, ...pressed }: ContestPress) =>
    jump('Lobby.ContestInfo', {
      ...pressed,
      id: contest.id ?? 0,
      contestType: contest.contestType,
      tbg: ContestUIUtils.getContestInfoBg(sportsId),
      sportsId,
      // The way in is this screen.
      hideFooter: true,
    }),
  );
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
        selectedContests={selectedContests}
        disableJoinButton={isSending || status === 'fetching' || !contests?.length}
        onJoinButtonPressed={enter}
      />
      <BulkResultDialog
        confirmType={RESULT}
        result={result}
        onGoOn={start}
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

MultiContestReuseLineup.confirmDialogCreateResult = RESULT;
MultiContestReuseLineup.insufficientFundsDialog = INSUFFICIENT_FUNDS;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  list: { flex: 1 },
});
