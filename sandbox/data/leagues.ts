import { SportsGroupsMap, SportsIdMap, SportsIdToGroupMap } from '@/foundation/codes/sports';
import { integer } from '../core/input';
import { notFound } from '../core/problem';

/** One league's games of one evening. */
export type Session = {
  /** The start, in hours after the time of day at which the sandbox was started. */
  at: number;
  games: number;
  /** Hours from the first game to the last. */
  spread?: number;
  /** The few teams of this session meet each other several times. */
  roundRobin?: boolean;
};

type LeagueTable = {
  /** The sessions of each day; the list repeats. */
  days: Session[][];
  /** How many past days the logs of the players reach back. */
  history: number;
};

/**
 * The schedule. At start-up some leagues have live games, some start within the hour, one has a big
 * evening ahead, and every league has games within two days.
 */
export const leagueTables: Record<number, LeagueTable> = {
  [SportsIdMap.NBA]: {
    days: [
      [
        { at: -1, games: 3, spread: 3 },
        { at: 3, games: 11, spread: 2 },
      ],
      [{ at: 2, games: 6, spread: 1.5 }],
    ],
    history: 60,
  },
  [SportsIdMap.CBA]: {
    days: [[{ at: 0.5, games: 4 }], [{ at: 4, games: 5, spread: 1 }]],
    history: 60,
  },
  [SportsIdMap.FWC]: { days: [[{ at: 26, games: 4, spread: 3 }], []], history: 80 },
  [SportsIdMap.EPL]: {
    days: [
      [
        { at: -0.7, games: 2, spread: 2 },
        { at: 4, games: 5, spread: 2 },
      ],
      [{ at: 3, games: 3, spread: 1 }],
    ],
    history: 100,
  },
  [SportsIdMap.UCL]: { days: [[{ at: 6, games: 4 }], []], history: 100 },
  [SportsIdMap.LLG]: {
    days: [[{ at: 5, games: 4, spread: 2 }], [{ at: 2, games: 3 }]],
    history: 100,
  },
  [SportsIdMap.CSL]: { days: [[{ at: 1, games: 4 }], []], history: 80 },
  [SportsIdMap.AFC]: { days: [[], [{ at: 3, games: 3 }]], history: 80 },
  [SportsIdMap.LOL]: {
    days: [
      [
        { at: -1.5, games: 2, spread: 2.5 },
        { at: 2.5, games: 4, spread: 4, roundRobin: true },
      ],
      [{ at: 3, games: 3, spread: 2 }],
    ],
    history: 90,
  },
  [SportsIdMap.DOTA2]: {
    days: [[{ at: 3.5, games: 3, spread: 3 }], [{ at: 2, games: 2 }]],
    history: 90,
  },
  [SportsIdMap.KOG]: {
    days: [[{ at: 1.5, games: 3, spread: 2 }], [{ at: 4, games: 2 }]],
    history: 90,
  },
};

export const allLeagues = Object.keys(leagueTables).map(Number);

/** Reads a request's league. */
export function leagueOf(value: unknown): number {
  const sportsId = integer(value, 'sportsId');
  if (!allLeagues.includes(sportsId)) throw notFound('赛事类型不存在');
  return sportsId;
}

export const groupOf = (sportsId: number): SportsGroupsMap => SportsIdToGroupMap[sportsId];
export const isBasketball = (sportsId: number) => groupOf(sportsId) === SportsGroupsMap.Basketball;
export const isFootball = (sportsId: number) => groupOf(sportsId) === SportsGroupsMap.Soccer;
export const isEsports = (sportsId: number) => groupOf(sportsId) === SportsGroupsMap.Esports;
