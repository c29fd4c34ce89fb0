import { icons } from './icons';
import { addEntriesForDefaultDarkTheme, dota2Logos, lplLogos, sportsTypeLogos } from './teamLogos';

const countLeaves = (node: object): number =>
  Object.values(node).reduce(
    (sum, value) => sum + (typeof value === 'object' ? countLeaves(value) : 1),
    0,
  );

it('holds every picture that screens ask for by key', () => {
  expect(countLeaves(icons)).toBe(252);
  expect(icons.user).toEqual(icons.TabBar.me);
});

it('gives every team a logo for dark backgrounds, its own where it has one', () => {
  const registry = addEntriesForDefaultDarkTheme({ LAL: 1, YM: 2, 'YM-dark': 3 });
  const completed = { LAL: 1, 'LAL-dark': 1, YM: 2, 'YM-dark': 3 };
  expect(registry).toEqual(completed);
  expect(addEntriesForDefaultDarkTheme(registry)).toEqual(completed);
});

it('knows teams by the names that the server sends', () => {
  expect(lplLogos['YM-dark']).not.toEqual(lplLogos.YM);
  expect(Object.keys(dota2Logos)).toEqual(expect.arrayContaining(["Na'Vi", "Na'Vi-dark"]));
  expect(Object.keys(sportsTypeLogos).sort()).toEqual(
    ['21', '21-dark', '22', '22-dark', '23', '23-dark'].sort(),
  );
});
