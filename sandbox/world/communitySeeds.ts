import { UserPermissions } from '@/foundation/codes/account';
import { MessageAction, MessageOriginType, MessageTargetType } from '@/foundation/codes/community';
import { ContestRewardType, PrizePayoutType } from '@/foundation/codes/contests';
import { SportsGroupsMap, SportsIdMap } from '@/foundation/codes/sports';
import { HOUR, MINUTE } from '../core/clock';
import type { Fields } from '../core/input';
import { Random } from '../core/random';
import { forumPosts, forumReplies } from '../data/forumPosts';
import { newsPictureUrl } from '../data/newsTexts';
import type { User } from './accounts';
import type { Post } from './forum';
import type { Notice } from './messages';
import { createOwnContest } from './ownContests';
import type { Slate } from './slates';
import type { World } from './world';

/** Seeds the community: posts with replies, friends and open rooms. */
export function seedCommunity(world: World, demo: User): void {
  const random = new Random(world.seed, 'community');
  const guide = writePosts(world, random);
  const { invented } = world.accounts;
  for (const friend of invented.slice(0, 9)) world.friends.befriend(demo, friend);
  for (const stranger of invented.slice(30, 33)) world.friends.ask(stranger, demo, 3);
  greet(world, demo, guide);
  openRooms(world, demo, random);
}

/** The tags of the forum's sections for one sport. */
const sportOfTag: Record<number, SportsGroupsMap | undefined> = {
  36: SportsGroupsMap.Soccer,
  37: SportsGroupsMap.Esports,
  39: SportsGroupsMap.Basketball,
};

const pictureItem = (number: number, tags: number[]) => {
  const sizes = [
    { width: 640, height: 360 },
    { width: 480, height: 480 },
    { width: 360, height: 540 },
    { width: 800, height: 300 },
  ];
  return {
    imageRef: {
      url: newsPictureUrl(number, tags.map(tag => sportOfTag[tag]).find(Boolean)),
      ...sizes[number % 4],
      isMultiFrame: false,
    },
  };
};

/** Returns the newer copy of the first post, the beginners' guide. */
function writePosts(world: World, random: Random): Post {
  const posts: Post[] = [];
  const now = world.clock.now();
  const { invented } = world.accounts;
  // Each post is added twice, on different days, so that the sections have more than one page.
  for (const [round, age] of [40, 3].entries()) {
    forumPosts.forEach(({ title, tags, body, pinned }, index) => {
      const time = now - age * HOUR - index * 47 * MINUTE;
      const post = world.forum.add({
        title: round === 0 ? `往期｜${title}`.slice(0, 40) : title,
        author: random.pick(invented),
        time,
        items: body.map(part =>
          typeof part === 'number' ? pictureItem(part, tags) : { text: part },
        ),
        tagIds: tags,
        likes: random.integer(0, 240),
        pinned: pinned && round === 1,
      });
      posts.push(post);
      const replies = index === 0 ? 27 : random.integer(0, 9);
      for (let i = 0; i < replies; i++) {
        const parent = i > 2 && random.chance(0.3) ? random.pick(post.comments).id : undefined;
        const at = time + ((i + 1) * (now - time)) / (replies + 2);
        world.forum.comment(post, random.pick(invented), random.pick(forumReplies), parent, at);
      }
    });
  }
  return posts[forumPosts.length];
}

