/*
 * Times the player selector of a lineup with 500 extra players: opening, sorting, filtering and
 * picking, five rounds of each, and then scrolling. A route adds the players to the real response
 * before the app asks for it. The steps of a round build on each other, and each round after the
 * first replaces the player picked before. Waits and helper clicks stand between the timed
 * presses, so they aren't part of the times.
 */
import type { Page } from 'playwright-core';
import type { PlayerGameDto } from '@/foundation/records';
import { playerOf } from '../e2e/harness/entries';
import type { OpenedApp } from '../e2e/harness/openApp';
import { button, choice, openLink, words } from '../e2e/harness/steps';
import { afterPreloading, inApp, settle } from './browser/app';
import { timePress } from './browser/mainThread';
import { scrollToEnd } from './browser/scroll';
import { type Bench, time } from './report/figures';

const PLAYERS = 500;
const ROUNDS = 5;

/** Pads the player pool, so that the lineup's first slot offers 500 players. */
const enlargePool = (page: Page) =>
  page.route('**/playerGames?**', async route => {
    const response = await route.fetch();
    const { data }: { data: PlayerGameDto[] } = await response.json();
    // Copies are made of players whose position is exactly PG, so the response must have at least
    // one.
    const guards = data.filter(({ position }) => position === 'PG');
    // The copies get ids of their own, as they would otherwise share those of the players they
    // come from. The salaries run from 3,000 to 10,000 and all differ, since 370 and 7,001 have no
    // common factor. Sorting by salary thus has real work to do.
    const more = Array.from({ length: PLAYERS }, (_, index) => ({
      ...guards[index % guards.length],
      playerUniqueId: `more:${index}`,
      salary: 3_000 + ((index * 370) % 7_001),
    }));
    await route.fulfill({ response, json: { data: [...data, ...more] } });
  });

/** The selector is the last list of the page. */
const PLAYER_LIST = 'string((//*[@role="list"])[last()])';

async function pickPlayers(app: OpenedApp) {
  const { page, sandbox } = app;
  await enlargePool(page);
  const contest = await (await playerOf(sandbox.url)).find('巅峰锦标赛');
  await openLink(app, `lobby/contestinfo?id=${contest.id}&sportsId=${contest.sportsId}`);
  await afterPreloading(page);
  await button(page, '创建阵容').click();
  await words(page, '清除全部').waitFor();

  const times: Record<string, number[]> = { open: [], sort: [], filter: [], pick: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    await settle(page);
    // The slot is empty in round 0 and says 挑选. Later it holds a player and says 替换.
    times.open.push(await timePress(button(page, round ? /^替换/ : '挑选'), PLAYER_LIST));
    await settle(page);
    times.sort.push(await timePress(button(page, /^工资/), PLAYER_LIST));
    // This click is needed to reach the choices of the filter, but isn't timed.
    await button(page, /真实比赛/).click();
    await settle(page);
    times.filter.push(await timePress(choice(page, /@/), PLAYER_LIST));
    await settle(page);
    times.pick.push(await timePress(button(page, /^(添加|替换)/), PLAYER_LIST));
  }
  await settle(page);
  // Opens the selector once more, because the rounds end with a pick and the scrolling needs the
  // list.
  await button(page, /^替换/).click();
  await settle(page);
  return [
    time('opening', times.open, 150),
    time('sorting', times.sort, 50),
    time('filtering', times.filter, 50),
    time('picking', times.pick, 50),
    ...(await scrollToEnd(page, PLAYERS)),
  ];
}

export const benches: Bench[] = [{ name: 'choosing from 500 players', run: inApp(pickPlayers) }];
