import { planChunks } from './planChunks';

const needs = new Map([
  ['src/Home.tsx', ['src/Home.tsx', 'src/ui/kit/Button.tsx']],
  ['src/Mine.tsx', ['src/Mine.tsx', 'src/ui/kit/Button.tsx', 'src/ui/kit/Row.tsx']],
  ['src/Shop.tsx', ['src/Shop.tsx', 'src/Cart.tsx', 'src/ui/kit/Row.tsx', 'src/ui/kit/a/Tag.tsx']],
  ['src/Chat.tsx', ['src/Chat.tsx', 'src/ui/kit/a/Tag.tsx', 'node_modules/@a/b/index.js']],
  ['src/Post.tsx', ['src/Post.tsx', 'node_modules/@a/b/index.js']],
]);

test.each([
  ['the earliest stage that needs it', 'src/ui/kit/Button.tsx', 'first'],
  ['a stage, though other screens use it', 'src/ui/kit/Row.tsx', 'second'],
  ['the only screen that uses it', 'src/Cart.tsx', 'Shop'],
  ['its folder, where screens share it', 'src/ui/kit/a/Tag.tsx', 'shared-ui-kit'],
  ['its package, where screens share it', 'node_modules/@a/b/index.js', 'shared-a-b'],
])('a module goes with %s', (_, file, chunk) => {
  const plan = planChunks(needs, { first: ['src/Home.tsx'], second: ['src/Mine.tsx'] });
  expect(plan.get(file)).toBe(chunk);
});
