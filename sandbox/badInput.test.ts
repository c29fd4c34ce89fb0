import { Problem } from './core/problem';
import type { Call } from './core/router';
import { routes } from './routes';
import { World } from './world/world';

/** A proxy that returns the same value for every field. */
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

const idParams = (id: string) =>
  Object.fromEntries(
    routes.flatMap(({ path }) => [...path.matchAll(/:(\w+)/g)].map(([, name]) => [name, id])),
  );

test('no route breaks on any input', async () => {
  const world = new World(1, 'demo');
  const user = world.accounts.byPhone('13800138000');
  const contest = world.contests.all.find(({ slate }) => slate.start > world.clock.now());
  const known = [
    contest?.id,
    contest?.slate.id,
    user?.id,
    world.predictions.all[0].id,
    world.lottos.all[0].id,
    101,
  ];
  const bodies = [
    ...contents.map(filledWith),
    ...contents.map(content => filledWith(filledWith(content))),
    ...contents.map(content => filledWith([filledWith(content)])),
    ...known.map(filledWith),
    {},
    everywhere,
  ];
  const queries = [...texts, ...known.map(String)].map(filledWith);
  // Routes that also take a league get the NBA, so that their contests and players are found.
  const goodParams = known.map(id => ({ ...idParams(String(id)), sportsId: '1' }));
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
    const inputs =
      method === 'GET' ? queries.map(query => ({ query })) : bodies.map(body => ({ body }));
    const calls: Partial<Call>[] = [
      ...texts.map(text => ({ params: filledWith(text) })),
      ...(path.includes(':') ? goodParams : [{}]).flatMap(params =>
        inputs.map(input => ({ params, ...input })),
      ),
    ];
    for (const call of calls) {
      await attempt(run, name, call);
      if (token !== 'user') await attempt(run, name, { ...call, user: undefined });
    }
  }
  expect([...broken]).toEqual([]);
}, 60_000);
