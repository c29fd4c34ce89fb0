/*
 * Times the lineup rules and the date functions in Node, without a browser. Both benches work on
 * the same 500 made-up games, which are built once when the module loads and follow from their
 * index, so each start measures the same data. `measure` turns a function into a list of times,
 * and `time` takes their median.
 */
import { createDateTimeString, parseDateTimeCached } from '@/foundation/dates';
import { getRandomTeam } from '@/foundation/lineupRules';
import { getPlayerStatistic } from '@/foundation/playerStatistics';
import type { PlayerGameDto } from '@/foundation/records';
import { type Bench, time } from './report/figures';

/** The times of many runs, so that a busy machine doesn't spoil the median. */
function measure(run: () => unknown): number[] {
  // Early runs are slower, because the engine hasn't optimized the code yet. The times of these 20
  // are thrown away.
  for (let warmUp = 0; warmUp < 20; warmUp += 1) run();
  // An odd number of runs has a true middle: the median is the 26th of the 51 sorted times.
  return Array.from({ length: 51 }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
}

const POSITIONS = ['PG', 'SG', 'SF', 'PF', 'C', 'PG|SG', 'SF|PF', 'PG|SG|SF|PF|C', 'PG|SG|SF|PF|C'];

/**
 * `index % 5` stays within the five single positions, so each has 100 players. The combined ones
 * serve the slots alone. Salaries lie between 3,000 and 10,000: index 19 gives 7,030 % 7,001 = 29,
 * so 3,029.
 */
const games = Array.from({ length: 500 }, (_, index): PlayerGameDto => {
  const minute = String(index % 60).padStart(2, '0');
  return {
    playerUniqueId: `player:${index}`,
    teamUniqueId: `team:${index % 20}`,
    position: POSITIONS[index % 5],
    salary: 3000 + ((index * 370) % 7001),
    dateTime: `2018-05-${String((index % 28) + 1).padStart(2, '0')}T10:${minute}:00Z`,
    opponentTeamAlias: 'BOS',
    match: { homeTeamScore: 99, awayTeamScore: 101 },
    fantasyPoints: 41.5,
    statistic: { minutes: 38, points: 30, rebounds: 12, plusMinus: 5 },
  };
});

const players = Object.fromEntries(games.map(game => [game.playerUniqueId as string, game]));

const readTimes = (copy: boolean) => () => {
  // 20 rounds of 500 games make the 10,000 readings. Days repeat after 28 games and minutes after
  // 60, so there are 420 different texts.
  for (let round = 0; round < 20; round += 1) {
    for (const game of games) parseDateTimeCached(game.dateTime, undefined, copy);
  }
};

const slots = POSITIONS.map((sportsPosition, id) => ({ id, sportsPosition }));

const timeRules = () => [
  time(
    'a random lineup from 500 players',
    measure(() => getRandomTeam(players, slots, 60_000, 1)),
    5,
  ),
  time(
    'the statistics table of 500 players',
    measure(() => getPlayerStatistic(1, { payload: games }, 'C')),
    20,
  ),
];

const timeDates = () => [
  time('10,000 cached readings', measure(readTimes(false)), 5),
  time('10,000 cached readings, each a copy', measure(readTimes(true))),
  time(
    '500 friendly texts',
    measure(() => games.map(game => createDateTimeString(game.dateTime))),
  ),
];

export const benches: Bench[] = [
  { name: 'rules', run: timeRules },
  { name: 'dates', run: timeDates },
];
