import type { PromotionContestTag } from '@/foundation/records';

/** How the contests that carry a tag look and are shared. */
export type PromotionTag = PromotionContestTag;

let tags: Readonly<Record<string, PromotionTag>> = {};

/** Takes the looks that the operator configured, by the names of the tags. */
export function setPromotionContestTags(given: Readonly<Record<string, PromotionTag>>) {
  tags = given;
}

export const getPromotionTag = (name: string): PromotionTag | undefined =>
  Object.hasOwn(tags, name) ? tags[name] : undefined;

export const isPromotionTag = (name: string): boolean => !!getPromotionTag(name);
