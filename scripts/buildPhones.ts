/**
 * Builds the iOS and Android release bundles with and without SDK keys, and checks their contents.
 */
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { sdkPackages } from '../config/sdks';
import { assertNoCanary } from './canary';
import { boundPackages, environmentWith, withAllKeys, withoutKeys } from './madeUpRelease';
import { root, unattended } from './webBuild';

function buildBundles(name: string, settings: Record<string, string>) {
  const folder = path.join(root, 'build', name);
  const what = ['--platform', 'android', '--platform', 'ios', '--source-maps'];
  execFileSync('npx', ['expo', 'export', ...what, '--output-dir', folder], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...environmentWith(settings), ...unattended },
  });
  assertNoCanary(folder);
  return (platform: string) => {
    const scripts = path.join(folder, '_expo/static/js', platform);
    const file = path.join(scripts, readdirSync(scripts).find(each => each.endsWith('.hbc')) ?? '');
    const { sources }: { sources: string[] } = JSON.parse(readFileSync(`${file}.map`, 'utf8'));
    const isBundled = (sdk: string) =>
      sources.some(source => source.includes(`node_modules/${sdk}/`));
    return { code: readFileSync(file), sdks: sdkPackages.filter(isBundled).sort() };
  };
}

for (const [name, settings] of Object.entries({ withoutKeys, withAllKeys })) {
  const readBundle = buildBundles(name, settings);
  for (const platform of ['android', 'ios'] as const) {
    const { code, sdks } = readBundle(platform);
    const hasKeys = settings === withAllKeys;
    // JCore is native only, so it never appears in a bundle.
    const expected = boundPackages[platform].filter(sdk => hasKeys && sdk !== 'jcore-react-native');
    assert.deepEqual(sdks, expected, `The ${platform} bundle has these SDKs: ${sdks.join(', ')}`);
    assert(!code.includes('localhost:4600'), `The ${platform} bundle has development settings.`);
    assert.equal(
      code.includes('crashes.zembrix.example'),
      hasKeys,
      `The ${platform} bundle has the settings of another build.`,
    );
    console.log(`${platform}, ${name}: ${(code.length / 1e6).toFixed(1)} MB, ${sdks.length} SDKs`);
  }
}
