import type { BrowserContext } from 'playwright-core';
import { type TraceEvent, trace } from '../browser/mainThread';

const SLOWDOWN = 4;

export type Time = { wall: number; cpu: number };
/** `marks` names what must be in the page, as XPath. */
export type Subject = { url: string; context: BrowserContext; marks: Record<string, string> };

/** Runs in the page: sets a trace mark after the first frame in which each XPath matches. */
const watch = (marks: Record<string, string>) => `{
  const open = new Map(Object.entries(${JSON.stringify(marks)}));
  let left = open.size;
  performance.mark('start:begin');
  globalThis.allMarked = new Promise(done => {
    const check = () => {
      for (const [name, query] of open) {
        if (!document.evaluate(query, document, null, XPathResult.BOOLEAN_TYPE).booleanValue) continue;
        open.delete(name);
        requestAnimationFrame(() => scheduler.postTask(() => {
          performance.mark('start:' + name);
          if (--left === 0) done();
        }, { priority: 'user-blocking' }));
      }
    };
    new MutationObserver(check).observe(document, { childList: true, characterData: true, subtree: true });
  });
}`;

/** Starts the app in a new page. Returns the milliseconds until each of its marks is painted. */
export async function timeStart(subject: Subject): Promise<Record<string, Time>> {
  const page = await subject.context.newPage();
  const session = await subject.context.newCDPSession(page);
  await page.addInitScript(watch(subject.marks));
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const events = await trace(page, 'blink.user_timing', async () => {
    await page.goto(subject.url, { waitUntil: 'commit' });
    await page.evaluate(
      'Promise.race([allMarked, new Promise((_, no) => setTimeout(no, 60000, "a mark never appeared"))])',
    );
  });
  await page.close();
  const at = (mark: string) =>
    events.findLast(({ name }) => name === `start:${mark}`) as TraceEvent;
  const since = (mark: string): Time => ({
    wall: (at(mark).ts - at('begin').ts) / 1000,
    cpu: (at(mark).tts - at('begin').tts) / 1000,
  });
  return Object.fromEntries(Object.keys(subject.marks).map(mark => [mark, since(mark)]));
}
