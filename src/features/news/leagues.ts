import type { ImageSourcePropType } from 'react-native';
import { SportCategoriesMap, SportsIdMap, SportsNameMap } from '@/foundation/codes/sports';
import { leagueNames } from '@/ui/kit/contest/tables/sportTables';

export type League = {
  sportsId: SportsIdMap;
  icon: ImageSourcePropType;
  /** The short name in filters: "LOL". */
  title: string;
  /** The full name on tabs: "英雄联盟". */
  label: string;
  /** The league's code on the honour board. */
  code: SportCategoriesMap;
  /** The league's part of a board's file name. The World Cup has no board. */
  urlPart?: string;
};

function league(key: keyof typeof SportsIdMap, urlPart?: string): League {
  const sportsId = SportsIdMap[key];
  const { icon, sportsName: title } = leagueNames[sportsId];
  const label = SportsNameMap[sportsId];
  return { sportsId, icon, title, label, code: SportCategoriesMap[key], urlPart };
}

/** The order of these keys is the tab order of the schedule and the honour board. */
export const leagues = {
  NBA: league('NBA', 'Nba'),
  CBA: league('CBA', 'Cba'),
  EPL: league('EPL', 'Epl'),
  UCL: league('UCL', 'Ucl'),
  LLG: league('LLG', 'Laliga'),
  CSL: league('CSL', 'Csl'),
  AFC: league('AFC', 'Afc'),
  FWC: league('FWC'),
  LOL: league('LOL', 'Lol'),
  DOTA2: league('DOTA2', 'Dota2'),
  KOG: league('KOG', 'Kog'),
};
