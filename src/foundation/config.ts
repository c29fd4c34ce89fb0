import type { AnalyticsTracker } from './analytics';
import type { Platform } from './constants';
import type { PictureSource } from './records';
import type { httpState } from './storage';

/**
 * The services' addresses and this client's identity. Hosts have no trailing "/", paths no leading
 * one.
 */
export type ClientConfig = {
  device: { platform: Platform; uniqueId?: string; iosIDFA?: string };
  /** the host of the account, user-centre and message services */
  authDomain?: string;
  authRootPath?: string;
  userCenterRootPath?: string;
  messageRootPath?: string;
  weiboCallbackRootPath?: string;
  /** never set, because the app never sends `refreshWebAppAuthToken` */
  webAppAuthRootPath?: string;
  /** the host of the fantasy and community services */
  fantasyDomain?: string;
  fantasyRootPath?: string;
  communityRootPath?: string;
  staticMediaDomain?: string;
  clientAssertion?: string;
  appendGzipHttpHeaders: boolean;
  httpLocalStorage: typeof httpState;
  getTeamLogoCreator(sportsId?: number, dark?: boolean): (teamAlias?: string) => PictureSource;
  analyticsTracker: AnalyticsTracker;
  isReviewVersionDefault: boolean;
  /** replaces the request for a service token */
  tryGetNewServiceToken?: () => Promise<string | undefined>;
  /** replaces the request that refreshes the user's token */
  refreshAuthTokenOverride?: (payload: { refreshToken: string }) => { type: string };
};

let current: ClientConfig | undefined;

export function init(config: ClientConfig) {
  current = config;
}

/** Set during start-up. Code that can run earlier must use `getConfig()?.`. */
export const getConfig = () => current as ClientConfig;

// These are functions, so that they always read the current configuration.
export const AUTH_SERVER_API_ROOT = () => `${getConfig().authDomain}/${getConfig().authRootPath}`;
export const USERCENTER_API_ROOT = () =>
  `${getConfig().authDomain}/${getConfig().userCenterRootPath}`;
export const MESSAGE_API_ROOT = () => `${getConfig().authDomain}/${getConfig().messageRootPath}`;
export const WEIBO_CALLBACK_URL = () =>
  `${getConfig().authDomain}/${getConfig().weiboCallbackRootPath}`;
export const WEBAPP_API_ROOT = () => `${getConfig().authDomain}/${getConfig().webAppAuthRootPath}`;
export const FANTASY_API_ROOT = () => `${getConfig().fantasyDomain}/${getConfig().fantasyRootPath}`;
export const COMMUNITY_API_ROOT = () =>
  `${getConfig().fantasyDomain}/${getConfig().communityRootPath}`;
export const STATIC_MEDIA_SERVER = () => `${getConfig().staticMediaDomain}`;
export const CLIENT_ASSERTION = () => `${getConfig().clientAssertion}`;
