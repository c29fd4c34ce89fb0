import type { UserLineupDto } from '@/foundation/records';
import { getKeyFigure, prepareLineupData } from './lineupViewModel';

/** Builds a lineup from each slot's season average and optional projection. */
const lineup = (id: number, ...figures: [usual: number, projected?: number][]): UserLineupDto => ({
  id,
  lineupPositions: Object.fromEntries(
    figures.map(([fantasyPointsPerGame, projectedFantasyPoints], index) => [
      index + 1,
      {
        lineupPositionId: index + 1,
        displayOrder: figures.length - index,
        playerGame: {
          data: { projectedFantasyPoints, player: { playerSeasons: [{ fantasyPointsPerGame }] } },
        },
      },
    ]),
  ),
});

test.each<[string, UserLineupDto[], boolean, [id: number, figure: number][]]>([
  [
    'projections, where the first lineup has them; incomplete ones come last',
    [lineup(1, [9, 20], [9]), lineup(2, [9, 10]), lineup(3, [9]), lineup(4, [1, 30.126])],
    true,
    [
      [4, 30.13],
      [2, 10],
      [1, 0],
      [3, 0],
    ],
  ],
  [
    'season averages, where it has none; ties keep their order',
    [lineup(1, [5]), lineup(2, [2, 90], [3, 90]), lineup(3, [8])],
    false,
    [
      [3, 8],
      [1, 5],
      [2, 5],
    ],
  ],
])('lineups are compared by %s', (_, lineups, byProjection, figures) => {
  const [rows, hasProjectedPoints] = prepareLineupData(lineups);
  expect(hasProjectedPoints).toBe(byProjection);
  expect(rows.map(row => [row.lineupId, getKeyFigure(row, hasProjectedPoints)])).toEqual(figures);
});

test('the slots of a lineup are sorted by display order', () => {
  const [[row]] = prepareLineupData([lineup(1, [5], [6])]);
  expect(row.lineup?.map(({ id }) => id)).toEqual([2, 1]);
  expect(row.count).toBe(0);
});
