/*
 * Checks the player rows through what a user sees and presses, and getInjuryInfo directly. Small
 * fixtures describe one basketball player and one e-sports player whose games are looked up in a
 * shared map, and each test spreads them with the few fields it needs changed. Rows are rendered
 * through one helper, so a case states just its differences from an upcoming game.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Image } from 'react-native';
import { GameStatus } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { GamesMap } from '@/foundation/records';
import { PlayerListDisplayMode as Mode, SelectIcon } from './codes';
import { getInjuryInfo } from './labels/getInjuryInfo';
import { getSilhouette } from './labels/PlayerPhoto';
import { ComparisonPlayer } from './rows/ComparisonPlayer';
import { LineupPlayer } from './rows/LineupPlayer';
import { SettledPlayer } from './rows/SettledPlayer';
import type { PlayerRecord, RowProps } from './types';

const { NBA, LOL } = SportsIdMap;
const { List, Lineup, Upcoming, Live, Completed, Comparison } = Mode;

/**
 * The same match seen from either side. The own team has 2 points in both forms, so a row that
 * swaps the names but not the scores would fail.
 */
const entry = (own: boolean, gameStatus: number) => ({
  team1Alias: own ? '自家' : '对家',
  team2Alias: own ? '对家' : '自家',
  team1UniqueId: own ? 'own' : 'other',
  team2UniqueId: own ? 'other' : 'own',
  team1Score: own ? 2 : 1,
  team2Score: own ? 1 : 2,
  dateTime: '2030-01-02T10:00:00',
  gameStatus,
});
/**
 * The keys are the ids that gameUniqueId and matches refer to. Only "home" lists the own team
 * first.
 */
const gamesMap: GamesMap = {
  home: entry(true, GameStatus.Started),
  away: entry(false, GameStatus.Postponed),
  planned: entry(false, GameStatus.NotStarted),
};
/**
 * This player's game is "away", where the own team comes second, so score and opponent tests
 * exercise the swap.
 */
const basketball: PlayerRecord = {
  sportsId: NBA,
  playerUniqueId: 'p1',
  teamUniqueId: 'own',
  gameUniqueId: 'away',
  sportsPosition: 'PG',
  salary: 8500,
  player: { displayName: '库里', projectedFantasyPointsPerGame: 47.5 },
};
/**
 * Opponents and matches are separate lists, which lets tests make their lengths differ.
 */
const gamer: PlayerRecord = {
  ...basketball,
  sportsId: LOL,
  position: 'MID',
  opponentTeams: [{}, {}],
  matches: [{ uniqueId: 'home' }, { uniqueId: 'away' }],
};

/**
 * The extra props are spread last, so a test can replace the type and even the games map.
 */
const row = (Row: ComponentType<RowProps>, player: PlayerRecord, more: Partial<RowProps>) =>
  render(<Row player={player} type={Upcoming} gamesMap={gamesMap} {...more} />);
/**
 * Returns how many elements carry each label, so 0 proves absence and 1 rules out duplicates.
 */
const has = (...labels: string[]) => labels.map(label => screen.queryAllByLabelText(label).length);

// In live mode a basketball player without minutes counts as not having played, while 3 minutes
// hide the "Out" label. The e-sports player needs an explicit count of 0 games. The last case
// covers a status with no label.
test.each([
  [{ injuryStatus: 'Questionable' }, List, '出场成疑'],
  [{ injuryStatus: 'Questionable' }, Live, undefined],
  [{ injuryStatus: 'Out' }, Live, '休战'],
  [{ injuryStatus: 'Out', minutes: 3 }, Live, undefined],
  [{ injuryStatus: 'Out', sportsId: LOL }, Live, undefined],
  [{ injuryStatus: 'Out', sportsId: LOL, statistic: { games: 0 } }, Live, '休战'],
  [{ injuryStatus: 'Out' }, Completed, undefined],
  [{ injuryStatus: 'Suspended' }, Upcoming, undefined],
])('the injury of %j in mode %i', (record, mode, label) => {
  expect(getInjuryInfo({ sportsId: NBA, ...record }, mode)[0]).toBe(label);
});

