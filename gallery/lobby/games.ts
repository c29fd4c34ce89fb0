import { init } from '@/foundation/config';
import { GameStatus, SportsIdMap } from '@/foundation/constants';
import type { GameDto, ScheduleEntryDto, ScheduleSections } from '@/foundation/records';
import { createClientConfig } from '@/foundation/startup';
import { getLobbySchedule } from '@/service/apiClientIndex';
import { requests } from '@/service/httpAction';

init(createClientConfig());

/** Reshapes a schedule response as the endpoint does. */
export function toSchedule(entries: ScheduleEntryDto[]): ScheduleSections {
  const [, { transformResponseBody }] = requests[getLobbySchedule.type].fetchArgs({} as never);
  return transformResponseBody?.(entries as never) as ScheduleSections;
}

const today = (hour: number) => new Date(new Date().setHours(hour, 0, 0, 0)).toISOString();

let count = 0;
const game = (sportsId: number, status: GameStatus, hour: number, rest: object = {}): GameDto => ({
  uniqueId: `game-${++count}`,
  sportsId,
  status,
  dateTime: today(hour),
  homeTeamScore: 101,
  awayTeamScore: 98,
  ...rest,
});

const nba = { homeTeamAlias: 'GS', awayTeamAlias: 'MIN' };
const lol = {
  homeTeamAlias: 'IG',
  homeTeamAliasZhCn: 'IG',
  awayTeamAlias: 'RNG',
  awayTeamAliasZhCn: '一支名字特别长的战队',
  homeTeamScore: 1,
  awayTeamScore: 0,
};
const lpl = { ...lol, tournamentAliasZhCn: 'LPL春季赛' };

/** A day with a game in every state, a tournament, long names and games without any data. */
const entries: ScheduleEntryDto[] = [
  {
    sportsType: SportsIdMap.NBA,
    data: [
      game(SportsIdMap.NBA, GameStatus.FinalOT, 9, { ...nba, externalUrl: 'https://zembrix.test' }),
      game(SportsIdMap.NBA, GameStatus.Started, 10, nba),
      game(SportsIdMap.NBA, GameStatus.Postponed, 10, nba),
      game(SportsIdMap.NBA, GameStatus.NotStarted, 20, nba),
      { uniqueId: 'empty', dateTime: today(21) },
    ],
  },
  {
    sportsType: SportsIdMap.LOL,
    data: [
      game(SportsIdMap.LOL, GameStatus.Started, 14, lpl),
      game(SportsIdMap.LOL, GameStatus.Canceled, 17, lpl),
      game(SportsIdMap.LOL, GameStatus.NotStarted, 18, {
        ...lol,
        tournamentAliasZhCn: '全球总决赛小组赛第一阶段',
      }),
    ],
  },
];

export const sampleSchedule = toSchedule(entries);
