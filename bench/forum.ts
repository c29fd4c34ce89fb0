import type { Page } from 'playwright-core';
import type { CommentDto } from '@/foundation/records';
import { editorOf, insertPhoto, openSection } from '../e2e/harness/forum';
import { closeEverything } from '../e2e/harness/openApp';
import { button, words } from '../e2e/harness/steps';
import { middle, openBuiltApp, pause, scroll } from './browser/measure';
import { threadTime } from './browser/threadTime';

const COMMENTS = 500;
const PAGE_SIZE = 20;

/** Every further page of comments is made up, until there are 500. */
const enlargePost = (page: Page) =>
  page.route('**/comments?**', async route => {
    const start = Number(new URL(route.request().url()).searchParams.get('loadMoreToken'));
    const items = Array.from(
      { length: PAGE_SIZE },
      (_, index): CommentDto => ({
        uniqueId: `more-${start + index}`,
        content: [{ text: '今晚就按这个思路来。'.repeat(1 + (index % 4)) }],
        createdByUser: { id: 1, nick: `球迷${start + index}` },
        createdTime: new Date().toISOString(),
      }),
    );
    const next = start + PAGE_SIZE;
    const json = { items, loadMoreToken: next < COMMENTS ? String(next) : undefined };
    await route.fulfill({ json, headers: { 'access-control-allow-origin': '*' } });
  });

async function scrollComments(): Promise<string> {
  const { page } = await openBuiltApp();
  await enlargePost(page);
  await openSection(page, '篮球');
  await button(page, '新手必看').click();
  await button(page, '查看图片').waitFor();
  await pause(page);
  const { longest } = await threadTime(page, async () => {
    while (!(await words(page, '没有更多了').isVisible())) await scroll(page, 50);
  });
  const mounted = await page.getByRole('listitem').filter({ visible: true }).count();
  await closeEverything();
  return `longest task ${longest.toFixed(0)} ms, ${mounted} rows mounted at the end`;
}

/** From the key until the editor's page has been painted with its character. */
async function timeTyping(page: Page): Promise<number> {
  const { body } = editorOf(page);
  const times = await body.evaluateHandle(field => {
    const all: number[] = [];
    field.addEventListener('keydown', ({ timeStamp }) =>
      requestAnimationFrame(() => setTimeout(() => all.push(performance.now() - timeStamp))),
    );
    return all;
  });
  await page.keyboard.type('a quick word about the lineup', { delay: 80 });
  return middle(await times.jsonValue());
}

async function typeBetweenPhotos(): Promise<string> {
  const { page } = await openBuiltApp();
  await openSection(page, '篮球');
  await button(page, '发帖').click();
  await pause(page);
  await editorOf(page).body.click();
  const bare = await timeTyping(page);
  for (let photo = 0; photo < 3; photo += 1) await insertPhoto(page, 2048, 3072);
  await pause(page);
  const withPhotos = await timeTyping(page);
  const megabytes = await editorOf(page).body.evaluate(field => field.innerHTML.length / 1e6);
  await closeEverything();
  return `${withPhotos.toFixed(0)} ms a key with ${megabytes.toFixed(1)} MB, ${bare.toFixed(0)} ms without`;
}

export const benches = [
  { name: 'scrolling 500 comments in a browser (no task over 50 ms)', run: scrollComments },
  { name: 'typing into a post that holds three photos', run: typeBetweenPhotos },
];
