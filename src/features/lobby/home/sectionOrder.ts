import { SportsGroupsMap } from '@/foundation/constants';
import type { CategoryName } from './sections/ContestTabSection';

const categories: Readonly<Record<number, CategoryName | undefined>> = {
  [SportsGroupsMap.Basketball]: 'BASKETBALL',
  [SportsGroupsMap.Soccer]: 'SOCCER',
  [SportsGroupsMap.Esports]: 'ESPORTS',
};

const usual = [SportsGroupsMap.Basketball, SportsGroupsMap.Soccer, SportsGroupsMap.Esports];

/** Maps the configured order of sport groups to lobby sections. Unknown groups are skipped. */
export const getSectionOrder = (groups?: unknown): CategoryName[] =>
  (Array.isArray(groups) ? groups : usual)
    .map(group => categories[group])
    .filter(category => category !== undefined);
