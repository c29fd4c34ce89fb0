import { type Browser, type BrowserContextOptions, chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium';
import { TIMEOUT_MS, waitWhileBusy } from './waiting';

const disabledFeatures = [
  // Even without a window, Chromium renders its address bar as web pages for every context. That
  // takes about as much processor time as starting the app.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  'PreloadTopChromeWebUI',
  'SpareRendererForSitePerProcess',
  // This list replaces Playwright's own, of which these matter here.
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'MediaRouter',
  'OptimizationHints',
  'PaintHolding',
  'ThirdPartyStoragePartitioning',
];

let browser: Promise<Browser> | undefined;

/** A phone-sized page with storage of its own. All journeys of a file share one browser. */
export async function newPhone(options?: BrowserContextOptions) {
  browser ??= chromium.launch({
    executablePath: findChromium(),
    args: [`--disable-features=${disabledFeatures}`],
  });
  const context = await (await browser).newContext({
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    ...options,
    viewport: options?.viewport ?? { width: 375, height: 667 },
  });
  context.setDefaultTimeout(TIMEOUT_MS);
  const page = await context.newPage();
  await waitWhileBusy(page);
  return page;
}

export async function closeBrowser() {
  await (await browser)?.close();
  browser = undefined;
}
