import { readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { webBuildFolder } from '../scripts/webBuild';
import { installApp } from './harness/startApp';
import { button, launch, openLink, words } from './harness/steps';

/** Uncompressed. Before raising it, look for an import that drags a feature into the start. */
const PAGE_SCRIPTS_KB = 1720;

test('the scripts that the page loads at once stay within their budget', () => {
  const page = readFileSync(path.join(webBuildFolder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, file]) => file);
  const bytes = scripts.reduce((sum, file) => sum + statSync(webBuildFolder + file).size, 0);
  expect(scripts).toContainEqual(expect.stringContaining('/lobby-'));
  expect(bytes / 1000).toBeLessThan(PAGE_SCRIPTS_KB);
});

test('a start requests the games once and needs no code of other screens', async () => {
  const app = await installApp();
  const { page } = app;
  await page.route(/\/js\/web\/(?!index-|lobby-|__expo)/, route => route.abort());
  const urls: string[] = [];
  page.on('request', request => request.method() === 'GET' && urls.push(request.url()));
  await launch(app);
  await button(page, / (进行中|未开始|已结束)/).waitFor();
  await button(page, '篮球').waitFor();
  expect(urls.filter(url => url.includes('/liveOrUpcoming'))).toHaveLength(1);
  await app.close();
});

test('a screen whose shared code failed to load opens at the next try', async () => {
  const app = await installApp();
  const { page } = app;
  await page.route('**/shared-features-guessgame-*', route => route.abort());

  await openLink(app, 'lobby/guessgamelist?initialTabIdx=1');
  await button(page, /重试/).waitFor();
  await page.unrouteAll();
  await button(page, /重试/).click();
  await words(page, '起投').waitFor();
  await app.close();
});
