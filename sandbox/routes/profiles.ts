import { relationStatus } from '@/foundation/codes/community';
import { SportCategoriesMap, SportsGroupsMap } from '@/foundation/codes/sports';
import type { UserProfileDto } from '@/foundation/records';
import { integer, text } from '../core/input';
import { found } from '../core/problem';
import { Random } from '../core/random';
import { type Call, route, under } from '../core/router';
import { groupOf } from '../data/leagues';
import { summaryOf, type User } from '../world/accounts';
import type { World } from '../world/world';
import { challengeOf } from './leaderboards';

const groups = [
  { sportCategory: SportCategoriesMap.Basketball, group: SportsGroupsMap.Basketball },
  { sportCategory: SportCategoriesMap.Soccer, group: SportsGroupsMap.Soccer },
  { sportCategory: SportCategoriesMap.Esports, group: SportsGroupsMap.Esports },
];

const THIS_WEEK = 20;
const LAST_WEEK = 25;

/** A real user's results come from their entries; a simulated user's are generated. */
function results(world: World, user: User, group: SportsGroupsMap) {
  if (user.invented) {
    const random = new Random(world.seed, 'results', user.id, group);
    return {
      countOfContestEntry: random.integer(0, 400),
      winningPercentage: random.integer(10, 70),
    };
  }
  const own = world.entries
    .of(user)
    .filter(({ contest }) => groupOf(contest.slate.sportsId) === group);
  const settled = own.filter(({ award }) => award !== undefined);
  const won = settled.filter(({ award = 0 }) => award > 0);
  return {
    countOfContestEntry: own.length,
    winningPercentage: settled.length ? (won.length / settled.length) * 100 : 0,
  };
}

function profile({ world, params, user: viewer }: Call): UserProfileDto {
  const user = found(world.accounts.find(integer(params.userId, 'userId')), '用户不存在');
  const isBeginner = (group: SportsGroupsMap) =>
    user.invented ? user.id % 5 === 0 : world.entries.isBeginner(user, group);
  const hasPlayed = user.invented ? user.id % 3 !== 0 : world.entries.of(user).length > 0;
  const challenges = (week: number) =>
    hasPlayed
      ? [SportCategoriesMap.NBA, SportCategoriesMap.EPL, SportCategoriesMap.LOL].map(sport =>
          challengeOf(world, user, sport, week),
        )
      : [];
  return {
    ...summaryOf(user),
    gender: user.sex,
    memberSince: world.clock.iso(user.registered),
    friend: viewer && world.friends.relation(viewer, user) === relationStatus.Added,
    newbieBasketball: isBeginner(SportsGroupsMap.Basketball),
    newbieSoccer: isBeginner(SportsGroupsMap.Soccer),
    newbieESports: isBeginner(SportsGroupsMap.Esports),
    userStatistic: {
      userContestStatistic: groups.map(({ sportCategory, group }) => ({
        sportCategory,
        ...results(world, user, group),
      })),
      thisWeekUserContestChallengeStatistic: challenges(THIS_WEEK),
      lastWeekUserContestChallengeStatistic: challenges(LAST_WEEK),
    },
  };
}

export const profileRoutes = under('/fantasy/api', [
  route('GET', '/v0/userProfiles/:userId', 'either', profile),
  route('POST', '/v0/feedbacks', 'either', ({ world, user, body }) => {
    world.feedbacks.push({
      userId: user?.id,
      feedbacks: text(body.feedbacks, 'feedbacks', { max: 500 }),
      contactInfo: text(body.contactInfo, 'contactInfo', { min: 0, max: 100 }),
    });
  }),
]);
