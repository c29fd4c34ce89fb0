const { withMainActivity } = require('expo/config-plugins');
const { replaceIn } = require('./replaceIn');

const overrides = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onStop() {
    intent.data = null // Or a code update, which reloads JavaScript, would open the link again.
    super.onStop()
  }

`;
const dropOldLink = `    val isRestored = savedInstanceState != null ||
      intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isRestored) intent.data = null
`;

/**
 * When Android has ended the app in the background, it restores the activity with the intent that
 * first started it, and hands over a new link before JavaScript can hear it. React Native reads the
 * start's link from the activity's intent, which must therefore hold the new link, and no old one.
 */
module.exports = function withFreshLinks(config) {
  return withMainActivity(config, mod => {
    const { contents } = mod.modResults;
    if (contents.includes(overrides)) return mod; // Prebuild may run over an existing project.
    replaceIn(
      mod.modResults,
      /^ {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/m,
      start => overrides + start + dropOldLink,
    );
    return mod;
  });
};
