import type { ReactNode } from 'react';
import { createDate } from '@/foundation/dates';
import type { ActivityDto } from '@/foundation/records';
import { MinutesBar } from './labels/MinutesBar';
import { ProgressBar } from './labels/ProgressBar';
import { PromotionPopup } from './PromotionPopup';
import { getEntryFeeIcon, getRewardIcon } from './tables/currencyMarks';
import { getTicketIcon } from './tables/ledgerIcons';

const renderProgressBar = (
  value: number,
  maximum: number,
  fillColor: string | undefined,
  trackColor: string | undefined,
  width: number,
  height: number,
  child?: ReactNode,
  rightToLeft = false,
  radius = 13,
  roundAll = false,
) => (
  <ProgressBar
    {...{ value, maximum, fillColor, trackColor, width, height, rightToLeft, radius, roundAll }}
  >
    {child}
  </ProgressBar>
);

const renderSimpleProgressBar = (
  minutes: number,
  maximum: number,
  fillColor: string | undefined,
  trackColor: string | undefined,
  width: number,
  height = 17,
  zeroColor = '',
) => <MinutesBar {...{ minutes, maximum, fillColor, trackColor, width, height, zeroColor }} />;

/** The start time uses the 12-hour clock, without a morning or afternoon marker. */
const renderPromotionPage = (onCloseHandler: () => void, activity?: ActivityDto) => (
  <PromotionPopup
    startTimeStr={createDate(activity?.startDateTime ?? '', 'MM月DD日hh:mm')}
    activityRewards={activity?.activityRewards}
    onCloseHandler={onCloseHandler}
  />
);

/** Currency icons, progress bars and the recharge promotion popup. */
export const UiUtils = {
  getEntryFeeIcon,
  getRewardIcon,
  getTicketIcon,
  renderProgressBar,
  renderSimpleProgressBar,
  renderPromotionPage,
};
