import { SportsIdMap } from '@/foundation/codes/sports';
import { createTeams } from './players';

test.each(['NBA', 'CBA', 'EPL', 'LOL', 'DOTA2', 'KOG'] as const)(
  'no two %s teammates share a name',
  league => {
    const teams = [1, 2, 3].flatMap(seed => createTeams(seed, SportsIdMap[league]));
    for (const { players } of teams) {
      const names = players.map(({ name }) => name.customName ?? name.customNameZhCn);
      expect(names).toEqual([...new Set(names)]);
    }
  },
);
