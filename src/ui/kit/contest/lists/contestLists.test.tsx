import { fireEvent, render, screen } from '@testing-library/react-native';
import { ContestStatus } from '@/foundation/constants';
import type { ContestParticipantDto } from '@/foundation/records';
import { findHeadToHeadOpponent } from '../card/headToHead';
import { GameTeamList } from './GameTeamList';
import { MemberList, MemberListTypes } from './MemberList';
import { PrizeList } from './PrizeList';

const member = (id: number, more: ContestParticipantDto = {}): ContestParticipantDto => ({
  id: 100 + id,
  user: { id, nick: `user ${id}` },
  ...more,
});

test("a ranking opens everybody's lineup but the user's own entry", () => {
  const onPressRow = jest.fn();
  const list = [member(1), member(2), { ...member(1), id: 103 }];
  render(
    <MemberList
      type={MemberListTypes.Rank}
      rowHeight={58}
      list={list}
      userId={1}
      userContestDetailId={101}
      onPressRow={onPressRow}
    />,
  );
  expect(screen.getByText('3')).toBeTruthy();
  for (const nick of screen.getAllByText(/^user/)) fireEvent.press(nick);
  expect(onPressRow.mock.calls).toEqual([[list[1]], [list[2]]]);
});

test.each([
  ['live, with an estimate', ContestStatus.Live, { estimatedPoint: 30 }, '30金币'],
  ['live, without one', ContestStatus.Live, {}, '--金币'],
  ['completed', ContestStatus.Completed, { awardedPoint: 0 }, '0金币'],
])('the reward of a contest that is %s', (_, contestStatus, points, expected) => {
  const list = [member(1, { ...points, contestRewardType: { id: 1, name: '金币' } })];
  const shared = { type: MemberListTypes.Rank, rowHeight: 58, list };
  render(<MemberList {...shared} contestStatus={contestStatus} />);
  expect(screen.root).toHaveTextContent(`0分${expected}`, { exact: false });
});

test('a reward that is still being settled shows no amount', () => {
  const shared = { type: MemberListTypes.Rank, rowHeight: 58, list: [member(1)] };
  render(<MemberList {...shared} contestStatus={ContestStatus.Completed} />);
  expect(screen.getByLabelText('结算中')).toBeTruthy();
});

test('the first prizes to arrive set the scale of the bars, and updates keep it', () => {
  const widths = () =>
    screen.getAllByTestId('bar').map(bar => Object.assign({}, ...bar.props.style).width);
  const prizes = (...amounts: number[]) => amounts.map((amount, rank) => ({ rank, amount }));
  const { rerender } = render(<PrizeList />);
  rerender(<PrizeList prizePayouts={prizes(1000, 250)} />);
  expect(widths()).toEqual(['100%', '25%']);
  rerender(<PrizeList prizePayouts={prizes(500)} />);
  expect(widths()).toEqual(['50%']);
});

test('prizes of 0 have empty bars', () => {
  render(<PrizeList prizePayouts={[{ rank: 1, amount: 0 }]} />);
  expect(screen.getByTestId('bar').props.style).toContainEqual({ width: '0%' });
});

test.each([
  ['the second of two', { maxParticipant: 2 }, 1, 2],
  ['the first, seen by the second', { contestType: 3 }, 2, 1],
  ['nobody among many', { maxParticipant: 10 }, 1, undefined],
])('the opponent is %s', (_, contest, userId, opponent) => {
  const opponents = [1, 2].map(id => ({ userId: id, user: { id } }));
  expect(findHeadToHeadOpponent({ contest, opponents }, userId).opponentUserId).toBe(opponent);
});

test.each([
  [-480, 1],
  [480, 0],
])("a game's time is called Beijing's only where it is (offset %p)", (offset, count) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  render(
    <GameTeamList games={[{ uniqueId: 'g', dateTime: '2030-01-02T10:00:00Z' }]} gamesMap={{}} />,
  );
  expect(screen.queryAllByText(/北京时间/)).toHaveLength(count);
  jest.restoreAllMocks();
});
