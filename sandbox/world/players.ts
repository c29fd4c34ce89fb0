import { SportsIdMap } from '@/foundation/codes/sports';
import { Random } from '../core/random';
import { isBasketball, isEsports } from '../data/leagues';
import { chineseName, foreignName, gamerName, type PersonName } from '../data/names';
import { type TeamName, teamNames } from '../data/teams';

export type Injury = { status: string; notes: string };

export type Player = {
  id: string;
  /** A unique number that seeds the player's portrait. */
  number: number;
  sportsId: number;
  team: Team;
  position: string;
  secondary?: string;
  /** The position that the player had until a month ago. */
  formerPosition?: string;
  jersey: number;
  name: PersonName;
  /** From 0 for a beginner to 1 for a star. */
  level: number;
  salary: number;
  starter: boolean;
  injury?: Injury;
  /** How many days ago the player came to the club. */
  newcomerSince?: number;
  /** In centimetres and kilograms. */
  height: number;
  weight: number;
  age: number;
  hasPhoto: boolean;
};

export type Team = TeamName & {
  id: string;
  sportsId: number;
  /** From 0 to 1. */
  strength: number;
  players: Player[];
};

/** The positions of a squad's starters and bench. */
const squads: Record<'basketball' | 'football', { starters: string[]; bench: string[] }> = {
  basketball: {
    starters: ['PG', 'SG', 'SF', 'PF', 'C'],
    bench: ['PG', 'SG', 'SF', 'PF', 'C', 'G', 'F', 'SUB'],
  },
  football: {
    starters: ['GK', 'D', 'D', 'D', 'D', 'M', 'M', 'M', 'M', 'A', 'A'],
    bench: ['GK', 'D', 'D', 'M', 'M', 'A'],
  },
};

const esportsSquads: Record<number, { starters: string[]; bench: string[] }> = {
  [SportsIdMap.LOL]: { starters: ['TOP', 'JNG', 'MID', 'ADC', 'SUP'], bench: ['SUB'] },
  [SportsIdMap.DOTA2]: { starters: ['CAR', 'MID', 'OFF', 'SUP', 'SUP'], bench: ['SUB'] },
  [SportsIdMap.KOG]: { starters: ['SID', 'MID', 'SID', 'JNG', 'RAN'], bench: ['SUB'] },
};

const seconds: Record<string, string> = { PG: 'SG', SG: 'SF', SF: 'PF', PF: 'C', C: 'PF' };

const injuries: Injury[] = [
  { status: 'Probable', notes: '轻微感冒，预计出场' },
  { status: 'Questionable', notes: '脚踝扭伤，赛前决定是否出场' },
  { status: 'Doubtful', notes: '大腿拉伤，出场希望不大' },
  { status: 'Out', notes: '膝盖手术后恢复中，缺席本场' },
];

const squadOf = (sportsId: number) =>
  esportsSquads[sportsId] ?? squads[isBasketball(sportsId) ? 'basketball' : 'football'];

const chineseLeagues: number[] = [SportsIdMap.CBA, SportsIdMap.CSL];

function nameFor(sportsId: number, random: Random): PersonName {
  if (isEsports(sportsId)) return gamerName(random);
  return chineseLeagues.includes(sportsId) && random.chance(0.85)
    ? chineseName(random)
    : foreignName(random);
}

const shownName = (name: PersonName) => name.customName ?? name.lastNameZhCn;

/** Generates a gamer tag or family name that no teammate has. */
function uniqueName(team: Team, random: Random): PersonName {
  const taken = new Set(team.players.map(({ name }) => shownName(name)));
  let name = nameFor(team.sportsId, random);
  // Retries draw from a sequence of their own, so a clash changes nothing but the name.
  const retries = new Random(team.id, team.players.length);
  while (taken.has(shownName(name))) name = nameFor(team.sportsId, retries);
  return name;
}

export function createTeams(seed: number, sportsId: number): Team[] {
  return teamNames(sportsId).map((name, index) => {
    const random = new Random(seed, 'team', sportsId, name.alias);
    const team: Team = {
      ...name,
      id: `T${sportsId}-${index + 1}`,
      sportsId,
      strength: random.between(0.1, 0.9),
      players: [],
    };
    const { starters, bench } = squadOf(sportsId);
    for (const [place, position] of [...starters, ...bench].entries()) {
      team.players.push(createPlayer(random, team, position, place, place < starters.length));
    }
    return team;
  });
}

function createPlayer(
  random: Random,
  team: Team,
  position: string,
  place: number,
  starter: boolean,
): Player {
  const { sportsId } = team;
  const level = starter
    ? Math.min(1, random.between(0.3, 0.85) + team.strength * 0.15)
    : random.between(0, 0.4);
  const hurt = random.chance(0.07);
  const rookie = random.chance(0.03);
  return {
    id: `P${team.id.slice(1)}-${place + 1}`,
    number: sportsId * 1000 + Number(team.id.split('-')[1]) * 20 + place,
    sportsId,
    team,
    position,
    secondary: isBasketball(sportsId) && random.chance(0.3) ? seconds[position] : undefined,
    formerPosition: position === 'M' && random.chance(0.15) ? 'D' : undefined,
    jersey: isEsports(sportsId) ? place + 1 : random.integer(1, 45),
    name: uniqueName(team, random),
    level,
    salary: 3000 + Math.round(level ** 1.4 * 70) * 100,
    starter,
    injury: hurt ? random.pick(injuries) : undefined,
    newcomerSince: rookie ? random.integer(0, 5) : undefined,
    height: isBasketball(sportsId) ? random.integer(185, 216) : random.integer(168, 194),
    weight: isBasketball(sportsId) ? random.integer(82, 120) : random.integer(62, 88),
    age: random.integer(18, 35),
    hasPhoto: !random.chance(0.04),
  };
}
