/**
 * Compares the metadata with the previous snapshot. The rules only raise red dots; the screens
 * clear them. Each rule yields partial flags to merge into the current ones.
 */
import { MetaDataContestStatus } from '@/foundation/codes/contests';
import type {
  ClientMetadataDto,
  ContestLobbyOptionDto,
  RedDotSnapshot,
} from '@/foundation/records';

type Part<Value> = Value extends object ? { [Key in keyof Value]?: Part<Value[Key]> } : Value;
type RedDotChanges = Generator<Part<Record<string, unknown>>>;
type Id = number | string | undefined;

const shown = { isShowed: true };

/** Numbers may arrive as strings. */
const differ = (one: unknown, other: unknown, none: unknown) =>
  String(one ?? none) !== String(other ?? none);

/** Extracts the fields that are compared. A guest's snapshot has no user fields. */
export function toSnapshot(reply: ClientMetadataDto, isSignedIn: boolean): RedDotSnapshot {
  const leagues = reply.sportsLobbyDtos?.flatMap(group =>
    Object.values(group.contestLobbyOptions ?? {}),
  );
  return {
    contestLobby: { contestLobbyOptions: leagues ?? [] },
    ...(isSignedIn && {
      message: reply.messageCount,
      userContestLobby: reply.userContestLobby,
      friendRequestCountDto: reply.friendRequestCountDto,
      invitedContestCountDto: reply.invitedContestCountDto,
      userPredictionLobbyDto: reply.userPredictionLobbyDto,
    }),
  };
}

export function* findRedDots(old: RedDotSnapshot, now: RedDotSnapshot): RedDotChanges {
  yield* inLobby(old, now);
  yield* inMyContests(old, now);
  yield* inMessages(old, now);
  yield* inCommunity(old, now);
}

/** The flags that mark one contest type, its league and the lobby tab. */
export const testOnly_getSettedFlag = (sportsId: Id, contestType: Id) =>
  sportsId && contestType
    ? { lobbyTab: { ...shown, [sportsId]: { ...shown, [contestType]: shown } } }
    : undefined;

function* inLobby(old: RedDotSnapshot, now: RedDotSnapshot): RedDotChanges {
  const oldLeagues = old.contestLobby?.contestLobbyOptions ?? [];
  for (const league of now.contestLobby?.contestLobbyOptions ?? []) {
    const before = oldLeagues.find(({ sportsId }) => !differ(sportsId, league.sportsId, ''));
    for (const contestType of newContestTypes(league, before)) {
      const dots = testOnly_getSettedFlag(league.sportsId, contestType);
      if (dots) yield dots;
    }
  }
}

function newContestTypes(league: ContestLobbyOptionDto, before?: ContestLobbyOptionDto) {
  const { contests = [], earliestContestStartTime, totalContestCount } = league;
  const isNew = ({ contestType, contestCount }: (typeof contests)[number]) => {
    if (!before) return Number(contestCount) > 0;
    // A contest type that is new to a known league raises no dot.
    const known = before.contests?.find(each => !differ(each.contestType, contestType, ''));
    return known !== undefined && differ(known.contestCount, contestCount, '');
  };
  const hasChanged =
    !before ||
    differ(before.earliestContestStartTime, earliestContestStartTime, '') ||
    differ(before.totalContestCount, totalContestCount, 0);
  return hasChanged ? contests.filter(isNew).map(({ contestType }) => contestType) : [];
}

function* inMyContests(old: RedDotSnapshot, now: RedDotSnapshot): RedDotChanges {
  const liveHash = now.userContestLobby?.liveHashCode;
  if (liveHash != null && differ(old.userContestLobby?.liveHashCode, liveHash, '')) {
    yield { userContestLobby: shown };
  }
  const [completedBefore, completed] = [old, now].map(
    ({ userContestLobby }) =>
      userContestLobby?.userContestLobbyOption?.find(
        ({ status }) => Number(status) === MetaDataContestStatus.Completed,
      )?.count,
  );
  if (Number(completed) > Number(completedBefore)) {
    yield { userContestLobby: { ...shown, completed: shown } };
  }
  const guessesBefore = old.userPredictionLobbyDto?.completedPredictionCount ?? 0;
  if (Number(now.userPredictionLobbyDto?.completedPredictionCount) > guessesBefore) {
    yield { userContestLobby: { ...shown, guessGameCompleted: shown } };
  }
}

function* inMessages(old: RedDotSnapshot, now: RedDotSnapshot): RedDotChanges {
  const [before, count] = [Number(old.message?.count), Number(now.message?.count)];
  if (!before || !count || before === count) return;
  const unread = old.message?.newMessageCount ?? 0;
  yield { message: { ...shown, count, newMessageCount: Math.max(count - before, 0) + unread } };
}

function* inCommunity(old: RedDotSnapshot, now: RedDotSnapshot): RedDotChanges {
  const friendRequestCount = now.friendRequestCountDto?.count ?? 0;
  yield { community: { friendRequestCount } };
  if (friendRequestCount && differ(old.friendRequestCountDto?.count, friendRequestCount, '')) {
    yield { community: { showOnTab: true, hasNewFriendRequest: true } };
  }
  const invitedAt = now.invitedContestCountDto?.latestInviteContestCreatedTime;
  if (
    invitedAt &&
    differ(old.invitedContestCountDto?.latestInviteContestCreatedTime, invitedAt, '')
  ) {
    yield { community: { showOnTab: true, hasNewContestInvite: true } };
  }
}
