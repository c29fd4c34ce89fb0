import { ContestStatus } from '@/foundation/codes/contests';
import {
  buildGamesMap,
  buildTeamMap,
  gamesOf,
  getGamesMap,
  getTeamMap,
} from '@/foundation/gameMaps';
import type {
  BulkEntryResultDto,
  ContestTemplatesDto,
  LineupPick,
  UserContestBuckets,
  UserContestDto,
  UserContestSearchDto,
  UserDefinedContestDto,
  UserLineupDto,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { Expand, Id, Paging, Values } from './fields';
import { prepareUserContest, toBuckets } from './userContestReplies';

export { prepareUserContest } from './userContestReplies';

/** Picks by lineup slot id. */
type Picks = Record<string, LineupPick>;

/** The payload of a contest entry. Further fields depend on the contest type. */
export type Entry = {
  data: {
    contestId?: Id;
    sportsId?: Id;
    gamesGroupingId?: number;
    lineupPositions: Picks;
    inviteCode?: Id;
  } & Record<string, unknown>;
};

export type EntryReply = { id?: number; userLineupId?: number };

// The user's entries

export const getCurrentUserContests = endpoint<Expand & { statuses?: Values }, UserContestBuckets>(
  'getCurrentUserContests',
  'GET fantasy/v2/userContests/search?countContestStatuses=2',
  {
    token: 'user',
    preservePayload: true,
    cache: 300,
    query: ['statuses', 'expand'],
    reply: toBuckets,
  },
);

/**
 * The same search, a page at a time and never cached. Each list has a name of its own: under one
 * name a request would cancel the other lists', and its response would replace their entries.
 */
const entryPages = (name: string) =>
  endpoint<
    Expand & Paging & { statuses: Values; orderBy: string; order: string },
    UserContestBuckets
  >(name, 'GET fantasy/v2/userContests/search?countContestStatuses=2', {
    token: 'user',
    query: ['statuses', 'expand', 'pageNo', 'pageSize', 'orderBy', 'order'],
    reply: toBuckets,
  });

export const getLiveUserContests = entryPages('getLiveUserContests');
export const getCompletedUserContests = entryPages('getCompletedUserContests');

/** All unsettled entries. A separate name keeps them from replacing the tabs' lists. */
export const getOpenEntries = endpoint<object, UserContestDto[]>(
  'getOpenEntries',
  'GET fantasy/v2/userContests/search?countContestStatuses=2',
  {
    token: 'user',
    query: () => ({
      statuses: [ContestStatus.Upcoming, ContestStatus.Full, ContestStatus.Live].join(','),
      expand: 'user_defined_contest,contest',
      pageNo: 1,
      pageSize: 999,
    }),
    reply: (reply: UserContestSearchDto) => {
      const { upcoming, live } = toBuckets(reply);
      return [...upcoming, ...live];
    },
  },
);

const entryDetail = (name: string, flags = {}) =>
  endpoint<{ id: Id } & Expand, UserContestDto>(name, 'GET fantasy/v0/userContests/{id}', {
    token: 'user',
    ...flags,
    cache: 120,
    query: ['expand'],
    reply: (entry: UserContestDto) => {
      const { contest, lineupPositions } = entry;
      if (!contest) return {};
      prepareUserContest(lineupPositions);
      const maps = { teamMap: getTeamMap(contest), gamesMap: getGamesMap(contest) };
      const { gamesGroupingId } = contest;
      return { ...entry, gamesGroupingId, contest: { ...contest, ...maps } };
    },
  });

export const getUserContestDetail = entryDetail('getUserContestDetail');
export const getOpponentContestDetail = entryDetail('getOpponentContestDetail', {
  disableErrorInfo: true,
});

export const createUserContests = endpoint<Entry, EntryReply>(
  'createUserContests',
  'POST fantasy/v0/userContests',
  { token: 'user', sentOnce: true, body: ({ data }) => data },
);

/** Enters several contests with one lineup. Some of them may fail. */
export const createUserContestsBulk = endpoint<
  { contestIds: readonly Id[]; lineupId: Id; gamesGroupingId?: Id },
  BulkEntryResultDto
>('createUserContestsBulk', 'POST fantasy/v0/userLineups/userContests/bulk', {
  token: 'user',
  supportsImmutable: true,
  sentOnce: true,
  body: ['contestIds', 'lineupId', 'gamesGroupingId'],
});

// Lineups

/** Here `contestId` is the id of the user's entry. */
export const editUserContests = endpoint<{
  contestId: Id;
  sportsId?: Id;
  lineupPositions: Picks;
}>('editUserContests', 'PUT fantasy/v0/userContests/{contestId}', {
  token: 'user',
  body: ['contestId', 'sportsId', 'lineupPositions'],
});

/** Edits a lineup after some games have started, in the given entries or in all that use it. */
export const bulkEditLateSwapUserContests = endpoint<{
  lineupId: Id;
  data: { lineupPositions: Picks; userContestIds?: readonly Id[] };
}>('bulkEditLateSwapUserContests', 'PUT fantasy/v0/userLineups/lateSwap/{lineupId}', {
  token: 'user',
  body: ({ data }) => data,
});

/** Changes a lineup in every contest that it has entered. */
export const bulkEditUserContests = endpoint<{
  lineupId: Id;
  data: { lineupPositions: Picks; overrideAllSameGroupContest?: boolean };
}>('bulkEditUserContests', 'PUT fantasy/v0/userLineups/{lineupId}', {
  token: 'user',
  body: ({ data }) => data,
});

/** The lineups that the user has saved on a slate. */
export const getReuseLineups = endpoint<{ gamesGroupingId: Id }, UserLineupDto[]>(
  'getReuseLineups',
  'GET fantasy/v0/userLineups/{gamesGroupingId}',
  {
    token: 'user',
    reply: (lineups: UserLineupDto[]) => {
      if (Array.isArray(lineups)) {
        for (const { lineupPositions } of lineups) prepareUserContest(lineupPositions);
      }
      return lineups;
    },
  },
);

// One-against-one contests, which users make from templates

export const getContestTemplate = endpoint<{ sportsId: Id }, ContestTemplatesDto>(
  'getContestTemplate',
  'GET fantasy/v0/contestTemplates',
  {
    token: 'service',
    cache: 180,
    query: ({ sportsId }) => ({
      sportsType: sportsId,
      contestTemplateTypes: 1,
      expand: 'user_defined_contest_count',
    }),
  },
);

export const createUserDefinedContests = endpoint<Entry, EntryReply>(
  'createUserDefinedContests',
  'POST fantasy/v0/userDefinedContests',
  {
    token: 'user',
    sentOnce: true,
    body: ({ data }) => data,
  },
);

export const getUserDefinedContestDetail = endpoint<{ id: Id } & Expand, UserDefinedContestDto>(
  'getUserDefinedContestDetail',
  'GET fantasy/v0/userDefinedContests/{id}',
  {
    token: 'service',
    cache: 120,
    query: ['expand'],
    reply: (contest: UserDefinedContestDto) => {
      const { contestGames, lineupPositions, sportsId } = contest;
      prepareUserContest(lineupPositions);
      if (!contestGames) return contest;
      const games = gamesOf(contest);
      return {
        ...contest,
        teamMap: buildTeamMap(games, sportsId),
        gamesMap: buildGamesMap(games, false, sportsId),
      };
    },
  },
);

export const editUserDefinedContest = endpoint<{ id: Id; lineupPositions: Picks }>(
  'editUserDefinedContest',
  'PUT fantasy/v0/userDefinedContests/{id}',
  { token: 'user', body: ['lineupPositions'] },
);
