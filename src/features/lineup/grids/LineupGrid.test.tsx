/*
 * Renders made-up lineups through LineupGrid and counts the names and scores that appear. The
 * table covers the formations of each league, first plainly and then with real maps and scores. A
 * separate test covers tournament names.
 */
import { render, screen } from '@testing-library/react-native';
import { LineupTemplateIdMap } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { LineupGrid } from './LineupGrid';

const { NBA, EPL, LOL, DOTA2, KOG } = SportsIdMap;
const { Nba6Picks, Nba5Picks, Epl4Picks, Epl6picks } = LineupTemplateIdMap;

/**
 * Every player but the first gets points ending in .5. The first has none and is shown as 0, which
 * separates a missing score from a real one.
 */
const lineup = (positions: string) =>
  positions.split(' ').map((sportsPosition, index) => ({
    sportsPosition,
    playerUniqueId: String(index),
    player: { displayName: `球员${index}`, lastNameZhCn: `球员${index}` },
    tournamentAliasZhCn: '联赛',
    fantasyPoints: index ? index + 0.5 : undefined,
  }));

test.each([
  ['nine', NBA, undefined, 'PG PG SG SG SF SF PF PF C', 9],
  ['six', NBA, Nba6Picks, 'PG SG SF PF C PG|SG|SF|PF|C', 6],
  ['five', NBA, Nba5Picks, 'PG SG SF PF C', 5],
  ['eight', EPL, undefined, 'GK D D M M A A A|M|D', 8],
  ['six', EPL, Epl6picks, 'GK D M A A A|M|D', 6],
  ['four', EPL, Epl4Picks, 'GK D M A', 4],
  ['an unfilled slot and an unknown position', EPL, undefined, 'GK D A|M', 2],
  ['six', LOL, undefined, 'TOP JNG MID ADC SUP TEAM', 6],
  ['six', DOTA2, undefined, 'CAR MID OFF SUP CAR CAR', 6],
  ['three of one lane', KOG, undefined, 'SID SID SID MID JNG RAN', 6],
  ['no league', 99, undefined, 'PG', 0],
])('%s in league %i', (_, sportsId, lineupTemplateId, positions, count) => {
  // The count is the number of players drawn, not the lineup's length: 'GK D A|M' has three
  // entries but expects two, as A|M has no slot on the pitch.
  const props = { sportsId, lineupTemplateId, lineup: lineup(positions) };
  const { rerender } = render(<LineupGrid {...props} />);
  expect(screen.queryAllByText(/球员/)).toHaveLength(count);
  expect(screen.queryByText(/\.5/)).toBeNull();
  rerender(<LineupGrid {...props} useRealMap showScore />);
  expect(screen.queryAllByText(/球员/)).toHaveLength(count);
  // One less than the names, because the first player's 0 doesn't match. The floor of 0 serves the
  // row that draws nobody.
  expect(screen.queryAllByText(/\.5$/)).toHaveLength(Math.max(count - 1, 0));
});

test('tournaments are named where they differ, and in shared pictures', () => {
  const props = { sportsId: LOL, lineup: lineup('TOP JNG') };
  const { rerender } = render(<LineupGrid {...props} />);
  expect(screen.queryByText('联赛')).toBeNull();
  rerender(<LineupGrid {...props} showTournament />);
  expect(screen.getAllByText('联赛')).toHaveLength(2);
  // This render leaves out showTournament, so the names can only come from the real map itself.
  rerender(<LineupGrid {...props} useRealMap />);
  expect(screen.getAllByText('联赛')).toHaveLength(2);
});
