import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Fields } from './input';
import { Problem } from './problem';

/** The limit is high because posts carry their pictures in the body. */
const LARGEST_BODY = 64 * 1024 * 1024;

/**
 * A placeholder for the sandbox's origin in URLs. `send` replaces it with the origin that the
 * caller used.
 */
export const HOST = '\uE000';

/** A response that is not JSON. */
export class File {
  constructor(
    readonly type: string,
    readonly content: Buffer | string,
    readonly cache = 'public, max-age=86400',
  ) {}
}

export class Redirect {
  constructor(readonly location: string) {}
}

/** A JSON file that clients cache and revalidate with its ETag. */
export class Published {
  constructor(readonly content: unknown) {}
}

/** Lets pages of any origin read the response. */
export function allowAnyOrigin(response: ServerResponse): void {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader(
    'access-control-expose-headers',
    'x-total-count, etag, cache-control, x-zx-lineupid',
  );
}

const LOOPBACK_ADDRESS = /^(::1$|(::ffff:)?127\.)/;
const LOCAL_HOST = /^(localhost|127(\.\d+){3}|\[::1\])(:\d+)?$/i;

/**
 * Whether the request came from this machine and not from a foreign page in its browser. A foreign
 * page shows in `Origin`, or in `Host` after DNS rebinding.
 */
export function isLocalRequest({
  socket,
  headers: { host = '', origin },
}: IncomingMessage): boolean {
  return (
    LOOPBACK_ADDRESS.test(socket.remoteAddress ?? '') &&
    LOCAL_HOST.test(host) &&
    (origin === undefined || LOCAL_HOST.test(origin.replace(/^https?:\/\//, '')))
  );
}

export function sendPreflight(request: IncomingMessage, response: ServerResponse): void {
  response.writeHead(204, {
    'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
    'access-control-allow-headers':
      request.headers['access-control-request-headers'] ?? 'authorization, content-type',
    'access-control-max-age': '600',
  });
  response.end();
}

/** Parses a raw query string. */
export function readQuery(raw: string): Record<string, string> {
  const query: Record<string, string> = {};
  for (const part of raw.split('&')) {
    if (!part) continue;
    const equals = part.indexOf('=');
    const name = decodeLoosely(equals < 0 ? part : part.slice(0, equals));
    query[name] = equals < 0 ? '' : decodeLoosely(part.slice(equals + 1));
  }
  return query;
}

/** Decodes a value, or returns it unchanged if it isn't valid percent-encoding. */
export function decodeLoosely(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

export async function readBody(request: IncomingMessage): Promise<Fields> {
  const chunks: Buffer[] = [];
  let length = 0;
  for await (const chunk of request) {
    length += chunk.length;
    if (length > LARGEST_BODY) throw new Problem(413, '内容过大');
    chunks.push(chunk);
  }
  const text = Buffer.concat(chunks).toString('utf8');
  if (text.trim() === '') return {};
  if (request.headers['content-type']?.startsWith('application/x-www-form-urlencoded')) {
    return readQuery(text);
  }
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    throw new Problem(400, '请求内容不是有效的 JSON');
  }
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw new Problem(400, '请求内容无效');
  }
  return body as Fields;
}

/** The origin at which the caller reached the sandbox, for URLs in responses. */
export function originOf(request: IncomingMessage, fallback: string): string {
  const host = request.headers.host;
  return host && /^[\w.:[\]-]+$/.test(host) ? `http://${host}` : fallback;
}

export function send(
  request: IncomingMessage,
  response: ServerResponse,
  origin: string,
  result: unknown,
  extra: Record<string, string>,
): void {
  const headers: Record<string, string> = { ...extra };
  if (result instanceof Redirect) {
    response.writeHead(302, { ...headers, location: result.location, 'cache-control': 'no-store' });
    response.end();
    return;
  }
  if (result instanceof File) {
    response.writeHead(200, {
      ...headers,
      'content-type': result.type,
      'cache-control': result.cache,
    });
    response.end(result.content);
    return;
  }
  const published = result instanceof Published;
  const text = JSON.stringify(published ? result.content : (result ?? {})).replaceAll(HOST, origin);
  headers['content-type'] = 'application/json;charset=utf-8';
  headers['cache-control'] = published ? 'no-cache' : 'no-store';
  if (published) {
    headers.etag = `"${createHash('sha1').update(text).digest('hex').slice(0, 20)}"`;
    if (request.headers['if-none-match'] === headers.etag) {
      response.writeHead(304, headers);
      response.end();
      return;
    }
  }
  response.writeHead(200, headers);
  response.end(text);
}

export function sendProblem(response: ServerResponse, problem: Problem): void {
  if (response.headersSent) {
    response.end();
    return;
  }
  response.writeHead(problem.status, {
    'content-type': 'application/json;charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(JSON.stringify({ ...problem.extra, code: problem.code, message: problem.message }));
}

export function sendText(response: ServerResponse, status: number, text: string): void {
  response.writeHead(status, { 'cache-control': 'no-store' });
  response.end(text);
}
