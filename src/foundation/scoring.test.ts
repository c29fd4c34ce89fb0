import * as scoring from './scoring';

afterEach(() => scoring.setScoring({}));

test('defaults', () => {
  const counts = [
    scoring.getBasketballScoring(),
    scoring.getSoccerScoringAttMid(),
    scoring.getSoccerScoringDefender(),
    scoring.getSoccerScoringGoalkeeper(),
    scoring.getLolScoringPlayer(),
    scoring.getLolScoringTeam(),
    scoring.getDotaScoring(),
    scoring.getKogScoring(),
  ].map(table => table?.length);
  expect(counts).toEqual([6, 22, 23, 16, 6, 5, 8, 6]);
  expect(scoring.getSoccerScoringDefender()?.slice(1, 4)).toEqual([
    ['助攻', 4],
    ['零封对手', 3],
    ['射门', 1],
  ]);
  expect(scoring.parseAppConfigScoringToMap(scoring.getLolScoringPlayer())).toEqual({
    击杀: 3,
    'K/A10+': 2,
    阵亡: -1,
    补刀: 0.02,
    助攻: 2,
    出赛: 2,
  });
});

test('a configuration replaces all tables at once', () => {
  scoring.setScoring({ basketball: [['得分', 2]], kog: null });
  expect(scoring.getBasketballScoring()).toEqual([['得分', 2]]);
  expect(scoring.getDotaScoring()).toBe(scoring.DEFAULT_SCORING_DOTA);
  expect(scoring.getKogScoring()).toBeUndefined();
  expect(scoring.parseAppConfigScoringToMap(scoring.getKogScoring())).toEqual({});

  scoring.setScoring({ dota: [] });
  expect(scoring.getBasketballScoring()).toBe(scoring.DEFAULT_SCORING_BASKETBALL);
});
