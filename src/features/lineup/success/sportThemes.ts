import type { ReactElement } from 'react';
import { LineupTemplateIdMap } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { isBasketball, isSoccer } from '@/foundation/contestRules';
import { SvgIcons } from '@/ui/icons';
import { colors } from '@/ui/kit/theme';

export type SportTheme = {
  ground: string;
  /** The summary's background colour. */
  summary: string;
  /** The background colour of the tab with the entry count. */
  tab: string;
  renderEmblem?: () => ReactElement;
};

const basketball: SportTheme = {
  ground: colors.good,
  summary: colors.good,
  tab: '#009958',
  renderEmblem: () => SvgIcons.getBasketballIcon(),
};

const football: SportTheme = {
  ground: colors.sports.pitch,
  summary: colors.good,
  tab: '#009958',
  renderEmblem: () => SvgIcons.getSoccerIcon(colors.sports.soccer),
};

/** Four- and six-player lineups use a blue pitch. */
const shortFootball: SportTheme = {
  ground: colors.sports.basketball,
  summary: colors.sports.basketball,
  tab: '#0e407b',
  renderEmblem: () => SvgIcons.getSoccerIcon('#084789'),
};

const esports: { [sportsId: number]: SportTheme | undefined } = {
  [SportsIdMap.LOL]: {
    ground: colors.dark.card,
    summary: '#1f79fb',
    tab: '#0955C3',
    renderEmblem: () => SvgIcons.getEsportsIcon('#1768DC'),
  },
  [SportsIdMap.DOTA2]: {
    ground: colors.black,
    summary: '#323339',
    tab: '#2b2d32',
    renderEmblem: () => SvgIcons.getEsportsIcon('#1d1e22'),
  },
  [SportsIdMap.KOG]: {
    ground: '#2530c0',
    summary: '#2530c0',
    tab: '#1a21ad',
    renderEmblem: () => SvgIcons.getEsportsIcon(colors.sports.esports),
  },
};

export const noTheme: SportTheme = {
  ground: colors.dark.ground,
  summary: colors.dark.card,
  tab: colors.dark.line,
};

export function getSportTheme(sportsId?: number, lineupTemplateId?: number): SportTheme {
  if (isBasketball(sportsId)) return basketball;
  if (!isSoccer(sportsId)) return esports[sportsId ?? 0] ?? noTheme;
  const isShort =
    LineupTemplateIdMap.IsSoccer6Picks(lineupTemplateId) ||
    LineupTemplateIdMap.IsSuperStarPicks(lineupTemplateId);
  return isShort ? shortFootball : football;
}
