import {
  AUTH_SERVER_API_ROOT,
  COMMUNITY_API_ROOT,
  FANTASY_API_ROOT,
  MESSAGE_API_ROOT,
  STATIC_MEDIA_SERVER,
  USERCENTER_API_ROOT,
  WEBAPP_API_ROOT,
} from '@/foundation/config';

/** The first word of an address in an endpoint table. */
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

/** "GET fantasy/v0/contests/{id}", or "GET {url}" for a whole address that the caller hands over. */
export type RequestLine =
  `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} ${Root | '{url}'}${string}`;

/**
 * Encodes one value for an address, so that it can't add a key, a path or a fragment. Digits,
 * letters, "-", "_", ".", ":" and "," stay as they are.
 */
export function encodeValue(value: unknown): string {
  return encodeURIComponent(String(value ?? ''))
    .replace(/%3A/g, ':')
    .replace(/%2C/g, ',')
    .replace(/[!'()*~]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
}

/** Callers put further keys inside `expand`, and a paging token goes back exactly as it came. */
const SENT_RAW = ['expand', 'loadMoreToken'];

/** Encodes the values of a query, which may come from a link or from the keyboard. */
export const encodeQuery = (query: object): object =>
  Object.fromEntries(
    Object.entries(query).map(([key, value]) => [
      key,
      value == null || SENT_RAW.includes(key) ? value : encodeValue(value),
    ]),
  );

/** Fails for a value that would lead to another path. */
function checked(segment: string): string {
  if (segment === '' || segment === '.' || segment === '..') {
    throw new Error('A value can not stand in the address');
  }
  return segment;
}

const BRACES = /\{(\w+)\}/g;

/** Puts the payload's fields in place of the names in braces, each segment encoded. */
export function fillPath(template: string, fields: Record<string, unknown>): string {
  return template
    .split('/')
    .map(part => {
      const filled = part.replace(BRACES, (_, name: string) => encodeValue(fields[name]));
      return filled === part ? part : checked(filled);
    })
    .join('/');
}

/** Splits a line of an endpoint table into the method and the whole address. */
export function resolveLine(line: string, fields: Record<string, unknown>): [string, string] {
  const [method, address] = line.split(' ', 2);
  if (address === '{url}') return [method, String(fields.url)];
  const end = address.indexOf('/');
  const root = roots[address.slice(0, end) as Root];
  return [method, root() + fillPath(address.slice(end), fields)];
}
