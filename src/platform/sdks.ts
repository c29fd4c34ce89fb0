import { requireOptionalNativeModule } from 'expo';
import { NativeModules, Platform, TurboModuleRegistry } from 'react-native';
import { buildSettings } from './buildSettings';

/**
 * Each loader returns its SDK only when the key is set and the native module is linked. Without the
 * key the package isn't in the bundle (`config/sdks.js`); without the native module, as in Expo Go,
 * importing it would throw.
 */

export type AdsSdk = typeof import('react-native-google-mobile-ads');
export type AlipaySdk = typeof import('@uiw/react-native-alipay').default;
type CrashSdk = typeof import('@sentry/react-native');
export type PushSdk = typeof import('jpush-react-native').default;
export type StoreSdk = typeof import('expo-iap');
export type WechatSdk = typeof import('expo-native-wechat');

const isAndroid = Platform.OS === 'android';

export const loadAds = (): AdsSdk | undefined =>
  (isAndroid ? buildSettings.ADMOB_ANDROID_APP_ID : buildSettings.ADMOB_IOS_APP_ID) &&
  TurboModuleRegistry.get('RNGoogleMobileAdsModule')
    ? require('react-native-google-mobile-ads')
    : undefined;

export const loadAlipay = (): AlipaySdk | undefined =>
  isAndroid && buildSettings.ALIPAY === 'on' && NativeModules.RNAlipay
    ? require('@uiw/react-native-alipay').default
    : undefined;

export const loadCrashReports = (): CrashSdk | undefined =>
  buildSettings.SENTRY_DSN && TurboModuleRegistry.get('RNSentry')
    ? require('@sentry/react-native')
    : undefined;

export const loadPush = (): PushSdk | undefined =>
  isAndroid && buildSettings.JPUSH_APPKEY && NativeModules.JPushModule
    ? require('jpush-react-native').default
    : undefined;

export const loadStore = (): StoreSdk | undefined =>
  !isAndroid && buildSettings.APPLE_IAP === 'on' && requireOptionalNativeModule('ExpoIap')
    ? require('expo-iap')
    : undefined;

export const loadWechat = (): WechatSdk | undefined =>
  buildSettings.WEIXIN_OPEN_PLATFORM_APP_ID && requireOptionalNativeModule('ExpoNativeWechat')
    ? require('expo-native-wechat')
    : undefined;
