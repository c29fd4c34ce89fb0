import { width } from '@/foundation/constants';
import { hs, ws } from '@/ui/kit/units';

export const CLOSED_HEADER_HEIGHT = ws(165);
export const OPEN_HEADER_HEIGHT = ws(96);
export const firstPaddingGridMarginLeft = ws(31);

export const PINNED_ROW_GAP = 10;
export const PINNED_ROW_HEIGHT = ws(136) + PINNED_ROW_GAP;

export const ENTRY_BUTTON_GAP = 10;
export const ENTRY_BUTTON_WIDTH = width / 2 - ws(52);
export const ENTRY_BUTTON_HEIGHT = (84 * ENTRY_BUTTON_WIDTH) / 329 + ENTRY_BUTTON_GAP;

export const SPACE_ABOVE = hs(40);
export const SPACE_BELOW = hs(30);

/** League buttons are laid out two to a row. */
export const countRows = (leagues: number) => Math.round(leagues / 2);

/** Computed instead of measured, so that the lobby can scroll to a section while it expands. */
export function getBodyHeight(pinnedContests: number, rows: number): number {
  const height =
    PINNED_ROW_HEIGHT * pinnedContests + ENTRY_BUTTON_HEIGHT * rows + SPACE_ABOVE + SPACE_BELOW;
  return Math.round(height * 10) / 10;
}
