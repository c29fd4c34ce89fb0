/*
 * Answers the app's requests about accounts: the signed-in user's profile, user search, ticket
 * history, invitations and running activities. The route table at the end binds each handler to a
 * path and to the kind of token it needs, so handlers typed `Call<'user'>` can use `user` without
 * a check. They read accounts, wallet and entries from the shared `world` and turn them into the
 * DTOs the app expects, with times as ISO text. Only the profile update and the invitation claim
 * are there to change state.
 */
import { SportsGroupsMap } from '@/foundation/codes/sports';
import type { PointLogDto, ShareInfoDto, UserInfoDto } from '@/foundation/records';
import { integer, numbers, record, text } from '../core/input';
import { pageOf } from '../core/paging';
import { type Call, route, under } from '../core/router';
import { INVITATION_LIMIT, invitee, inviter } from '../data/rewards';
import { summaryOf, type User } from '../world/accounts';
import { eventName } from '../world/wallet';
import type { World } from '../world/world';

/**
 * Gives undefined when the user has no account of this type. The three fields are copied by name
 * so that anything else stored on the account stays out of the response.
 */
const social = (user: User, type: number) => {
  const account = user.social[type];
  return (
    account && {
      nick: account.nick,
      avatarUrl: account.avatarUrl,
      paymentOpenId: account.paymentOpenId,
    }
  );
};

/**
 * Builds the profile from the public summary plus fields meant for the user alone. Without a phone
 * the username is made from the id, so user 7 becomes `user7`. The beginner flags are worked out
 * from the entries on every call rather than stored.
 */
function userInfo(world: World, user: User): UserInfoDto {
  const isBeginner = (group: SportsGroupsMap) => world.entries.isBeginner(user, group);
  return {
    ...summaryOf(user),
    username: user.phone ?? `user${user.id}`,
    sex: user.sex,
    phone: user.phone,
    accountType: user.accountType,
    inviteCode: user.inviteCode,
    isInvited: user.inviterId !== undefined,
    authorities: user.authorities.map(authority => ({ authority })),
    currentPoint: user.tickets,
    currentRedeemablePoint: user.coins,
    currentPromotionPoint: user.coupons,
    newbieBasketball: isBeginner(SportsGroupsMap.Basketball),
    newbieSoccer: isBeginner(SportsGroupsMap.Soccer),
    newbieESports: isBeginner(SportsGroupsMap.Esports),
    wechatUser: social(user, 1),
    qqUser: social(user, 2),
    weiboUser: social(user, 3),
  };
}

/** An empty string leaves a field unchanged. */
function updateUser({ world, user, body }: Call<'user'>) {
  // The fields may arrive bare or wrapped in `data`; both forms end up in `given`.
  const given = body.data === undefined ? body : record(body.data, 'data');
  if (given.nick) user.nick = text(given.nick, 'nick', { max: 30 });
  // 0 is a valid value here, so a plain truth test as used for `nick` would drop it.
  if (given.sex !== undefined && given.sex !== '') user.sex = integer(given.sex, 'sex', 0, 2);
  if (given.avatar) {
    user.avatarUrl = world.uploads.add(text(given.avatar, 'avatar', { max: 20_000_000 }));
  }
}

function searchUsers({ world, query }: Call) {
  // `||` rather than `??` lets an empty `keyword` fall through to `nick` and then `phone`.
  const wanted = (query.keyword || query.nick || query.phone || '').trim().toLowerCase();
  // Every nick includes the empty string, so a blank search would otherwise list the first 50
  // accounts.
  if (!wanted) return [];
  return [...world.accounts.all]
    .filter(user => user.nick.toLowerCase().includes(wanted) || user.phone === wanted)
    .slice(0, 50)
    .map(summaryOf);
}

function pointLogs(call: Call<'user'>): PointLogDto[] {
  const { world, user, query } = call;
  const types = numbers(query.types, 'types');
  // The filter runs before paging, so pages are counted over matching entries only. No types means
  // all events.
  const entries = world.wallet
    .entriesOf(user)
    .filter(entry => types.length === 0 || types.includes(entry.event));
  return pageOf(call, entries).map(({ time, event, amount, activity }) => ({
    createdTime: world.clock.iso(time),
    pointEventType: { id: event, name: eventName(event) },
    deltaPoint: amount,
    activityRemark: activity,
  }));
}

function shareInfo({ world, user }: Call<'user'>): ShareInfoDto {
  const friend = user.inviterId === undefined ? undefined : world.accounts.find(user.inviterId);
  const timeOf = (other: User) => other.invitedAt ?? other.registered;
  // Oldest first, because the index below decides who still earns a reward. Invitees without
  // `invitedAt` are placed by their registration time.
  const invited = [...world.accounts.all]
    .filter(other => other.inviterId === user.id)
    .sort((a, b) => timeOf(a) - timeOf(b));
  // If the limit were 2, three invitees would get the tickets at index 0 and 1 and nothing at
  // index 2, and the sum would be 2 times the tickets. Rewards are assigned before `reverse`,
  // which then puts the newest invitee on top.
  return {
    inviter: friend && summaryOf(friend),
    inviteeList: invited
      .map((other, index) => ({
        userId: other.id,
        nick: other.nick,
        avatarUrl: other.avatarUrl,
        updatedTime: world.clock.iso(timeOf(other)),
        rewardType: 2,
        rewardAmount: index < INVITATION_LIMIT ? inviter.tickets : 0,
      }))
      .reverse(),
    shareCount: invited.length,
    shareRewardAmountSum: Math.min(invited.length, INVITATION_LIMIT) * inviter.tickets,
    // App store reviewers see no promotion.
    ...(user.accountType === undefined && invitationActivities),
  };
}

const invitationActivities: ShareInfoDto = {
  shareInviteActivity: {
    name: '邀请好友',
    activityRewards: [
      { name: `${inviter.tickets}点券`, rewardAmount: inviter.tickets },
      { name: `${inviter.coupons}参赛券` },
    ],
    activityRuleLimits: [{ ruleLimit: INVITATION_LIMIT }],
  },
  shareRegActivity: {
    activityRewards: [{ name: `${invitee.tickets}点券` }, { name: `${invitee.coupons}参赛券` }],
  },
};

export const userRoutes = under('/auth/api', [
  route('GET', '/signedin/users', 'user', ({ world, user }) => userInfo(world, user)),
  route('PATCH', '/users/info', 'user', updateUser),
  route('GET', '/users/search', 'user', searchUsers),
  route('GET', '/userPointLogs/search', 'user', pointLogs),
  route('GET', '/share/info', 'user', shareInfo),
  route('POST', '/inviteCodes/app', 'user', ({ world, user, body }) => ({
    shareRegRewardPoint: world.signIn.claimInvitation(user, text(body.inviteCode, 'inviteCode')),
  })),
  route('GET', '/activities/show', 'either', ({ world }) =>
    world.activities.map(({ start, end, ...rest }) => ({
      ...rest,
      startDateTime: world.clock.iso(start),
      endDateTime: world.clock.iso(end),
    })),
  ),
]);
