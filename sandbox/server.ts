import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { Chat } from './chat';
import { controlRoutes } from './control';
import {
  allowAnyOrigin,
  isLocalRequest,
  originOf,
  readBody,
  readQuery,
  send,
  sendPreflight,
  sendProblem,
  sendText,
} from './core/http';
import { forbidden, Problem, unauthorized } from './core/problem';
import { type Route, Router, type TokenKind } from './core/router';
import { routes } from './routes';
import { type Scene, World } from './world/world';

type SandboxOptions = {
  /** The next free port is taken when this one is in use; 0 takes any. */
  port?: number;
  /** `demo` has a running activity, an alert and a start-up ad; `quiet` has none of them. */
  scene?: Scene;
  /** The same seed gives the same data. */
  seed?: number;
  /** `0.0.0.0` accepts connections from phones on the same network. */
  host?: string;
};

type Sandbox = { url: string; port: number; close(): Promise<void> };

const PORTS_TO_TRY = 50;

// The routers are separate, so that no spelling of a path can reach a control route without its
// guard.
const services = new Router(routes);
const control = new Router(controlRoutes);

/** Starts all of the operator's services on one port. Several instances can run at once. */
export async function startSandbox({
  port = 4600,
  scene = 'demo',
  seed = 1,
  host = '127.0.0.1',
}: SandboxOptions = {}): Promise<Sandbox> {
  const world = new World(seed, scene);
  const server = createServer((request, response) => void handleRequest(world, request, response));
  // Never close idle connections: a client that was busy would reuse one and lose its request.
  server.keepAliveTimeout = 0;
  const chat = new Chat(server, world);
  const taken = await listen(server, port, host);
  return {
    url: `http://${host === '0.0.0.0' ? 'localhost' : host}:${taken}`,
    port: taken,
    async close() {
      const closed = chat.close();
      server.closeAllConnections();
      await closed;
    },
  };
}

async function listen(server: Server, wanted: number, host: string): Promise<number> {
  for (let port = wanted; ; port++) {
    const problem = await new Promise<NodeJS.ErrnoException | undefined>(resolve => {
      server.once('error', resolve);
      server.listen(port, host, () => {
        server.off('error', resolve);
        resolve(undefined);
      });
    });
    if (!problem) return (server.address() as AddressInfo).port;
    if (problem.code !== 'EADDRINUSE' || port >= wanted + PORTS_TO_TRY) throw problem;
  }
}

async function handleRequest(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const [path, ...rest] = (request.url ?? '/').split('?');
  const isControl = control.knows(path);
  if (isControl && !isLocalRequest(request)) return sendProblem(response, forbidden());
  if (!isControl) {
    allowAnyOrigin(response);
    if (request.method === 'OPTIONS') return sendPreflight(request, response);
  }
  const method = request.method === 'HEAD' ? 'GET' : (request.method ?? 'GET');
  const received = { method, path, query: rest.join('?'), body: undefined as unknown, status: 200 };
  let userId: number | undefined;
  try {
    const body = await readBody(request);
    received.body = { ...body, password: undefined };
    const stub = isControl ? undefined : world.stubs.take(method, path);
    if (stub?.delay) await wait(stub.delay, undefined, { ref: false });
    if (stub?.body !== undefined) return sendText(response, stub.status ?? 200, stub.body);
    if (stub?.status) {
      throw new Problem(stub.status, stub.message ?? '系统繁忙', stub.code);
    }
    const { route, params } = (isControl ? control : services).find(method, path);
    world.catchUp();
    const origin = originOf(request, `http://localhost:${request.socket.localPort}`);
    const headers = {};
    const query = readQuery(received.query);
    const user = identify(world, route, request);
    userId = user?.id;
    const result = await route.run({ world, params, query, body, origin, headers, user });
    send(request, response, origin, result, headers);
  } catch (error) {
    if (!(error instanceof Problem)) console.error(`${method} ${path}`, error);
    const problem = error instanceof Problem ? error : new Problem(500, '系统错误');
    received.status = problem.status;
    sendProblem(response, problem);
  } finally {
    if (!isControl) world.stubs.log({ ...received, userId });
  }
}

const takes = (kind: TokenKind, ...kinds: TokenKind[]) => kinds.includes(kind);

function identify(world: World, { token: kind }: Route, request: IncomingMessage) {
  if (kind === 'none') return undefined;
  const token = /^Bearer (\S+)$/.exec(request.headers.authorization ?? '')?.[1] ?? '';
  if (takes(kind, 'service', 'either') && world.tokens.isService(token)) return undefined;
  const userId = takes(kind, 'user', 'either') ? world.tokens.userOf(token) : undefined;
  const user = userId === undefined ? undefined : world.accounts.find(userId);
  if (!user) throw unauthorized();
  return user;
}
