import type { Page } from 'playwright-core';
import { closeEverything, type OpenedApp, openApp } from '../../e2e/harness/openApp';
import { passIntro, signIn, withoutDailyReward } from '../../e2e/harness/steps';
import { busyMark } from '../../e2e/harness/waiting';
import { exportApp, webBuildFolder } from '../../scripts/webBuild';
import type { Figure } from '../report/figures';

let isBuilt = Boolean(process.env.WEB_BUILD);

/** Makes the production build once for all benches, unless WEB_BUILD names one. */
export function buildOnce() {
  if (!isBuilt) exportApp('web', webBuildFolder);
  isBuilt = true;
}

/** Runs `measure` in a newly started app, past the intro. An error in the page fails the bench. */
export const inApp = (measure: (app: OpenedApp) => Promise<Figure[]>) => async () => {
  buildOnce();
  try {
    const app = await openApp();
    // A journey's steps wait for the push lock, which must not count towards a measurement.
    await app.page.removeLocatorHandler(busyMark(app.page));
    // tsx wraps named functions in a helper, which the functions sent to the page need too.
    const helper = 'globalThis.__name = run => run';
    await app.page.addInitScript(helper);
    await app.page.evaluate(helper);
    await passIntro(app.page);
    const figures = await measure(app);
    await app.close();
    return figures;
  } finally {
    await closeEverything();
  }
};

export async function signInQuietly(app: OpenedApp) {
  await withoutDailyReward(app);
  await signIn(app.page);
}

/** The app preloads screens in its first seconds, which would count towards whatever is measured. */
export const afterPreloading = (page: Page) =>
  page.waitForFunction(() => performance.now() > 4000, undefined, { polling: 100 });

/** Lets the push lock end and a screen finish its work, so that neither is measured. */
export const settle = (page: Page) => page.waitForTimeout(700);

export const CORS = { 'access-control-allow-origin': '*' };

/**
 * Holds back the responses to `url`: `json` if given, else the sandbox's own. The returned function
 * waits until a response is ready, and gives the function that delivers it.
 */
export async function holdResponses(page: Page, url: string, json?: unknown) {
  const held: (() => Promise<void>)[] = [];
  await page.route(url, async route => {
    const answer = json ? { json, headers: CORS } : { response: await route.fetch() };
    held.push(() => route.fulfill(answer));
  });
  return async () => {
    for (let waited = 0; waited < 15_000; waited += 50) {
      const deliver = held.shift();
      if (deliver) return deliver;
      await page.waitForTimeout(50);
    }
    throw new Error(`The app sent no request to ${url}`);
  };
}
