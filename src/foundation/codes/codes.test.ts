import { PointEventType, PurchasableItemType } from './commerce';
import { ContestStatus, ContestStatusReverseMap, LineupTemplateIdMap } from './contests';
import { GuessGameStatus } from './guessGames';
import {
  LeagueNameMap,
  LolPositionMap,
  SportCategoriesMap,
  SportCategoriesNameMap,
  SportsIdMap,
  SportsIdToGroupMap,
  SportsNameMap,
} from './sports';

test('each table names DOTA2 in its own way', () => {
  const id = SportsIdMap.DOTA2;
  expect([SportsIdMap[id], SportsNameMap[id], LeagueNameMap[id]]).toEqual([
    'DOTA2',
    'DOTA2',
    'DOTA 2',
  ]);
});

test('the keys of the league names are the list of all leagues, in ascending order', () => {
  const leagues = [1, 2, 8, 11, 12, 13, 14, 15, 21, 22, 23];
  expect(Object.keys(LeagueNameMap).map(Number)).toEqual(leagues);
  expect(leagues.map(id => SportsIdToGroupMap[id])).toEqual([1, 1, 5, 5, 5, 5, 5, 5, 21, 21, 21]);
});

test('a category to be ranked in is not a league', () => {
  expect(SportCategoriesMap[21]).toBe('EPL');
  expect(SportCategoriesNameMap[21]).toBe('英超');
  expect(SportsIdMap[21]).toBe('LOL');
});

test('unknown codes give undefined', () => {
  expect(LolPositionMap.U).toBeUndefined();
  expect(PurchasableItemType[2]).toBeUndefined();
  expect(PointEventType[107]).toBe('PredictionWinnerRemovoval');
});

test('a full contest has not started, a guess game closed for entry has not ended', () => {
  const codes = [1, 2, 3, 4, 5, 6, 7];
  expect(codes.filter(ContestStatus.IsUpcoming)).toEqual([1, 5]);
  expect(ContestStatusReverseMap).toEqual({
    1: 'Upcoming',
    2: 'Live',
    3: 'Completed',
    4: 'Canceled',
    5: 'Full',
  });
  expect(codes.filter(GuessGameStatus.isCompleted)).toEqual([2, 3, 4, 5, 6]);
  GuessGameStatus.getCompleted().pop();
  expect(GuessGameStatus.getCompleted()).toEqual([2, 3, 4, 5, 6]);
});

test('every lineup template has its number of players, looked up by numeric id only', () => {
  const ids = Array.from({ length: 31 }, (_, index) => index + 1);
  expect(ids.map(LineupTemplateIdMap.getLineupPickPlayers).join('')).toBe(
    '9888866666668666965544444555648',
  );
  expect(LineupTemplateIdMap.getLineupPickPlayers(32)).toBeUndefined();
  expect(LineupTemplateIdMap.getLineupPickPlayers('16')).toBeUndefined();
});

test.each([
  [LineupTemplateIdMap.IsSoccer6Picks, [9, 10, 11, 12, 14, 29]],
  [LineupTemplateIdMap.IsBasketball6PIcks, [8, 18]],
  [LineupTemplateIdMap.IsSuperStarPicks, [19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 30]],
])('template kinds are recognised from numeric and string ids', (isKind, members) => {
  const ids = Array.from({ length: 33 }, (_, id) => id);
  expect(ids.filter(isKind)).toEqual(members);
  expect(ids.map(String).filter(isKind).map(Number)).toEqual(members);
  expect([undefined, null, ''].some(isKind)).toBe(false);
});
