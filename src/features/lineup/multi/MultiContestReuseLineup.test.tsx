/*
 * Runs the bulk entry screen against a stub that answers each request by its URL. Variables in the
 * closure of the stub, such as a flag for the entry or a queue of bookings, let the same URL
 * answer differently as a test goes on. An undefined answer stands for a response that never
 * arrived. The tests cover changes of user, reloads after an entry, and entries whose outcome has
 * to be found out afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DOUBLE_TAP_MS } from '@/platform/navigation';
import { loginUserRequest } from '@/service/endpoints/account';
import { setAuthTokens } from '@/service/state/storage';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';

type Response = Awaited<ReturnType<Services>>;

/**
 * Gives the queries that wait for a request or a dialog more time than the library's default.
 */
const slow = { timeout: 10_000 };

test('the contests load automatically after a sign-in', async () => {
  const params = { sportsId: 1, gamesGroupingId: 7, lineupId: 3 };
  const store = await openScreen('Lobby.MultiContestReuseLineup', params, url => ({
    body: url.includes('/joinable/7') ? [{ id: 5, sportsId: 1, name: '单挑擂台' }] : {},
  }));
  // The stub would already deliver the contest, so its absence shows that nothing is listed before
  // the sign-in.
  expect(screen.queryByText('单挑擂台')).toBeNull();
  await act(async () => store.dispatch(loginUserRequest.success({ authToken: 'token' })));
  expect(await screen.findByText('单挑擂台')).toBeOnTheScreen();
});

test("the next user sees neither the former one's contests nor the selection", async () => {
  const params = { sportsId: 1, gamesGroupingId: 7, lineupId: 3 };
  // The stub reads this variable at each request, so a new value here changes what the next load
  // returns.
  let name = '单挑擂台';
  const store = await openScreen('Lobby.MultiContestReuseLineup', params, url => ({
    body: url.includes('/joinable/7') ? [{ id: 5, sportsId: 1, name, entryFee: 5 }] : {},
  }));
  const signIn = (authToken: string) =>
    act(async () => store.dispatch(loginUserRequest.success({ authToken })));
  await signIn('first');
  fireEvent.press(await screen.findByRole('checkbox', {}, slow));
  expect(screen.getByText('共5点券 立即加入')).toBeOnTheScreen();

  name = '每日免费赛';
  // The tokens are set without values between the two sign-ins. The screen drops its selection
  // when its contests become undefined, not when another user arrives.
  await act(async () => store.dispatch(setAuthTokens()));
  await signIn('second');
  expect(await screen.findByText('每日免费赛', {}, slow)).toBeOnTheScreen();
  expect(screen.queryByText('单挑擂台')).toBeNull();
  // The new contest is already on screen, so loading is over and only the empty selection can keep
  // the button disabled. The label without a cost says the same.
  expect(screen.getByRole('button', { name: '立即加入' })).toBeDisabled();
});

test('after an entry whose list fails to load again, a retry replaces the contests from before', async () => {
  let hasEntered = false;
  const params = { sportsId: 1, gamesGroupingId: 7, lineupId: 3 };
  const user = { id: 1, currentPoint: 100, currentPromotionPoint: 0 };
  await openScreen(
    'Lobby.MultiContestReuseLineup',
    params,
    (url, { method }) => {
      // Once true, the flag stays true. The contest list therefore loads normally up to the bulk
      // request and fails on each load after it.
      hasEntered ||= method === 'POST' && url.includes('/bulk');
      if (url.includes('signedin/users')) return { body: user };
      // The bulk request ends here as well, and its body reports one contest entered.
      if (!url.includes('/joinable/7'))
        return { body: { successfulInfo: { numberOfContests: 1 } } };
      return hasEntered
        ? undefined
        : { body: [{ id: 5, sportsId: 1, name: '单挑擂台', entryFee: 5 }] };
    },
    signedIn(user),
  );
  fireEvent.press(await screen.findByRole('checkbox', {}, slow));
  fireEvent.press(screen.getByText('共5点券 立即加入'));
  await screen.findByText('1场竞赛加入成功！', {}, slow);
  // Lets the double-tap interval pass, so that the next press isn't taken for the second half of
  // the press that sent the entry.
  await settle(DOUBLE_TAP_MS);
  fireEvent.press(screen.getByText('继续匹配'));
  await screen.findByRole('button', { name: '重试' }, slow);
  // The stale row must be gone: the user could otherwise choose a contest that has just been
  // entered.
  expect(screen.queryByText('单挑擂台')).toBeNull();
});

const user = { id: 1, currentPoint: 100, currentPromotionPoint: 0 };
/**
 * One contest costs 5 tickets and the other nothing, so choosing both gives the label "共5点券 立即加入"
 * that the tests look for.
 */
const contests = [
  { id: 5, sportsId: 1, name: '单挑擂台', entryFee: 5 },
  { id: 6, sportsId: 1, name: '每日免费赛', entryFee: 0 },
];

