import { ContestRewardType } from '@/foundation/constants';
import { findTag, generateContestName, getTotalAvailableTimes } from '@/foundation/contestRules';
import type { ContestDto } from '@/foundation/records';
import { getPromotionTag, isPromotionTag } from '../tags/promotionTags';
import type { ContestItemWidgets } from './cardWidgets';
import { type ContestItemThemeStyle, getThemeStyle } from './themeStyles';

/** What a pressed card tells its list. */
export type ContestPress = {
  title: string;
  joinedTimes: number;
  totalAvailableTimes: number;
  contest: ContestDto;
};

/** What a list hands to a card. */
export type ContestItemProps = {
  contest: ContestDto;
  userId?: number | string;
  onPress?: (pressed: ContestPress) => void;
  /** Several contests can be chosen: the card has a box to tick. */
  enableSelect?: boolean;
  isSelected?: boolean;
  onSelect?: (isSelected: boolean) => void;
  /** The tag whose tab the list is: every card there has it, so none shows it. */
  currentContestTagId?: number;
};

/** Everything that the bodies of the cards draw, built up in this order. */
export type ContestItemViewModel = ContestItemProps &
  ReturnType<typeof enhanceCommon> &
  ReturnType<typeof enhancePromotionTag> &
  ReturnType<typeof enhanceThemStyle> & { onPressRowHandler: () => void } & ContestItemWidgets;

export const enhanceCommon = ({ contest, userId }: ContestItemProps) => ({
  title: generateContestName(contest),
  totalAvailableTimes: getTotalAvailableTimes(contest, userId),
  isFull: contest.curParticipant === contest.maxParticipant,
  joinedTimes: contest.userEntryCount ?? 0,
  /** Otherwise it is paid in tickets. */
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

/** On a cover picture only the dark palette can be read, whatever the tag says. */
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
