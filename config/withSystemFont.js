const { withMainApplication } = require('expo/config-plugins');
const { replaceIn } = require('./replaceIn');

const register = `    com.facebook.react.common.assets.ReactFontManager.getInstance()
      .addCustomFont("System", android.graphics.Typeface.DEFAULT)
`;

/**
 * Gives Android's default font the name that the patched `Text` of React Native uses. Without a
 * registered name, React Native would draw it in two weights only.
 */
module.exports = function withSystemFont(config) {
  return withMainApplication(config, mod => {
    if (mod.modResults.contents.includes(register)) return mod; // As in `withFreshLinks`.
    replaceIn(mod.modResults, / +super\.onCreate\(\)\n/, line => line + register);
    return mod;
  });
};
