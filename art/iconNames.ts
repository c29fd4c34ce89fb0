/**
 * The Font Awesome 4 glyphs that `Icon` can draw; any other name is a type error.
 * After adding one, run `npx tsx art/subsetFonts.ts`.
 */
export const iconNames = [
  'angle-down',
  'angle-left',
  'angle-right',
  'angle-up',
  'apple',
  'caret-down',
  'check',
  'chevron-down',
  'chevron-right',
  'chevron-up',
  'circle',
  'info-circle',
  'minus-circle',
  'plus',
  'plus-circle',
  'qq',
  'search',
  'sort-amount-asc',
  'sort-amount-desc',
  'star',
  'times',
  'times-circle',
  'trophy',
  'wechat',
  'weibo',
  'weixin',
] as const;
