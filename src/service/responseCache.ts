import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { getConfig } from '@/foundation/config';
import type { BuiltRequest, Exchange } from './httpCore';
import { reportProblem } from './problems';
import type { ApiResult, ApiSuccess, RunCacheOptions } from './requestTypes';

type Entry = ApiSuccess;

const entries = new Map<string, { value: unknown; expiresAt: number }>();
const SWEEP_MS = 60_000;
let nextSweep = 0;

export function generateCacheKey(requestName: string, url: string, bodyText = ''): string {
  return `${requestName}:::${url}${bodyText}`.replace('_', '|||');
}

/** Without a timeout the value stays until it is removed. */
export function putInCache(key: string, value: unknown, timeoutMs = Number.POSITIVE_INFINITY) {
  const now = Date.now();
  if (now >= nextSweep) {
    nextSweep = now + SWEEP_MS;
    for (const [old, { expiresAt }] of entries) if (expiresAt <= now) entries.delete(old);
  }
  entries.set(key, { value, expiresAt: now + timeoutMs });
}

export function getFromCache(key: string): unknown {
  const entry = entries.get(key);
  if (entry && entry.expiresAt > Date.now()) return entry.value;
  entries.delete(key);
  return undefined;
}

export function removeCacheValue(key: string) {
  entries.delete(key);
}

// A logical clock: a response isn't cached if its request was invalidated while it was in flight.
let moment = 0;
let allDropped = 0;
const dropped = new Map<string, number>();

/** Drops every stored response of a request. */
export function removeCacheValues(requestName: string) {
  dropped.set(requestName, ++moment);
  for (const key of entries.keys()) if (key.startsWith(`${requestName}:::`)) entries.delete(key);
}

/** Drops every cached response. Called when the account changes. */
export function emptyMemoryCache() {
  allDropped = ++moment;
  entries.clear();
}

type CachedRequest = BuiltRequest & {
  url: string;
  send: (request: BuiltRequest) => Promise<Exchange>;
};

/** Chooses where a request's entry is cached: on the device or in memory. */
function storeFor(
  { url, query }: CachedRequest,
  { actionName = '', fileStorage }: RunCacheOptions,
) {
  const generated = generateCacheKey(actionName, url, query && JSON.stringify(query));
  if (!fileStorage?.enabled) {
    return {
      get: async () => getFromCache(generated) as Entry | undefined,
      save: async (entry: Entry, timeoutMs?: number) => putInCache(generated, entry, timeoutMs),
    };
  }
  const id = fileStorage.actionNameAsKey ? actionName : generated;
  const files = getConfig().httpLocalStorage;
  return {
    get: () => files.getCacheItem<Entry>(id),
    save: async (entry: Entry, timeoutMs?: number) => {
      await files.saveCacheItem(id, entry, timeoutMs ?? null);
    },
  };
}

type Store = ReturnType<typeof storeFor>;

/**
 * Caches a response without its native `Response` object. A failed save doesn't fail the request.
 */
async function keep(store: Store, { response: _dropped, ...entry }: Entry, timeoutMs?: number) {
  try {
    await store.save(entry, timeoutMs);
  } catch (error) {
    reportProblem(error);
  }
}

function readMaxAge(cacheControl: unknown): number {
  for (const directive of String(cacheControl ?? '').split(',')) {
    const [name, value = ''] = directive.split('=').map(side => side.trim().toLowerCase());
    if (name === 'max-age') return Number.parseInt(value, 10) || 0;
  }
  return 0;
}

/** Serves the stored response until it expires. */
export async function plainCachedExchange(
  request: CachedRequest,
  options: RunCacheOptions,
): Promise<ApiResult> {
  const store = storeFor(request, options);
  const stored = options.forceFetch ? undefined : await store.get();
  if (stored) return stored;

  const began = ++moment;
  const { result, isReadable } = await request.send(request);
  const isCurrent = began > Math.max(allDropped, dropped.get(options.actionName ?? '') ?? 0);
  if (result.ok && isReadable && isCurrent) {
    const maxAge = readMaxAge(result.headers['cache-control']);
    await keep(store, result, (maxAge > 0 ? maxAge : (options.maxAgeSeconds ?? 0)) * 1000);
  }
  return result;
}

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Serves the cached response while it is fresh, then revalidates it with its ETag. */
export async function etagCachedExchange(
  request: CachedRequest,
  options: RunCacheOptions,
): Promise<ApiResult> {
  const store = storeFor(request, options);
  const stored = await store.get();
  // Below zero after the device's clock has been set back.
  const age = nowInSeconds() - (stored?.cacheEntryTime ?? 0);
  const isFresh = age >= 0 && age < (options.maxAgeSeconds ?? 0);
  if (stored && isFresh && !options.forceFetch) return stored;

  const etag = stored?.headers?.etag;
  const { fetchOptions } = request;
  const headers = { ...fetchOptions.headers, ...(etag && { 'If-None-Match': String(etag) }) };
  const { result, isReadable } = await request.send({
    ...request,
    fetchOptions: { ...fetchOptions, headers },
  });

  const isUnchanged = result.status === 304 || (etag && etag === result.headers?.etag);
  if (stored && isUnchanged) {
    const renewed = { ...stored, cacheEntryTime: nowInSeconds() };
    await keep(store, renewed);
    return renewed;
  }
  if (!result.ok) return result;
  // An unparsable body, such as a captive portal's page, must not replace the good copy.
  if (!isReadable) {
    const { status } = result;
    return { ok: false, status, httpStatus: status, headers: {}, message: GENERAL_HTTP_ERROR };
  }
  const entry = { ...result, cacheEntryTime: nowInSeconds() };
  await keep(store, entry);
  return entry;
}
