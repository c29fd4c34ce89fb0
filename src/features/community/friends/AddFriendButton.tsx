import { useAddFriend } from '@/features/account';
import type { sourceType } from '@/foundation/codes/community';
import { PillButton } from './PillButton';

export function AddFriendButton({ userId, source }: { userId: number; source: sourceType }) {
  const { add, isBusy } = useAddFriend(userId, source);
  return <PillButton title="加为好友" disabled={isBusy} onPress={add} />;
}
