const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * The layout constants read the window's size once. Without the property, Android 16 ignores the
 * orientation and this attribute on large displays. For apps that target API 37 it always does.
 */
module.exports = function withFixedWindow(config) {
  return withAndroidManifest(config, mod => {
    const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(ensureToolsAvailable(mod.modResults));
    application.$['android:resizeableActivity'] = 'false';
    // Otherwise React Native mirrors the layout on phones whose only language is Uyghur.
    application.$['android:supportsRtl'] = 'false';
    // Otherwise Gradle stops the build if a library's manifest holds another value.
    application.$['tools:replace'] = 'android:resizeableActivity,android:supportsRtl';
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    return mod;
  });
};
