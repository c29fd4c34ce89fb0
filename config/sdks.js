/** @typedef {Record<string, string | undefined>} Env */
/** @typedef {{ packages: string[], key: Record<string, string | undefined>, isSwitch?: boolean }} Sdk */

/**
 * The outside SDKs, each with the setting that turns it on for a platform. An SDK that needs no
 * key in the app has a switch, which must be "on". `src/platform/sdks.ts` loads them.
 *
 * @satisfies {Record<string, Sdk>}
 */
const sdks = {
  admob: {
    packages: ['react-native-google-mobile-ads'],
    key: { android: 'ADMOB_ANDROID_APP_ID', ios: 'ADMOB_IOS_APP_ID' },
  },
  alipay: { packages: ['@uiw/react-native-alipay'], key: { android: 'ALIPAY' }, isSwitch: true },
  appleIap: { packages: ['expo-iap'], key: { ios: 'APPLE_IAP' }, isSwitch: true },
  jpush: {
    packages: ['jpush-react-native', 'jcore-react-native'],
    key: { android: 'JPUSH_APPKEY' },
  },
  sentry: { packages: ['@sentry/react-native'], key: { android: 'SENTRY_DSN', ios: 'SENTRY_DSN' } },
  wechat: {
    packages: ['expo-native-wechat'],
    key: { android: 'WEIXIN_OPEN_PLATFORM_APP_ID', ios: 'WEIXIN_OPEN_PLATFORM_APP_ID' },
  },
};

/**
 * The SDK's key on this platform, or undefined while the SDK is off.
 *
 * @type {(sdk: Sdk, platform: string, env: Env) => string | undefined}
 */
function keyOf({ key, isSwitch }, platform, env) {
  const value = key[platform] && env[`EXPO_PUBLIC_${key[platform]}`];
  return (isSwitch ? value === 'on' : value) ? value : undefined;
}

/**
 * The packages that a build for this platform must neither link nor bundle.
 *
 * @type {(platform: string, env: Env) => string[]}
 */
const unusedPackages = (platform, env) =>
  Object.values(sdks).flatMap(sdk => (keyOf(sdk, platform, env) ? [] : sdk.packages));

const sdkPackages = Object.values(sdks).flatMap(sdk => sdk.packages);

module.exports = { sdks, sdkPackages, keyOf, unusedPackages };
