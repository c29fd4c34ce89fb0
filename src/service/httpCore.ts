import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { getConfig } from '@/foundation/config';
import { parseReply } from './parseReply';
import { reportProblem } from './problems';
import type {
  ApiFailure,
  ApiResult,
  FetchOptions,
  KeptHeaders,
  RunCacheOptions,
} from './requestTypes';
import { etagCachedExchange, plainCachedExchange } from './responseCache';

const NETWORK_ERROR = `${GENERAL_HTTP_ERROR}（网络连接错误）`;

/** The keys under which `headers` of a result are read. */
export const HttpResponseHeaders = {
  CacheControl: 'cache-control',
  LineupId: 'x-zx-lineupid',
  TotalCount: 'totalCount',
} as const;

export function getHttpResponseHeader(
  result: { headers?: KeptHeaders } | undefined,
  key: string,
): string | number | undefined {
  return result?.headers?.[key];
}

/** The error message for the user; undefined for 304 Not Modified. */
export function getFriendlyHttpErrorMessage(
  status?: unknown,
  serverMessage?: unknown,
): string | undefined {
  if (status === 304) return undefined;
  if (status === 401) return '您的账号异常，请重新登录';
  if (status === 404) return '请稍后再试';
  if (Number(status) >= 500 && Number(status) <= 599) return '系统繁忙，请稍后再试';
  return typeof serverMessage === 'string' && serverMessage ? serverMessage : GENERAL_HTTP_ERROR;
}

/** Makes one HTTP call. Never rejects: failures are returned as results. */
export function callApiAsync(
  url: string,
  options: FetchOptions = {},
  cacheOptions: RunCacheOptions = {},
): Promise<ApiResult> {
  const request = buildRequest(url, options);
  if (request.fetchOptions.method === 'GET' && (cacheOptions.maxAgeSeconds ?? 0) > 0) {
    const exchange = cacheOptions.cacheUntilETagChanges ? etagCachedExchange : plainCachedExchange;
    return exchange({ ...request, url, send: sendRequest }, cacheOptions);
  }
  return sendRequest({ ...request, signal: options.signal }).then(({ result }) => result);
}

type SentOptions = { method: string; headers: Record<string, string>; body?: string };

export type BuiltRequest = {
  fetchUrl: string;
  fetchOptions: SentOptions;
  signal?: AbortSignal;
  /** The query fields, for the response cache's key. */
  query?: object;
  transformResponseBody: (body: never) => unknown;
};

const QUERY_METHODS = ['GET', 'HEAD', 'DELETE'];

export function buildRequest(url: string, options: FetchOptions): BuiltRequest {
  const method = (options.method ?? 'get').toUpperCase();
  const headers: Record<string, string> = {
    'Content-Type': 'application/json;charset=utf-8',
    'Accept-Language': 'zh-cn,zh',
    ...(getConfig()?.appendGzipHttpHeaders && { 'Accept-Encoding': 'gzip,deflate' }),
    ...options.headers,
  };
  if (options.Authorization) headers.Authorization = options.Authorization;
  const { transformResponseBody = (body: unknown) => body, body } = options;

  if (!QUERY_METHODS.includes(method)) {
    const text = typeof body === 'object' ? JSON.stringify(body) : (body as string | undefined);
    const fetchOptions = { method, headers, ...(text !== undefined && { body: text }) };
    return { fetchUrl: url, fetchOptions, transformResponseBody };
  }
  const marker = options.cache === 'no-cache' ? { _: Date.now() } : undefined;
  const query = body || marker ? withoutMissing({ ...(body as object), ...marker }) : undefined;
  return {
    fetchUrl: query ? appendQuery(url, query) : url,
    fetchOptions: { method, headers },
    query: body ? query : undefined,
    transformResponseBody,
  };
}

const withoutMissing = (fields: object) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null));

/** Values aren't encoded here: `endpoint` has encoded those that need it. */
function appendQuery(url: string, query: object): string {
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${value}`);
  return `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

export type Exchange = {
  result: ApiResult;
  /** Whether the body could be parsed. Only parsed responses are cached. */
  isReadable: boolean;
};

export async function sendRequest(request: BuiltRequest): Promise<Exchange> {
  const { fetchUrl, fetchOptions, signal, transformResponseBody } = request;
  const fail = (fields: Partial<ApiFailure>, isReadable = false): Exchange => ({
    // `ok` comes last, so that a field in the error body can't turn the failure into a success.
    result: { fetchUrl, fetchOptions, headers: {}, ...fields, ok: false },
    isReadable,
  });

  let response: Response;
  let text: string;
  try {
    response = await fetch(fetchUrl, { ...fetchOptions, signal });
    text = await response.text();
  } catch (error) {
    reportProblem(error);
    return fail({ message: NETWORK_ERROR });
  }

  const { status } = response;
  const parsed = parseBody(text);
  const headers = parsed ? readKeptHeaders(response.headers) : {};
  const body = parsed?.body ?? {};
  const isReadable = parsed !== undefined;
  if (status < 200 || status > 299) {
    const fields = (typeof body === 'object' ? body : {}) as Partial<ApiFailure>;
    const message = getFriendlyHttpErrorMessage(status, fields.message);
    return fail({ status, headers, ...fields, httpStatus: status, message }, isReadable);
  }
  // The failure has no status, because this response didn't come from the service.
  if (!isReadable && isForeign(text)) return fail({ message: GENERAL_HTTP_ERROR });
  try {
    const res = transformResponseBody(body as never);
    return { result: { status, ok: true, response, headers, res }, isReadable };
  } catch (error) {
    reportProblem(error);
    return fail({ status, httpStatus: status, headers, message: GENERAL_HTTP_ERROR });
  }
}

function parseBody(text: string): { body: unknown } | undefined {
  try {
    return { body: parseReply(text) };
  } catch {
    return undefined;
  }
}

/**
 * Whether an unparsable body is a captive portal's page or truncated JSON. An empty body or a plain
 * word is a valid response to a write.
 */
const isForeign = (text: string) => /^\s*[<{[]/.test(text);

function readKeptHeaders(headers: Headers): KeptHeaders {
  const kept: KeptHeaders = {};
  headers.forEach((value, given) => {
    const name = given.trim().toLowerCase();
    if (name.startsWith('x-zx') || name === 'cache-control' || name === 'etag') kept[name] = value;
    const totalCount = name === 'x-total-count' ? Number.parseInt(value, 10) : Number.NaN;
    if (!Number.isNaN(totalCount)) kept.totalCount = totalCount;
  });
  return kept;
}
