import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { environmentWith } from './madeUpRelease';
import { root, unattended } from './webBuild';

type Phone = 'android' | 'ios';

const sources = [
  'app.json',
  'app.config.js',
  'config',
  'package.json',
  'index.ts',
  'tsconfig.json',
  'src/assets/launcher',
];

/** Makes both native projects in a new folder outside the checkout: they are never committed. */
export function generateProjects(settings: Record<string, string>): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'zembrix-native-'));
  for (const name of sources) {
    cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  const run = (command: string, ...args: string[]) =>
    execFileSync(command, args, {
      cwd: folder,
      stdio: 'inherit',
      env: { ...environmentWith(settings), ...unattended },
    });
  run('npx', 'expo', 'prebuild', '--no-install', '--clean');
  // Gradle and Xcode run this too, and pack the public configuration that it writes into the app.
  run('node', 'node_modules/expo-constants/scripts/getAppConfig.js', '.', 'android');
  return folder;
}

export const readProjectFile = (folder: string, file: string) =>
  readFileSync(path.join(folder, file), 'utf8');

/** Where each project names the packages to leave out. */
const exclusions = {
  android: {
    file: 'android/settings.gradle',
    expo: /expoAutolinking\.exclude = \[(.*)\]/,
    reactNative: /rnConfigCommand \+ \['--exclude', (.*)\]/,
  },
  ios: {
    file: 'ios/Podfile',
    expo: /use_expo_modules!\(exclude: \[(.*)\]/,
    reactNative: /config_command \+ \['--exclude', (.*)\]/,
  },
};

/** Runs autolinking as Gradle and CocoaPods would, with the generated project's exclusions. */
export function linkedPackages(folder: string, platform: Phone): string[] {
  const { file, expo, reactNative } = exclusions[platform];
  const autolink = (command: string, target: string, excluded: RegExp) => {
    const list = excluded.exec(readProjectFile(folder, file))?.[1] ?? '';
    const flags = [...list.matchAll(/'([^']+)'/g)].flatMap(([, name]) => ['--exclude', name]);
    const args = ['expo-modules-autolinking', command, '--json', '--platform', target, ...flags];
    return JSON.parse(execFileSync('npx', args, { cwd: folder, encoding: 'utf8' }));
  };
  const { modules }: { modules: { packageName: string }[] } = autolink(
    'resolve',
    platform === 'ios' ? 'apple' : platform,
    expo,
  );
  const { dependencies } = autolink('react-native-config', platform, reactNative);
  return [...modules.map(module => module.packageName), ...Object.keys(dependencies)];
}

const permissionTags = (manifest: string) =>
  manifest.replace(/<!--.*?-->/gs, '').match(/<uses-permission[^>]*>/g) ?? [];

const nameIn = (tag: string) => /android:name="([^"]+)"/.exec(tag)?.[1] ?? tag;

/**
 * The permissions that the app would request. Android merges the linked packages' manifests into
 * the app's, minus those that it removes. Libraries that Gradle downloads aren't checked.
 */
export function permissionsOf(folder: string, platform: Phone, linked: string[]): string[] {
  if (platform === 'ios') {
    const plist = readProjectFile(folder, 'ios/Zembrix/Info.plist');
    return [...plist.matchAll(/<key>(NS\w+UsageDescription)</g)].map(([, key]) => key);
  }
  const own = permissionTags(readProjectFile(folder, 'android/app/src/main/AndroidManifest.xml'));
  const ofPackages = linked
    .map(name => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter(file => existsSync(path.join(folder, file)))
    .flatMap(file => permissionTags(readProjectFile(folder, file)));
  const removed = own.filter(tag => tag.includes('tools:node="remove"')).map(nameIn);
  const asked = [...own, ...ofPackages].filter(tag => !removed.includes(nameIn(tag)));
  return [...new Set(asked.map(tag => nameIn(tag).replace(/^.*\./, '')))];
}
