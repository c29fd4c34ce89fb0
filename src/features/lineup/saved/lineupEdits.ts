import {
  getCurrentUserContests,
  getReuseLineups,
  getUserContestDetail,
  getUserDefinedContestDetail,
} from '@/service/endpoints/userContests';
import { changeOf } from '@/shell/screen/changes';

/** What an edited lineup changes. Most edits apply to other entries too, so it names no ids. */
export const changedByLineupEdit = [
  changeOf(getUserContestDetail),
  changeOf(getUserDefinedContestDetail),
  changeOf(getCurrentUserContests),
  changeOf(getReuseLineups),
];
