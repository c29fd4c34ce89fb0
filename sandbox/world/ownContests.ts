import {
  type ContestRewardType,
  ContestType,
  CustomizeType,
  EntryFeeType,
  PrizePayoutType,
} from '@/foundation/codes/contests';
import { type Fields, integer, list, record, text } from '../core/input';
import { badRequest } from '../core/problem';
import type { Shares } from '../data/contests';
import type { User } from './accounts';
import type { Entry } from './contests';
import { Spending } from './wallet';
import type { World } from './world';

/** How much of the fees a room pays out, in percent. */
export const PAID_OUT = { [CustomizeType.CustomPublic]: 90, [CustomizeType.CustomPrivate]: 95 };
const MOST_MEMBERS = 50;

/** Creates a public or private contest and enters its creator. */
export function createOwnContest(world: World, user: User, body: Fields): Entry {
  const slate = world.entries.openSlate(integer(body.gamesGroupingId, 'gamesGroupingId'));
  const fee = integer(body.entryFee, 'entryFee', 1, 1000);
  const places = integer(body.maxParticipant, 'maxParticipant', 2, MOST_MEMBERS);
  const reward = integer(body.rewardType, 'rewardType', 1, 2) as ContestRewardType;
  const shares = readShares(body.prizePayoutDto);
  const friends = readFriends(world, user, body.invitedUserIds);
  if (friends.length && places > friends.length + 1) throw badRequest('参赛人数超过邀请的好友');
  const now = world.clock.now();
  const picks = world.lineups.read(slate, body.lineupPositions, now);
  const payment = world.wallet.pay(user, fee, [EntryFeeType.Ticket], Spending.contest, now);

  const customize = friends.length ? CustomizeType.CustomPrivate : CustomizeType.CustomPublic;
  const contest = world.contests.open(
    slate,
    {
      type: ContestType.Customize,
      name: `${user.nick}的房间`,
      customize,
      createdBy: user,
      invited: new Set(friends.map(friend => friend.id)),
      fee,
      places,
      needed: places,
      prize: Math.round((places * fee * PAID_OUT[customize]) / 10) / 10,
      reward,
      shares,
      tags: ['selfMade'],
      // Real friends enter by themselves; simulated ones accept gradually.
      crowd: friends.length ? friends.filter(friend => friend.invented).length / places : 0.9,
    },
    now,
  );
  const entry = world.entries.add(
    user,
    contest,
    world.lineups.save(user.id, slate, picks),
    payment,
  );
  world.entries.schedule(contest);
  return entry;
}

function readShares(value: unknown): Shares {
  const payout = record(value, 'prizePayoutDto');
  const percent = text(payout.allocation, 'allocation')
    .split(',')
    .map(part => integer(part.trim(), 'allocation', 1, 100));
  if (percent.reduce((sum, share) => sum + share, 0) > 100) throw badRequest('奖金分配无效');
  return integer(payout.prizePayoutType, 'prizePayoutType', 1, 3) ===
    PrizePayoutType.PercentageEqually
    ? { kind: 'equal', percent: percent[0] }
    : { kind: 'places', percent };
}

function readFriends(world: World, user: User, value: unknown): User[] {
  const ids = new Set(
    list(value ?? [], 'invitedUserIds', 200).map(id => integer(id, 'invitedUserIds')),
  );
  return [...ids].map(id => {
    const friend = world.accounts.find(id);
    if (!friend || friend === user) throw badRequest('邀请的好友不存在');
    return friend;
  });
}
