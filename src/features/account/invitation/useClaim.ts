import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { gainInviteePoints } from '@/service/endpoints/account';
import { getShareInfo } from '@/service/endpoints/user';
import { type RootState, selectResult } from '@/service/selectors';
import { changeOf } from '@/shell/screen/changes';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { useRequest } from '@/shell/screen/useRequest';
import { useToast } from '@/ui/kit/hooks/useToast';

const selectShareInfo = selectResult('getShareInfo');

const FAILED = '点券领取失败';

const doneText = ({ shareRegRewardPoint: tickets }: { shareRegRewardPoint?: number }) =>
  tickets ? `领取成功: 获得${tickets}券` : '领取成功';

/** Claims the reward for a friend's invite code, which a user can do once. */
export function useClaim() {
  const store = useStore<RootState>();
  const toast = useToast();
  const inviter = useRequest(getShareInfo, {}, { keepResult: true }).data?.inviter;
  const [hasClaimed, setHasClaimed] = useState(false);

  const { send, isBusy } = usePaidRequest(gainInviteePoints, {
    doneText,
    refusedText: () => FAILED,
    snapshot: read => read(getShareInfo, {}),
    // A repeated claim is harmless, so a network error ends the check instead of retrying it.
    onLost: async (read, _fields, before) => {
      const now = await read(getShareInfo, {}).catch(() => undefined);
      return now?.inviter && !before?.inviter ? {} : undefined;
    },
    changes: [changeOf(getShareInfo)],
    onDone: reply => {
      Keyboard.dismiss();
      setHasClaimed(true);
      toast(doneText(reply));
    },
    onRefused: () => {
      if (!selectShareInfo(store.getState()).payload?.inviter) return toast(FAILED);
      // The snapshot has found an earlier claim whose response was lost.
      toast('已接受邀请');
    },
  });

  const claim = (inviteCode: string) => send({ inviteCode });
  return { claim, isBusy, inviter, isClaimed: hasClaimed || inviter !== undefined };
}
