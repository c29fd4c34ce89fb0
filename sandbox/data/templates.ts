import { LineupTemplateIdMap as Ids } from '@/foundation/codes/contests';
import { SportsIdMap as Sports } from '@/foundation/codes/sports';
import type { LineupTemplateDto } from '@/foundation/records';
import { positionLabel } from './positions';

const ANY_BASKETBALL = 'PG|SG|SF|PF|C';
const ANY_FIELD_PLAYER = 'A|M|D';
const ANY_DOTA = 'CAR|MID|OFF|SUP';
const ANY_KOG = 'SID|MID|JNG|RAN';

const layouts = {
  basketball9: ['PG', 'PG', 'SG', 'SG', 'SF', 'SF', 'PF', 'PF', 'C'],
  basketball6: ['PG', 'SG', 'SF', 'PF', 'C', ANY_BASKETBALL],
  basketball5: ['PG', 'SG', 'SF', 'PF', 'C'],
  football8: ['GK', 'D', 'D', 'M', 'M', 'A', 'A', ANY_FIELD_PLAYER],
  football6: ['GK', 'D', 'M', 'A', 'A', ANY_FIELD_PLAYER],
  football4: ['GK', 'D', 'M', 'A'],
  lol6: ['TOP', 'JNG', 'MID', 'ADC', 'SUP', 'TEAM'],
  lol5: ['TOP', 'JNG', 'MID', 'ADC', 'SUP'],
  dota6: ['CAR', 'MID', 'OFF', 'SUP', 'SUP', ANY_DOTA],
  dota5: ['CAR', 'MID', 'OFF', 'SUP', 'SUP'],
  kog6: ['SID', 'SID', 'MID', 'JNG', 'RAN', ANY_KOG],
  kog5: ['SID', 'SID', 'MID', 'JNG', 'RAN'],
} satisfies Record<string, string[]>;

type Layout = keyof typeof layouts;

/** For each league its ordinary template, a shorter one, and the one without a salary cap. */
const perLeague: Record<number, [id: number, layout: Layout][]> = {
  [Sports.NBA]: [
    [Ids.Nba9Picks, 'basketball9'],
    [Ids.Nba6Picks, 'basketball6'],
    [Ids.Nba5Picks, 'basketball5'],
  ],
  [Sports.CBA]: [
    [Ids.Cba9Picks, 'basketball9'],
    [Ids.Cba6Picks, 'basketball6'],
    [Ids.Cba5Picks, 'basketball5'],
  ],
  [Sports.EPL]: football(Ids.EplDKPicks, Ids.Epl6picks, Ids.Epl4Picks),
  [Sports.UCL]: football(Ids.UclDKPicks, Ids.Ucl6Picks, Ids.Ucl4Picks),
  [Sports.LLG]: football(Ids.LlgDKPicks, Ids.Llg6Pikcs, Ids.Llg4Picks),
  [Sports.CSL]: football(Ids.CslDKPicks, Ids.Csl6Picks, Ids.Csl4Picks),
  [Sports.AFC]: football(Ids.AfcDkPicks, Ids.Afc6Picks, Ids.Afc4Picks),
  [Sports.FWC]: football(Ids.FwcDKPicks, Ids.Fwc6Picks, Ids.Fwc4Picks),
  [Sports.LOL]: [
    [Ids.LolDKPicks, 'lol6'],
    [Ids.Lol5Picks, 'lol5'],
  ],
  [Sports.DOTA2]: [
    [Ids.Dota6Picks, 'dota6'],
    [Ids.Dota5Picks, 'dota5'],
  ],
  [Sports.KOG]: [
    [Ids.Kog6PIcks, 'kog6'],
    [Ids.Kog5Picks, 'kog5'],
  ],
};

function football(eight: number, six: number, four: number): [number, Layout][] {
  return [
    [eight, 'football8'],
    [six, 'football6'],
    [four, 'football4'],
  ];
}

export type Template = Required<Pick<LineupTemplateDto, 'id' | 'sportsId' | 'lineupPositions'>> &
  Pick<LineupTemplateDto, 'salaryCap'>;

/** With salaries from 3,000 to 10,000 a lineup drawn at random fits nearly always. */
const SALARY_PER_PICK = 6_700;

const build = (sportsId: number, id: number, layout: Layout): Template => {
  const positions = layouts[layout];
  const cap = Math.round((positions.length * SALARY_PER_PICK) / 1000) * 1000;
  return {
    id,
    sportsId,
    salaryCap: Ids.IsSuperStarPicks(id) ? undefined : cap,
    lineupPositions: positions.map((sportsPosition, index) => ({
      id: id * 100 + index + 1,
      sportsPosition,
      positionDescZhCn: positionLabel(sportsPosition, sportsId),
      displayOrder: index + 1,
    })),
  };
};

export const templatesOf: Record<number, Template[]> = Object.fromEntries(
  Object.entries(perLeague).map(([sportsId, rows]) => [
    sportsId,
    rows.map(([id, layout]) => build(Number(sportsId), id, layout)),
  ]),
);
