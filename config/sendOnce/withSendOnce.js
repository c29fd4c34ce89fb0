const { cpSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');
const { replaceIn } = require('../replaceIn');

/** Adds `SendOnce.kt` to the Android project, and installs it before React Native starts. */
module.exports = function withSendOnce(config) {
  const withInterceptor = withDangerousMod(config, [
    'android',
    mod => {
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/java');
      cpSync(
        path.join(__dirname, 'SendOnce.kt'),
        path.join(folder, 'com/zembrix/network/SendOnce.kt'),
      );
      return mod;
    },
  ]);
  return withMainApplication(withInterceptor, mod => {
    replaceIn(
      mod.modResults,
      /^( +com\.zembrix\.network\.SendOnce.*\n)?( +)loadReactNative\(this\)/m,
      '$2com.zembrix.network.SendOnce.install(this)\n$2loadReactNative(this)',
    );
    return mod;
  });
};
