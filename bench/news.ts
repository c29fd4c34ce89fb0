/*
 * Scrolls three long lists: news articles, a board of players and a board of users. Routes stretch
 * the first two by repeating what the services return, while the board of users is shown as the
 * sandbox delivers it. The routes are in place before the tab that needs them is chosen. The
 * articles bench also checks that the app doesn't ask for this tab's data too early.
 */
import type { Page } from 'playwright-core';
import type { NewsArticleDto } from '@/foundation/records';
import type { OpenedApp } from '../e2e/harness/openApp';
import { label, openLink, tab } from '../e2e/harness/steps';
import { controlOf } from '../sandbox/controlClient';
import { afterPreloading, CORS, inApp, settle } from './browser/app';
import { scrollToEnd } from './browser/scroll';
import type { Bench } from './report/figures';

const ARTICLES = 200;
const BOARD_ROWS = 100;
const PAGE_SIZE = 6;

/** Repeats the services' first pages to make a long list. */
const enlargeNews = (page: Page) =>
  page.route('**/news/sports/search?**', async route => {
    const url = new URL(route.request().url());
    const pageNo = Number(url.searchParams.get('pageNo'));
    // Maps any page number to the pages 1 to 8: page 1 fetches 2, page 7 fetches 8 and page 8
    // fetches 1.
    url.searchParams.set('pageNo', `${1 + (pageNo % 8)}`);
    const response = await route.fetch({ url: url.href });
    const articles: NewsArticleDto[] = await response.json();
    // Repeated articles need new ids, which come from the requested page and not the fetched one.
    // Page 34 gets ids from 198 and keeps 198 and 199. Page 35 starts at 204 and is empty, which
    // ends the list.
    const json = articles
      .map((article, index) => ({ ...article, id: (pageNo - 1) * PAGE_SIZE + index }))
      .filter(({ id }) => id < ARTICLES)
      .map(article => ({ ...article, uniqueId: `${article.id}` }));
    // Without `response`, the answer has just the headers given here, so those for CORS must be
    // added. The leaderboard's answer keeps the fetched ones.
    await route.fulfill({ json, headers: CORS });
  });

const enlargeLeaderboard = (page: Page) =>
  page.route('**/fantasyleaderboard/days/**', async route => {
    const response = await route.fetch();
    const file = await response.json();
    // Goes through the players again and again until there are 100 rows.
    const players = Array.from(
      { length: BOARD_ROWS },
      (_, at) => file.players[at % file.players.length],
    );
    await route.fulfill({ response, json: { ...file, players } });
  });

async function scrollArticles({ page, sandbox }: OpenedApp) {
  await afterPreloading(page);
  // Must be read before the tab is chosen, as its own requests would count otherwise.
  const early = (await controlOf(sandbox.url).requests()).filter(({ path }) =>
    /\/news\/|\/fantasyleaderboard\/days\//.test(path),
  );
  await enlargeNews(page);
  await tab(page, '范特西').click();
  await label(page, '分享').waitFor();
  await settle(page);
  return [
    { name: 'requests before the tab is first chosen', value: early.length, limit: 0 },
    ...(await scrollToEnd(page, ARTICLES)),
  ];
}

async function scrollPlayers({ page }: OpenedApp) {
  await enlargeLeaderboard(page);
  await tab(page, '范特西').click();
  await tab(page, '范特西榜').click();
  await label(page, '展开数据').waitFor();
  await afterPreloading(page);
  return scrollToEnd(page, BOARD_ROWS);
}

async function scrollUsers(app: OpenedApp) {
  const { page } = app;
  await openLink(app, 'community/ranking');
  // Skips list items that are mounted but hidden.
  await page.getByRole('listitem').filter({ visible: true }).first().waitFor();
  await afterPreloading(page);
  return scrollToEnd(page, BOARD_ROWS);
}

export const benches: Bench[] = [
  { name: '200 articles', run: inApp(scrollArticles) },
  { name: 'a board of 100 players', run: inApp(scrollPlayers) },
  { name: 'a board of 100 users', run: inApp(scrollUsers) },
];
