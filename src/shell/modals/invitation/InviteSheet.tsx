import { useDispatch, useSelector } from 'react-redux';
import type { ActivityDto } from '@/foundation/records';
import { getShareRewardsText } from '@/foundation/shareTexts';
import { shareAppInvite } from '@/service/sagaActions';
import { selectUserInfo } from '@/service/selectors';
import { ModalSharing } from '../../sharing/ModalSharing';
import { type ShareTarget, socialHandlers } from '../../sharing/shareTargets';

type Props = { subType: string; activity?: ActivityDto };

/** The share sheet that sends the user's invite link. A user without an invite code has none. */
export function InviteSheet({ subType, activity }: Props) {
  const dispatch = useDispatch();
  const { inviteCode } = useSelector(selectUserInfo);
  if (!inviteCode) return null;
  const activityName = getShareRewardsText(activity?.activityRewards);
  const share = (target: ShareTarget) =>
    dispatch(shareAppInvite({ ...target, inviteCode, activityName, disableErrorInfo: true }));
  return <ModalSharing modalTitle="邀请好友" subType={subType} {...socialHandlers(share)} />;
}
