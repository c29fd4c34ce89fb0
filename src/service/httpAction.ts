/**
 * Every call to the operator's services is one row of a table in `endpoints/`:
 *
 *   export const getUserProfile = endpoint<
 *     { userId: number; expand?: string; authToken?: string },  // fields of the payload
 *     UserProfileDto                                             // the response, after `reply`
 *   >('getUserProfile', 'GET fantasy/v0/userProfiles/{userId}', {
 *     token: 'userOrService',
 *     cache: 300,
 *     query: ['expand'],
 *   });
 *
 * - The exported name equals the first argument. `endpoints/registry.ts` imports every table.
 * - The line is method, service and path (services: `addresses.ts`). A name in braces stands for
 *   that payload field, encoded; `GET {url}` takes a complete URL. If the line depends on the
 *   payload, pass a function that returns it.
 * - `token`: 'user', 'service', 'userOrService' (the user's when the payload's `authToken` or
 *   `hasAuthToken` is true), or none.
 * - `cache`: seconds, or full `CacheOptions`.
 * - `query` (GET, DELETE) or `body` (others): names of payload fields, or a function that builds it
 *   from the payload. Fields without a value are left out; query values are percent-encoded,
 *   except `expand` and `loadMoreToken`.
 * - `reply`: reshapes the parsed body, once, on receipt: `(body: GamesReply, payload) => …`. It
 *   returns the second type argument. A list reaches the store as `{ asArray: list }`.
 * - The flags of `RequestFlags`: `disableLoadingMask`, `disableErrorInfo`, `preservePayload`,
 *   `supportsImmutable`; `sentOnce` for whatever costs money or can be done only once, and with it
 *   `costsNothing` for what is free.
 *
 * A screen loads it with `useRequest(getUserProfile, { userId: 7 })`; `docs/architecture.md` lists
 * the other hooks.
 */

import { STATIC_MEDIA_SERVER } from '@/foundation/config';
import { encodeQuery, type RequestLine, resolveLine } from './addresses';
import { createAction } from './createAction';
import type {
  CacheOptions,
  FetchOptions,
  HttpActionDescriptor,
  RequestCreator,
  RequestEntry,
  RequestFlags,
  RequestName,
  ReservedKeys,
  TokenKind,
} from './requestTypes';

export type * from './requestTypes';

/**
 * Every request by name. Complete once the endpoint tables have loaded, before the store is
 * created.
 */
export const requests: Record<string, RequestEntry> = {};

export function createHttpAction<Fields = object, Reply = unknown>(
  descriptor: HttpActionDescriptor,
): RequestCreator<Fields, Reply> {
  const { name } = descriptor;
  const outcomes = {
    success: createAction<unknown>(`${name}.success`),
    failure: createAction<unknown>(`${name}.failure`),
  };
  requests[name] = { ...descriptor, ...outcomes };
  return Object.assign(createAction<unknown>(name), outcomes) as unknown as RequestCreator<
    Fields,
    Reply
  >;
}

export const createTypedHttpAction = createHttpAction;

/** Strips the callbacks from a payload, leaving the fields for the service. */
export const withoutCallbacks = ({
  onSuccess,
  onFailure,
  onSuperseded,
  onSignInNeeded,
  ...fields
}: ReservedKeys & object): object => fields;

type Sent<Fields> = readonly (keyof Fields & string)[] | ((payload: Fields) => unknown);

type EndpointRow<Fields, Reply> = RequestFlags & {
  token?: TokenKind;
  cache?: number | CacheOptions;
  headers?: Record<string, string>;
  reply?: (body: never, payload: Fields) => Reply;
} & ({ query?: Sent<Fields>; body?: never } | { body?: Sent<Fields>; query?: never });

/** Declares and registers an endpoint; see the top of this file. */
export function endpoint<Fields = object, Reply = unknown>(
  name: string,
  line: RequestLine | ((payload: Fields) => RequestLine),
  row: EndpointRow<Fields, Reply> = {},
): RequestCreator<Fields, Reply> {
  const { token, cache, headers, reply, query, body, ...flags } = row;
  return createHttpAction<Fields, Reply>({
    ...flags,
    name,
    token,
    cacheOptions: typeof cache === 'number' ? { maxAgeSeconds: cache } : cache,
    fetchArgs: (given?: Fields) => {
      const payload = (given ?? {}) as Fields & Record<string, unknown>;
      const [method, url] = resolveLine(typeof line === 'function' ? line(payload) : line, payload);
      const sent = query ? encodeQuery(pick(query, payload) as object) : pick(body, payload);
      const options: FetchOptions = { method, headers, body: sent };
      const asUser = token === 'user' || Boolean(payload.authToken || payload.hasAuthToken);
      if (token && asUser && token !== 'service') options.requireAuthToken = true;
      else if (token) options.requireServiceToken = true;
      if (reply) options.transformResponseBody = (parsed: never) => reply(parsed, payload);
      return [url, options];
    },
  });
}

function pick<Fields>(sent: Sent<Fields> | undefined, payload: Fields): unknown {
  if (typeof sent === 'function') return sent(payload);
  return sent && Object.fromEntries(sent.map(key => [key, payload[key]]));
}

type Named = RequestName | readonly RequestName[];

/** Removes the stored outcomes of these requests. */
export const removeFetchResult = createAction<Named | undefined>('removeFetchResult');

/** Fails every request that is waiting for its response. */
export const cancelFetch = createAction('cancelFetch');

/**
 * Drops the cached responses of these requests. For `getUserInfo` the balance is also read, until the
 * service answers.
 */
export const invalidateFetchResult = createAction<Named | undefined>('invalidateFetchResult');

/** The request names in the payload of one of the actions above. */
export function namesOf(named: Named | undefined | null): string[] {
  if (!named) return [];
  return (Array.isArray(named) ? named : [named]).map(String);
}

/** The URL of a file on the static media server. */
export const buildMediaUrl = (path: string) => `${STATIC_MEDIA_SERVER()}/${path}`;
