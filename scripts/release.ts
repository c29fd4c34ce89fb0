/** npm run release -- android|ios [--demo] [--no-compile]: see docs/releasing.md. */
import { spawnSync } from 'node:child_process';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { sdkPackages, unusedPackages } from '../config/sdks';
import { readSettingsFile, requireReleaseSettings } from '../config/settings';
import { exportApp, root, unattended } from './webBuild';

const USAGE = 'Usage: npm run release -- android|ios [--demo] [--no-compile]';

const compilers = {
  android: {
    steps: [['./gradlew', 'assembleRelease', 'bundleRelease']],
    result: 'android/app/build/outputs/',
  },
  ios: {
    steps: [
      ['pod', 'install'],
      'xcodebuild archive -workspace Zembrix.xcworkspace -scheme Zembrix -configuration Release -destination generic/platform=iOS -archivePath build/Zembrix.xcarchive -allowProvisioningUpdates'.split(
        ' ',
      ),
    ],
    result: 'ios/build/Zembrix.xcarchive',
  },
};

function main() {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { demo: { type: 'boolean' }, 'no-compile': { type: 'boolean' } },
  });
  const [platform] = positionals;
  if (platform !== 'android' && platform !== 'ios') throw new Error(USAGE);

  const settings = values.demo
    ? { ...process.env, EXPO_PUBLIC_DEMO: 'on' }
    : { ...readSettingsFile('.env.production'), ...process.env };
  if (!values.demo) requireReleaseSettings(settings, platform);
  const unused = unusedPackages(platform, settings);
  console.log(`SDKs: ${sdkPackages.filter(name => !unused.includes(name)).join(', ') || 'none'}`);

  const run = (folder: string, [command, ...args]: string[]) => {
    const { status, error } = spawnSync(command, args, {
      cwd: path.join(root, folder),
      stdio: 'inherit',
      env: { ...settings, ...unattended },
    });
    if (status !== 0) throw new Error(`${command} ${args[0]} failed. ${error?.message ?? ''}`);
  };

  // An install with --ignore-scripts leaves the SDKs unpatched.
  run('.', ['npm', 'run', 'postinstall']);
  run('.', ['npx', 'expo', 'prebuild', '--clean', '--no-install', '--platform', platform]);
  if (values['no-compile']) {
    const folder = path.join('dist', platform);
    exportApp(platform, path.join(root, folder), settings);
    return console.log(`The bundle is in ${folder}.`);
  }
  for (const step of compilers[platform].steps) run(platform, step);
  console.log(`The app is in ${compilers[platform].result}`);
}

try {
  main();
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
