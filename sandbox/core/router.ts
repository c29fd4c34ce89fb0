/*
 * Finds the route for a request's method and path and takes the parameters out of the path. Tables
 * of routes are built with `route` and `under`; the `Router` then groups them once by number of
 * segments, so a lookup compares only paths of the same length. `find` returns the route with its
 * parameters but neither runs it nor checks its token, which is left to the caller.
 */
import type { User } from '../world/accounts';
import type { World } from '../world/world';
import { decodeLoosely } from './http';
import type { Fields } from './input';
import { Problem } from './problem';

/** Whose token a route takes. `either` means the user's when signed in, else the service token. */
export type TokenKind = 'none' | 'service' | 'user' | 'either';

export type Call<Kind extends TokenKind = TokenKind> = {
  world: World;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Fields;
  origin: string;
  /** The response's headers. */
  headers: Record<string, string>;
  user: Kind extends 'user' ? User : User | undefined;
};

export type Route = {
  method: string;
  path: string;
  token: TokenKind;
  /**
   * `route` casts its handler to this wider type, so the compiler can't check that a `user` route
   * gets a user; whoever calls `run` must ensure it.
   */
  run: (call: Call) => unknown;
};

/** One row of a routing table. Segments of the path that begin with ":" are parameters. */
export const route = <Kind extends TokenKind>(
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE',
  path: string,
  token: Kind,
  run: (call: Call<Kind>) => unknown,
): Route => ({ method, path, token, run: run as Route['run'] });

/** Prefixes the routes' paths with a common root. */
export const under = (root: string, routes: Route[]): Route[] =>
  routes.map(entry => ({ ...entry, path: root + entry.path }));

type Candidate = { route: Route; segments: string[]; fixed: string };

export type Match = { route: Route; params: Record<string, string> };

export class Router {
  private readonly byLength = new Map<number, Candidate[]>();

  constructor(readonly routes: Route[]) {
    for (const entry of routes) {
      const segments = split(entry.path);
      // One digit per segment, 1 for a parameter: "/contests/:id/joinable" becomes "010".
      const fixed = segments.map(part => (part.startsWith(':') ? '1' : '0')).join('');
      const candidates = this.byLength.get(segments.length) ?? [];
      candidates.push({ route: entry, segments, fixed });
      this.byLength.set(segments.length, candidates);
    }
    // Fixed segments win: "/contests/customize/joinable" matches before "/contests/:id/joinable".
    for (const candidates of this.byLength.values()) {
      // Strings in one group have equal length, so text order favours the pattern whose first
      // parameter comes later: "001" goes before "010". Equal ones keep their order in the table.
      candidates.sort((a, b) => (a.fixed < b.fixed ? -1 : a.fixed > b.fixed ? 1 : 0));
    }
  }

  /** Whether any route matches the path, for any method and any percent-encoding. */
  knows(path: string): boolean {
    const segments = split(path).map(decodeLoosely);
    const candidates = this.byLength.get(segments.length) ?? [];
    return candidates.some(candidate => match(candidate.segments, segments));
  }

  find(method: string, path: string): Match {
    // Splitting comes before decoding, so an encoded slash stays inside its segment.
    const segments = split(path).map(decodeSegment);
    let otherMethod = false;
    for (const candidate of this.byLength.get(segments.length) ?? []) {
      const params = match(candidate.segments, segments);
      if (!params) continue;
      // With the wrong method the search goes on, since a later pattern may fit both; a 405 means
      // that none did.
      if (candidate.route.method === method) return { route: candidate.route, params };
      otherMethod = true;
    }
    throw otherMethod ? new Problem(405, '不支持的请求方法') : new Problem(404, '接口不存在');
  }
}

const split = (path: string) => path.split('/').filter(Boolean);

function decodeSegment(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    throw new Problem(400, '地址无效');
  }
}

function match(pattern: string[], segments: string[]): Record<string, string> | undefined {
  const params: Record<string, string> = {};
  for (let i = 0; i < pattern.length; i++) {
    if (pattern[i].startsWith(':')) params[pattern[i].slice(1)] = segments[i];
    else if (pattern[i] !== segments[i]) return undefined;
  }
  return params;
}
