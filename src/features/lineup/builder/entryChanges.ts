import { getCustomContests, getCustomContestsSummary } from '@/service/endpoints/community';
import {
  getAvailableContests,
  getAvailableContestsByGamesGroup,
  getContestDetail,
} from '@/service/endpoints/contests';
import { getCurrentUserContests, getReuseLineups } from '@/service/endpoints/userContests';
import { changeOf } from '@/shell/screen/changes';

/** The lists that show which contests the user has entered, and the details of these contests. */
export const changedByEntry = (contestIds: readonly (number | undefined)[]) => [
  ...contestIds.flatMap(id => (id ? [changeOf(getContestDetail, { id })] : [])),
  changeOf(getCurrentUserContests),
  changeOf(getAvailableContests),
  changeOf(getAvailableContestsByGamesGroup),
  changeOf(getCustomContests),
  changeOf(getCustomContestsSummary),
  changeOf(getReuseLineups),
];
