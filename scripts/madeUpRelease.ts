import { canary } from './canary';
import { settingsFor } from './serviceSettings';

const prefixed = (settings: Record<string, string>): Record<string, string> =>
  Object.fromEntries(Object.entries(settings).map(([key, value]) => [`EXPO_PUBLIC_${key}`, value]));

/** Made-up settings that pass the release check. They enable no SDK. */
export const withoutKeys = prefixed({
  ...settingsFor('https://services.zembrix.example'),
  CLIENT_ASSERTION_JWT: 'made.up.assertion',
  SERVICE_TOKEN_EXPIRES_MS: '2592000000',
  WEIXIN_OFFICIAL_ACCOUNT_APP_NAME: 'Zembrix',
});

export const withAllKeys = {
  ...withoutKeys,
  ...prefixed({
    WEIXIN_OPEN_PLATFORM_APP_ID: 'wx1111111111111111',
    WEIXIN_UNIVERSAL_LINK: 'https://links.zembrix.example/wechat/',
    ALIPAY: 'on',
    APPLE_IAP: 'on',
    JPUSH_APPKEY: '111111111111111111111111',
    ADMOB_ANDROID_APP_ID: 'ca-app-pub-1111111111111111~1111111111',
    ADMOB_IOS_APP_ID: 'ca-app-pub-1111111111111111~2222222222',
    Admob_Android_RVAD_UID: 'ca-app-pub-1111111111111111/1111111111',
    Admob_IOS_RVAD_UID: 'ca-app-pub-1111111111111111/2222222222',
    SENTRY_DSN: 'https://1111@crashes.zembrix.example/1',
  }),
};

/** The SDK packages that each phone must have with all keys, and no others. */
export const boundPackages = {
  android: [
    '@sentry/react-native',
    '@uiw/react-native-alipay',
    'expo-native-wechat',
    'jcore-react-native',
    'jpush-react-native',
    'react-native-google-mobile-ads',
  ],
  ios: ['@sentry/react-native', 'expo-iap', 'expo-native-wechat', 'react-native-google-mobile-ads'],
};

/** This process's environment and the canary, with exactly these settings: none of the developer's. */
export function environmentWith(settings: Record<string, string>) {
  const env = { ...process.env };
  for (const key of Object.keys(env)) if (key.startsWith('EXPO_PUBLIC_')) delete env[key];
  return { ...env, ...canary, ...settings };
}
