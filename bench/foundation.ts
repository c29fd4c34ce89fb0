import { createDateTimeString, parseDateTimeCached } from '@/foundation/dates';
import { getRandomTeam } from '@/foundation/lineupRules';
import { getPlayerStatistic } from '@/foundation/playerStatistics';
import type { PlayerGameDto } from '@/foundation/records';
import type { Bench } from './run';

/** The middle of many runs, so that a busy machine doesn't spoil the figure. */
function measure(run: () => unknown): string {
  for (let warmUp = 0; warmUp < 20; warmUp += 1) run();
  const times = Array.from({ length: 51 }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  }).sort((a, b) => a - b);
  return `${times[25].toFixed(2)} ms`;
}

const POSITIONS = ['PG', 'SG', 'SF', 'PF', 'C', 'PG|SG', 'SF|PF', 'PG|SG|SF|PF|C', 'PG|SG|SF|PF|C'];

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
  for (let round = 0; round < 20; round += 1) {
    for (const game of games) parseDateTimeCached(game.dateTime, undefined, copy);
  }
};

export const benches: Bench[] = [
  {
    name: 'a random lineup from 500 players (within 5 ms)',
    run: () =>
      measure(() =>
        getRandomTeam(
          players,
          POSITIONS.map((sportsPosition, id) => ({ id, sportsPosition })),
          60_000,
          1,
        ),
      ),
  },
  { name: '10,000 cached date readings (within 5 ms)', run: () => measure(readTimes(false)) },
  { name: '10,000 cached date readings, each a copy', run: () => measure(readTimes(true)) },
  {
    name: 'the statistics table of 500 players (within 20 ms)',
    run: () => measure(() => getPlayerStatistic(1, { payload: games }, 'C')),
  },
  {
    name: '500 friendly date texts',
    run: () => measure(() => games.map(game => createDateTimeString(game.dateTime))),
  },
];
