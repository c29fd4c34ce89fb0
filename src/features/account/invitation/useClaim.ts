import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { gainInviteePoints } from '@/service/endpoints/account';
import { getShareInfo, getUserInfo } from '@/service/endpoints/user';
import { invalidateFetchResult } from '@/service/httpAction';
import { type RootState, selectResult } from '@/service/selectors';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { useRequest } from '@/shell/screen/useRequest';
import { useToast } from '@/ui/kit/hooks/useToast';

const selectShareInfo = selectResult('getShareInfo');

const FAILED = '点券领取失败';

const doneText = ({ shareRegRewardPoint: tickets }: { shareRegRewardPoint?: number }) =>
  tickets ? `领取成功: 获得${tickets}券` : '领取成功';

/** Claims the reward for a friend's invite code, which a user can do once. */
export function useClaim() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const toast = useToast();
  const shareInfo = useRequest(getShareInfo, {}, { keepResult: true });
  const inviter = shareInfo.data?.inviter;
  const [hasClaimed, setHasClaimed] = useState(false);

  const refetch = () => {
    dispatch(invalidateFetchResult([getShareInfo, getUserInfo]));
    shareInfo.refresh();
    dispatch(getUserInfo({ disableLoadingMask: true }));
  };
  const { send, isBusy } = usePaidRequest(gainInviteePoints, {
    doneText,
    refusedText: () => FAILED,
    snapshot: read => read(getShareInfo, {}),
    // A repeated claim is harmless, so a network error ends the check instead of retrying it.
    onLost: async (read, _fields, before) => {
      const now = await read(getShareInfo, {}).catch(() => undefined);
      return now?.inviter && !before?.inviter ? {} : undefined;
    },
    onPaid: refetch,
    onDone: reply => {
      Keyboard.dismiss();
      setHasClaimed(true);
      toast(doneText(reply));
    },
    onRefused: () => {
      if (!selectShareInfo(store.getState()).payload?.inviter) return toast(FAILED);
      // The snapshot has found an earlier claim whose response was lost.
      toast('已接受邀请');
      refetch();
    },
  });

  const claim = (inviteCode: string) => send({ inviteCode });
  return { claim, isBusy, inviter, isClaimed: hasClaimed || inviter !== undefined };
}
