/*
 * Renders the whole page with a store and checks it through what is on the screen: both groupings,
 * editing, sharing, celebrity rooms, the empty list and the clock. Navigation is observed through
 * the `jump` mock, and sharing through a spy on the store's `dispatch`. Most tests use the same
 * four entries and address cards and buttons by their order on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ContestType, SportsIdMap } from '@/foundation/constants';
import type { LineupPositions, UserContestDto } from '@/foundation/records';
import { configureStore } from '@/service/store';
import { setPromotionContestTags } from '@/ui/kit/contest/tags/promotionTags';
import { UpcomingPage } from './UpcomingPage';

// Fake timers keep the expand animations from updating state after a test has ended.
jest.useFakeTimers();

const sportsId = SportsIdMap.NBA;

/** A lineup of two players. The second has the given injury status. */
const lineup = (injuryStatus?: string): LineupPositions =>
  Object.fromEntries(
    ['阿一', '阿二'].map((displayName, place) => [
      place,
      {
        sportsId,
        sportsPosition: 'PG',
        displayOrder: place,
        playerGame: {
          data: { player: { displayName }, injuryStatus: place ? injuryStatus : undefined },
        },
      },
    ]),
  );

/**
 * The `multiEntry` of 5 is the limit in the `2/5` expected below.
 */
const cup = { id: 1, sportsId, name: '巅峰锦标赛', multiEntry: 5, maxParticipant: 200 };
const league = { ...cup, id: 2, name: '专家进阶赛', contestTags: [{ name: '冠军之路' }] };
/**
 * Only lineup 12 has an injured player, so a test can tell which card should carry the warning.
 */
const entryOf = (contest: typeof cup, id: number, userLineupId: number): UserContestDto => ({
  id,
  contestId: contest.id,
  contest: { ...contest, contestType: ContestType.Tournaments },
  sportsId,
  userLineupId,
  lineupPositions: lineup(userLineupId === 12 ? 'Out' : undefined),
});
/**
 * Unlike the others, this entry has no `contest` or `contestId`.
 */
const pending: UserContestDto = {
  id: 9,
  sportsId,
  userLineupId: 13,
  definedUserContestType: 'pending',
  type: { id: 1 },
  contestTemplateId: 3,
  gamesGroupingId: 4,
};
/**
 * The order matters, as tests pick rows by index. By lineup the groups are 11 (entries 5 and 7),
 * 12 (entry 6) and 13 (entry 9); by contest they are 1 (entries 5 and 6), 2 (entry 7) and the
 * pending match.
 */
const entries = [entryOf(cup, 5, 11), entryOf(cup, 6, 12), entryOf(league, 7, 11), pending];

/**
 * One mock serves all the tests and isn't reset between them, so expectations look at the last
 * call only.
 */
const jump = jest.fn();

function renderPage(userContests: UserContestDto[] = entries, userId?: number) {
  const { store } = configureStore();
  // The spy is set before rendering, so that a component which picks up `dispatch` while rendering
  // gets the spied one.
  const dispatch = jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <UpcomingPage userContests={userContests} userId={userId} jump={jump} />
    </Provider>,
  );
  return dispatch;
}

/**
 * `place` counts the matching buttons from the top. An opened group's button is renamed to 收起, so
 * the indexes for 展开 shift after a press.
 */
const press = (name: string, place = 0) =>
  fireEvent.press(screen.getAllByRole('button', { name })[place]);
const showContests = () => fireEvent.press(screen.getByRole('tab', { name: /竞赛显示/ }));

test('entries are grouped by lineup, and by contest', () => {
  renderPage();
  expect(screen.getAllByText(/已加入/).map(({ children }) => children.join(''))).toEqual([
    '已加入2场',
    '已加入1场',
    '已加入1场',
  ]);
  // Opens lineup 11, the one that is entered in both contests.
  press('展开');
  expect(screen.getByText('巅峰锦标赛')).toBeOnTheScreen();
  expect(screen.getByText('专家进阶赛')).toBeOnTheScreen();

  showContests();
  expect(screen.getByText('已参赛 2/5')).toBeOnTheScreen();
  // A pending match has no share button.
  expect(screen.getAllByRole('button', { name: '分享竞赛' })).toHaveLength(2);
  // Contest 1 is the only group with lineup 12. Once it is opened, the warning is gone and each of
  // its two entries has an edit button.
  expect(screen.getAllByLabelText('阵容中有伤病球员')).toHaveLength(1);
  press('展开');
  expect(screen.getAllByRole('button', { name: '调整阵容' })).toHaveLength(2);
  expect(screen.queryByLabelText('阵容中有伤病球员')).toBeNull();
});

