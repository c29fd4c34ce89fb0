import type { Page } from 'playwright-core';

type TraceEvent = {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  tdur?: number;
  args?: { name?: string };
};

/**
 * The processor time, in milliseconds, of the page's main thread during `run`: all its tasks, and
 * the longest. Unlike the clock, it hardly depends on what else the machine does. The page can
 * end the measurement early with `console.timeStamp()`.
 */
export async function threadTime(page: Page, run: () => Promise<unknown>) {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser to trace.');
  await browser.startTracing(page, {
    categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline'],
  });
  await run();
  const events: TraceEvent[] = JSON.parse(String(await browser.stopTracing())).traceEvents;
  const mainThreads = events.filter(({ args }) => args?.name === 'CrRendererMain');
  const end = events.find(({ name }) => name === 'TimeStamp')?.ts ?? Number.POSITIVE_INFINITY;
  const tasks = events
    .filter(({ name, ts }) => name === 'RunTask' && ts <= end)
    .filter(task => mainThreads.some(({ pid, tid }) => pid === task.pid && tid === task.tid))
    .map(({ tdur = 0 }) => tdur / 1000);
  return {
    total: tasks.reduce((sum, ms) => sum + ms, 0),
    longest: tasks.reduce((most, ms) => Math.max(most, ms), 0),
  };
}
