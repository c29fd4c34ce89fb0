import type { UserContestDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';

/** The values that all rows of the upcoming page share. */
export type RowContext = {
  userId?: number;
  signedInUserAvatarUrl?: string | null;
  jump: Jump;
  /** The number of the user's entries in each contest, by contest id. */
  entryCounts: ReadonlyMap<number | undefined, number>;
  /** The keys of the expanded groups, so that a row stays expanded when the list remounts it. */
  unfolded: Set<string>;
};

/** These heights are fixed, because an expandable group adds them up instead of measuring. */
export const CONTEST_TAB_HEIGHT = 92;
export const SMALL_LINEUP_HEIGHT = 68;

export const keyOfEntry = ({ id, contestTemplateId }: UserContestDto) =>
  `${id}-${contestTemplateId ?? ''}`;
