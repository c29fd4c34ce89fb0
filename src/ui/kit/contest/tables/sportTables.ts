import type { ReactElement } from 'react';
import {
  LeagueTypeMap as Leagues,
  SportsIdMap as Sports,
  SportsGroupNameMap,
  SportsGroupsMap,
} from '@/foundation/constants';
import { HomeIcons } from '@/ui/icons';
import { icons } from '../../registries/icons';
import {
  basketballGlyph,
  esportsGlyph,
  footballGlyph,
  noGlyph,
  type SportGlyph,
} from './sportGlyphs';

export type Picture = (typeof icons)['user'];

/** The title and icons of a league or a sports group. */
export type SportsUiContext = {
  title: string;
  logo: Picture;
  /** Sports groups only: the icon on the tabs of guess games and chats. */
  guessGameListIcon?: Picture;
  getBasicIcon: SportGlyph;
};

export const groupContexts: Readonly<Record<number, SportsUiContext | undefined>> = {
  [SportsGroupsMap.Basketball]: {
    title: SportsGroupNameMap[SportsGroupsMap.Basketball],
    logo: icons.lobby.basketball,
    guessGameListIcon: icons.lobby.basketball,
    getBasicIcon: basketballGlyph,
  },
  [SportsGroupsMap.Soccer]: {
    title: SportsGroupNameMap[SportsGroupsMap.Soccer],
    logo: icons['soccerball-yellow'],
    guessGameListIcon: icons.lobby.football,
    getBasicIcon: footballGlyph,
  },
  [SportsGroupsMap.Esports]: {
    title: SportsGroupNameMap[SportsGroupsMap.Esports],
    logo: icons.esports,
    guessGameListIcon: icons['esports-white'],
    getBasicIcon: esportsGlyph,
  },
};

const league = (title: string, logo: Picture, getBasicIcon: SportGlyph): SportsUiContext => ({
  title,
  logo,
  getBasicIcon,
});

const { home, lobby } = icons;

export const leagueContexts: Readonly<Record<string, SportsUiContext | undefined>> = {
  [Leagues.NBA]: league('NBA', home.leagueNba, basketballGlyph),
  [Leagues.CBA]: league('CBA', home.leagueCba, basketballGlyph),
  [Leagues.CSL]: league('中超', home.leagueCsl, footballGlyph),
  [Leagues.EPL]: league('英超', home.leagueEpl, footballGlyph),
  [Leagues.LLG]: league('西甲', home.leagueLlg, footballGlyph),
  [Leagues.UCL]: league('欧冠', home.leagueUcl, footballGlyph),
  [Leagues.AFC]: league('亚冠', home.leagueAfc, footballGlyph),
  [Leagues.FWC]: league('世界杯', home.leagueFwc, footballGlyph),
  [Leagues.LOL]: league('英雄联盟', home.leagueLol, noGlyph),
  [Leagues.DOTA2]: league('DOTA 2', home.leagueDota, noGlyph),
  [Leagues.KOG]: league('王者荣耀', home.leagueKog, noGlyph),
};

/** A league's button in the lobby. */
export type HomeSportEntry = { title: string; titlePng: Picture; logo: Picture };

const entry = (title: string, titlePng: Picture, logo: Picture): HomeSportEntry => ({
  title,
  titlePng,
  logo,
});

export const homeSports: Readonly<Record<number, HomeSportEntry | undefined>> = {
  [Sports.NBA]: entry('NBA', lobby.tags.nba, lobby.basketball),
  [Sports.CBA]: entry('CBA', lobby.tags.cba, lobby.basketball),
  [Sports.AFC]: entry('亚冠', lobby.tags.afc, lobby.football),
  [Sports.EPL]: entry('英超', lobby.tags.epl, lobby.football),
  [Sports.UCL]: entry('欧冠', lobby.tags.ucl, lobby.football),
  [Sports.CSL]: entry('中超', lobby.tags.csl, lobby.football),
  [Sports.LLG]: entry('西甲', lobby.tags.llg, lobby.football),
  [Sports.FWC]: entry('世界杯', lobby.tags.fwc, lobby.football),
  [Sports.DOTA2]: entry('DOTA2', lobby.tags.dota2, home.leagueDota),
  [Sports.LOL]: entry('LOL', lobby.tags.lol, home.leagueLol),
  [Sports.KOG]: entry('王者荣耀', lobby.tags.kog, home.leagueKog),
};

/** A collapsible group of leagues in the lobby. */
export type ContestTabCategory = {
  zhCnName: string;
  titleSvg: () => ReactElement;
  activeSvg: () => ReactElement;
  inactivePng: Picture;
  /** In the order of their buttons. */
  sportsIds: number[];
  /** The background of the expanded group. */
  fuzzyLbbg: Picture;
};

/** Keyed by the names under which the lobby stores its pinned contests. */
export const tabCategories: Record<'BASKETBALL' | 'SOCCER' | 'ESPORTS', ContestTabCategory> = {
  BASKETBALL: {
    zhCnName: '篮球',
    titleSvg: HomeIcons.basketballTitle,
    activeSvg: HomeIcons.activeBasketball,
    inactivePng: home.basketballInactive,
    sportsIds: [Sports.NBA, Sports.CBA],
    fuzzyLbbg: require('@/assets/basketball-lbbg-fuzzy.jpg'),
  },
  SOCCER: {
    zhCnName: '足球',
    titleSvg: HomeIcons.soccerTitle,
    activeSvg: HomeIcons.activeSoccer,
    inactivePng: home.soccerInactive,
    sportsIds: [Sports.LLG, Sports.EPL, Sports.UCL, Sports.CSL, Sports.AFC, Sports.FWC],
    fuzzyLbbg: require('@/assets/soccer-lbbg-fuzzy.jpg'),
  },
  ESPORTS: {
    zhCnName: '电竞',
    titleSvg: HomeIcons.esportsTitle,
    activeSvg: HomeIcons.activeESports,
    inactivePng: home.esportsInactive,
    sportsIds: [Sports.LOL, Sports.KOG, Sports.DOTA2],
    fuzzyLbbg: require('@/assets/esports-lbbg-fuzzy.jpg'),
  },
};

/** The icon and name of a league beside a contest or a guess game. */
export const leagueNames: Readonly<Record<number, { icon: Picture; sportsName: string }>> = {
  [Sports.NBA]: { icon: home.leagueNba, sportsName: 'NBA' },
  [Sports.CBA]: { icon: home.leagueCba, sportsName: 'CBA' },
  [Sports.EPL]: { icon: home.leagueEpl, sportsName: '英超' },
  [Sports.LLG]: { icon: home.leagueLlg, sportsName: '西甲' },
  [Sports.UCL]: { icon: home.leagueUcl, sportsName: '欧冠' },
  [Sports.CSL]: { icon: home.leagueCsl, sportsName: '中超' },
  [Sports.AFC]: { icon: home.leagueAfc, sportsName: '亚冠' },
  [Sports.FWC]: { icon: home.leagueFwc, sportsName: '世界杯' },
  [Sports.LOL]: { icon: home.leagueLol, sportsName: 'LOL' },
  [Sports.DOTA2]: { icon: home.leagueDota, sportsName: 'DOTA2' },
  [Sports.KOG]: { icon: home.leagueKog, sportsName: '王者荣耀' },
};
