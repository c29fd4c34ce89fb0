import dayjs from 'dayjs';
import { useSelector } from 'react-redux';
import { selectPromotions } from '@/service/selectors';
import { useClock } from './useClock';

/** Whether the recharge activity is on. The app can stay open beyond its end. */
export function useIsRechargeCheaper(): boolean {
  const { enable, endDate } = useSelector(selectPromotions)?.addFundActivity ?? {};
  return useClock(() => Boolean(enable && dayjs().isBefore(endDate)));
}
