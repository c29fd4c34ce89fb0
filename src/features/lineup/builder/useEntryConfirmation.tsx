import { useDispatch, useStore } from 'react-redux';
import { getShortageText, getTotalCost } from '@/foundation/lineupRules';
import type { ContestDto } from '@/foundation/records';
import { type RootState, selectUserInfo } from '@/service/selectors';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import { jumpToAddFunds } from '@/shell/modals/show';
import { useToast } from '@/ui/kit/hooks/useToast';
import { SubmitLineupConfirmation } from './SubmitLineupConfirmation';

type Entry = {
  contest: Pick<ContestDto, 'id' | 'entryFee' | 'entryFeeTypesSet'>;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  /** Runs when the user confirms. */
  enter: () => void;
};

/** Returns a function that checks that the user can pay for an entry, and shows what it costs. */
export function useEntryConfirmation() {
  const { getState } = useStore<RootState>();
  const dispatch = useDispatch();
  const toast = useToast();

  return ({ contest, joinedTimes, totalAvailableTimes, enter }: Entry) => {
    const user = selectUserInfo(getState());
    const { currentPromotionPoint, currentPoint, currentRedeemablePoint } = user;
    const cost = getTotalCost(
      [contest],
      currentPromotionPoint,
      currentPoint,
      currentRedeemablePoint,
    );
    const shortage = getShortageText(cost);
    if (shortage) return toast(shortage);
    if (cost.ticketsMissing > 0) return jumpToAddFunds();

    dispatch(
      toggleOverlayContainer({
        visible: true,
        componentCreator: close => (
          <SubmitLineupConfirmation
            contestId={contest.id}
            entryFee={contest.entryFee ?? 0}
            costCoupon={cost.totalCostCoupon}
            costTicket={cost.totalCostTicket}
            costCoin={cost.totalCostCoin}
            joinedTimes={joinedTimes}
            totalAvailableTimes={totalAvailableTimes}
            onCloseBeforeAction={close}
            onOk={enter}
          />
        ),
      }),
    );
  };
}
