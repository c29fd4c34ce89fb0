import type { ReactElement } from 'react';
import { LineupTemplateIdMap } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { isBasketball, isSoccer } from '@/foundation/contestRules';
import { SvgIcons } from '@/ui/icons';

export type SportTheme = {
  ground: string;
  /** Behind the summary. */
  summary: string;
  /** Behind the number of entries. */
  tab: string;
  renderEmblem?: () => ReactElement;
};

const basketball: SportTheme = {
  ground: '#00BA6B',
  summary: '#00ba6b',
  tab: '#009958',
  renderEmblem: () => SvgIcons.getBasketballIcon(),
};

const football: SportTheme = {
  ground: '#019757',
  summary: '#00ba6b',
  tab: '#009958',
  renderEmblem: () => SvgIcons.getSoccerIcon('#00B065'),
};

/** The short lineups play on a blue field. */
const shortFootball: SportTheme = {
  ground: '#014f97',
  summary: '#014f97',
  tab: '#0e407b',
  renderEmblem: () => SvgIcons.getSoccerIcon('#084789'),
};

const esports: { [sportsId: number]: SportTheme | undefined } = {
  [SportsIdMap.LOL]: {
    ground: '#1f2230',
    summary: '#1f79fb',
    tab: '#0955C3',
    renderEmblem: () => SvgIcons.getEsportsIcon('#1768DC'),
  },
  [SportsIdMap.DOTA2]: {
    ground: '#000',
    summary: '#323339',
    tab: '#2b2d32',
    renderEmblem: () => SvgIcons.getEsportsIcon('#1d1e22'),
  },
  [SportsIdMap.KOG]: {
    ground: '#2530c0',
    summary: '#2530c0',
    tab: '#1a21ad',
    renderEmblem: () => SvgIcons.getEsportsIcon('#212BB5'),
  },
};

export const noTheme: SportTheme = { ground: '#191C27', summary: '#1F2230', tab: '#31354C' };

export function getSportTheme(sportsId?: number, lineupTemplateId?: number): SportTheme {
  if (isBasketball(sportsId)) return basketball;
  if (!isSoccer(sportsId)) return esports[sportsId ?? 0] ?? noTheme;
  const isShort =
    LineupTemplateIdMap.IsSoccer6Picks(lineupTemplateId) ||
    LineupTemplateIdMap.IsSuperStarPicks(lineupTemplateId);
  return isShort ? shortFootball : football;
}
