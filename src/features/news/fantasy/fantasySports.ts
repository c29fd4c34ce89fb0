import {
  BasketballPositionMap,
  Dota2PositionMap,
  KogPositionMap,
  LolPositionMap,
  SoccerPositionMap,
} from '@/foundation/codes/sports';
import { type League, leagues } from '../leagues';

/** `name` is the position's key in a season's schedule, which is lower case. */
export type Position = { name: string; nameZhCn: string };

export const ALL_POSITIONS: Position = { name: 'all', nameZhCn: '全部位置' };

/** These positions are labelled by their code, without a Chinese name. */
const UNTRANSLATED = ['ADC', 'TEAM'];

const positions = (labels: typeof BasketballPositionMap, ...codes: string[]): Position[] => [
  ...codes.map(code => ({
    name: code.toLowerCase(),
    nameZhCn: UNTRANSLATED.includes(code) ? code : `${code} ${labels[code]}`,
  })),
  ALL_POSITIONS,
];

const basketball = positions(BasketballPositionMap, 'PG', 'SG', 'SF', 'PF', 'C');
const football = positions(SoccerPositionMap, 'A', 'M', 'D', 'GK');

type Key = keyof typeof leagues;

export type FantasySport = League & {
  positions: Position[];
  /** The configuration file with the URLs of the league's leaderboards. */
  scheduleFile: `getFantasyLeaderboard${Key}`;
};

const sport = (key: Key, list: Position[]): FantasySport => ({
  ...leagues[key],
  positions: list,
  scheduleFile: `getFantasyLeaderboard${key}`,
});

export const FANTASY_RANK_SPORTS = [
  sport('NBA', basketball),
  sport('CBA', basketball),
  sport('FWC', football),
  sport('EPL', football),
  sport('UCL', football),
  sport('LLG', football),
  sport('CSL', football),
  sport('AFC', football),
  sport('LOL', positions(LolPositionMap, 'TOP', 'MID', 'JNG', 'SUP', 'ADC', 'TEAM')),
  sport('DOTA2', positions(Dota2PositionMap, 'CAR', 'MID', 'OFF', 'SUP')),
  sport('KOG', positions(KogPositionMap, 'MID', 'SID', 'JNG', 'RAN')),
];
