import { findGuessGame, ODDS_GAME } from '../e2e/harness/guesses';
import { closeEverything } from '../e2e/harness/openApp';
import { openLink, words } from '../e2e/harness/steps';
import { controlOf } from '../sandbox/controlClient';
import { openBuiltApp, pause, scroll } from './browser/measure';

async function browse(): Promise<string> {
  const app = await openBuiltApp();
  const { page } = app;
  // The next game starts within hours, so each of its copies has a running countdown.
  const { id } = await findGuessGame(app, ODDS_GAME);
  await controlOf(app.sandbox.url).copyPrediction(id, 200);
  await openLink(app, 'lobby/guessgamelist?initialTabIdx=1');
  await words(page, '起投').waitFor();
  // The other screens' code is fetched in the first seconds after a start.
  await pause(page);
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(10_000);
  const longest = await scroll(page, 160);
  const mounted = await page.getByText('起投').count();
  await app.close();
  await closeEverything();
  return `longest task ${longest || 'below 50'} ms, ${mounted} cards mounted`;
}

export const benches = [{ name: '200 odds cards (scroll within 50 ms)', run: browse }];
