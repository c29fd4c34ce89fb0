import {
  getCurrentUserContests,
  getReuseLineups,
  getUserContestDetail,
  getUserDefinedContestDetail,
} from '@/service/endpoints/userContests';
import { changeOf } from '@/shell/screen/changes';

/** The entry that was edited, or all entries with its lineup or in its slate. */
type Edited = { id?: number } | { userLineupId?: number } | { gamesGroupingId?: number };

/** What an edited lineup changes. */
export const changedByLineupEdit = (entries: Edited, gamesGroupingId?: number) => [
  changeOf(getUserContestDetail, entries),
  changeOf(getUserDefinedContestDetail, entries),
  changeOf(getCurrentUserContests),
  changeOf(getReuseLineups, { gamesGroupingId }),
];
