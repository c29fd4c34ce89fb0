import { UserAccountType, UserPermissions } from '@/foundation/codes/account';
import { PointEventType } from '@/foundation/codes/commerce';
import { ContestType } from '@/foundation/codes/contests';
import { SportsGroupsMap, SportsIdMap } from '@/foundation/codes/sports';
import { DAY, HOUR, MINUTE } from '../core/clock';
import { Random } from '../core/random';
import { faceUrl, type NewUser, type SocialAccount, type User } from './accounts';
import { seedCommunity } from './communitySeeds';
import { type Contest, isCelebrityRoom } from './contests';
import { seedGuesses } from './guessSeeds';
import { wagers } from './matchmaking';
import { seedOrders } from './orderSeeds';
import { Spending } from './wallet';
import { seedWalletHistory } from './walletSeeds';
import type { World } from './world';

/** The seeded accounts. All use the demo account's password. */
export const people = {
  demo: '13800138000',
  celebrity: '13800138001',
  administrator: '13800138002',
  reviewer: '13800138003',
  poor: '13800138004',
  networker: '13800138009',
} as const;

export const DEMO_PASSWORD = 'demo1234';

const account = (network: string, name: string, nick: string): SocialAccount => ({
  key: `${network}-${name}`,
  nick,
  avatarUrl: faceUrl(name.length),
});

/** The app's stand-ins for the social networks return these accounts. */
const accounts = (name: string, nick: string) => ({
  1: account('wechat', name, nick),
  2: account('qq', name, nick),
  3: account('weibo', name, nick),
});

const users: (NewUser & { phone?: string })[] = [
  {
    phone: people.demo,
    nick: '小赞',
    sex: 1,
    veteranIn: [SportsGroupsMap.Soccer],
  },
  {
    phone: people.celebrity,
    nick: '超级玩家阿泽',
    sex: 1,
  },
  {
    phone: people.administrator,
    nick: '赛事管理员',
    authorities: Object.values(UserPermissions),
    veteranIn: [SportsGroupsMap.Basketball],
  },
  { phone: people.reviewer, nick: '审核员', accountType: UserAccountType.InReviewDemoAccount },
  { phone: people.poor, nick: '月光族', inviteCode: undefined },
  { phone: people.networker, nick: '社交达人', social: accounts('known', '社交达人') },
  { nick: '还没有手机号', social: accounts('no-phone', '还没有手机号') },
];

export function seedWorld(world: World): void {
  const now = world.clock.now();
  const random = new Random(world.seed, 'seeds');
  for (const entry of users) {
    const user = world.accounts.create({
      ...entry,
      password: entry.phone && DEMO_PASSWORD,
      registered: now - 200 * DAY,
    });
    if (entry.phone !== people.poor && entry.phone) fillWallet(world, user, now - 30 * DAY);
  }
  const demo = world.accounts.byPhone(people.demo) as User;
  inviteSome(world, demo);
  enterSome(world, demo, random, now);
  offerMatch(world, demo);
  enterCelebrity(world);
  seedGuesses(world, demo, random);
  seedOrders(world, demo);
  seedWalletHistory(world, demo);
  seedCommunity(world, demo);
}

function fillWallet({ wallet }: World, user: User, time: number) {
  wallet.change(user, 'tickets', 5000, PointEventType.SystemReward, time);
  wallet.change(user, 'coins', 12_000, PointEventType.SystemRedeemableReward, time);
  wallet.change(user, 'coupons', 300, PointEventType.SystemPromotionReward, time);
}

function inviteSome({ accounts: { invented }, clock }: World, user: User) {
  invented.slice(20, 24).forEach((friend, index) => {
    friend.inviterId = user.id;
    friend.invitedAt = Math.max(friend.registered, clock.now() - (0.01 + 0.93 * index ** 2) * DAY);
  });
}

/** Gives the demo account completed, live and upcoming entries. */
function enterSome(world: World, user: User, random: Random, now: number) {
  const wanted = (contest: Contest) =>
    contest.type !== ContestType.PoisonRoom &&
    contest.crowd > 0 &&
    contest.crowd < 1 &&
    !contest.password;
  const pick = (sportsId: number, test: (contest: Contest) => boolean, count: number) =>
    world.contests.all
      .filter(contest => contest.slate.sportsId === sportsId && wanted(contest) && test(contest))
      .slice(0, count);
  const live = ({ slate }: Contest) => slate.start <= now && slate.end > now;
  const past = ({ slate }: Contest) => slate.end <= now;
  const later = ({ slate }: Contest) => slate.start > now + HOUR;
  const chosen = [
    ...pick(SportsIdMap.NBA, past, 4),
    ...pick(SportsIdMap.EPL, past, 2),
    ...pick(SportsIdMap.LOL, past, 2),
    ...pick(SportsIdMap.NBA, live, 3),
    ...pick(SportsIdMap.NBA, contest => live(contest) && Boolean(contest.lateSwap), 1),
    ...pick(SportsIdMap.EPL, live, 2),
    ...pick(SportsIdMap.LOL, live, 2),
    ...pick(SportsIdMap.NBA, later, 3),
    ...pick(SportsIdMap.EPL, later, 1),
    ...pick(SportsIdMap.LOL, later, 1),
    ...pick(SportsIdMap.NBA, contest => past(contest) && isCelebrityRoom(contest), 1),
    ...pick(SportsIdMap.NBA, contest => live(contest) && isCelebrityRoom(contest), 1),
    // This contest had too few entries and was canceled.
    ...pick(SportsIdMap.NBA, contest => past(contest) && contest.crowd <= 0.1, 1),
  ];
  for (const contest of new Set(chosen)) {
    const { slate } = contest;
    // Contests of one slate are entered with one lineup.
    const [known] = world.lineups.of(user.id, slate.id);
    const lineup =
      known ?? world.lineups.save(user.id, slate, world.slates.randomPicks(slate, random));
    const time = Math.min(slate.start - 2 * HOUR, now - 10 * MINUTE);
    const payment = world.wallet.pay(user, contest.fee, contest.feeTypes, Spending.contest, time);
    world.entries.add(user, contest, lineup, payment, time);
  }
}

/** The demo account waits for an opponent on the last slate that is open. */
function offerMatch(world: World, user: User) {
  const slate = world.slates.upcoming(SportsIdMap.NBA, world.clock.now()).at(-1);
  if (!slate) return;
  const picks = world.slates.randomPicks(slate, new Random(world.seed, 'match'));
  world.matchmaking.offer(user, slate, wagers[2], picks);
}

/** Makes the seeded celebrity account the host of one room. */
function enterCelebrity(world: World) {
  const star = world.accounts.byPhone(people.celebrity) as User;
  const now = world.clock.now();
  const room = world.contests.all.find(
    ({ celebrity, slate }) => celebrity && slate.sportsId === SportsIdMap.NBA && slate.start > now,
  );
  if (!room) return;
  room.celebrityUser = star;
  const picks = world.slates.randomPicks(room.slate, new Random(world.seed, 'celebrity'));
  const lineup = world.lineups.save(star.id, room.slate, picks);
  world.entries.add(star, room, lineup, {});
}
