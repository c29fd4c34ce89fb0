import { sourceType } from '@/foundation/codes/community';
import { askToConfirm } from '@/platform/askToConfirm';
import { deleteFriendRelation } from '@/service/endpoints/community';
import { useSubmit } from '@/shell/screen/useSubmit';
import { changedByFriendship, useAddFriend } from './useAddFriend';

/** Adds a user as a friend or removes them. */
export function useFriendship(userId: number) {
  const { add, isBusy } = useAddFriend(userId, sourceType.Zembrix);
  const removal = useSubmit(deleteFriendRelation, {
    doneText: '已删除',
    changes: changedByFriendship(userId),
  });

  const remove = async () => {
    const isConfirmed = await askToConfirm('确认删除该好友？', { isDestructive: true });
    if (isConfirmed) removal.send({ relationUserId: userId });
  };
  return { add, remove, isBusy };
}
