const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { withWebChunks } = require('./config/chunks/withWebChunks');
const { sdkPackages, unusedPackages } = require('./config/sdks');
const {
  developmentSettings,
  readSettingsFile,
  requireReleaseSettings,
} = require('./config/settings');

const { env } = process;
const isDevelopment = env.NODE_ENV === 'development';
const isDemo = env.EXPO_PUBLIC_DEMO === 'on';

// Expo's commands have read .env.production already, but the build step of expo-updates hasn't.
const releaseSettings = env.EXPO_NO_DOTENV ? {} : readSettingsFile('.env.production');
const settings = isDevelopment || isDemo ? developmentSettings : releaseSettings;
for (const [key, value] of Object.entries(settings)) env[key] ??= value;

const config = getDefaultConfig(__dirname);

// Outside development the settings are compiled into the modules, which Metro's cache can't see.
if (!isDevelopment) {
  const compiled = Object.entries(env).filter(([key]) => key.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = createHash('sha1').update(JSON.stringify(compiled.sort())).digest('hex');
}

// An SDK without its key stays out of the bundle; `src/platform/sdks.ts` never loads it then.
config.resolver.resolveRequest = (context, name, platform) =>
  sdkPackages.includes(name) && unusedPackages(platform, env).includes(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  // This runs for every bundle, including those that Gradle and Xcode make, and also stops a
  // release that got the development settings because the shell has NODE_ENV=development.
  if (!dev && !isDemo) requireReleaseSettings(env, platform);
  // Inline requires defer each module's evaluation until its first use, which speeds up the start.
  return { transform: { experimentalImportSupport: false, inlineRequires: true } };
};

// In a browser the lobby's chunk loads with the page, and a second one holds what mounts next.
module.exports = withWebChunks(config, {
  lobby: ['src/features/lobby/home/LobbyHome.tsx'],
  tabs: [
    'src/features/mycontests/home/MyContestsHome.tsx',
    'src/features/community/home/CommunityLobby.tsx',
    'src/features/account/home/SettingHome.tsx',
    'src/features/lobby/home/guessGames/GuessGameSection.tsx',
  ],
});
