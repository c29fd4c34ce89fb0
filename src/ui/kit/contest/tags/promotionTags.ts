import type { PromotionContestTag } from '@/foundation/records';

/** The look and share texts of the contests that carry a tag. */
export type PromotionTag = PromotionContestTag;

let tags: Readonly<Record<string, PromotionTag>> = {};

/** Stores the operator's promotion tags, keyed by tag name. */
export function setPromotionContestTags(given: Readonly<Record<string, PromotionTag>>) {
  tags = given;
}

export const getPromotionTag = (name: string): PromotionTag | undefined =>
  Object.hasOwn(tags, name) ? tags[name] : undefined;

export const isPromotionTag = (name: string): boolean => !!getPromotionTag(name);
