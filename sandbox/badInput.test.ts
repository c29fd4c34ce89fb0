import { Problem } from './core/problem';
import type { Call } from './core/router';
import { routes } from './routes';
import { World } from './world/world';

/** An object that has every field, with the same content in each. */
const filledWith = (value: unknown): Record<string, never> =>
  new Proxy({}, { get: (_, name) => (typeof name === 'string' ? value : undefined) });

const everywhere: Record<string, never> = new Proxy({}, { get: () => everywhere });

const texts = [
  '',
  'x',
  '0',
  '1',
  '-1',
  '1.5',
  '1e99',
  'null',
  'NaN',
  ',',
  '1,2,x',
  '%',
  '<b>',
  '😀',
  'constructor',
  '__proto__',
];

const contents = [
  ...[undefined, null, true, '', 'x', '1', '2020-01-01', 0, 1, -1, 1.5, 1e99, 2 ** 53],
  ...[[], {}, [null], [1], [{}], ['x'], [[]]],
];

test('no route breaks on any input', async () => {
  const world = new World(1, 'demo');
  const user = world.accounts.byPhone('13800138000');
  const contest = world.contests.all.find(({ slate }) => slate.start > world.clock.now());
  const known = [contest?.id, contest?.slate.id, user?.id, world.predictions.all[0].id, 101, 901];
  const bodies = [
    ...contents.map(filledWith),
    ...contents.map(content => filledWith(filledWith(content))),
    ...contents.map(content => filledWith([filledWith(content)])),
    ...known.map(filledWith),
    {},
    everywhere,
  ];
  const params = [...texts, ...known.map(String)].map(filledWith);
  const queries = [{}, ...texts.map(filledWith), ...known.map(String).map(filledWith)];
  const broken = new Set<string>();

  const attempt = async (run: (call: Call) => unknown, name: string, call: Partial<Call>) => {
    try {
      JSON.stringify(
        await run({
          world,
          user,
          origin: '',
          headers: {},
          params: {},
          query: {},
          body: {},
          ...call,
        }),
      );
    } catch (error) {
      if (error instanceof Problem && error.status < 500) return;
      broken.add(`${name}: ${error instanceof Error ? error.stack?.split('\n', 3).join() : error}`);
    }
  };

  for (const { method, path, run, token } of routes) {
    const name = `${method} ${path}`;
    for (const param of path.includes(':') ? params : params.slice(-1)) {
      for (const query of method === 'GET' ? queries : [{}]) {
        await attempt(run, name, { params: param, query });
        if (token !== 'user') await attempt(run, name, { params: param, query, user: undefined });
      }
      if (method !== 'GET')
        for (const body of bodies) await attempt(run, name, { params: param, body });
    }
  }
  expect([...broken]).toEqual([]);
}, 60_000);