/** Gives the demo account a post with replies, and one notification of each kind. */
function greet(world: World, demo: User, guide: Post) {
  const now = world.clock.now();
  const post = world.forum.add({
    title: '我的第一篇帖子',
    author: demo,
    time: now - 20 * HOUR,
    items: [{ text: '大家好，请多指教！今晚准备参加锦标赛。' }],
    tagIds: [39, 11],
    likes: 12,
  });
  const { invented } = world.accounts;
  for (let i = 0; i < 14; i++) {
    const text = forumReplies[i % forumReplies.length];
    world.forum.comment(post, invented[i + 40], text, undefined, now - (18 - i) * HOUR);
  }
  const own = world.forum.comment(post, demo, '谢谢大家！', undefined, now - 3 * HOUR);
  world.forum.comment(post, invented[41], '加油！', own.id, now - 2 * HOUR);
  const moderator = [...world.accounts.all].find(({ authorities }) =>
    authorities.includes(UserPermissions.ForumAdministration),
  );
  world.messages.send(
    demo,
    {
      trigger: moderator ?? invented[1],
      action: MessageAction.ANNOUNCE,
      origin: MessageOriginType.SYSTEM,
      target: { id: guide.id, type: MessageTargetType.FORUM, snippet: guide.title },
      text: '第一次参赛前，先看看这篇指南。',
    },
    now - HOUR,
  );
  const onPost = {
    origin: MessageOriginType.COMMUNITY,
    target: { id: post.id, type: MessageTargetType.FORUM, snippet: post.title },
  };
  const notices: Notice[] = [
    { ...onPost, trigger: invented[2], action: MessageAction.LIKE },
    { trigger: invented[3], action: MessageAction.APPROVED, origin: MessageOriginType.USERCENTER },
    {
      ...onPost,
      trigger: invented[55],
      action: MessageAction.COMMENT,
      text: '该评论已被删除',
      deleted: true,
    },
  ];
  notices.forEach((notice, i) => {
    world.messages.send(demo, notice, now - (12 + 70 * i) * MINUTE);
  });
}

/** Users' own rooms: some that invite the demo account, some that are open to everybody. */
function openRooms(world: World, demo: User, random: Random) {
  const now = world.clock.now();
  const { invented } = world.accounts;
  const open = (maker: User, slate: Slate | undefined, friends: User[], terms: Fields = {}) => {
    if (!slate) return undefined;
    if (maker.invented) maker.tickets = 100;
    const lineupPositions = Object.fromEntries(
      [...world.slates.randomPicks(slate, random)].map(([place, { id }]) => [
        place,
        { playerUniqueId: id },
      ]),
    );
    const { contest } = createOwnContest(world, maker, {
      gamesGroupingId: slate.id,
      entryFee: random.pick([2, 5, 10]),
      maxParticipant: friends.length ? friends.length + 1 : 12,
      rewardType: 1,
      prizePayoutDto: { allocation: '50,30,20', prizePayoutType: PrizePayoutType.TopFew },
      invitedUserIds: friends.map(({ id }) => id),
      lineupPositions,
      ...terms,
    });
    if (maker.invented) maker.tickets = 0;
    return contest;
  };
  const next = (sportsId: number) => world.slates.upcoming(sportsId, now + HOUR)[0];
  open(invented[0], next(SportsIdMap.NBA), [demo, invented[2], invented[3]]);
  open(invented[4], next(SportsIdMap.EPL), [demo, invented[5], invented[6], invented[7]]);
  for (const [i, sportsId] of [SportsIdMap.NBA, SportsIdMap.EPL, SportsIdMap.LOL].entries()) {
    open(invented[60 + i], next(sportsId), []);
  }
  if (world.scene !== 'demo') return;

  // The quiet scene leaves the demo account's entries and balance as they are.
  const split = (allocation: string, prizePayoutType: PrizePayoutType) => ({
    prizePayoutDto: { allocation, prizePayoutType },
  });
  const accepted = open(invented[1], next(SportsIdMap.NBA), [demo, ...invented.slice(2, 8)]);
  if (accepted)
    world.entries.enter(demo, accepted, world.slates.randomPicks(accepted.slate, random));
  const rooms = [
    accepted,
    open(demo, next(SportsIdMap.EPL), invented.slice(0, 5)),
    open(invented[7], next(SportsIdMap.LOL), [demo], split('100', PrizePayoutType.First)),
    open(invented[8], next(SportsIdMap.NBA), [demo, ...invented.slice(0, 8)], {
      ...split('50', PrizePayoutType.PercentageEqually),
      entryFee: 50,
      rewardType: ContestRewardType.Ticket,
    }),
    open(invented[6], next(SportsIdMap.EPL), [demo, invented[1]]),
  ];
  rooms.forEach((room, index) => {
    if (room) room.created = now - (8 + 110 * index ** 2) * MINUTE;
  });
}
