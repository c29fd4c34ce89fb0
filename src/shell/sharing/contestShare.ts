import { findTag } from '@/foundation/contestRules';
import type { ContestDto } from '@/foundation/records';
import { getPromotionTag, isPromotionTag } from '@/ui/kit/contest/tags/promotionTags';

/**
 * Builds the `showShareWebAppLink` payload for a contest. A promotion has its own title and
 * picture.
 */
export function toContestShare(contest: ContestDto, title?: string) {
  const { id: contestId, sportsId, contestType } = contest;
  const tag = getPromotionTag(findTag(contest, isPromotionTag)?.name ?? '');
  return {
    visible: true,
    modalTitle: '分享竞赛',
    titleOverride: tag ? tag.shareTitle : title,
    imageUrlOverride: tag?.shareImageUrl,
    contest: { contestId, sportsId, contestType, isPromotion: !!tag },
  };
}
