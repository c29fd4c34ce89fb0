import { useDispatch, useStore } from 'react-redux';
import { addContestStartLocalPush } from '@/service/sagaActions';
import { type RootState, selectUserInfo } from '@/service/selectors';
import type { BaseScreenProps, ContestEnterSuccessParams } from '@/shell/navigation/routes';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { type Entered, toSuccessParams } from './successParams';

type Change = (params: ContestEnterSuccessParams) => ContestEnterSuccessParams;

/** Leads on from an entry that was made. */
export function useSuccessScreen({
  jump,
  toggleErrorInfo,
}: Pick<BaseScreenProps, 'jump' | 'toggleErrorInfo'>) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const isMounted = useIsMounted();

  return (entered: Omit<Entered, 'user'>, change: Change = params => params) => {
    const { sportsId = 0, startTime } = entered.contest;
    dispatch(addContestStartLocalPush([{ sportsId, startTime }]));
    // Who has left meanwhile is not brought back.
    if (!isMounted()) return toggleErrorInfo({ visible: true, text: '阵容创建成功!' });
    const params = toSuccessParams({ ...entered, user: selectUserInfo(getState()) });
    jump('Lobby.ContestEnterSuccess', change(params));
  };
}
