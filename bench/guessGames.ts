/*
 * Scrolls a list of 200 copies of one guess game and counts the one-second intervals that run at
 * its end. The copies are made in the sandbox before the list opens. The count comes from a script
 * that wraps the page's interval functions.
 */
import { findGuessGame, ODDS_GAME } from '../e2e/harness/guesses';
import type { OpenedApp } from '../e2e/harness/openApp';
import { openLink, words } from '../e2e/harness/steps';
import { controlOf } from '../sandbox/controlClient';
import { afterPreloading, inApp } from './browser/app';
import { scrollToEnd } from './browser/scroll';
import type { Bench } from './report/figures';

const CARDS = 200;

/** Keeps the ids of the page's running one-second intervals in `tickers`. */
const watchTickers = `{
  const { setInterval: start, clearInterval: stop } = globalThis;
  globalThis.tickers = new Set();
  globalThis.setInterval = (run, ms, ...rest) => {
    const id = start(run, ms, ...rest);
    if (ms === 1000) tickers.add(id);
    return id;
  };
  globalThis.clearInterval = id => { tickers.delete(id); stop(id); };
}`;

async function browse(app: OpenedApp) {
  const { page } = app;
  // The next game starts within hours, so each of its copies has a running countdown.
  const { id } = await findGuessGame(app, ODDS_GAME);
  await controlOf(app.sandbox.url).copyPrediction(id, CARDS);
  // An init script takes effect when a document loads, so it must be added before the link is
  // opened. Intervals started earlier would be missing from the set.
  await page.addInitScript(watchTickers);
  await openLink(app, 'lobby/guessgamelist?initialTabIdx=1');
  await words(page, '起投').waitFor();
  await afterPreloading(page);
  const scrolling = await scrollToEnd(page, CARDS);
  // An expression in a string, since TypeScript doesn't know the page's global `tickers`.
  const tickers = await page.evaluate<number>('tickers.size');
  // The limit of 1 lets the cards share one interval. A second one already counts as a miss.
  return [...scrolling, { name: 'timers for all countdowns', value: tickers, limit: 1 }];
}

export const benches: Bench[] = [{ name: '200 odds cards', run: inApp(browse) }];
