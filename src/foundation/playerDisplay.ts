import { LineupTemplateIdMap } from './codes/contests';
import {
  BasketballPositionMap,
  Dota2PositionMap,
  KogPositionMap,
  LolPositionMap,
  PlayerPositionConstants,
  SoccerPositionMap,
  SportsIdMap,
} from './codes/sports';
import { isBasketball, isSoccer } from './contestRules';
import type { PlayerDto, PlayerGameDto } from './records';

const TEAM = PlayerPositionConstants.LOL.Team;

/** In these sports players are shown by their short name only. */
const isKnownByShortName = (sportsId?: number) =>
  sportsId === SportsIdMap.DOTA2 || sportsId === SportsIdMap.KOG;

/** First and last names arrive joined by a comma. Only the first comma is replaced. */
export const dashedName = (name?: string | null): string => (name ?? '').replace(',', '-');

const getFullName = (player: PlayerDto): string =>
  [player.firstNameZhCn || player.firstName, player.lastNameZhCn || player.lastName]
    .filter(Boolean)
    .join('-');

export function getPlayerNameFromPlayerGame(playerGame?: PlayerGameDto | null): string {
  if (!playerGame) return '';
  const { player, position, shortName, sportsId, teamAlias } = playerGame;
  if (position === TEAM) return teamAlias ?? '';
  if (sportsId === SportsIdMap.LOL && teamAlias && shortName) return teamAlias + shortName;
  if (isKnownByShortName(sportsId) && shortName) return shortName;
  const chineseName = dashedName(playerGame.nameZhCn || player?.customNameZhCn);
  if (chineseName) return chineseName;
  return player ? player.displayName || getFullName(player) : (playerGame.name ?? '');
}

export function getPlayerNameFromPlayer(player?: PlayerDto | null, sportsId?: number): string {
  if (!player) return '';
  const { customName, position, teamAlias } = player;
  if (position === TEAM) return teamAlias ?? '';
  if (sportsId === SportsIdMap.LOL && teamAlias && customName) return teamAlias + customName;
  if (isKnownByShortName(sportsId) && customName) return customName;
  return dashedName(player.customNameZhCn) || getFullName(player);
}

/** The Chinese label of a position; undefined if the sport has no such position. */
export function getPositionZhCn(position: string, sportsId: number): string | undefined {
  if (isBasketball(sportsId)) return BasketballPositionMap[position];
  if (isSoccer(sportsId)) return SoccerPositionMap[position];
  if (sportsId === SportsIdMap.LOL) return LolPositionMap[position];
  if (sportsId === SportsIdMap.DOTA2) return Dota2PositionMap[position];
  return sportsId === SportsIdMap.KOG ? KogPositionMap[position] : '';
}

const ANY_POSITION = ['A|M|D', 'PG|SG|SF|PF|C', 'CAR|MID|OFF|SUP', 'SID|MID|JNG|RAN'];

/** "U" for a slot that takes any position. */
export const getPosition = <T extends string | undefined>(position: T): T | 'U' =>
  position && ANY_POSITION.includes(position) ? 'U' : position;

// Only the NBA measures in inches and pounds.
const CM_PER_INCH = 2.54;
const KG_PER_POUND = 0.4535924;

/** The height in whole centimetres; NaN without a value. */
export const getPlayerHeight = (value: number | undefined, sportsId: number): number =>
  Math.round(Number(value) * (sportsId === SportsIdMap.NBA ? CM_PER_INCH : 1));

/** The weight in whole kilograms; NaN without a value. */
export const getPlayerWeight = (value: number | undefined, sportsId: number): number =>
  Math.round(Number(value) * (sportsId === SportsIdMap.NBA ? KG_PER_POUND : 1));

/** The minutes played. The two fields update separately, so the larger one is used. */
export const getMinutes = (playerGame?: PlayerGameDto | null): number =>
  Math.max(playerGame?.statistic?.minutes ?? 0, playerGame?.minutes ?? 0);

/** The length of a game; e-sports have none. */
export function getPlayerGameTimeInMinutes(sportsId: number): number | undefined {
  if (isBasketball(sportsId)) return 48;
  return isSoccer(sportsId) ? 90 : undefined;
}

export function getSumLineupGameTimeInMinutes(
  sportsId: number,
  lineupTemplateId: number,
): number | undefined {
  const minutes = getPlayerGameTimeInMinutes(sportsId);
  return minutes && minutes * Number(LineupTemplateIdMap.getLineupPickPlayers(lineupTemplateId));
}
