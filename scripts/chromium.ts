import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];
const fixedPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The path in the variable CHROMIUM, otherwise the first Chromium or Chrome that is installed. */
export function findChromium(): string | undefined {
  const { CHROMIUM, PATH = '' } = process.env;
  if (CHROMIUM) return existsSync(CHROMIUM) ? CHROMIUM : undefined;
  const onPath = PATH.split(path.delimiter).flatMap((folder: string) =>
    names.map(name => path.join(folder, name)),
  );
  return [...onPath, ...fixedPlaces].find(file => existsSync(file));
}

const hasChineseFont = () =>
  Boolean(spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' }).stdout?.trim());

const canInstall = () =>
  process.platform === 'linux' && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

const aptGet = (...args: string[]) =>
  spawnSync('apt-get', ['-qq', ...args], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });

/** Returns the browser for the journeys. As root on Debian it installs a missing one. */
export function requireChromium(): string {
  if (canInstall() && (!findChromium() || !hasChineseFont())) {
    console.log('Installing Chromium and a Chinese font for the browser tests …');
    aptGet('update');
    aptGet('install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-cjk', 'fontconfig');
  }
  const found = findChromium();
  if (!found) {
    throw new Error(
      'The browser tests need Chromium: install it (and a Chinese font), or name it in CHROMIUM.',
    );
  }
  return found;
}
