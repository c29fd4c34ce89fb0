import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { passIntro, signIn } from '../e2e/harness/steps';
import { startSandbox } from '../sandbox/server';
import { findChromium } from '../scripts/chromium';
import { settingsFor } from '../scripts/serviceSettings';
import { unattended, webBuildFolder } from '../scripts/webBuild';
import { buildOnce } from './browser/app';
import { type Bench, median } from './report/figures';
import { serve } from './start/serve';
import { type Subject, type Time, timeStart } from './start/timeStart';

const ROUNDS = Number(process.env.ROUNDS ?? 16);

const emptyMarks = { rows: '//*[@id="root"]//div[@dir][starts-with(., "行 0")]' };
const lobbyMarks = {
  banners: '//*[@role="link"][@aria-label]',
  games:
    '//*[@role="button"][contains(@aria-label, " 进行中") or contains(@aria-label, " 未开始") or contains(@aria-label, " 已结束")]',
  countdowns: '//*[@role="button"][@aria-label="篮球"][contains(., ":")]',
};
const limits = { banners: 1.5, games: 2.2, countdowns: 2.7 };

function buildEmptyApp(): string {
  const source = path.join(__dirname, 'start', 'empty-app');
  const folder = path.join(source, 'build');
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
    cwd: source,
    env: { ...process.env, ...unattended },
  });
  return folder;
}

/** Stores what a returning user has: the intro flag, the tokens and the configuration files. */
async function prepareReturningUser({ context, url }: Subject) {
  const page = await context.newPage();
  await page.goto(url);
  await passIntro(page);
  await signIn(page);
  await page.waitForTimeout(6000); // The configuration files are fetched one by one.
  await page.close();
}

/**
 * Starts both apps in each round, and divides each start time by the empty app's in that round. A
 * start's place within its round changes its time, so the apps begin by turns.
 */
async function compareStarts() {
  buildOnce();
  const emptyBuild = buildEmptyApp();
  const sandbox = await startSandbox({ port: 0, scene: 'quiet' });
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
  });
  const open = async (folder: string, marks: Subject['marks']): Promise<Subject> => ({
    marks,
    url: await serve(path.resolve(folder), settingsFor(sandbox.url)),
    context: await browser.newContext({
      viewport: { width: 375, height: 667 },
      deviceScaleFactor: 2,
      hasTouch: true,
      locale: 'zh-CN',
      timezoneId: 'Asia/Shanghai',
    }),
  });
  const empty = await open(emptyBuild, emptyMarks);
  const app = await open(webBuildFolder, lobbyMarks);
  await prepareReturningUser(app);

  const rounds: { rows: Time; lobby: Record<string, Time> }[] = [];
  for (let round = 0; round <= ROUNDS; round += 1) {
    const first = round % 2 ? await timeStart(app) : undefined;
    const { rows } = await timeStart(empty);
    const lobby = first ?? (await timeStart(app));
    // The first round fills the caches.
    if (round > 0) rounds.push({ rows, lobby });
  }
  await browser.close();
  await sandbox.close();

  const ratio = (mark: string, clock: keyof Time) =>
    median(rounds.map(({ rows, lobby }) => lobby[mark][clock] / rows[clock]));
  return Object.entries(limits).flatMap(([mark, limit]) => [
    { name: `${mark}, by the clock`, value: ratio(mark, 'wall'), unit: '×', limit },
    { name: `${mark}, main thread`, value: ratio(mark, 'cpu'), unit: '×' },
  ]);
}

export const benches: Bench[] = [{ name: 'the start against an empty app', run: compareStarts }];
