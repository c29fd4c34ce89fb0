import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { IsSmallPhone, UserPermissions } from '@/foundation/constants';
import { isContestFull, isRestrictedNewbieContest } from '@/foundation/contestRules';
import { UserInfoUtils } from '@/foundation/helpers';
import type { ContestDto } from '@/foundation/records';
import { type RootState, selectUserInfo } from '@/service/selectors';
import { showPasswordPrompt } from '@/service/state/popupUI';
import type { BaseScreenProps, Jump, RouteParams } from '@/shell/navigation/routes';
import { type Later, useTimeout } from '@/ui/kit/hooks/useTimeout';
import { useToast } from '@/ui/kit/hooks/useToast';

type ShowPrompt = (...request: Parameters<typeof showPasswordPrompt>) => void;

type Press = {
  contest: ContestDto;
  contestJumpParams: RouteParams['Lobby.ContestInfo'];
  jump: Jump;
  toggleErrorInfo: BaseScreenProps['toggleErrorInfo'];
  showPasswordPrompt: ShowPrompt;
  /** The screen's timeout, which is cancelled on unmount so that nothing opens afterwards. */
  later: Later;
  userIsAdmin?: boolean;
  /** Undefined for a guest. */
  userNewbieBasketball?: boolean | null;
  userNewbieSoccer?: boolean | null;
  userNewbieESports?: boolean | null;
};

const outgrown = `你已经不是新手啦，${IsSmallPhone ? '\n' : ''}给萌新一个机会吧！`;
/** The duration of the prompt's closing animation on iOS. */
const PROMPT_CLOSES_MS = 600;

/** Prompts for a locked contest's password, and calls `onAccepted` once the server accepts it. */
export function askForCode(
  { id }: ContestDto,
  showPrompt: ShowPrompt,
  later: Later,
  onAccepted: (code: string) => void,
) {
  const onSuccess = (code: string) => {
    showPrompt({ visible: false });
    later(() => onAccepted(code), PROMPT_CLOSES_MS, false);
  };
  showPrompt({ visible: true, contestId: id, onSuccess });
}

/** Opens a contest that was pressed in a list, or shows a toast with the reason why it can't. */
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

  askForCode(contest, showPasswordPrompt, press.later, contestPassword =>
    jump('Lobby.ContestInfo', { ...contestJumpParams, contestPassword }),
  );
}

/** Binds `gotoContestItem` to a screen. The callback is stable and reads the user at press time. */
export function useOpenContest(jump: Jump) {
  const toast = useToast();
  const later = useTimeout();
  const { getState, dispatch } = useStore<RootState>();
  return useCallback(
    (contest: ContestDto, contestJumpParams: Press['contestJumpParams']) => {
      const user = selectUserInfo(getState());
      gotoContestItem({
        contest,
        contestJumpParams,
        jump,
        later,
        toggleErrorInfo: ({ text }) => toast(String(text)),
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
    [getState, dispatch, jump, toast, later],
  );
}
