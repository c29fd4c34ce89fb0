// What doesn't depend on the phone, so that rules which need it run anywhere.

export const FIRST_ROUTE = 'Lobby';
/** A substitute: its place in a pool of players, who may fill any slot but a team's. */
export const SUBSTITUTE_KEY = 'SUB';
/** Stands for the lineup of contests that have none yet. */
export const MAGIC_LINEUP_ID = -999;
export const ALL_LOADED_TEXT = '没有更多了';
export const GENERAL_HTTP_ERROR = '请求失败，请重试';
/** After a picture's or logo's key: its variant for dark grounds. */
export const DARK_THEME_IMAGE_SUFFIX = '-dark';
/** Full width: in place of a score or value that is missing. */
export const CHINESE_DASH = '－';
