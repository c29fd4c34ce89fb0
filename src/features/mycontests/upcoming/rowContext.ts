import type { UserContestDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';

/** What the rows know beside their own entries. */
export type RowContext = {
  userId?: number;
  signedInUserAvatarUrl?: string | null;
  jump: Jump;
  /** How often the user has entered each contest, by its id. */
  entryCounts: ReadonlyMap<number | undefined, number>;
  /** The groups that are unfolded, so that they still are when their rows scroll back into view. */
  unfolded: Set<string>;
};

/** The parts of a row declare their heights: the groups that unfold add them up. */
export const CONTEST_TAB_HEIGHT = 92;
export const SMALL_LINEUP_HEIGHT = 68;

export const keyOfEntry = ({ id, contestTemplateId }: UserContestDto) =>
  `${id}-${contestTemplateId ?? ''}`;
