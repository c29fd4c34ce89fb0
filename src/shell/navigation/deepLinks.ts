import type { Navigator } from '@/platform/navigation/types';

export enum DeepLinkAction {
  /** One screen asks another to open a route. */
  InternalJump = 'jump',
  /** A URL or push notification from outside the app. */
  ExternalJump = 'go',
}

export type DeepLink = {
  action: string;
  path: string;
  queryParams?: Record<string, string | number>;
};

const WHOLE_NUMBER = /^\s*[+-]?(?:0x[\da-f]+|\d+)/i;

function readValue(text: string): string | number {
  const number = text.match(WHOLE_NUMBER)?.[0].trim();
  if (number === undefined) return text;
  const sign = number.startsWith('-') ? -1 : 1;
  return sign * Number(number.replace(/^[+-]/, ''));
}

function readQuery(query: string | undefined): DeepLink['queryParams'] {
  if (query === undefined) return undefined;
  const pairs = query.split('&').map(piece => piece.split('='));
  return Object.fromEntries(
    pairs.filter(pair => pair.length > 1).map(([key, value]) => [key, readValue(value)]),
  );
}

/** Converts a route of the web app, such as "#/home/contestinfo?id=5", into a link to a screen. */
function readWebRoute(route: string): DeepLink | undefined {
  let decoded: string;
  try {
    decoded = decodeURIComponent(route);
  } catch {
    return undefined;
  }
  const [page, query] = decoded.split('?');
  const path = page.split('/').slice(1).join('.').replace('home', 'lobby');
  return { action: DeepLinkAction.ExternalJump, path, queryParams: readQuery(query) };
}

/** Parses scheme://action/path?key=value, or any URL with a `route` of the web app in its query. */
export function parseDeepLink(url: string | null | undefined): DeepLink | undefined {
  const body = url?.split('://')[1];
  if (body === undefined) return undefined;
  const [address, query] = body.split('?');
  const [action, ...segments] = address.split('/');
  const queryParams = readQuery(query);
  if (queryParams?.route) return readWebRoute(String(queryParams.route));
  const path = segments.join('/');
  return action && path ? { action, path, queryParams } : undefined;
}

/** Sends the link to every mounted screen, in every tab and modal. An unparsable URL is ignored. */
export function broadcastDeeplink(navigator: Navigator, url: string | null | undefined): void {
  const link = parseDeepLink(url);
  if (link) navigator.handleDeepLink({ link: link.action, payload: link });
}
