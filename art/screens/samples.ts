/** The contest and the lineup that the tutorial follows from page to page. */

export const contest = {
  name: '新手训练营',
  people: '42/50',
  fee: '10',
  prize: '450',
  start: '19:30',
};

/**
 * The salaries in `squad` add up to 58,800, which leaves 1,200 under this cap. Keep the sum in
 * mind when changing a salary.
 */
export const SALARY_CAP = 60_000;

export const positionNames = { PG: '控卫', SG: '分卫', SF: '小前', PF: '大前', C: '中锋' };

const teams = {
  LAL: { game: '湖人 @ 凯尔特人', shirt: '#552583' },
  BOS: { game: '湖人 @ 凯尔特人', shirt: '#007A33' },
  GS: { game: '勇士 @ 火箭', shirt: '#1D428A' },
  HOU: { game: '勇士 @ 火箭', shirt: '#CE1141' },
};

/**
 * Copies the team's game and shirt into the athlete, so the result has no team key. Both teams of
 * a game must carry the same `game` text.
 */
const athlete = (
  name: string,
  position: keyof typeof positionNames,
  team: keyof typeof teams,
  average: number,
  salary: number,
  look: number,
) => ({ name, position, ...teams[team], average, salary, look });

export type Athlete = ReturnType<typeof athlete>;

/**
 * Indexes matter: the confirmation page draws slots 6, 7 and 8, and `pointGuards` reuses the
 * objects at 0 and 1, so those two must stay point guards whose salaries fit its descending order.
 */
export const squad = [
  athlete('陆远帆', 'PG', 'LAL', 38.6, 9400, 4),
  athlete('周鸣', 'PG', 'BOS', 21.3, 5200, 5),
  athlete('林越', 'SG', 'GS', 34.2, 8100, 1),
  athlete('许诺', 'SG', 'HOU', 18.4, 4600, 12),
  athlete('赵承', 'SF', 'HOU', 30.5, 7200, 2),
  athlete('方一舟', 'SF', 'GS', 22.8, 5500, 9),
  athlete('高翔宇', 'PF', 'BOS', 26.9, 6400, 7),
  athlete('沈川', 'PF', 'LAL', 20.1, 4900, 6),
  athlete('石磊', 'C', 'GS', 31.7, 7500, 3),
];

/** The available point guards, highest salary first. The tutorial picks the second. */
export const pointGuards = [
  athlete('顾泽', 'PG', 'GS', 37.9, 9800, 8),
  squad[0],
  athlete('裴骁', 'PG', 'HOU', 35.1, 8800, 11),
  athlete('邵屿', 'PG', 'BOS', 33.4, 8100, 13),
  athlete('霍朔', 'PG', 'GS', 29.6, 7300, 15),
  athlete('岑墨', 'PG', 'LAL', 25.2, 6100, 10),
  squad[1],
];
