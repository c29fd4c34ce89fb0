import type { ClientMetadataDto } from '@/foundation/records';
import { uiState } from '@/foundation/storage';
import { getMetaData } from '../endpoints/account';
import { selectRedDotFlags } from '../selectors';
import { type RedDotFlags, syncRedDotFlags } from '../state/commonUI';
import { setAuthTokens } from '../state/storage';
import { startSaga } from '../testing/saga';
import { redDotFlagsSaga, testOnly_getSettedFlag } from './redDots';

const noDots: RedDotFlags = {
  lobbyTab: {},
  userContestLobby: {},
  message: {},
  community: {},
  redPacket: {},
};

/** Dispatches the responses in turn and clears every dot between them. */
async function compare(replies: ClientMetadataDto[], isSignedIn = true) {
  await uiState.setMetaData({});
  const { play, read } = startSaga(redDotFlagsSaga);
  await play(setAuthTokens(isSignedIn ? { authToken: 't' } : undefined));
  for (const reply of replies) {
    await play(syncRedDotFlags(noDots));
    await play(getMetaData.success(reply));
  }
  return read(selectRedDotFlags);
}

const league = (totalContestCount: number, counts: Record<number, number>, start = 'monday') => ({
  sportsLobbyDtos: [
    {
      contestLobbyOptions: {
        NBA: {
          sportsId: 1,
          earliestContestStartTime: start,
          totalContestCount,
          contests: Object.entries(counts).map(([type, contestCount]) => ({
            contestType: Number(type),
            contestCount,
          })),
        },
      },
    },
  ],
});

const dots = (...types: number[]) => ({
  lobbyTab: {
    isShowed: true,
    1: { isShowed: true, ...Object.fromEntries(types.map(type => [type, { isShowed: true }])) },
  },
});

const messages = (count: number) => ({ messageCount: { count } });
const completed = (count: number) => ({
  userContestLobby: { userContestLobbyOption: [{ status: 3, count }] },
});
const guesses = (completedPredictionCount: number) => ({
  userPredictionLobbyDto: { completedPredictionCount },
});
const friends = (count: number) => ({ friendRequestCountDto: { count } });
const invited = (latestInviteContestCreatedTime: string) => ({
  invitedContestCountDto: { latestInviteContestCreatedTime },
});

test.each<[what: string, before: ClientMetadataDto[], now: ClientMetadataDto, news: object]>([
  ['every kind that a new league offers', [], league(3, { 1: 3, 2: 0 }), dots(1)],
  ['nothing for the same reply', [league(3, { 1: 3 })], league(3, { 1: 3 }), {}],
  ['a kind that changed', [league(12, { 1: 9, 2: 3 })], league(13, { 1: 9, 2: 4 }), dots(2)],
  ['nothing without another total or start', [league(3, { 1: 3 })], league(3, { 1: 2, 2: 1 }), {}],
  ['a change behind another start', [league(3, { 1: 3 })], league(3, { 1: 2 }, 'friday'), dots(1)],
  [
    'nothing for a new kind of a known league',
    [league(3, { 1: 3 })],
    league(4, { 1: 3, 2: 1 }),
    {},
  ],
  ['nothing for a league that left', [league(3, { 1: 3 })], {}, {}],
  [
    'a live hash',
    [],
    { userContestLobby: { liveHashCode: 7 } },
    { userContestLobby: { isShowed: true } },
  ],
  [
    'nothing for the same hash as a text',
    [{ userContestLobby: { liveHashCode: 7 } }],
    { userContestLobby: { liveHashCode: '7' } },
    {},
  ],
  [
    'more finished contests',
    [completed(4)],
    completed(6),
    { userContestLobby: { isShowed: true, completed: { isShowed: true } } },
  ],
  ['nothing for fewer finished contests', [completed(6)], completed(4), {}],
  ['nothing for the first finished contests', [], completed(4), {}],
  [
    'finished guess games, the first too',
    [],
    guesses(1),
    { userContestLobby: { isShowed: true, guessGameCompleted: { isShowed: true } } },
  ],
  ['no message on the first run', [], messages(5), {}],
  ['nothing after a count of none', [messages(0)], messages(5), {}],
  [
    'new messages',
    [messages(5)],
    messages(8),
    { message: { isShowed: true, count: 8, newMessageCount: 3 } },
  ],
  [
    'new messages beside the unread ones',
    [messages(5), messages(7)],
    messages(10),
    { message: { isShowed: true, count: 10, newMessageCount: 5 } },
  ],
  [
    'fewer messages',
    [messages(5)],
    messages(3),
    { message: { isShowed: true, count: 3, newMessageCount: 0 } },
  ],
  [
    'friend requests',
    [friends(1)],
    friends(2),
    { community: { friendRequestCount: 2, showOnTab: true, hasNewFriendRequest: true } },
  ],
  [
    'only the number of known friend requests',
    [friends(2)],
    friends(2),
    { community: { friendRequestCount: 2 } },
  ],
  [
    'an invitation',
    [invited('monday')],
    invited('friday'),
    { community: { friendRequestCount: 0, showOnTab: true, hasNewContestInvite: true } },
  ],
])('raises %s', async (_what, before, now, news) => {
  const flags = await compare([...before, now]);
  expect(flags).toEqual({
    ...noDots,
    community: { friendRequestCount: 0 },
    withdrawLimits: {},
    ...news,
  });
});

test('a dot stays until a screen clears it, and limits are always the latest', async () => {
  const { play, read } = startSaga(redDotFlagsSaga);
  await uiState.setMetaData({});
  await play(getMetaData.success({ ...league(3, { 1: 3 }), qqCoinWithdrawPerDayLimit: 5 }));
  await play(getMetaData.success(league(3, { 1: 3 })));
  expect(read(selectRedDotFlags)).toMatchObject({ ...dots(1), withdrawLimits: {} });
});

test('user data counts as new after the sign-in', async () => {
  const reply = { ...guesses(2), ...friends(1) };
  expect((await compare([reply], false)).userContestLobby).toEqual({});
  const { play, read } = startSaga(redDotFlagsSaga);
  await play(setAuthTokens({ authToken: 't' }), getMetaData.success(reply));
  expect(read(selectRedDotFlags).userContestLobby.isShowed).toBe(true);
  expect(read(selectRedDotFlags).community.hasNewFriendRequest).toBe(true);
});

test('there is no dot for a kind of contest without a code', () => {
  expect(testOnly_getSettedFlag(11, 0)).toBeUndefined();
  expect(testOnly_getSettedFlag(1, 2)).toEqual(dots(2));
});
