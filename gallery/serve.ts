/**
 * Serves the gallery for development: npm run gallery
 * With --shots FOLDER it writes a picture of each group and width, and ends.
 */
import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { createServer, request } from 'node:http';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { requireChromium } from '../scripts/chromium';
import { findFreePort } from '../scripts/freePort';

const root = path.resolve(__dirname, '..');
/** A small, a normal and a large phone. */
const phones = [
  { width: 320, height: 568 },
  { width: 375, height: 667 },
  { width: 430, height: 932 },
];

const sideBySide = phones
  .map(({ width }) => `<iframe src="/phone" width="${width}" title="${width}"></iframe>`)
  .join('');
const overview = `<!DOCTYPE html><title>Zembrix: gallery</title>
<style>body{display:flex;gap:16px;height:100vh;margin:0;background:#555}iframe{border:0;height:100%}</style>
${sideBySide}<script>
for (const frame of document.querySelectorAll('iframe')) frame.src += location.search;
</script>`;

async function main() {
  const bundler = await findFreePort(8380);
  const port = await findFreePort(8390);
  const expo = spawn('npx', ['expo', 'start', '--port', String(bundler)], {
    cwd: root,
    detached: true,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const stop = () => {
    // The bundler is a child of npx: end the whole group.
    if (expo.pid) process.kill(-expo.pid);
    process.exit();
  };
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);

  createServer(async ({ url = '/', method, headers }, response) => {
    const { pathname } = new URL(url, 'http://localhost');
    if (pathname === '/') return response.end(overview);
    if (pathname === '/phone') {
      const page = await (await fetch(`http://localhost:${bundler}/`)).text();
      const entry = '/gallery/entry.tsx.bundle';
      return response.end(page.replace('/index.ts.bundle', entry));
    }
    const forward = request({ port: bundler, path: url, method, headers }, answer => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
    });
    forward.on('error', () => response.destroy());
    forward.end();
  }).listen(port);
  await untilReady(`http://localhost:${bundler}/`);

  const shots = process.argv.indexOf('--shots');
  if (shots < 0) return console.log(`Gallery: http://localhost:${port}`);
  try {
    await shoot(`http://localhost:${port}/phone`, process.argv[shots + 1], process.argv[shots + 2]);
  } finally {
    stop();
  }
}

async function untilReady(address: string) {
  for (let tries = 0; tries < 120; tries++) {
    const isReady = await fetch(address).then(
      () => true,
      () => false,
    );
    if (isReady) return;
    await new Promise(resolve => setTimeout(resolve, 500));
  }
  throw new Error('The bundler did not start.');
}

async function shoot(address: string, folder: string, only?: string) {
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch({ executablePath: requireChromium() });
  for (const { width, height } of phones) {
    const context = await browser.newContext({
      viewport: { width, height },
      deviceScaleFactor: 2,
      locale: 'zh-CN',
      timezoneId: 'Asia/Shanghai',
    });
    const page = await context.newPage();
    page.on('pageerror', error => console.error(width, error.message));
    page.on('console', line => line.type() === 'error' && console.error(width, line.text()));
    await page.goto(address, { timeout: 300_000 });
    await page.getByTestId('gallery').waitFor({ timeout: 300_000 });
    const groups = await page.getByTestId('group').allTextContents();
    for (const group of groups.filter(name => !only || name === only)) {
      await page.goto(`${address}?group=${group}`);
      await page.getByTestId('gallery').waitFor();
      await page.waitForTimeout(1500);
      const whole = await page.getByTestId('gallery').evaluate(box => box.scrollHeight);
      await page.setViewportSize({ width, height: Math.max(height, whole) });
      await page.screenshot({ path: path.join(folder, `${group}-${width}.png`) });
      await page.setViewportSize({ width, height });
    }
    await context.close();
  }
  await browser.close();
}

main().catch(error => {
  console.error(error);
  process.exit(1);
});
