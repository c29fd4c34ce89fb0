import { keepEqual } from './keepEqual';

test('an equal value gives the old object, and a changed list keeps its unchanged rows', () => {
  const list = (fee: number) => ({
    rows: [
      { id: 1, tags: ['hot'] },
      { id: 2, fee },
    ],
  });
  const old = list(5);
  expect(keepEqual(old, list(5))).toBe(old);

  const changed = keepEqual(old, list(6));
  expect(changed).toEqual(list(6));
  expect(changed.rows[0]).toBe(old.rows[0]);
});

test.each<[string, object, object]>([
  ['a removed field', { a: 1, b: 2 }, { a: 1 }],
  ['a renamed undefined field', { a: undefined }, { b: undefined }],
  ['a shorter list', [1, 2], [1]],
  ['a list instead of an object', {}, []],
  ['another date', { at: new Date(1) }, { at: new Date(2) }],
])('%s counts as a change', (_, old, next) => {
  expect(keepEqual(old, next)).toStrictEqual(next);
});
