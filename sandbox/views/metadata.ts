import { ContestStatus } from '@/foundation/codes/contests';
import { GuessGameStatus } from '@/foundation/codes/guessGames';
import { SportsGroupsMap } from '@/foundation/codes/sports';
import type {
  ClientMetadataDto,
  ContestLobbyOptionDto,
  PredictionDto,
  SportsLobbyDto,
} from '@/foundation/records';
import { hash } from '../core/random';
import { allLeagues, groupOf } from '../data/leagues';
import { contestTags, listTags } from '../data/tags';
import type { User } from '../world/accounts';
import type { Contest } from '../world/contests';
import { DAILY_QQ_COINS, DAILY_RED_POCKETS } from '../world/orders';
import { countRows, rowsOf } from '../world/rows';
import { OWNER_SHARE } from '../world/standings';
import type { World } from '../world/world';
import { contestView } from './contests';
import { predictionView } from './predictions';

const groups = [SportsGroupsMap.Basketball, SportsGroupsMap.Soccer, SportsGroupsMap.Esports];

function leagueOption(world: World, sportsId: number, contests: Contest[]): ContestLobbyOptionDto {
  const counts = new Map<number, number>();
  for (const { type } of contests) counts.set(type, (counts.get(type) ?? 0) + 1);
  return {
    sportsId,
    earliestContestStartTime: world.clock.iso(contests[0].slate.start),
    totalContestCount: contests.length,
    contests: [...counts].map(([contestType, contestCount]) => ({ contestType, contestCount })),
  };
}

function lobbyOf(
  world: World,
  group: SportsGroupsMap,
  open: Contest[],
  user?: User,
): SportsLobbyDto {
  const own = open.filter(({ slate }) => groupOf(slate.sportsId) === group);
  const options = allLeagues
    .filter(sportsId => groupOf(sportsId) === group)
    .map(sportsId => [sportsId, own.filter(({ slate }) => slate.sportsId === sportsId)] as const)
    .filter(([, contests]) => contests.length > 0);
  return {
    sportsGroup: { id: group },
    earliestStartTimeOfAll: own[0] && world.clock.iso(own[0].slate.start),
    pinnedContests: own
      .filter(contest => contest.pinned)
      .slice(0, 3)
      .map(contest => contestView(world, contest, user)),
    pinnedPredictions: pinnedPredictions(world, group, 1),
    contestLobbyOptions: Object.fromEntries(
      options.map(([sportsId, contests]) => [sportsId, leagueOption(world, sportsId, contests)]),
    ),
  };
}

/**
 * Each sports group starts at a different offset, so that the lobby shows every kind of guess game.
 */
function pinnedPredictions(world: World, group: SportsGroupsMap, count: number): PredictionDto[] {
  const first = groups.indexOf(group) * count;
  const { predictions, clock } = world;
  return predictions.all
    .filter(({ sportsId }) => groupOf(sportsId) === group)
    .filter(prediction => predictions.status(prediction, clock.now()) === GuessGameStatus.Open)
    .sort((a, b) => a.start - b.start)
    .slice(first, first + count)
    .map(prediction => predictionView(world, prediction));
}

/** Builds the client metadata from the current state. */
export function metadataOf(world: World, user?: User): ClientMetadataDto {
  const open = world.contests.joinable(world.clock.now(), user);
  const promotion = open.find(({ tags }) => tags.includes(contestTags.champions));
  return {
    sportsLobbyDtos: groups.map(group => lobbyOf(world, group, open, user)),
    predictions: groups.flatMap(group => pinnedPredictions(world, group, 2)),
    promotionContestStartTime: promotion && world.clock.iso(promotion.slate.start),
    sportsToContestTags: Object.fromEntries(allLeagues.map(sportsId => [sportsId, listTags])),
    contestScoreProperties: {
      scoreRatioUserContestJoined: 1,
      scoreRatioUserContestJoinedWithRewards: 2,
      scoreRatioUserContestJoinedWithRankOne: 3,
      ownerRewardPercentage: OWNER_SHARE,
    },
    redPackWithdrawPerDayLimit: DAILY_RED_POCKETS,
    qqCoinWithdrawPerDayLimit: DAILY_QQ_COINS,
    ...(user && personal(world, user)),
  };
}

function personal(world: World, user: User): Partial<ClientMetadataDto> {
  const now = world.clock.now();
  const rows = rowsOf(world, user);
  const live = rows.filter(({ status }) => status === ContestStatus.Live).map(({ id }) => id);
  const invitations = world.contests.all.filter(({ invited }) => invited.has(user.id));
  const latest = Math.max(...invitations.map(({ created }) => created));
  return {
    userContestLobby: {
      liveHashCode: live.length ? hash(live.join()) : undefined,
      userContestLobbyOption: Object.entries(countRows(rows)).map(([status, count]) => ({
        status: Number(status),
        count,
      })),
    },
    userPredictionLobbyDto: {
      completedPredictionCount: world.predictions
        .of(user)
        .filter(({ prediction }) =>
          GuessGameStatus.isCompleted(world.predictions.status(prediction, now)),
        ).length,
    },
    messageCount: { count: world.messages.of(user).length },
    friendRequestCountDto: { count: world.friends.pendingCount(user) },
    invitedContestCountDto: invitations.length
      ? { latestInviteContestCreatedTime: world.clock.iso(latest) }
      : undefined,
  };
}
