import { SportsIdMap } from '@/foundation/codes/sports';
import { buildSettings } from '@/platform/buildSettings';
import type { PassProps } from '@/platform/navigation/types';
import type { DeepLink } from './deepLinks';
import { type ParamKind, paramRules } from './paramRules';

type Kinds = Partial<Record<string, ParamKind>>;
const rules: Partial<Record<string, { needs?: Kinds; takes?: Kinds }>> = paramRules;

const isOfKind: Record<ParamKind, (value: unknown) => boolean> = {
  number: Number.isFinite,
  id: value => Number.isSafeInteger(value) && Number(value) > 0,
  league: value => typeof value === 'number' && value in SportsIdMap,
  text: value => typeof value === 'string',
  flag: value => typeof value === 'boolean',
  record: value => typeof value === 'object' && value !== null,
  list: Array.isArray,
  internal: value => value !== undefined && value !== null,
};

/** Whether every required parameter of the route is present and of its declared kind. */
export const hasNeededParams = (route: string, params: PassProps): boolean =>
  Object.entries(rules[route]?.needs ?? {}).every(
    ([name, kind]) => !kind || isOfKind[kind](params[name]),
  );

function readAs(kind: ParamKind | undefined, value: string | number) {
  if (kind === 'number') return Number.isSafeInteger(value) ? value : undefined;
  if (kind === 'id' || kind === 'league') return isOfKind[kind](value) ? value : undefined;
  if (kind === 'text') return String(value);
  if (kind === 'flag') return value === 1 || value === 'true';
  return undefined;
}

function parseUrl(address: unknown): URL | undefined {
  try {
    return new URL(String(address));
  } catch {
    return undefined;
  }
}

/** The settings that name the operator's own hosts. Others name short links, video sites and the like. */
const ownAddresses = [
  'API_SERVER',
  'AUTH_SERVER',
  'STATIC_MEDIA_SERVER',
  'CHATROOM_SERVER',
  'SHARE_WEB_APP',
  'SHARE_WEB_APP_LOGIN',
  'PRODUCT_HOME_PAGE',
  'PRIVACY_PAGE_URL',
  'INVITATION_PAGE',
] as const;

/**
 * A link could call any web page a sign-in. So the link's title is kept only for the operator's own
 * hosts; every other page is titled with its host.
 */
function readPageParams(params: PassProps): PassProps {
  const url = parseUrl(params.source);
  if (!url?.hostname) return params;
  // A web view may find another host in a malformed address, so it gets the address as parsed here.
  const source = url.href;
  const ownHosts = ownAddresses.map(name => parseUrl(buildSettings[name])?.hostname);
  if (ownHosts.includes(url.hostname)) return { ...params, source };
  // The nav bar would cut a long host at its end, which says whose it is.
  return { ...params, source, title: url.hostname.replace(/^.+(?=.{20}$)/, '…') };
}

/** Keeps only what the route accepts from a link, each value in its declared type. */
export function readLinkParams(route: string, query: DeepLink['queryParams'] = {}): PassProps {
  const kinds: Kinds = { title: 'text', ...rules[route]?.takes, ...rules[route]?.needs };
  const read = Object.entries(query).map(([name, value]) => [name, readAs(kinds[name], value)]);
  const params = Object.fromEntries(read.filter(([, value]) => value !== undefined));
  return route === 'Community.WebViewContainer' ? readPageParams(params) : params;
}
