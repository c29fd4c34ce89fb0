import { createServer, type IncomingHttpHeaders, request } from 'node:http';
import type { AddressInfo } from 'node:net';

type ReceivedRequest = { line: string; headers: IncomingHttpHeaders; body: string };
type StubResponse = {
  status?: number;
  headers?: Record<string, string>;
  /** An object is sent as JSON. */
  body?: unknown;
  /** Ends the connection without a response. */
  lost?: boolean;
};
export type Handler = (received: ReceivedRequest) => StubResponse | Promise<StubResponse>;

/** Starts an HTTP server with a handler for each method and path, such as "GET /users". */
export async function startLocalServer(handlers: Record<string, Handler>) {
  const log: ReceivedRequest[] = [];
  const server = createServer(async (incoming, reply) => {
    let body = '';
    for await (const part of incoming) body += part;
    const received = {
      line: `${incoming.method} ${incoming.url}`,
      headers: incoming.headers,
      body,
    };
    log.push(received);
    const handler = handlers[received.line.split('?')[0]];
    const response = handler ? await handler(received) : { status: 404 };
    if (response.lost) return incoming.socket.destroy();
    const text = typeof response.body === 'string' ? response.body : JSON.stringify(response.body);
    reply.writeHead(response.status ?? 200, response.headers).end(text);
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const close = async () => {
    server.closeAllConnections();
    await new Promise(resolve => server.close(resolve));
  };
  return { url, log, handlers, close };
}

/** A `fetch` over real connections. The Jest preset's `fetch` is only a mock. */
export const nodeFetch = ((url: string, options: RequestInit = {}) =>
  new Promise((resolve, reject) => {
    const headers = options.headers as Record<string, string>;
    const outgoing = request(
      url,
      { method: options.method, headers, agent: false, signal: options.signal ?? undefined },
      async reply => {
        let text = '';
        for await (const part of reply) text += part;
        resolve({
          status: reply.statusCode,
          headers: new Map(Object.entries(reply.headers)),
          text: async () => text,
        });
      },
    );
    outgoing.on('error', reject);
    outgoing.end(options.body);
  })) as unknown as typeof fetch;
