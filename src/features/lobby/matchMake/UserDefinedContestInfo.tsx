import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ContestStatus, ContestType } from '@/foundation/codes/contests';
import { gamesOf } from '@/foundation/gameMaps';
import type { UserDefinedContestDto, UserSummaryDto } from '@/foundation/records';
import { getUserDefinedContestDetail } from '@/service/endpoints/userContests';
import { selectUserInfo } from '@/service/selectors';
import { fullDialogId } from '@/shell/modals/modalTypes';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { ContestInfoBody } from '../contestInfo/ContestInfoBody';
import type { ContestInfoContext } from '../contestInfo/context';
import { ModalContestRule } from '../contestRule/ModalContestRule';

const modalType = 'userDefinedContestInfo';
const expand = 'contest_game,contest_template';

function toContext(match: UserDefinedContestDto = {}, user: UserSummaryDto): ContestInfoContext {
  const { amount, rewardType } = match.contestTemplate ?? {};
  return {
    status: ContestStatus.Upcoming,
    contestType: ContestType.HeadToHead,
    startTime: match.startTime,
    entryFee: match.entryFee,
    curParticipant: 1,
    maxParticipant: 2,
    totalPrize: amount,
    rewardTypeId: rewardType?.id,
    rewardTypeName: rewardType?.name,
    opponentsList: [{ id: match.id, user }],
    prizePayouts: [{ rank: 1, amount }],
    gamesMap: match.gamesMap,
    games: gamesOf(match),
  };
}

/** The detail screen of a head-to-head match that is still waiting for an opponent. */
export function UserDefinedContestInfo(props: ScreenProps<'Lobby.UserDefinedContestInfo'>) {
  const { id, joinedTimes, totalAvailableTimes, contestPassword, jump, toggleModal } = props;
  const { id: userId, nick, avatarUrl } = useSelector(selectUserInfo);
  const { data: match, status, reload } = useRequest(getUserDefinedContestDetail, { id, expand });
  const sportsId = props.sportsId ?? match?.sportsId;
  const context = useMemo(
    () => toContext(match, { id: userId, nick, avatarUrl }),
    [match, userId, nick, avatarUrl],
  );
  const entries = { joinedTimes, totalAvailableTimes };
  const setLineup = () => {
    const contest = { ...match, isUserDefinedContest: true };
    jump('Lobby.SetLineup', { contest, title: '', ...entries, contestPassword });
  };

  return (
    <ContestInfoBody
      navigator={props.navigator}
      jump={jump}
      context={context}
      footerContext={{ ...entries, onEnterSetLineupPress: setLineup }}
      disableReuseButton
      sportsId={sportsId}
      userId={userId}
      tbg={props.tbg}
      createRightButton={() => (
        <NavRightButton
          Type={ModalContestRule.Type}
          onPress={() => toggleModal(fullDialogId(ModalContestRule.Type, modalType))}
        />
      )}
      onRetry={!match && status === 'failure' ? reload : undefined}
    >
      <ModalContestRule contest={match} subType={modalType} sportsId={sportsId} />
    </ContestInfoBody>
  );
}
