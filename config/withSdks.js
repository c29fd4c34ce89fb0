const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withEntitlementsPlist,
  withInfoPlist,
  withPlugins,
  withPodfile,
  withSettingsGradle,
} = require('expo/config-plugins');
const { replaceIn } = require('./replaceIn');
const { keyOf, sdks, unusedPackages } = require('./sdks');

const listOf = texts => `[${texts.map(text => `'${text}'`).join(', ')}]`;

/**
 * Autolinking takes every installed package, with or without its plugin. Each platform has one
 * list for Expo modules and one for React Native's. The patterns also match their own result,
 * since prebuild may run over an existing project.
 */
function withoutUnusedSdks(config, { android, ios }) {
  const withGradle = withSettingsGradle(config, mod => {
    replaceIn(
      mod.modResults,
      /\(expoAutolinking\.rnConfigCommand.*\)/,
      `(expoAutolinking.rnConfigCommand + ${listOf(['--exclude', ...android])})`,
    );
    replaceIn(
      mod.modResults,
      /^(expoAutolinking\.exclude = .*\n)?expoAutolinking\.useExpoModules\(\)/m,
      `expoAutolinking.exclude = ${listOf(android)}\nexpoAutolinking.useExpoModules()`,
    );
    return mod;
  });
  return withPodfile(withGradle, mod => {
    replaceIn(mod.modResults, /use_expo_modules!.*/, `use_expo_modules!(exclude: ${listOf(ios)})`);
    replaceIn(
      mod.modResults,
      /use_native_modules!\(config_command.*\)/,
      `use_native_modules!(config_command + ${listOf(['--exclude', ...ios])})`,
    );
    return mod;
  });
}

/** The package's own plugin covers Android only. */
function withWechat(config, { appId, universalLink }) {
  const withSchemes = withInfoPlist(config, mod => {
    const plist = mod.modResults;
    const others = (plist.CFBundleURLTypes ?? []).filter(type => type.CFBundleURLName !== 'weixin');
    plist.CFBundleURLTypes = [
      ...others,
      { CFBundleURLName: 'weixin', CFBundleURLSchemes: [appId] },
    ];
    const queried = ['weixin', 'weixinULAPI', 'weixinURLParamsAPI'];
    plist.LSApplicationQueriesSchemes = union(plist.LSApplicationQueriesSchemes, queried);
    return mod;
  });
  const withLink = withEntitlementsPlist(withSchemes, mod => {
    const key = 'com.apple.developer.associated-domains';
    if (universalLink) {
      mod.modResults[key] = union(mod.modResults[key], [`applinks:${new URL(universalLink).host}`]);
    }
    return mod;
  });
  return withPlugins(withLink, ['expo-native-wechat']);
}

const union = (list, more) => [...new Set([...(list ?? []), ...more])];

/**
 * From Android 11 on the SDK sees Alipay's app only with this. Otherwise it opens a web page, where
 * users must sign in to Alipay before they can pay.
 */
function withAlipay(config) {
  return withAndroidManifest(config, mod => {
    const [queries] = mod.modResults.manifest.queries;
    const names = (queries.package ?? []).map(({ $ }) => $['android:name']);
    queries.package = union(names, ['com.eg.android.AlipayGphone']).map(name => ({
      $: { 'android:name': name },
    }));
    return mod;
  });
}

/** JPush asks for these to locate users and to put badges on icons; the app does neither. */
const unusedByPush = [
  'android.permission.ACCESS_BACKGROUND_LOCATION',
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.ACCESS_FINE_LOCATION',
  'android.permission.GET_TASKS',
  'android.permission.QUERY_ALL_PACKAGES',
  'android.permission.READ_PHONE_STATE',
  'com.hihonor.android.launcher.permission.CHANGE_BADGE',
  'com.huawei.android.launcher.permission.CHANGE_BADGE',
  'com.vivo.notification.permission.BADGE_ICON',
];

/** JPush has no plugin. On Android it reads its key from the manifest, not from `init`. */
function withJPush(config, appKey) {
  const values = { JPUSH_APPKEY: appKey, JPUSH_CHANNEL: 'default' };
  const withPlaceholders = withAppBuildGradle(config, mod => {
    const placeholders = Object.entries({ ...values, JPUSH_PKGNAME: config.android.package })
      .map(([name, value]) => `${name}: '${value}'`)
      .join(', ');
    replaceIn(
      mod.modResults,
      /defaultConfig \{\n( +manifestPlaceholders \+= \[JPUSH.*\n)?/,
      `defaultConfig {\n        manifestPlaceholders += [${placeholders}]\n`,
    );
    return mod;
  });
  const { android } = withPlaceholders;
  android.blockedPermissions = union(android.blockedPermissions, unusedByPush);
  return withAndroidManifest(withPlaceholders, mod => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(mod.modResults);
    for (const name of Object.keys(values)) {
      addMetaDataItemToMainApplication(application, name, `\${${name}}`);
    }
    // JCore's own manifest lets every app start this service.
    application.service = [
      {
        $: {
          'android:name': 'cn.jiguang.plugins.service.JCoreModuleService',
          'android:exported': 'false',
          'tools:replace': 'android:exported',
        },
      },
    ];
    return mod;
  });
}

/**
 * Sets up the SDKs whose keys are set and leaves the others out of the native projects. The
 * plugins of expo-iap (Play billing) and Sentry (source-map upload) are left out on purpose.
 *
 * Expo packs the plugins' options into the app as plain text, so never hand them `env` itself.
 */
function withSdks(config, env) {
  const androidAppId = keyOf(sdks.admob, 'android', env);
  const iosAppId = keyOf(sdks.admob, 'ios', env);
  const appId = keyOf(sdks.wechat, 'ios', env);
  const pushKey = keyOf(sdks.jpush, 'android', env);
  const unused = { android: unusedPackages('android', env), ios: unusedPackages('ios', env) };
  const plugins = [
    [withoutUnusedSdks, unused],
    (androidAppId || iosAppId) && ['react-native-google-mobile-ads', { androidAppId, iosAppId }],
    appId && [withWechat, { appId, universalLink: env.EXPO_PUBLIC_WEIXIN_UNIVERSAL_LINK }],
    keyOf(sdks.alipay, 'android', env) && withAlipay,
    pushKey && [withJPush, pushKey],
  ];
  return { ...config, plugins: [...config.plugins, ...plugins.filter(Boolean)] };
}

module.exports = { withSdks };
