import { useDispatch } from 'react-redux';
import { sourceType } from '@/foundation/codes/account';
import { askToConfirm } from '@/platform/askToConfirm';
import { deleteFriendRelation, getFriends } from '@/service/endpoints/community';
import { requestKeyOf } from '@/shell/screen/screenRequests';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useAddFriend } from './useAddFriend';

/** Adds a user as a friend or removes them. After a change the profile and friend list reload. */
export function useFriendship(userId: number, refreshProfile: () => void) {
  const dispatch = useDispatch();
  const isMounted = useIsMounted();

  const refreshUserProfileAndFriends = () => {
    if (isMounted()) refreshProfile();
    dispatch(getFriends({ refreshing: true, requestKey: requestKeyOf(getFriends, {}, true) }));
  };
  const { add, isBusy } = useAddFriend(userId, sourceType.Zembrix, refreshUserProfileAndFriends);
  const removal = useSubmit(deleteFriendRelation, {
    doneText: '已删除',
    onWritten: refreshUserProfileAndFriends,
  });

  const remove = async () => {
    const isConfirmed = await askToConfirm('确认删除该好友？', { isDestructive: true });
    if (isConfirmed) removal.send({ relationUserId: userId });
  };
  return { add, remove, isBusy };
}
