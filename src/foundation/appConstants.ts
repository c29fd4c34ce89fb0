// Constants that don't depend on the device, so that code outside the app can import them too.

export const FIRST_ROUTE = 'Lobby';
/** The position key of substitutes in a player pool. They can fill any slot except a team's. */
export const SUBSTITUTE_KEY = 'SUB';
/** The placeholder lineup id of entries that have no saved lineup. */
export const MAGIC_LINEUP_ID = -999;
export const ALL_LOADED_TEXT = '没有更多了';
export const GENERAL_HTTP_ERROR = '请求失败，请重试';
/** Appended to an image or logo key to get its variant for dark backgrounds. */
export const DARK_THEME_IMAGE_SUFFIX = '-dark';
/** A full-width dash, shown for a missing score or value. */
export const CHINESE_DASH = '－';
