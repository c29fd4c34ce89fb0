import type { EmojiSet } from '@/foundation/records';

export type Emoji = EmojiSet[string][number];
export type EmojiPage = { key: string; category: number; emojis: Emoji[] };

/** The set's categories in the file's order, without those that hold no picture. */
export const categoriesOf = (set: EmojiSet): Emoji[][] =>
  Object.values(set)
    .map(emojis => (Array.isArray(emojis) ? emojis.filter(emoji => emoji?.image) : []))
    .filter(emojis => emojis.length > 0);

/** The pages of all categories as one flat list. Each category starts on a new page. */
export const pagesOf = (categories: Emoji[][], perPage: number): EmojiPage[] =>
  categories.flatMap((emojis, category) =>
    Array.from({ length: Math.ceil(emojis.length / perPage) }, (_, page) => ({
      key: `category_${category}_page_${page}`,
      category,
      emojis: emojis.slice(page * perPage, (page + 1) * perPage),
    })),
  );
