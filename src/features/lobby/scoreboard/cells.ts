import dayjs from 'dayjs';
import { CHINESE_DASH, SportsIdMap } from '@/foundation/constants';
import { isESports } from '@/foundation/contestRules';
import { getNbaCityName, getSportsScore } from '@/foundation/gameMaps';
import type { GameDto, GamesMapEntry, PictureSource, ScheduleSections } from '@/foundation/records';
import { colors } from '@/ui/kit/theme';
import { isPostponedOrCanceled } from './gameStatus';
import { getLeagueLabelWidth } from './leagueLabels';
import { GAME_ESPORTS_ITEM_WIDTH, GAME_ITEM_WIDTH, TOURNAMENT_ITEM_WIDTH } from './sizes';

/** A game's display data, shared by the scoreboard and the schedule cards. */
export type GameDisplay = {
  team1Name: string;
  team2Name: string;
  team1Score: number | string;
  team2Score: number | string;
  team1LogoDark?: PictureSource;
  team2LogoDark?: PictureSource;
  vsChar?: string;
  postponedOrCanceled: boolean;
};

export type ScoreBoardCell = GameDisplay & {
  key: string;
  sportsId: number;
  isEsports: boolean;
  status?: number;
  startTime?: string;
  scoreFontStyle: { color: string };
  tournament?: string;
  showTournament: boolean;
  showLeague: boolean;
  /** Precomputed for `getItemLayout`, so the list can scroll to a cell that isn't rendered yet. */
  itemWidth: number;
  itemOffset: number;
};

export function getGameDisplay(
  entry: GamesMapEntry = {},
  status?: number,
  sportsId = entry.sportsId,
): GameDisplay {
  const isNba = sportsId === SportsIdMap.NBA;
  const nameOf = (alias = '', abbreviation = alias) =>
    isNba ? getNbaCityName(abbreviation) : alias;
  const scoreOf = (score?: number) => getSportsScore(status, score) ?? CHINESE_DASH;
  return {
    team1Name: nameOf(entry.team1Alias, entry.team1Abbreviation),
    team2Name: nameOf(entry.team2Alias, entry.team2Abbreviation),
    team1Score: scoreOf(entry.team1Score),
    team2Score: scoreOf(entry.team2Score),
    team1LogoDark: entry.team1LogoDark,
    team2LogoDark: entry.team2LogoDark,
    vsChar: entry.vsChar,
    postponedOrCanceled: isPostponedOrCanceled(status),
  };
}

const known = { color: colors.dark.text };
const unknown = { color: colors.dark.quiet };

type CellContext = { sportsId: number; tournament?: string; showLeague: boolean; offset: number };

function toCell(
  game: GameDto,
  entry: GamesMapEntry | undefined,
  context: CellContext,
): ScoreBoardCell {
  const { sportsId, tournament, showLeague, offset } = context;
  const isEsports = isESports(sportsId);
  const display = getGameDisplay(entry, game.status, sportsId);
  return {
    ...display,
    key: game.uniqueId,
    sportsId,
    isEsports,
    status: game.status,
    startTime: game.dateTime,
    scoreFontStyle: display.team1Score === CHINESE_DASH ? unknown : known,
    tournament: game.tournamentAliasZhCn,
    showTournament: Boolean(tournament),
    showLeague,
    itemWidth:
      (isEsports ? GAME_ESPORTS_ITEM_WIDTH : GAME_ITEM_WIDTH) +
      (tournament ? TOURNAMENT_ITEM_WIDTH : 0) +
      (showLeague ? getLeagueLabelWidth(sportsId) : 0),
    itemOffset: offset,
  };
}

export type Strip = {
  cells: ScoreBoardCell[];
  /** The index of the first game from today onwards, or 0 if there is none. */
  start: number;
};

/** Flattens a schedule into scoreboard cells, league by league. */
export function buildStrip({ asArray, gamesMap = {} }: ScheduleSections): Strip {
  const cells: ScoreBoardCell[] = [];
  const today = dayjs().startOf('day');
  let start: number | undefined;
  let offset = 0;
  for (const league of asArray) {
    let isFirstOfLeague = true;
    for (const day of league.data) {
      for (const tournament of day.data) {
        const { tournamentAliasZhCn, gamesByStartTime, gamesByStartTimeOrderedKeys } = tournament;
        for (const [group, time] of gamesByStartTimeOrderedKeys.entries()) {
          for (const game of gamesByStartTime[time] ?? []) {
            const cell = toCell(game, gamesMap[game.uniqueId], {
              sportsId: league.sportsId,
              tournament: group === 0 ? tournamentAliasZhCn : undefined,
              showLeague: isFirstOfLeague && asArray.length > 1,
              offset,
            });
            if (!day.dateAsMoment.isBefore(today)) start ??= cells.length;
            isFirstOfLeague = false;
            offset += cell.itemWidth;
            cells.push(cell);
          }
        }
      }
    }
  }
  return { cells, start: start ?? 0 };
}