// Each digit is the count for the flag at the same index: "01000" means one predicted-starter flag
// and nothing else.
test('flags mark confirmed and predicted starters', () => {
  const flags = ['首发', '预计首发', '主力', '替补', '多场对战'];
  const seen = (player: PlayerRecord) => {
    const { unmount } = row(LineupPlayer, player, {});
    const found = has(...flags).join('');
    unmount();
    return found;
  };
  expect(seen({ ...basketball, regularStarter: true })).toBe('01000');
  // A recorded start of 0 overrules the regular starter's prediction.
  expect(seen({ ...basketball, regularStarter: true, statistic: { started: 0 } })).toBe('00000');
  expect(seen({ ...basketball, statistic: { started: 1 } })).toBe('10000');
  // An "Out" player gets no starter flag, even with a start on the record.
  expect(seen({ ...basketball, injuryStatus: 'Out', started: 1 })).toBe('00000');
  // The e-sports player gets the main-player flag instead of a starter flag, plus the one for
  // several matches.
  expect(seen({ ...gamer, regularStarter: true })).toBe('00101');
  // A team entry with a single opponent has neither.
  expect(seen({ ...gamer, position: 'TEAM', opponentTeams: [{}] })).toBe('00000');
});

test('a silhouette shows until the photo has loaded', () => {
  // PlayerPhoto remembers loaded URLs for as long as its module lives, so this URL must not be
  // loaded by an earlier test in this file, or the silhouette would be missing.
  const photoUrl = 'https://pictures.example/curry.png';
  const pictures = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source);
  const silhouette = getSilhouette(basketball);
  const { unmount } = row(LineupPlayer, basketball, {});
  expect(pictures()).toEqual([silhouette]);
  unmount();
  const known = { ...basketball, player: { ...basketball.player, photoUrl } };
  row(LineupPlayer, known, {});
  expect(pictures()).toEqual([silhouette, { uri: photoUrl }]);
  // The silhouette is rendered first, beneath the photo, so index 1 is the photo.
  fireEvent(screen.UNSAFE_getAllByType(Image)[1], 'load');
  expect(pictures()).toEqual([{ uri: photoUrl }]);
});

test('an entry with two matches names both, one with more only counts them', () => {
  const { unmount } = row(LineupPlayer, gamer, {});
  expect(screen.getAllByText(/自家/)).toHaveLength(2);
  expect(screen.getAllByText(/10:00/)).toHaveLength(2);
  unmount();
  // The second match isn't known yet.
  const short = row(LineupPlayer, { ...gamer, matches: [{ uniqueId: 'home' }] }, {});
  // The entry still has two opponents, so the unknown match keeps its own line with placeholders.
  expect(screen.getByText('N/A vs N/A')).toBeOnTheScreen();
  short.unmount();
  // Three opponents exceed the limit of two named matches, and the count is 3 although the fixture
  // lists two matches.
  row(SettledPlayer, { ...gamer, opponentTeams: [{}, {}, {}] }, { type: Live });
  expect(screen.getByText('自家: 3场对战')).toBeOnTheScreen();
});

test('a photo opens the profile with the first opponent, and passes on the exchange icon of a locked player', () => {
  const showPlayerDetail = jest.fn();
  const onPressRow = jest.fn();
  const icon = SelectIcon.Exchange;
  row(
    LineupPlayer,
    { ...basketball, draftEnabled: false },
    { type: Lineup, icon, lineupIndex: 3, showPlayerDetail, onPressRow },
  );
  // The row shows the lock in place of the exchange button, but the profile below must still
  // receive the original Exchange icon.
  expect(has('已锁定', '替换库里')).toEqual([1, 0]);
  fireEvent.press(screen.getByLabelText('库里的资料'));
  expect(showPlayerDetail).toHaveBeenCalledWith({
    sportsId: NBA,
    playerUniqueId: 'p1',
    icon,
    type: Lineup,
    lineupIndex: 3,
    opponentTeamUniqueId: 'other',
    hideSalary: undefined,
    salary: 8500,
  });
  // Pressing the photo must not also trigger the row's own handler.
  expect(onPressRow).not.toHaveBeenCalled();
});

