import type { Locator, Page } from 'playwright-core';

/** How long any single step may take. On an overloaded machine a start alone takes half of it. */
export const TIMEOUT_MS = 30_000;

/** Matches while the app ignores taps, as during the push lock. See `markBusy`. */
export const busyMark = (page: Page) => page.locator('body[aria-busy]');

const untilReady = (page: Page) =>
  page.waitForFunction(() => !document.body.hasAttribute('aria-busy'));

/**
 * Makes every click and every wait on the page first wait until the app accepts taps. Don't wait
 * for two locators of one page at once: Playwright then loses one of them in this handler.
 */
export const waitWhileBusy = (page: Page) =>
  // If this wait fails, so does the step behind it, with the more useful message.
  page.addLocatorHandler(busyMark(page), () => untilReady(page).catch(() => {}));

/** Checks once per frame. For conditions that no locator expresses. */
export async function until(page: Page, isMet: () => boolean | Promise<boolean>) {
  const deadline = Date.now() + TIMEOUT_MS;
  while (!(await isMet())) {
    if (Date.now() > deadline) throw new Error(`Timed out waiting for ${isMet}`);
    await page.evaluate('new Promise(requestAnimationFrame)');
  }
}

/** Waits until the app has saved this text in the page's storage, so that a restart finds it. */
export const untilStored = (page: Page, text: string) =>
  page.waitForFunction(wanted => Object.entries(localStorage).join().includes(wanted), text);

const MAX_TURNS = 300;

/** Turns the wheel over the lower part of the window until the list there has rendered `target`. */
export async function scrollUntil(target: Locator, step = 600) {
  const page = target.page();
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  await page.mouse.move(width / 2, height * 0.75);
  for (let turn = 0; turn < MAX_TURNS && !(await target.isVisible()); turn += 1) {
    await page.mouse.wheel(0, step);
    // One frame scrolls, and the list renders its new rows in the next.
    await page.evaluate(
      'new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done)))',
    );
  }
  await target.waitFor();
}
