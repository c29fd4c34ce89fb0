import {
  AUTH_SERVER_API_ROOT,
  COMMUNITY_API_ROOT,
  FANTASY_API_ROOT,
  MESSAGE_API_ROOT,
  STATIC_MEDIA_SERVER,
  USERCENTER_API_ROOT,
  WEBAPP_API_ROOT,
} from '@/foundation/config';

/** Each service's base URL, by the name that an endpoint's path starts with. */
const roots = {
  account: AUTH_SERVER_API_ROOT,
  userCenter: USERCENTER_API_ROOT,
  message: MESSAGE_API_ROOT,
  webApp: WEBAPP_API_ROOT,
  fantasy: FANTASY_API_ROOT,
  community: COMMUNITY_API_ROOT,
  media: STATIC_MEDIA_SERVER,
};

type Root = keyof typeof roots;

/** "GET fantasy/v0/contests/{id}", or "GET {url}" when the caller passes a complete URL. */
export type RequestLine =
  `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} ${Root | '{url}'}${string}`;

/**
 * Percent-encodes one value for a URL, so that it can't add a query key, a path segment or a
 * fragment. Digits, letters, "-", "_", ".", ":" and "," stay as they are.
 */
export function encodeValue(value: unknown): string {
  return encodeURIComponent(String(value ?? ''))
    .replace(/%3A/g, ':')
    .replace(/%2C/g, ',')
    .replace(/[!'()*~]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
}

/**
 * Query values that aren't encoded: callers append further keys to `expand`, and a paging token
 * must go back exactly as it came.
 */
const SENT_RAW = ['expand', 'loadMoreToken'];

/** Encodes the values of a query, which may come from a deep link or from user input. */
export const encodeQuery = (query: object): object =>
  Object.fromEntries(
    Object.entries(query).map(([key, value]) => [
      key,
      value == null || SENT_RAW.includes(key) ? value : encodeValue(value),
    ]),
  );

/** Throws for a segment that would change the path. */
function checked(segment: string): string {
  if (segment === '' || segment === '.' || segment === '..') {
    throw new Error('Invalid path segment');
  }
  return segment;
}

const BRACES = /\{(\w+)\}/g;

/** Replaces each name in braces with that payload field, encoded. */
export function fillPath(template: string, fields: Record<string, unknown>): string {
  return template
    .split('/')
    .map(part => {
      const filled = part.replace(BRACES, (_, name: string) => encodeValue(fields[name]));
      return filled === part ? part : checked(filled);
    })
    .join('/');
}

/** Resolves an endpoint's request line to its method and complete URL. */
export function resolveLine(line: string, fields: Record<string, unknown>): [string, string] {
  const [method, address] = line.split(' ', 2);
  if (address === '{url}') return [method, String(fields.url)];
  const end = address.indexOf('/');
  const root = roots[address.slice(0, end) as Root];
  return [method, root() + fillPath(address.slice(end), fields)];
}
