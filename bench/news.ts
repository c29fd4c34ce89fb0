import type { Page } from 'playwright-core';
import type { NewsArticleDto } from '@/foundation/records';
import { closeEverything } from '../e2e/harness/openApp';
import { label, openLink, tab, words } from '../e2e/harness/steps';
import { longestTask, openBuiltApp, pause, scroll } from './browser/measure';

const ARTICLES = 200;
const PAGE_SIZE = 6;

/** The services' first pages over and over. */
const enlargeNews = (page: Page) =>
  page.route('**/news/sports/search?**', async route => {
    const url = new URL(route.request().url());
    const pageNo = Number(url.searchParams.get('pageNo'));
    url.searchParams.set('pageNo', `${1 + (pageNo % 8)}`);
    const response = await route.fetch({ url: url.href });
    const articles: NewsArticleDto[] = await response.json();
    const json = articles
      .map((article, index) => ({ ...article, id: (pageNo - 1) * PAGE_SIZE + index }))
      .filter(({ id }) => id < ARTICLES)
      .map(article => ({ ...article, uniqueId: `${article.id}` }));
    await route.fulfill({ json, headers: { 'access-control-allow-origin': '*' } });
  });

const enlargeLeaderboard = (page: Page) =>
  page.route('**/fantasyleaderboard/days/**', async route => {
    const response = await route.fetch();
    const file = await response.json();
    const players = Array.from({ length: 100 }, (_, at) => file.players[at % file.players.length]);
    await route.fulfill({ response, json: { ...file, players } });
  });

async function scrollLists(): Promise<string> {
  const app = await openBuiltApp();
  const { page } = app;
  const longestWhile = (turns: number) => longestTask(page, () => scroll(page, turns));
  await enlargeNews(page);
  await enlargeLeaderboard(page);

  await tab(page, '范特西').click();
  await label(page, '分享').waitFor();
  await pause(page);
  let news = 0;
  for (let round = 0; !(await words(page, '没有更多了').isVisible()); round += 1) {
    if (round > 30) throw new Error('The news never ended');
    news = Math.max(news, await longestWhile(40));
  }

  await tab(page, '范特西榜').click();
  await label(page, '展开数据').waitFor();
  await pause(page);
  const players = await longestWhile(35);

  await openLink(app, 'community/ranking');
  await page.getByRole('listitem').filter({ visible: true }).first().waitFor();
  await pause(page);
  const users = await longestWhile(25);

  await app.close();
  await closeEverything();
  return Object.entries({ news, players, users })
    .map(([name, longest]) => `${name} ${longest.toFixed(0)} ms`)
    .join(', ');
}

export const benches = [
  {
    name: 'longest task while 200 articles and boards of 100 rows scroll in a browser (within 50 ms)',
    run: scrollLists,
  },
];