test('a row re-renders for new data but not for new callbacks', () => {
  const calls: string[] = [];
  const props = (name: string) => ({
    onSelectPlayer: () => calls.push(name),
    icon: SelectIcon.Add,
  });
  const { rerender } = row(LineupPlayer, basketball, props('first'));
  const again = (player: PlayerRecord, name: string) => {
    rerender(<LineupPlayer player={player} type={Upcoming} gamesMap={gamesMap} {...props(name)} />);
    fireEvent.press(screen.getByLabelText('添加库里'));
  };
  // With equal data the render is skipped, so the press still reaches the "first" callback. The
  // new salary then forces a render, which also brings in the "third" one. Callbacks passed to a
  // row must therefore not rely on being replaced at each render.
  again(basketball, 'second');
  again({ ...basketball, salary: 9000 }, 'third');
  expect(calls).toEqual(['first', 'third']);
  expect(screen.getByText('$9,000')).toBeOnTheScreen();
});

test('an injury tag reports its notes, and a salary above the maximum is highlighted', () => {
  const onPressInjury = jest.fn();
  const hurt = { ...basketball, injuryStatus: 'Doubtful', injuryNotes: '脚踝扭伤' };
  // A maximum of 0 must count as a limit and not as a missing one.
  row(LineupPlayer, hurt, { type: List, maxPrice: 0, onPressInjury });
  fireEvent.press(screen.getByText('出场成疑'));
  expect(onPressInjury).toHaveBeenCalledWith('脚踝扭伤');
  expect(screen.getByText('$8,500')).toHaveStyle({ color: '#FFC200' });
});

test('an empty slot is pressable as a whole', () => {
  const onPressRow = jest.fn();
  // Without a playerUniqueId the row becomes an empty slot. The five joined positions shorten to
  // the code "U".
  const slot = { sportsId: NBA, sportsPosition: 'PG|SG|SF|PF|C', positionDescZhCn: '任意位置' };
  row(LineupPlayer, slot, { type: Lineup, onPressRow });
  fireEvent.press(screen.getByText(/挑选任意位置/));
  expect(onPressRow).toHaveBeenCalledTimes(1);
  expect(screen.getByText('- U -')).toBeOnTheScreen();
});

test('the score lists the own team first, and the points expand into statistics', () => {
  const statistic = { minutes: 30, started: 1, points: 31 };
  // The new profile replaces the old one whole, so the projected points and the name are gone.
  const player = { ...basketball, statistic, player: { fantasyPoints: 52.5 } };
  const { rerender } = row(SettledPlayer, player, { type: Live, icon: SelectIcon.Score });
  expect(screen.getByText('自家 2 : 1 对家')).toBeOnTheScreen();
  expect(screen.queryByText('得分(1分)')).toBeNull();
  fireEvent.press(screen.getByLabelText('得分 52.5'));
  expect(screen.getByText('得分(1分)')).toBeOnTheScreen();
  expect(screen.getByText('31')).toBeOnTheScreen();

  // The planned game has scores in the fixture, yet none may show before it starts. Icon None
  // removes the points as well.
  const planned = { ...player, gameUniqueId: 'planned' };
  rerender(
    <SettledPlayer player={planned} type={Live} icon={SelectIcon.None} gamesMap={gamesMap} />,
  );
  expect(screen.getByText('自家 : 对家')).toBeOnTheScreen();
  expect(screen.queryByLabelText('得分 52.5')).toBeNull();
});

test('a team without a name is "N/A" in its score', () => {
  // The copy keeps the shared map intact for other tests.
  const home = { ...gamesMap.home, team2Alias: undefined };
  row(SettledPlayer, { ...basketball, gameUniqueId: 'home' }, { type: Live, gamesMap: { home } });
  expect(screen.getByText('自家 2 : 1 N/A')).toBeOnTheScreen();
});

// Status 2 is a live contest, where minutes replace the salary and 0 reads as finished. Status 3
// shows the salary, whatever minutes remain.
test.each([
  [2, 12, '12分钟'],
  [2, 0, '已结束'],
  [3, 12, '$8,500'],
])('a comparison in status %i with %i minutes left', (contestStatus, minutes, text) => {
  const player = { ...basketball, player: { gameRemainingMinutes: minutes } };
  row(ComparisonPlayer, player, { type: Comparison, contestStatus });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
