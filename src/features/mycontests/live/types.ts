import type { ContestDto, UserContestDto } from '@/foundation/records';

/** A loaded entry with its contest. */
export type EntryProps = { entry: UserContestDto; contest: ContestDto };
