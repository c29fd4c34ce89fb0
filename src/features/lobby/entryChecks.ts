import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { IsSmallPhone, UserPermissions } from '@/foundation/constants';
import { isContestFull, isRestrictedNewbieContest } from '@/foundation/contestRules';
import { UserInfoUtils } from '@/foundation/helpers';
import type { ContestDto } from '@/foundation/records';
import { type RootState, selectUserInfo } from '@/service/selectors';
import { showPasswordPrompt } from '@/service/state/popupUI';
import { navSetTimeout } from '@/shell/navigation/navDelays';
import type { BaseScreenProps, Jump, RouteParams } from '@/shell/navigation/routes';

type ShowPrompt = (...request: Parameters<typeof showPasswordPrompt>) => void;

type Press = {
  contest: ContestDto;
  contestJumpParams: RouteParams['Lobby.ContestInfo'];
  jump: Jump;
  toggleErrorInfo: BaseScreenProps['toggleErrorInfo'];
  showPasswordPrompt: ShowPrompt;
  userIsAdmin?: boolean;
  /** Absent when nobody is signed in. */
  userNewbieBasketball?: boolean | null;
  userNewbieSoccer?: boolean | null;
  userNewbieESports?: boolean | null;
};

const outgrown = `你已经不是新手啦，${IsSmallPhone ? '\n' : ''}给萌新一个机会吧！`;
/** How long the prompt takes to slide away on iOS. */
const PROMPT_CLOSES_MS = 600;

/** Goes on with the code of a locked contest, once the services have accepted it. */
export function askForCode(
  { id }: ContestDto,
  showPrompt: ShowPrompt,
  goOn: (code: string) => void,
) {
  const onSuccess = (code: string) => {
    showPrompt({ visible: false });
    navSetTimeout(() => goOn(code), PROMPT_CLOSES_MS, false);
  };
  showPrompt({ visible: true, contestId: id, onSuccess });
}

/** Opens a contest that was pressed in a list, or says why it stays closed. */
export function gotoContestItem(press: Press) {
  const { contest, contestJumpParams, jump, showPasswordPrompt, userIsAdmin } = press;
  const refuse = (text: string) => press.toggleErrorInfo({ visible: true, text });

  const isOutgrown = isRestrictedNewbieContest(
    contest.contestType,
    contest.sportsId,
    press.userNewbieBasketball,
    press.userNewbieSoccer,
    press.userNewbieESports,
  );
  if (isOutgrown && !userIsAdmin) return refuse(outgrown);
  if (isContestFull(contest) && !userIsAdmin) return refuse('竞赛已满');
  if (!contest.hasInviteCode) return jump('Lobby.ContestInfo', contestJumpParams);

  askForCode(contest, showPasswordPrompt, contestPassword =>
    jump('Lobby.ContestInfo', { ...contestJumpParams, contestPassword }),
  );
}

/** `gotoContestItem` for a screen, as the user of the moment. It never changes, so cards may keep it. */
export function useContestDoor({
  jump,
  toggleErrorInfo,
}: Pick<BaseScreenProps, 'jump' | 'toggleErrorInfo'>) {
  const { getState, dispatch } = useStore<RootState>();
  return useCallback(
    (contest: ContestDto, contestJumpParams: Press['contestJumpParams']) => {
      const user = selectUserInfo(getState());
      gotoContestItem({
        contest,
        contestJumpParams,
        jump,
        toggleErrorInfo,
        showPasswordPrompt: request => dispatch(showPasswordPrompt(request)),
        userIsAdmin: UserInfoUtils.checkUserInfoPermission(
          user,
          UserPermissions.ContestAdministration,
        ),
        userNewbieBasketball: user.newbieBasketball,
        userNewbieSoccer: user.newbieSoccer,
        userNewbieESports: user.newbieESports,
      });
    },
    [getState, dispatch, jump, toggleErrorInfo],
  );
}
