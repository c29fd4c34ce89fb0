import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CustomizeType } from '@/foundation/codes/contests';
import { getTotalAvailableTimes } from '@/foundation/contestRules';
import type { ContestDto } from '@/foundation/records';
import { selectCelebScoringRules, selectUserId } from '@/service/selectors';
import { showPasswordPrompt, showShareWebAppLink } from '@/service/state/popupUI';
import { fullDialogId } from '@/shell/modals/modalTypes';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import type { RouteParams, ScreenProps } from '@/shell/navigation/routes';
import { toContestShare } from '@/shell/sharing/contestShare';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { TOUCH_TARGET } from '@/ui/kit/theme';
import { ModalContestRule } from '../contestRule/ModalContestRule';
import { askForCode } from '../entryChecks';
import { ContestInfoBody } from './ContestInfoBody';
import { toInfoContext } from './context';
import { useContestDetail } from './useContestDetail';

const modalType = 'contestInfo';
const NO_CONTEST: ContestDto = {};

/** The detail screen of a contest, from which the user enters it. */
export function ContestInfo(props: ScreenProps<'Lobby.ContestInfo'>) {
  const { id, title, jump, navigator, toggleModal } = props;
  const dispatch = useDispatch();
  const later = useTimeout();
  const userId = useSelector(selectUserId);
  const { ownerRewardPercentage } = useSelector(selectCelebScoringRules) as {
    ownerRewardPercentage?: number;
  };
  const { contest = NO_CONTEST, hasFailed, load } = useContestDetail(id);
  const sportsId = props.sportsId ?? contest.sportsId;
  const context = useMemo(
    () => toInfoContext(contest, ownerRewardPercentage),
    [contest, ownerRewardPercentage],
  );

  const [contestPassword, setContestPassword] = useState(props.contestPassword);
  /** Lists prompt for a locked contest's password. After a deep link, this screen has to. */
  const enter =
    (open: (entry: RouteParams['Lobby.SetLineup']) => void) =>
    (joinedTimes?: number, totalAvailableTimes?: number) => {
      const { participants: _, ...rest } = contest;
      const openWithCode = (code?: string) => {
        setContestPassword(code);
        open({ contest: rest, title, joinedTimes, totalAvailableTimes, contestPassword: code });
      };
      // Friends are invited to a private room by name, and have no code.
      const isPrivate = contest.customizeType?.id === CustomizeType.CustomPrivate;
      if (contestPassword || !contest.hasInviteCode || isPrivate) openWithCode(contestPassword);
      else
        askForCode(contest, request => dispatch(showPasswordPrompt(request)), later, openWithCode);
    };
  const share = () => dispatch(showShareWebAppLink(toContestShare(contest, title)));

  return (
    <ContestInfoBody
      navigator={navigator}
      jump={jump}
      context={context}
      footerContext={
        props.hideFooter
          ? undefined
          : {
              joinedTimes: contest.userEntryCount ?? 0,
              totalAvailableTimes: getTotalAvailableTimes(contest, userId),
              onEnterSetLineupPress: enter(entry => jump('Lobby.SetLineup', entry)),
              onEnterReuseLineupPress: enter(entry =>
                jump('Lobby.ReuseLineup', {
                  gamesGroupingId: contest.gamesGroupingId ?? 0,
                  ...entry,
                }),
              ),
            }
      }
      disableReuseButton={!contest.userLineupCount}
      offersVideos
      sportsId={sportsId}
      userId={userId}
      tbg={props.tbg}
      createRightButton={() => (
        <View style={styles.buttons}>
          <NavRightButton
            Type={NavRightButton.rightBtnType.Share}
            style={styles.button}
            onPress={share}
          />
          <NavRightButton
            Type={ModalContestRule.Type}
            style={styles.button}
            onPress={() => toggleModal(fullDialogId(ModalContestRule.Type, modalType))}
          />
        </View>
      )}
      onRetry={hasFailed ? load : undefined}
    >
      <ModalContestRule contest={contest} subType={modalType} sportsId={sportsId} />
    </ContestInfoBody>
  );
}

const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row', paddingRight: 4 },
  button: {
    // The inherited `flex: 1` would beat a width in Yoga, and `flex: 0` collapses one in CSS.
    flex: 0,
    minWidth: TOUCH_TARGET,
    paddingLeft: 0,
    paddingRight: 0,
    justifyContent: 'center',
  },
});
