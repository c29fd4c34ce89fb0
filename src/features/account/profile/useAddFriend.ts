import { relationStatus, type sourceType } from '@/foundation/codes/account';
import { createFriendRequest } from '@/service/endpoints/community';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useToast } from '@/ui/kit/hooks/useToast';

/** Sends a friend request and toasts the outcome. `onAdded` runs if it is accepted at once. */
export function useAddFriend(targetUserId: number, source: sourceType, onAdded?: () => void) {
  const toast = useToast();
  const { send, isBusy } = useSubmit(createFriendRequest, {
    onWritten: reply => {
      const isAccepted = reply.relationStatus?.id === relationStatus.Added;
      if (isAccepted) onAdded?.();
      toast(isAccepted ? '添加成功' : '已发送，等待验证');
    },
  });
  return { add: () => send({ sourceType: source, targetUserId }), isBusy };
}
