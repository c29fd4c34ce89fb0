const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/** In dark mode MIUI recolours light screens, even under a dark theme, unless the theme refuses. */
module.exports = function withOwnColours(config) {
  return withAndroidStyles(config, mod => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return mod;
  });
};
