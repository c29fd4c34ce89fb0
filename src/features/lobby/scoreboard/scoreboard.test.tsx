import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Animated } from 'react-native';
import { GameStatus, SportsIdMap } from '@/foundation/constants';
import type { GameDto } from '@/foundation/records';
import { openScreen, settle } from '@/shell/testing';
import { renderWithStore } from '@/ui/kit/testing/renderWithStore';
import { toSchedule } from '../../../../gallery/lobby/games';
import { buildStrip } from './cells';
import { HorizontalScoreBoard } from './ScoreBoardStrip';
import { SCOREBOARD_SWIPER_HEIGHT } from './sizes';
import type { ScoreBoardHandle } from './useFolding';
import { getDaysAhead } from './useSchedule';

const { NBA, LOL, EPL } = SportsIdMap;

const at = (days: number, hour: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  date.setHours(hour, 0, 0, 0);
  return date.toISOString();
};
const game = (
  uniqueId: string,
  sportsId: number,
  dateTime: string,
  rest: Partial<GameDto> = {},
) => ({
  uniqueId,
  sportsId,
  dateTime,
  status: GameStatus.NotStarted,
  homeTeamAlias: 'GS',
  awayTeamAlias: 'MIN',
  ...rest,
});
const schedule = toSchedule([
  {
    sportsType: NBA,
    data: [
      game('over', NBA, at(-1, 20), {
        status: GameStatus.Final,
        homeTeamScore: 99,
        awayTeamScore: 0,
      }),
      game('today', NBA, at(0, 20)),
    ],
  },
  {
    sportsType: LOL,
    data: [
      game('cup', LOL, at(0, 19), { tournamentAliasZhCn: 'LPL' }),
      game('cup later', LOL, at(0, 21), { tournamentAliasZhCn: 'LPL' }),
    ],
  },
]);

test('computes each cell offset and width, and starts at the first game of today', () => {
  const { cells, start } = buildStrip(schedule);
  expect(cells.map(cell => [cell.key, cell.itemOffset, cell.itemWidth])).toEqual([
    ['over', 0, 120 + 50],
    ['today', 170, 120],
    ['cup', 290, 136 + 27 + 70],
    ['cup later', 523, 136],
  ]);
  expect(start).toBe(1);
  expect(cells[0]).toMatchObject({ team1Name: '明尼苏达', team1Score: 0, team2Score: 99 });
  expect(cells[1]).toMatchObject({ team1Score: '－', team2Score: '－' });

  const [nba, lol] = schedule.asArray;
  const oneLeague = buildStrip({ ...schedule, asArray: [lol] });
  expect([oneLeague.start, oneLeague.cells[0].showLeague]).toEqual([0, false]);
  const onlyOver = buildStrip({ ...schedule, asArray: [{ ...nba, data: nba.data.slice(0, 1) }] });
  expect(onlyOver.start).toBe(0);
});

test.each([
  [NBA, undefined, 1],
  [EPL, undefined, 7],
  [EPL, 3, 3],
  [EPL, 0, 7],
  [NBA, 'soon', 1],
])('looks ahead in league %s with %s configured: %s days', (sportsId, configured, days) => {
  expect(getDaysAhead(sportsId, configured)).toBe(days);
});

test('the lobby offers a retry when the games fail to load', async () => {
  const requests: string[] = [];
  await openScreen('Lobby', {}, url => {
    if (!url.includes('/games/')) return { body: { access_token: 's' } };
    return requests.push(url) > 1 ? { body: [] } : undefined;
  });
  fireEvent.press(await screen.findByRole('button', { name: /比分加载失败/ }));
  await settle();
  expect(screen.getByText('暂无比赛')).toBeOnTheScreen();
  expect(requests).toHaveLength(2);
});

test('collapses at most once a second, and expands when the league changes', () => {
  jest.useFakeTimers();
  const folding = jest.spyOn(Animated, 'timing');
  const heights = () => folding.mock.calls.map(([, { toValue }]) => toValue);
  const strip = createRef<ScoreBoardHandle>();
  const { rerender } = renderWithStore(<HorizontalScoreBoard ref={strip} sportsId={NBA} />);
  const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  const hide = (hidden: boolean) => act(() => strip.current?.hideScoreBoard(hidden));
  folding.mockClear();
  hide(true);
  wait(300);
  hide(false);
  expect(heights()).toEqual([0]);
  wait(701);
  hide(true);
  expect(heights()).toEqual([0]);
  rerender(<HorizontalScoreBoard ref={strip} sportsId={EPL} />);
  expect(heights()).toEqual([0, SCOREBOARD_SWIPER_HEIGHT]);
  jest.useRealTimers();
});
