import { type IncomingMessage, type RequestOptions, request } from 'node:http';
import { networkInterfaces } from 'node:os';
import { startSandbox } from './server';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, scene: 'quiet', host: '0.0.0.0' });
}, 60_000);
afterAll(() => sandbox.close());

/** Uses `http.request`, because `fetch` would normalise the path and set `Host` itself. */
const ask = (path: string, options: RequestOptions = {}) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    request({ host: '127.0.0.1', port: sandbox.port, path, ...options }, reply =>
      resolve(reply.resume()),
    )
      .on('error', reject)
      .end();
  });

const spellings = ['/_control/state', '//_control/state', '/%5Fcontrol/state/'];

describe.each(spellings)('%s', path => {
  test.each([
    [{}, 200],
    [{ origin: 'http://localhost:8081' }, 200],
    [{ origin: 'http://foreign.invalid' }, 403],
    [{ origin: 'http://localhost.foreign.invalid' }, 403],
    [{ origin: 'null' }, 403],
    [{ host: 'foreign.invalid' }, 403],
  ])('with %j returns %i, and no page may read it', async (headers, status) => {
    for (const method of ['GET', 'OPTIONS']) {
      const reply = await ask(path, { method, headers });
      expect(reply.headers['access-control-allow-origin']).toBeUndefined();
      if (method === 'GET') expect(reply.statusCode).toBe(status);
    }
  });

  const outer = Object.values(networkInterfaces())
    .flat()
    .find(each => each?.family === 'IPv4' && !each.internal);
  (outer ? test : test.skip)('is refused from the network', async () => {
    const reply = await ask(path, { host: outer?.address, headers: { host: 'localhost' } });
    expect(reply.statusCode).toBe(403);
  });
});

test.each(['GET', 'OPTIONS'])('the services stay open to a page that sends %s', async method => {
  const headers = { origin: 'http://foreign.invalid' };
  const reply = await ask('/fantasy/api/v1/clients/metadata', { method, headers });
  expect(reply.headers['access-control-allow-origin']).toBe('*');
});
