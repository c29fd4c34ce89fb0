import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { startSandbox } from '../../sandbox/server';
import { findChromium } from '../../scripts/chromium';
import { settingsFor } from '../../scripts/serviceSettings';
import { root, serveWebBuild } from '../../scripts/webBuild';
import { atRest } from './atRest';

export type AppOptions = {
  /** The sample data: nothing unasked happens in "quiet". */
  scene?: 'quiet' | 'demo';
  /** Build settings that differ from development's, such as MISSING_APPS. */
  settings?: Record<string, string>;
  /** The phone that the browser plays. On Android, `pressBack` is the back key. */
  os?: 'ios' | 'android';
  viewport?: { width: number; height: number };
  context?: BrowserContextOptions;
};

const phone = { width: 375, height: 667 };
const pictures = path.join(root, 'e2e', 'screenshots');

let browser: Promise<Browser> | undefined;

const getBrowser = () => {
  browser ??= chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
  });
  return browser;
};

/** What a broken journey left open would keep the tests from ending. */
const open = new Set<() => Promise<void>>();

export async function closeEverything() {
  for (const leave of open) await leave();
  await (await browser)?.close();
  browser = undefined;
}

/** The built app on a phone-sized page, with services and a store of its own. */
export async function openApp(options: AppOptions = {}) {
  const sandbox = await startSandbox({ port: 0, scene: options.scene ?? 'quiet' });
  const web = await serveWebBuild({
    ...settingsFor(sandbox.url),
    BROWSER_OS: options.os ?? 'ios',
    ...options.settings,
  });
  const context = await (await getBrowser()).newContext({
    viewport: options.viewport ?? phone,
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    ...options.context,
  });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.stack ?? error.message));
  const leave = async () => {
    open.delete(leave);
    await context.close();
    await web.close();
    await sandbox.close();
  };
  open.add(leave);
  await page.goto(web.url);

  return {
    page,
    context,
    sandbox,
    url: web.url,
    /** Uncaught errors of the page. */
    errors,
    shoot: (name: string) => shoot(page, name),
    /** The browser's Back. Android's back key is ready again once the app is back on its entry. */
    async pressBack() {
      if (options.os === 'android') await page.waitForFunction(() => history.state?.hasBackKey);
      await page.goBack();
    },
    /** Ends the journey, on which the page must not have failed. */
    async close() {
      await leave();
      if (errors.length > 0) throw new Error(errors.join('\n'));
    },
  };
}

export type OpenedApp = Awaited<ReturnType<typeof openApp>>;

async function shoot(page: Page, name: string) {
  mkdirSync(pictures, { recursive: true });
  await atRest(page);
  await page.screenshot({ path: path.join(pictures, `${name}.png`) });
}
