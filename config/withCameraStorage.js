const { withAndroidManifest } = require('expo/config-plugins');

/** Up to Android 9 the image picker opens the camera only with this permission. */
module.exports = function withCameraStorage(config) {
  return withAndroidManifest(config, mod => {
    const name = 'android.permission.WRITE_EXTERNAL_STORAGE';
    const permissions = mod.modResults.manifest['uses-permission'];
    permissions.find(({ $ }) => $['android:name'] === name).$['android:maxSdkVersion'] = '28';
    return mod;
  });
};
