import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { root } from './webBuild';

/** What the app uses: the services, photos for avatars and posts, friends in the address book. */
const allowed = {
  android: ['INTERNET', 'CAMERA', 'READ_CONTACTS', 'READ_EXTERNAL_STORAGE'],
  ios: ['NSCameraUsageDescription', 'NSContactsUsageDescription', 'NSPhotoLibraryUsageDescription'],
};

/** Both native projects are made anew, outside the checkout: they are never committed. */
function generateProjects(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'zembrix-native-'));
  for (const name of ['app.json', 'package.json', 'index.ts', 'tsconfig.json', 'src/assets']) {
    cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  const { status } = spawnSync('npx', ['expo', 'prebuild', '--no-install', '--clean'], {
    cwd: folder,
    stdio: 'inherit',
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' },
  });
  if (status !== 0) throw new Error('The native projects could not be generated.');
  return folder;
}

function readAsked(folder: string) {
  const manifest = readFileSync(
    path.join(folder, 'android/app/src/main/AndroidManifest.xml'),
    'utf8',
  );
  const plist = readFileSync(path.join(folder, 'ios/Zembrix/Info.plist'), 'utf8');
  const android = [...manifest.matchAll(/<uses-permission[^>]*>/g)]
    .map(([tag]) => tag)
    .filter(tag => !tag.includes('tools:node="remove"'))
    .map(tag => /android:name="(?:android\.permission\.)?([^"]+)"/.exec(tag)?.[1] ?? tag);
  return { android, ios: [...plist.matchAll(/<key>(NS\w+UsageDescription)</g)].map(([, k]) => k) };
}

const folder = generateProjects();
const asked = readAsked(folder);
rmSync(folder, { recursive: true, force: true });

for (const platform of ['android', 'ios'] as const) {
  const unused = asked[platform].filter(name => !allowed[platform].includes(name));
  if (unused.length > 0) {
    console.error(`The ${platform} project asks for what the app never uses: ${unused.join(', ')}`);
    process.exitCode = 1;
  }
}
if (!process.exitCode) console.log('Both native projects ask only for what the app uses.');
