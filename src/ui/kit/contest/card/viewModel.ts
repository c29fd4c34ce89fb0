import { ContestRewardType } from '@/foundation/constants';
import { findTag, generateContestName, getTotalAvailableTimes } from '@/foundation/contestRules';
import type { ContestDto } from '@/foundation/records';
import { getPromotionTag, isPromotionTag } from '../tags/promotionTags';
import type { ContestItemWidgets } from './cardWidgets';
import { type ContestItemThemeStyle, getThemeStyle } from './themeStyles';

/** The argument of a card's `onPress`. */
export type ContestPress = {
  title: string;
  joinedTimes: number;
  totalAvailableTimes: number;
  contest: ContestDto;
};

/** The props that a list passes to a card. */
export type ContestItemProps = {
  contest: ContestDto;
  userId?: number | string;
  onPress?: (pressed: ContestPress) => void;
  /** Shows a checkbox, for lists in which several contests can be selected. */
  enableSelect?: boolean;
  isSelected?: boolean;
  onSelect?: (isSelected: boolean) => void;
  /** The tag of the list's tab. Every card in that list has it, so the cards hide it. */
  currentContestTagId?: number;
};

/** The props of a card body. `contestItemHoc` adds the parts in this order. */
export type ContestItemViewModel = ContestItemProps &
  ReturnType<typeof enhanceCommon> &
  ReturnType<typeof enhancePromotionTag> &
  ReturnType<typeof enhanceThemStyle> & { onPressRowHandler: () => void } & ContestItemWidgets;

export const enhanceCommon = ({ contest, userId }: ContestItemProps) => ({
  title: generateContestName(contest),
  totalAvailableTimes: getTotalAvailableTimes(contest, userId),
  isFull: contest.curParticipant === contest.maxParticipant,
  joinedTimes: contest.userEntryCount ?? 0,
  /** False for a prize in tickets. */
  isGoldPrize: contest.rewardType?.id === ContestRewardType.GoldCoin,
  isFree: Number(contest.entryFee) === 0,
});

export function enhancePromotionTag({ contest }: ContestItemProps) {
  const promotionTag = getPromotionTag(findTag(contest, isPromotionTag)?.name ?? '');
  return {
    isPromotion: !!promotionTag,
    promotionTag,
    opponentAvatarUrl: promotionTag?.opponentAvatarUrl,
    theme: promotionTag?.theme,
    hidePrizeBox: promotionTag?.hidePrizeBox,
  };
}

/** A card with a cover picture always uses the dark palette, whatever its tag's theme. */
export const enhanceThemStyle = ({
  contest,
  theme,
  promotionTag,
}: ContestItemProps & ReturnType<typeof enhancePromotionTag>) => ({
  themeStyle: {
    ...getThemeStyle(contest.backgroundUrl ? 'dark' : theme),
    ...promotionTag?.themeStyle,
  } as Partial<ContestItemThemeStyle>,
});

export const enhanceHandlers = {
  onPressRowHandler:
    ({
      onPress,
      title,
      joinedTimes,
      totalAvailableTimes,
      contest,
    }: ContestItemProps & ReturnType<typeof enhanceCommon>) =>
    () =>
      onPress?.({ title, joinedTimes, totalAvailableTimes, contest }),
};
