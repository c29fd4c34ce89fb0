import { mkdirSync } from 'node:fs';
import path from 'node:path';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { controlOf } from '../../sandbox/controlClient';
import { startSandbox } from '../../sandbox/server';
import { settingsFor } from '../../scripts/serviceSettings';
import { root, serveWebBuild } from '../../scripts/webBuild';
import { atRest } from './atRest';
import { closeBrowser, newPhone } from './browser';

export type AppOptions = {
  /** The sample data. "quiet" has no start-up ad, alert or running activity. */
  scene?: 'quiet' | 'demo';
  /** Build settings that differ from development's, such as MISSING_APPS. */
  settings?: Record<string, string>;
  /** The system that the browser emulates. On Android, `pressBack` is the back key. */
  os?: 'ios' | 'android';
  viewport?: { width: number; height: number };
  context?: BrowserContextOptions;
};

const screenshots = path.join(root, 'e2e', 'screenshots');

/** The apps that haven't been closed, each with the function that stops its page and servers. */
const openApps = new Map<Page, () => Promise<void>>();

/** Only a failed journey leaves its app open. This saves a screenshot of where it stopped. */
export async function closeFailedApps(name: string) {
  for (const [page, tearDown] of openApps) {
    await shoot(page, `failed-${name}`).catch(() => {}); // The page may have crashed.
    await tearDown();
  }
}

export async function closeEverything() {
  for (const tearDown of openApps.values()) await tearDown();
  await closeBrowser();
}

/** A sandbox, a server for the built app, and a page that hasn't loaded it yet. */
export async function prepareApp(options: AppOptions = {}) {
  const sandbox = await startSandbox({ port: 0, scene: options.scene ?? 'quiet' });
  const web = await serveWebBuild({
    ...settingsFor(sandbox.url),
    BROWSER_OS: options.os ?? 'ios',
    ...options.settings,
  });
  const page = await newPhone({ viewport: options.viewport, ...options.context });
  const context = page.context();
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.stack ?? error.message));
  const tearDown = async () => {
    openApps.delete(page);
    await context.close();
    await web.close();
    await sandbox.close();
  };
  openApps.set(page, tearDown);

  return {
    page,
    context,
    sandbox,
    control: controlOf(sandbox.url),
    url: web.url,
    /** Uncaught errors of the page. */
    errors,
    shoot: (name: string) => shoot(page, name),
    /** The browser's Back, once the history has caught up with the app. */
    async pressBack() {
      if (options.os === 'android') await page.waitForFunction(() => history.state?.hasBackKey);
      else await atRest(page);
      await page.goBack();
    },
    /** Ends the journey, and fails it if the page had an uncaught error. */
    async close() {
      await tearDown();
      if (errors.length > 0) throw new Error(errors.join('\n'));
    },
  };
}

export type OpenedApp = Awaited<ReturnType<typeof prepareApp>>;

/** The app's very first start, which shows the intro. Most journeys begin with `startApp`. */
export async function openApp(options?: AppOptions) {
  const app = await prepareApp(options);
  await app.page.goto(app.url);
  return app;
}

export async function shoot(page: Page, name: string) {
  mkdirSync(screenshots, { recursive: true });
  await atRest(page);
  await page.screenshot({ path: path.join(screenshots, `${name}.png`) });
}
