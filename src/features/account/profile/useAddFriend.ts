import { relationStatus, type sourceType } from '@/foundation/codes/community';
import { createFriendRequest, getExternalFriends, getFriends } from '@/service/endpoints/community';
import { getUserProfile } from '@/service/endpoints/user';
import { announceChanges, changeOf } from '@/shell/screen/changes';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useToast } from '@/ui/kit/hooks/useToast';

/** The responses that tell whether this user is a friend. */
export const changedByFriendship = (userId: number) => [
  changeOf(getUserProfile, { userId }),
  changeOf(getFriends),
  changeOf(getExternalFriends),
];

/** Sends a friend request and toasts the outcome. */
export function useAddFriend(targetUserId: number, source: sourceType) {
  const toast = useToast();
  const update = () => announceChanges(changedByFriendship(targetUserId));
  const { send, isBusy } = useSubmit(createFriendRequest, {
    onWritten: reply => {
      const isAccepted = reply.relationStatus?.id === relationStatus.Added;
      if (isAccepted) update();
      toast(isAccepted ? '添加成功' : '已发送，等待验证');
    },
    onLost: update,
  });
  return { add: () => send({ sourceType: source, targetUserId }), isBusy };
}
