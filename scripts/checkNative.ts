/** Generates both native projects without and with the SDKs' keys, and checks what they hold. */
import assert from 'node:assert/strict';
import { existsSync, rmSync } from 'node:fs';
import path from 'node:path';
import { expo } from '../app.json';
import { sdkPackages } from '../config/sdks';
import { assertNoCanary } from './canary';
import { boundPackages, withAllKeys, withoutKeys } from './madeUpRelease';
import { generateProjects, linkedPackages, permissionsOf, readProjectFile } from './nativeProjects';

/** The permissions that the app needs: network, photos for avatars and posts, and contacts. */
const usedByApp = {
  android: [
    'INTERNET',
    'ACCESS_NETWORK_STATE',
    'CAMERA',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'WRITE_EXTERNAL_STORAGE',
  ],
  ios: [
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSPhotoLibraryUsageDescription',
    // Without these two, iOS ends the app when a web page films or its pictures are saved.
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
  ],
};

/** The permissions that the SDKs add. Only the first one prompts the user. */
const usedBySdks = ['POST_NOTIFICATIONS', 'JPUSH_MESSAGE', 'ACCESS_WIFI_STATE', 'WAKE_LOCK'];

const manifest = 'android/app/src/main/AndroidManifest.xml';
const plist = 'ios/Zembrix/Info.plist';
const sources = 'android/app/src/main/java';
const own = `${sources}/${expo.android.package.replaceAll('.', '/')}`;

/** Native configuration that the SDKs read at run time. Most crash or do nothing without it. */
const setUp = [
  [manifest, withAllKeys.EXPO_PUBLIC_ADMOB_ANDROID_APP_ID],
  [manifest, 'package android:name="com.eg.android.AlipayGphone"'],
  [manifest, '.wxapi.WXPayEntryActivity'],
  // WeChat's answers hold the sign-in code, so their broadcast must stay inside the app.
  [`${own}/wxapi/WXEntryActivity.java`, 'setPackage(getPackageName())'],
  [`${own}/wxapi/WXPayEntryActivity.java`, 'setPackage(getPackageName())'],
  [manifest, 'JPUSH_APPKEY'],
  [manifest, 'JCoreModuleService" android:exported="false" tools:replace="android:exported"'],
  ['android/app/build.gradle', withAllKeys.EXPO_PUBLIC_JPUSH_APPKEY],
  [plist, withAllKeys.EXPO_PUBLIC_ADMOB_IOS_APP_ID],
  [plist, withAllKeys.EXPO_PUBLIC_WEIXIN_OPEN_PLATFORM_APP_ID],
  [plist, 'weixinULAPI'],
  ['ios/Zembrix/Zembrix.entitlements', 'applinks:links.zembrix.example'],
];

/** Native configuration that every build needs. */
const alwaysSetUp = [
  [manifest, 'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28"'],
  [manifest, 'android:resizeableActivity="false"'],
  [manifest, 'android:supportsRtl="false"'],
  [manifest, 'PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"'],
  ['android/app/src/main/res/values/styles.xml', 'forceDarkAllowed" tools:targetApi="29">false'],
  // R8 would take out what the SDKs look up by name.
  ['android/gradle.properties', 'android.enableMinifyInReleaseBuilds=false'],
  // With a newer target Android ignores the fixed window. React Native 0.89 targets 37 by default.
  ['android/gradle.properties', 'android.targetSdkVersion=36'],
  [plist, '<string>zembrix</string>'],
  [plist, '.SceneDelegate</string>'],
  ['ios/Zembrix/AppDelegate.swift', 'ExpoReactNativeFactoryProvider'],
  [`${own}/MainActivity.kt`, 'setIntent(intent)'],
  [`${sources}/com/zembrix/network/SendOnce.kt`, 'object SendOnce'],
  [`${own}/MainApplication.kt`, 'addCustomFont("System"'],
  [
    `${own}/MainApplication.kt`,
    'com.zembrix.network.SendOnce.install(this)\n    loadReactNative(this)',
  ],
];

function check(folder: string, hasKeys: boolean) {
  assertNoCanary(folder);
  for (const platform of ['android', 'ios'] as const) {
    const linked = linkedPackages(folder, platform);
    const sdks = sdkPackages.filter(name => linked.includes(name)).sort();
    const expected = hasKeys ? boundPackages[platform] : [];
    assert.deepEqual(
      sdks,
      expected,
      `The ${platform} project links these SDKs: ${sdks.join(', ')}`,
    );

    const permissions = permissionsOf(folder, platform, linked);
    const missing = usedByApp[platform].filter(name => !permissions.includes(name));
    assert.deepEqual(missing, [], `The ${platform} project lacks ${missing.join(', ')}`);

    const allowed = [...usedByApp[platform], ...(hasKeys ? usedBySdks : [])];
    const unused = permissions.filter(name => !allowed.includes(name));
    assert.deepEqual(
      unused,
      [],
      `The ${platform} project asks for what the app never uses: ${unused.join(', ')}`,
    );
  }
  for (const [file, text] of setUp) {
    const isThere =
      existsSync(path.join(folder, file)) && readProjectFile(folder, file).includes(text);
    assert.equal(isThere, hasKeys, `${file} ${isThere ? 'has' : 'lacks'} ${text}`);
  }
  for (const [file, text] of alwaysSetUp) {
    assert(readProjectFile(folder, file).includes(text), `${file} lacks ${text}`);
  }
}

for (const settings of [withoutKeys, withAllKeys]) {
  const folder = generateProjects(settings);
  try {
    check(folder, settings === withAllKeys);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
console.log('The native projects link only the SDKs with a key and ask only for what is used.');
