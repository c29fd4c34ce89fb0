import { closeEverything } from '../e2e/harness/openApp';
import { button, openLink, tab, words } from '../e2e/harness/steps';
import { controlOf } from '../sandbox/controlClient';
import { middle, openBuiltApp, pause, scroll, timed } from './browser/measure';

const NBA = 1;
const ROUNDS = 9;

async function browse(): Promise<string> {
  const app = await openBuiltApp();
  const { page } = app;
  await controlOf(app.sandbox.url).addContests(NBA, 480);
  await openLink(app, `lobby/contestlist?sportsId=${NBA}`);
  await words(page, '巅峰锦标赛').waitFor();
  await pause(page);
  const longest = await scroll(page, 250);

  await tab(page, '专家进阶').click();
  await words(page, '专家进阶赛').waitFor();
  const opened: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await pause(page);
    opened.push(await timed(page, '专家进阶赛', '帮助'));
    await pause(page);
    await button(page, '返回').click();
  }
  await app.close();
  await closeEverything();
  return `open ${middle(opened).toFixed(0)} ms, scroll ${longest || 'below 50'} ms`;
}

export const benches = [
  { name: '500 contests (open one within 100 ms, scroll within 50)', run: browse },
];