/** Enters both contests, and records the URLs of the later requests. */
async function enterBoth(response: Response, entriesAfter = {}) {
  // The caller gets this same array, and the stub goes on adding to it after enterBoth has
  // returned.
  const later: string[] = [];
  let hasEntered = false;
  await openScreen(
    'Lobby.MultiContestReuseLineup',
    { sportsId: 1, gamesGroupingId: 7, lineupId: 3 },
    url => {
      // This runs before the flag is set below, so the bulk request itself isn't recorded, only
      // the ones after it.
      if (hasEntered) later.push(url);
      if (url.includes('/bulk')) {
        hasEntered = true;
        return response;
      }
      if (url.includes('signedin/users')) return { body: user };
      // Before the entry the search finds nothing. Whatever it returns later therefore counts as
      // new when useBulkEntry compares the two reads.
      if (url.includes('userContests/search')) return { body: hasEntered ? entriesAfter : {} };
      return { body: url.includes('/joinable/7') ? contests : {} };
    },
    signedIn(user),
  );
  await screen.findByText('每日免费赛', {}, slow);
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
  fireEvent.press(screen.getByText('共5点券 立即加入'));
  await screen.findByText('1场竞赛加入成功！', {}, slow);
  return later;
}

test('after a bulk entry the next contests can be chosen at once', async () => {
  await enterBoth({ body: { successfulInfo: { numberOfContests: 1 } } });
  await settle(DOUBLE_TAP_MS);
  fireEvent.press(screen.getByText('继续匹配'));
  // A short pause is enough here: the query that follows doesn't wait, so the test fails if the
  // checkboxes aren't back by then.
  await settle(100);
  fireEvent.press(screen.getAllByRole('checkbox')[0]);
  expect(screen.getByText('共5点券 立即加入')).toBeOnTheScreen();
});

test("a bulk entry whose response was lost names the contests that it didn't enter", async () => {
  // Only contest 6 appears among the entries, with the lineup that was sent. Contest 5 is thus the
  // one that must be named as not entered.
  const entry = { id: 1, userLineupId: 3, contest: { id: 6, status: 1 } };
  await enterBoth(undefined, { sortedUserContestIds: [1], userContests: { 1: entry } });
  // The reason is unknown after a lost response, so the highlighted text holds the count alone.
  expect(screen.getByText('1场')).toBeOnTheScreen();
  // The list under the dialog shows both contests.
  expect(screen.getAllByText('单挑擂台')).toHaveLength(2);
  // The entered contest is only in the list, not among the refused ones in the dialog.
  expect(screen.getAllByText('每日免费赛')).toHaveLength(1);
});

/**
 * Six reads of the entries that find nothing. They come before the read that shows both contests,
 * so the first press ends without proof of an entry.
 */
const NOT_BOOKED = Array.from({ length: 6 }, (): number[] => []);

test.each([
  ['one after the other', [[], [5], [5, 6]], 1],
  ['before the same ones are chosen again in another order', [...NOT_BOOKED, [5, 6]], 2],
])('contests that the services book late, %s, are sent once', async (_, booked, presses) => {
  const sent = jest.fn();
  // Builds a key and value pair for Object.fromEntries. The entry gets the same id as its contest.
  const entryIn = (id: number) => [id, { id, userLineupId: 3, contest: { id, status: 1 } }];
  await openScreen(
    'Lobby.MultiContestReuseLineup',
    { sportsId: 1, gamesGroupingId: 7, lineupId: 3 },
    url => {
      if (url.includes('/bulk')) sent();
      // A 504 doesn't tell whether the contests were booked, so the hook has to look for the
      // entries instead.
      if (url.includes('/bulk')) return { status: 504 };
      if (url.includes('signedin/users')) return { body: user };
      if (!url.includes('userContests/search')) return { body: contests };
      // Each search takes the next element, and the last one is repeated. With [[], [5], [5, 6]]
      // the first read finds nothing, the second finds contest 5, and the third and later ones
      // find both.
      const ids = (booked.length > 1 ? booked.shift() : booked[0]) ?? [];
      const userContests = Object.fromEntries(ids.map(entryIn));
      return { body: { sortedUserContestIds: ids, userContests } };
    },
    signedIn(user),
  );
  await screen.findByText('每日免费赛', {}, slow);
  const boxes = () => screen.getAllByRole('checkbox');
  for (const box of boxes()) fireEvent.press(box);
  fireEvent.press(screen.getByText('共5点券 立即加入'));
  if (presses > 1) {
    // The label without a cost shows that the unconfirmed entry has emptied the selection, so the
    // contests have to be chosen again.
    await screen.findByText('立即加入', {}, slow);
    // The boxes are pressed in reverse, 6 before 5. The screen sorts the selection by id, so the
    // second request equals the first and can be matched to it.
    for (const box of boxes().reverse()) fireEvent.press(box);
    fireEvent.press(screen.getByText('共5点券 立即加入'));
  }
  await screen.findByText('2场竞赛加入成功！', {}, slow);
  // The second press must find the entry made by the first request, not send another one and pay
  // twice.
  expect(sent).toHaveBeenCalledTimes(1);
});

test('after a partial result with an error status, contests and balance load again', async () => {
  // One contest was entered and one refused. The errors array makes the hook treat this failure as
  // a result, in spite of its status 400.
  const errors = [{ errorMessage: '竞赛人数已满', contests: [{ name: '单挑擂台' }] }];
  const body = { message: '竞赛人数已满', successfulInfo: { numberOfContests: 1 }, errors };
  const later = await enterBoth({ status: 400, body });
  // The dialog may appear before the reloads are sent, so the recorded URLs are checked
  // repeatedly.
  await waitFor(() => {
    expect(later).toContainEqual(expect.stringContaining('/joinable/7'));
    expect(later).toContainEqual(expect.stringContaining('/signedin/users'));
  });
});
