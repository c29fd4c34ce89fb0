import { onPhone, ws } from '@/ui/kit/units';

export const SCOREBOARD_SWIPER_HEIGHT = ws(195);
export const GAME_ITEM_WIDTH = 120;
export const GAME_ESPORTS_ITEM_WIDTH = 136;
export const TOURNAMENT_ITEM_WIDTH = 27;
export const STRIP_LOGO_SIZE = ws(onPhone(40, 48));
