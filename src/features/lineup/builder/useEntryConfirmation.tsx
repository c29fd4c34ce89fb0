import { useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getTotalCost } from '@/foundation/lineupRules';
import type { ContestDto } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectIsSending, selectUserInfo } from '@/service/selectors';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import { jumpToAddFunds } from '@/shell/modals/show';
import { DEFAULT_MODAL_DELAY_MS, navSetTimeout } from '@/shell/navigation/navDelays';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { SubmitLineupConfirmation } from './SubmitLineupConfirmation';

/** However a screen enters its contest, it is one of these that pays. */
const entryRequests = [
  'createUserContests',
  'createUserDefinedContests',
  'createCustomContest',
] as const;
const selectIsEntering = (state: RootState) =>
  entryRequests.some(name => selectIsSending(name)(state));

type Entry = {
  contest: Pick<ContestDto, 'entryFee' | 'entryFeeTypesSet'>;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  /** Sends the entry. Runs once for one confirmation. */
  enter: () => void;
};

/**
 * Checks that the user can pay for an entry, shows what it costs and sends it once it is confirmed.
 * From the confirming press until the answer nothing else can be entered.
 */
export function useEntryConfirmation(navigator: Navigator) {
  const { getState } = useStore<RootState>();
  const dispatch = useDispatch();
  const isEntering = useSelector(selectIsEntering);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const isTaken = useRef(false);
  const isMounted = useIsMounted();

  const confirmEntry = ({ contest, joinedTimes, totalAvailableTimes, enter }: Entry) => {
    // A sign-in may have lain between: by now somebody else may wait for an answer.
    if (!isMounted() || isTaken.current || selectIsEntering(getState())) return;
    const { currentPoint, currentPromotionPoint } = selectUserInfo(getState());
    const cost = getTotalCost([contest], currentPromotionPoint, currentPoint);
    if (cost.couponMissing > 0) {
      const text = `参赛券不足, 缺少${cost.couponMissing}`;
      dispatch(toggleErrorInfo({ visible: true, text }));
      return;
    }
    if (cost.ticketsMissing > 0) {
      jumpToAddFunds(navigator);
      return;
    }

    const onOk = () => {
      if (isTaken.current) return;
      isTaken.current = true;
      setIsConfirmed(true);
      navSetTimeout(() => {
        enter();
        // The request has its own lock from here on.
        isTaken.current = false;
        setIsConfirmed(false);
      }, DEFAULT_MODAL_DELAY_MS);
    };
    dispatch(
      toggleOverlayContainer({
        visible: true,
        componentCreator: close => (
          <SubmitLineupConfirmation
            entryFee={contest.entryFee ?? 0}
            costCoupon={cost.totalCostCoupon}
            costTicket={cost.totalCostTicket}
            joinedTimes={joinedTimes}
            totalAvailableTimes={totalAvailableTimes}
            onCloseBeforeAction={close}
            onOk={onOk}
          />
        ),
      }),
    );
  };

  return { confirmEntry, isEntering: isEntering || isConfirmed };
}