describe('a lineup is edited', () => {
  const common = { inEditMode: true, title: '阵容详情' };
  const byLineup = { ...common, isBulkEdit: false };
  const byContest = { ...common, isBulkEdit: true };
  // Row 2 is the pending match in both groupings, which is why it leads to the user-defined route.
  // From a contest, the edit is a bulk one and takes the contest's name as its title.
  test.each([
    ['lineup', 0, 'EditUserContest', { ...byLineup, userContestId: 5, isLateSwapEdit: false }],
    ['lineup', 2, 'EditUserDefinedUserContest', { ...byLineup, userContestId: 9 }],
    [
      'contest',
      0,
      'EditUserContest',
      { ...byContest, userContestId: 5, title: '巅峰锦标赛', isLateSwapEdit: false },
    ],
    ['contest', 2, 'EditUserDefinedUserContest', { ...byContest, userContestId: 9 }],
  ])('from a %s: row %i opens %s', (grouping, row, route, params) => {
    renderPage();
    if (grouping === 'contest') {
      showContests();
      // A group's entries aren't rendered until it is opened. Only this group is open, so the
      // first edit button belongs to its first entry.
      press('展开', row);
      press('调整阵容');
    } else press('调整阵容', row);
    expect(jump).toHaveBeenLastCalledWith(`MyContests.${route}`, params);
  });
});

test('a contest is shared with its own title, or with its promotion tag title', () => {
  // The tag's name matches the one in `league`; `cup` has no tags and so keeps its own title.
  setPromotionContestTags({ 冠军之路: { shareTitle: '一起夺冠', shareImageUrl: 'cup.png' } });
  const dispatch = renderPage();
  showContests();
  // A function, so that each use reads the latest dispatch and not the one from the first press.
  const shared = () => dispatch.mock.lastCall?.[0] as { payload?: object };
  press('分享竞赛', 0);
  expect(shared().payload).toMatchObject({
    titleOverride: '巅峰锦标赛',
    imageUrlOverride: undefined,
    contest: { contestId: 1, isPromotion: false },
  });
  press('分享竞赛', 1);
  expect(shared().payload).toMatchObject({
    titleOverride: '一起夺冠',
    imageUrlOverride: 'cup.png',
    contest: { contestId: 2, isPromotion: true },
  });
});

test('a celebrity room shows as a head-to-head to everyone but its celebrity', () => {
  const contest = {
    ...cup,
    contestType: ContestType.CelebrityRoom,
    celebrityUser: { id: 8, nick: '超级玩家' },
  };
  // `entryOf` would set the type to a tournament, so the contest is put in afterwards.
  const entry = { ...entryOf(cup, 5, 11), contest };
  renderPage([entry], 8);
  showContests();
  expect(screen.getByText('超级玩家')).toBeOnTheScreen();
  expect(screen.getByText('巅峰锦标赛')).toBeOnTheScreen();
  screen.unmount();

  // User 3 isn't the celebrity, so the match replaces the plain body and the contest's title with
  // it.
  renderPage([entry], 3);
  showContests();
  expect(screen.queryByText('巅峰锦标赛')).toBeNull();
});

test('an entry without a lineup is listed, and an empty list shows the empty view', () => {
  renderPage([{ ...entries[0], lineupPositions: undefined }]);
  expect(screen.getByText('N/A')).toBeOnTheScreen();
  expect(screen.getByText('阵容预估')).toBeOnTheScreen();
  screen.unmount();
  renderPage([]);
  expect(screen.getByText('暂无未开始的比赛')).toBeOnTheScreen();
  expect(screen.queryByRole('tab')).toBeNull();
});

test('the day of an unchanged contest follows the clock', () => {
  // Months count from 0, so this is 10 May at 21:00. The start is less than a day away, yet it
  // falls on the next calendar day and must read 明天.
  jest.setSystemTime(new Date(2030, 4, 10, 21));
  const contest = { ...cup, startTime: new Date(2030, 4, 11, 20, 30).toISOString() };
  renderPage([entryOf(contest, 5, 11)]);
  showContests();
  expect(screen.getByText('明天 20:30开赛')).toBeOnTheScreen();
  jest.setSystemTime(new Date(2030, 4, 11, 8));
  // Moving the system time fires no timers. Advancing them by a second lets the page notice the
  // new time, with `act` applying the updates.
  act(() => void jest.advanceTimersByTime(1000));
  expect(screen.getByText('今天 20:30开赛')).toBeOnTheScreen();
});
