import type { Locator, Page } from 'playwright-core';

export type TraceEvent = {
  name: string;
  pid: number;
  tid: number;
  /** The clock, the thread's processor time and the event's share of it, in microseconds. */
  ts: number;
  tts: number;
  tdur?: number;
  args?: { name?: string };
};

/** The events of one category during `run`. Tracing more than is needed slows the page down. */
export async function trace(page: Page, category: string, run: () => Promise<unknown>) {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser to trace.');
  await browser.startTracing(page, { categories: [category] });
  await run();
  const events: TraceEvent[] = JSON.parse(String(await browser.stopTracing())).traceEvents;
  return events;
}

/** The main-thread time of the page and its frames during `run`: all tasks, and the longest. */
export async function timeTasks(page: Page, run: () => Promise<unknown>) {
  const events = await trace(page, 'toplevel', run);
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const main = events.filter(({ args }) => args?.name === 'CrRendererMain').map(threadOf);
  const tasks = events
    .filter(event => event.name.endsWith('::RunTask') && main.includes(threadOf(event)))
    .map(({ tdur = 0 }) => tdur / 1000);
  if (!tasks.length) throw new Error('The trace holds no task of the main thread.');
  return {
    total: tasks.reduce((sum, ms) => sum + ms),
    longest: tasks.reduce((most, ms) => Math.max(most, ms)),
  };
}

/** Runs in the page: marks now, and the end of the first frame in which `xpath` has a new value. */
function markUntilChange(xpath: string) {
  const read = () => document.evaluate(xpath, document, null, XPathResult.STRING_TYPE).stringValue;
  const before = read();
  const painted = new Promise((resolve, reject) => {
    setTimeout(reject, 15_000, new Error(`${xpath} stayed "${before}"`));
    const observer = new MutationObserver(() => {
      if (read() === before) return;
      observer.disconnect();
      const mark = () => resolve(performance.mark('bench:painted').name);
      requestAnimationFrame(() => scheduler.postTask(mark, { priority: 'user-blocking' }));
    });
    observer.observe(document, { childList: true, characterData: true, subtree: true });
  });
  performance.mark('bench:begin');
  return { painted };
}

/** The main-thread time from `act` until the page is painted with another value of `xpath`. */
export async function timeUntilChange(page: Page, xpath: string, act: () => Promise<unknown>) {
  const events = await trace(page, 'blink.user_timing', async () => {
    const watch = await page.evaluateHandle(markUntilChange, xpath);
    await act();
    await watch.evaluate(({ painted }) => painted);
  });
  const at = (mark: string) => events.findLast(({ name }) => name === mark)?.tts ?? Number.NaN;
  return (at('bench:painted') - at('bench:begin')) / 1000;
}

/** The same from a press. The control is found first, because Playwright's search runs in the page. */
export async function timePress(control: Locator, xpath: string) {
  const element = await control.elementHandle();
  const press = async () => element?.evaluate((found: HTMLElement) => found.click());
  return timeUntilChange(control.page(), xpath, press);
}

/** An XPath whose value changes when this text appears in the page. */
export const hasText = (text: string) => `boolean(//text()[contains(., "${text}")])`;
