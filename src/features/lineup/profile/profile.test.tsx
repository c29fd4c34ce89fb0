import { render, screen } from '@testing-library/react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { PlayerDto } from '@/foundation/records';
import { PlayerListDisplayMode as Mode, SelectIcon } from '../players/codes';
import { PlayerProfileHeader } from './PlayerProfileHeader';
import { PlayerProfileKeyPerformanceIndicators } from './PlayerProfileKeyPerformanceIndicators';
import { getSelectionLabel } from './selectionLabel';

const { NBA, LOL, DOTA2 } = SportsIdMap;
const { Add, Exchange, Selected, Score } = SelectIcon;

test.each([
  [{ type: Mode.Lineup, icon: Exchange }, '移除该球员', '移除'],
  [{ type: Mode.List, icon: Selected }, '移除该球员', '移除'],
  [{ type: Mode.List, icon: Add, salary: 8500 }, '$ 8,500 添加该球员', '$ 8,500 选择'],
  [{ type: Mode.List, icon: Add, salary: 0 }, '$ 0 添加该球员', '$ 0 选择'],
  [{ type: Mode.List, icon: Add, salary: 8500, hideSalary: true }, '添加该球员', '选择'],
  [{ type: Mode.List, icon: Exchange }, '替换', '替换'],
  [{ type: Mode.Live, icon: Score }, undefined, undefined],
])('opened with %j, the button says %s, in e-sports %s', (opener, label, eSportsLabel) => {
  expect(getSelectionLabel({ sportsId: NBA, ...opener })).toBe(label);
  expect(getSelectionLabel({ sportsId: LOL, ...opener })).toBe(eSportsLabel);
});

const season = (statistic: object): PlayerDto => ({ playerSeasons: [{ statistic }] });
const won = { victory: { id: 1 } };

test.each<[string, number, PlayerDto, string[], string[]]>([
  ['minutes a game', NBA, season({ games: 2, minutes: 95 }), ['2', '48'], []],
  ['minutes without a game', NBA, season({ games: 0, minutes: 120 }), ['0'], ['120']],
  [
    'starts in fewer than five matches',
    NBA,
    { recentPlayerMatches: [{ started: 1 }, { started: 0 }, { started: 1 }] },
    ['2/3'],
    [],
  ],
  ['a gamer without matches', LOL, { position: 'MID' }, ['0.0/0.0/0.0'], ['0/0']],
  [
    'a gamer who sat one out',
    DOTA2,
    { recentPlayerMatches: [{ games: 2, kills: 3, deaths: 1, assists: 8, ...won }, { games: 0 }] },
    ['1/2', '3.0/1.0/8.0'],
    [],
  ],
  [
    'a team',
    LOL,
    {
      position: 'TEAM',
      ...season({ matches: 12, matchVictories: 9, games: 32, teamWinGame: 20 }),
      recentPlayerMatches: [won, won, { victory: { id: 2 } }],
    },
    ['75%', '12场9胜', '63%', '20胜12负', '2/3'],
    [],
  ],
  ['a team before its first match', LOL, { position: 'TEAM' }, ['场胜率'], ['0%', '0场0胜']],
])('the figures of %s', (_, sportsId, profilePlayer, shown, absent) => {
  render(
    <PlayerProfileKeyPerformanceIndicators sportsId={sportsId} profilePlayer={profilePlayer} />,
  );
  for (const text of shown) expect(screen.getAllByText(text)).not.toHaveLength(0);
  for (const text of absent) expect(screen.queryByText(text)).toBeNull();
});

test.each([
  [{ salary: 9000 }, '$ 9,000'],
  [{ salary: 0 }, '$ 8,000'],
  [{ salary: 9000, hideSalary: true }, undefined],
])('of the salaries of the contest and the profile, %j gives %s', (props, text) => {
  const player = { displayName: '库里', playerSalaries: [{ currentSalary: 8000 }] };
  render(<PlayerProfileHeader sportsId={NBA} profilePlayer={player} {...props} />);
  const salary = screen.queryByText(/^\$/);
  if (text) expect(salary).toHaveTextContent(text);
  else expect(salary).toBeNull();
});
