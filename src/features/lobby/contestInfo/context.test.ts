import type { ContestDto, GameDto } from '@/foundation/records';
import { toInfoContext, tryGetSameTournament } from './context';
import { getFooterState } from './footerState';

const playing = (...names: (string | undefined)[]): ContestDto => ({
  contestGames: names.map(tournamentAliasZhCn => ({
    game: { data: { tournamentAliasZhCn } as GameDto },
  })),
});

test.each([
  [playing('欧冠', '欧冠', undefined, ''), '欧冠'],
  [playing('欧冠', '英超'), undefined],
  [playing(undefined), undefined],
  [{}, undefined],
])('the header names the tournament that all games belong to', (contest, expected) => {
  expect(tryGetSameTournament(contest)).toBe(expected);
});

test('the celebrity is listed first, but only in a celebrity room', () => {
  const participants = [1, 2, 3].map(id => ({ id, user: { id } }));
  const ids = (contestType: number) =>
    toInfoContext({ participants, contestType, celebrityUser: { id: 3 } }).opponentsList?.map(
      ({ id }) => id,
    );
  expect(ids(8)).toEqual([3, 1, 2]);
  expect(ids(2)).toEqual([1, 2, 3]);
});

const open = {
  status: 1,
  entryFee: 0,
  joinedTimes: 0,
  totalAvailableTimes: 1,
  hasNoLineups: false,
  isVideoOffered: false,
};

test.each([
  ['an open contest', {}, 'open', true],
  ['no lineups', { hasNoLineups: true }, 'open', false],
  ['a free one with a video', { isVideoOffered: true }, 'video', false],
  ['a paid one with a video', { isVideoOffered: true, entryFee: 1 }, 'open', true],
  ['a full one', { status: 5, isVideoOffered: true }, '竞赛已满', false],
  ['a full one with all entries made', { status: 5, joinedTimes: 1 }, '已参赛', false],
  ['one that nobody may enter', { totalAvailableTimes: 0 }, '已参赛', false],
  ['a live one with all entries made', { status: 2, joinedTimes: 1 }, '竞赛已开始', false],
  ['a completed one', { status: 3 }, '竞赛已开始', false],
  ['a canceled one with all entries made', { status: 4, joinedTimes: 1 }, '竞赛取消', false],
])('the footer of %s', (_, change, expected, canReuse) => {
  const state = getFooterState({ ...open, ...change });
  expect([state.stateText ?? state.kind, state.canReuse]).toEqual([expected, canReuse]);
});
