/*
 * Measures two sides of the forum: scrolling through 500 comments, and typing into a post before
 * and after it gets photos. For the scrolling, a route answers the comment requests itself, page
 * by page, until the list is long enough. For the typing, the same sentence is typed twice into
 * one editor, so that the two costs per key can be compared.
 */
import type { Page } from 'playwright-core';
import type { CommentDto } from '@/foundation/records';
import { editorOf, insertPhoto, openSection } from '../e2e/harness/forum';
import type { OpenedApp } from '../e2e/harness/openApp';
import { button } from '../e2e/harness/steps';
import { afterPreloading, CORS, inApp, settle } from './browser/app';
import { timeTasks } from './browser/mainThread';
import { scrollToEnd } from './browser/scroll';
import { type Bench, time } from './report/figures';

const COMMENTS = 500;
const PAGE_SIZE = 20;

/** Fakes further pages of comments, up to 500 comments. */
const enlargePost = (page: Page) =>
  page.route('**/comments?**', async route => {
    // A request without a token gives Number(null), which is 0, so the first page starts at
    // `more-0`.
    const start = Number(new URL(route.request().url()).searchParams.get('loadMoreToken'));
    // The text is repeated one to four times, so that the rows don't all have the same length.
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
    // The page that starts at 480 makes `next` 500. The token is then undefined, which JSON leaves
    // out, so no further page is offered.
    const json = { items, loadMoreToken: next < COMMENTS ? String(next) : undefined };
    await route.fulfill({ json, headers: CORS });
  });

async function scrollComments({ page }: OpenedApp) {
  await enlargePost(page);
  await openSection(page, '篮球');
  await settle(page);
  await button(page, '新手必看').click();
  await button(page, '查看图片').waitFor();
  await settle(page);
  await afterPreloading(page);
  return scrollToEnd(page, COMMENTS);
}

const SENTENCE = 'a quick word about the lineup';

async function timeTyping(page: Page) {
  await settle(page);
  const { total, longest } = await timeTasks(page, async () => {
    await page.keyboard.type(SENTENCE, { delay: 60 });
    await settle(page); // The editor reports to the app when the typing pauses.
  });
  // The total includes the work after the last key. The sentence has 29 characters, so a total of
  // 290 ms makes 10 ms per key.
  return { perKey: total / SENTENCE.length, longest };
}

async function typeBetweenPhotos({ page }: OpenedApp) {
  await openSection(page, '篮球');
  await settle(page);
  await button(page, '发帖').click();
  await editorOf(page).body.click();
  await afterPreloading(page);
  // Must come before the photos, as it is the figure to compare with. Its sentence stays in the
  // editor during the second typing.
  const bare = await timeTyping(page);
  for (let photo = 0; photo < 3; photo += 1) await insertPhoto(page, 2048, 3072);
  const { perKey, longest } = await timeTyping(page);
  return [
    time('a key without photos', bare.perKey),
    time('a key with three photos', perKey, 16),
    time('longest task with three photos', longest, 50),
  ];
}

export const benches: Bench[] = [
  { name: 'a post with 500 comments', run: inApp(scrollComments) },
  { name: 'typing a post', run: inApp(typeBetweenPhotos) },
];
