import type { Page } from 'playwright-core';
import { type OpenedApp, openApp } from '../../e2e/harness/openApp';
import { passIntro } from '../../e2e/harness/steps';
import { exportApp, webBuildFolder } from '../../scripts/webBuild';

/** The production build, unless WEB_BUILD names one. */
export async function openBuiltApp(): Promise<OpenedApp> {
  if (!process.env.WEB_BUILD) exportApp('web', webBuildFolder);
  const app = await openApp();
  // The compiler of these scripts names functions with a helper that the page lacks.
  await app.page.addInitScript('globalThis.__name = run => run');
  await passIntro(app.page);
  return app;
}

/**
 * From a press until the page has been painted with the awaited button, or else with any others
 * than before.
 */
export const timed = (page: Page, pressed: string, awaited?: string) =>
  page.evaluate(
    async ([pattern, end]) => {
      const read = () =>
        [...document.querySelectorAll('[role=button], [role=radio], [role=tab]')]
          .filter(element => getComputedStyle(element).visibility === 'visible')
          .map(element => ({
            element: element as HTMLElement,
            name: element.ariaLabel ?? element.textContent ?? '',
          }));
      const names = () => read().map(({ name }) => name);
      const before = String(names());
      const button = read().find(({ name }) => new RegExp(pattern).test(name));
      const start = performance.now();
      button?.element.click();
      do await new Promise(requestAnimationFrame);
      while (end ? !names().includes(end) : String(names()) === before);
      await new Promise(resolve => setTimeout(resolve));
      return performance.now() - start;
    },
    [pressed, awaited] as const,
  );

/** How long the page was busy at a time while 500 rows went by: 0 for less than 50 ms. */
export async function scroll(page: Page, turns: number): Promise<number> {
  await page.evaluate(() => {
    const longest = { ms: 0 };
    new PerformanceObserver(tasks => {
      for (const { duration } of tasks.getEntries()) longest.ms = Math.max(longest.ms, duration);
    }).observe({ type: 'longtask' });
    Object.assign(globalThis, { longest });
  });
  await page.mouse.move(180, 400);
  for (let turn = 0; turn < turns; turn += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(30);
  }
  return page.evaluate(() => (globalThis as unknown as { longest: { ms: number } }).longest.ms);
}

export const pause = (page: Page) => page.waitForTimeout(700);
export const middle = (times: number[]) =>
  times.sort((one, other) => one - other)[times.length >> 1];

type TraceEvent = {
  name: string;
  pid: number;
  tid: number;
  tdur?: number;
  args?: { name?: string };
};

/** The longest task during `run`, in the main thread's own time: a busy machine doesn't stretch it. */
export async function longestTask(page: Page, run: () => Promise<unknown>): Promise<number> {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser');
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] });
  await run();
  const events: TraceEvent[] = JSON.parse(`${await browser.stopTracing()}`).traceEvents;
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const main = events.filter(({ args }) => args?.name === 'CrRendererMain').map(threadOf);
  return events
    .filter(event => main.includes(threadOf(event)))
    .reduce((longest, { tdur = 0 }) => Math.max(longest, tdur / 1000), 0);
}
