import { LogBox } from 'react-native';
import { buildSettings } from '@/platform/buildSettings';
import { crashReporter } from '@/platform/crashReporter';
import { device } from '@/platform/device';
import { googleAnalytics } from '@/platform/googleAnalytics';
import { rewardedAds } from '@/platform/rewardedAds';
import { weixin } from '@/platform/social/weixin';
import { AnalyticsFactory } from './analytics';
import { getTeamLogoCreator } from './appUtils';
import { type ClientConfig, init } from './config';
import { IsAndroid, Platform } from './constants';
import { httpState } from './storage';

/** The app's only tracker. */
export const AnalyticsInstance = AnalyticsFactory.create(
  buildSettings.GOOGLE_ANALYTICS_TRACKER_ID,
  buildSettings.JPUSH_APPKEY,
);

const DISPATCH_INTERVAL_SECONDS = 30;

/** Sets up what every screen depends on. Runs once, before the shell is loaded. */
export function initialise() {
  rewardedAds.setAdUnitId(
    IsAndroid ? buildSettings.Admob_Android_RVAD_UID : buildSettings.Admob_IOS_RVAD_UID,
  );
  if (!__DEV__ || buildSettings.CONSOLE !== 'on') silenceConsole();
  googleAnalytics.setDispatchInterval(DISPATCH_INTERVAL_SECONDS);
  crashReporter.init();
  // The registration isn't awaited: the app works without WeChat.
  weixin.registerApp(buildSettings.WEIXIN_OPEN_PLATFORM_APP_ID ?? '').catch(() => {});
  init(createClientConfig());
}

export const createClientConfig = (): ClientConfig => ({
  device: {
    platform: IsAndroid ? Platform.Android : Platform.IOS,
    uniqueId: device.uniqueId,
  },
  authDomain: buildSettings.AUTH_SERVER,
  authRootPath: buildSettings.AUTH_SERVER_ROOT_PATH,
  userCenterRootPath: buildSettings.USERCENTER_ROOT_PATH,
  messageRootPath: buildSettings.MESSAGE_ROOT_PATH,
  weiboCallbackRootPath: buildSettings.WEIBO_CALLBACK_ROOT_PATH,
  fantasyDomain: buildSettings.API_SERVER,
  fantasyRootPath: buildSettings.API_ROOT_PATH,
  communityRootPath: buildSettings.COMMUNITY_ROOT_PATH,
  staticMediaDomain: buildSettings.STATIC_MEDIA_SERVER,
  clientAssertion: buildSettings.CLIENT_ASSERTION_JWT,
  appendGzipHttpHeaders: !IsAndroid,
  httpLocalStorage: httpState,
  getTeamLogoCreator,
  analyticsTracker: AnalyticsInstance,
  isReviewVersionDefault: true,
});

function silenceConsole() {
  for (const output of ['log', 'warn', 'error', 'debug', 'info', 'trace'] as const) {
    console[output] = () => {};
  }
  LogBox.ignoreAllLogs();
}

let initialDeepLink: string | undefined;

/** A holder for a start-up link. It stays empty: the shell gets links from `platform/links`. */
export const getInitialDeepLink = () => initialDeepLink;

export function setInitialDeepLink(link: string | undefined) {
  initialDeepLink = link;
  return link;
}
