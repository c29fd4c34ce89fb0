import { buildGamesMap, buildTeamMap, getGamesMap, getTeamMap } from '@/foundation/gameMaps';
import { getPlayerNameFromPlayer } from '@/foundation/playerDisplay';
import { preparePlayerGameDto, transformRecentPlayerGames } from '@/foundation/playerGames';
import type {
  ContestDto,
  GameDto,
  GameGroupingsDto,
  PlayerDto,
  PlayerGameDto,
  PlayerPool,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { AsUser, Expand, Id, Paging } from './fields';
import { toPlayerPool } from './playerPool';

export { buildTeamLogoUrl } from '@/foundation/appUtils';

type League = { sportsId: Id };

// Contests

export const getAvailableContests = endpoint<
  League & AsUser & { tagId?: Id; customizeTypes?: readonly Id[] },
  ContestDto[]
>('getAvailableContests', 'GET fantasy/v1/contests/{sportsId}/joinable', {
  token: 'userOrService',
  preservePayload: true,
  supportsImmutable: true,
  disableLoadingMask: true,
  cache: 180,
  query: ({ tagId, customizeTypes }) => ({ expand: 'prize_payout', tagId, customizeTypes }),
});

export const getAvailableContestsByGamesGroup = endpoint<
  League & { gamesGroupingId: Id },
  ContestDto[]
>(
  'getAvailableContestsByGamesGroup',
  'GET fantasy/v0/contests/{sportsId}/joinable/{gamesGroupingId}',
  {
    token: 'user',
    preservePayload: true,
    supportsImmutable: true,
    query: () => ({ expand: 'user_contest,prize_payout' }),
  },
);

export const getContestDetail = endpoint<{ id: Id } & Expand & AsUser, ContestDto>(
  'getContestDetail',
  'GET fantasy/v0/contests/{id}',
  {
    token: 'userOrService',
    query: ['expand'],
    reply: (contest: ContestDto) => ({
      ...contest,
      teamMap: getTeamMap(contest),
      gamesMap: getGamesMap(contest),
    }),
  },
);

/** Succeeds only if the contest's password is correct. */
export const validateContestPassword = endpoint<{ contestId: Id; inviteCode: Id }>(
  'validateContestPassword',
  'GET fantasy/v0/contests/{contestId}/inviteCodes/{inviteCode}/validate',
  { token: 'service', disableErrorInfo: true },
);

// Games and slates

export const getLiveOrUpcomingGames = endpoint<League, ContestDto>(
  'getLiveOrUpcomingGames',
  'GET fantasy/v0/games/{sportsId}/liveOrUpcoming',
  {
    token: 'service',
    disableErrorInfo: true,
    disableLoadingMask: true,
    cache: 120,
    reply: ({ data, ...rest }: { data?: GameDto[] }, { sportsId }) => {
      const games: ContestDto = {
        ...rest,
        sportsId: Number(sportsId),
        contestGames: data?.map(game => ({ game: { data: game } })),
      };
      return { ...games, teamMap: getTeamMap(games), gamesMap: getGamesMap(games, true) };
    },
  },
);

function attachGroupingMaps(reply: GameGroupingsDto, { sportsId }: League): GameGroupingsDto {
  if (!reply.gamesGroupings) return reply;
  return {
    ...reply,
    gamesGroupings: reply.gamesGroupings.map(grouping => ({
      ...grouping,
      teamMap: buildTeamMap(grouping.games, Number(sportsId)),
      gamesMap: buildGamesMap(grouping.games, false, Number(sportsId)),
    })),
  };
}

/** The slates of a league on which contests can be built. */
export const getGameGroupings = endpoint<League & AsUser, GameGroupingsDto>(
  'getGameGroupings',
  'GET fantasy/v0/games/{sportsId}/usable/grouping',
  { token: 'userOrService', cache: 180, reply: attachGroupingMaps },
);

export const getGameGroupingsForHeadToHead = endpoint<League & AsUser, GameGroupingsDto>(
  'getGameGroupingsForHeadToHead',
  'GET fantasy/v0/games/{sportsId}/usable/grouping/matchup',
  { token: 'userOrService', cache: 180, reply: attachGroupingMaps },
);

// Players

type PoolFields = Expand & { filterOutStartedPlayers?: boolean };

const poolQuery = ({ filterOutStartedPlayers, expand }: PoolFields) => ({
  filterOutStartedPlayers: filterOutStartedPlayers || false,
  expand,
});

export const getContestsPlayerGames = endpoint<
  League & { contestsId: Id } & PoolFields,
  PlayerPool
>('getContestsPlayerGames', 'GET fantasy/v0/contests/{sportsId}/{contestsId}/playerGames', {
  token: 'service',
  cache: 600,
  query: poolQuery,
  reply: toPlayerPool,
});

export const getGamesGroupingPlayerGames = endpoint<
  { gamesGroupingId: Id } & PoolFields,
  PlayerPool
>('getGamesGroupingPlayerGames', 'GET fantasy/v0/playerGames/{gamesGroupingId}', {
  token: 'service',
  cache: 600,
  query: poolQuery,
  reply: toPlayerPool,
});

type ProfileReply = { data?: PlayerDto; sportsType?: number };

export const getProfilePlayer = endpoint<League & { playerUniqueId: Id } & Expand, ProfileReply>(
  'getProfilePlayer',
  'GET fantasy/v1/players/{sportsId}/{playerUniqueId}',
  {
    token: 'service',
    cache: 300,
    query: ['expand'],
    reply: (profile: ProfileReply) => {
      const { data: player, sportsType } = profile;
      if (player) {
        if (player.teamSeasons) player.playerSeasons = player.teamSeasons;
        transformRecentPlayerGames(player);
        player.displayName = getPlayerNameFromPlayer(player, sportsType);
      }
      return profile;
    },
  },
);

/** A player's past games. */
export const getPlayerGames = endpoint<
  League & Paging & Expand & { playerUniqueId: Id },
  PlayerGameDto[]
>('getPlayerGames', 'GET fantasy/v0/playerGames/{sportsId}/search', {
  token: 'service',
  cache: 300,
  query: ({ playerUniqueId, pageNo, pageSize, expand }) => ({
    playerUniqueId,
    pageNo,
    pageSize: pageSize || 20,
    expand,
  }),
  reply: (games: PlayerGameDto[]) => {
    if (Array.isArray(games)) games.forEach(preparePlayerGameDto);
    return games;
  },
});
