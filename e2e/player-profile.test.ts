import type { Locator } from 'playwright-core';
import type { ContestDto, PlayerDto, PlayerGameDto } from '@/foundation/records';
import { playerOf } from './harness/entries';
import { findContest, openBuilder } from './harness/lineups';
import type { OpenedApp } from './harness/openApp';
import { installApp } from './harness/startApp';
import { button, label, launch, listEnd, rows, tab, words } from './harness/steps';
import { scrollUntil } from './harness/waiting';

const FANTASY = '/fantasy/api';

type Wanted = { sportsId: number; position: string; formerly?: string };

/** Reads from the services what the profile is expected to show. */
async function askServices({ sandbox }: OpenedApp) {
  const { read } = await playerOf(sandbox.url);
  const games = (sportsId: number, id?: string) =>
    read<PlayerGameDto[]>(
      `/v0/playerGames/${sportsId}/search?playerUniqueId=${id}&pageNo=1&pageSize=100&expand=match,match_game_player`,
    );
  return {
    games,
    profile: async (sportsId: number, id?: string) =>
      (
        await read<{ data: PlayerDto }>(
          `/v1/players/${sportsId}/${id}?expand=player_season,player_salary,recent_player_match`,
        )
      ).data,
    /** A candidate for that position in an open contest. */
    async find({ sportsId, position, formerly }: Wanted) {
      const [{ id }] = await read<ContestDto[]>(`/v1/contests/${sportsId}/joinable`);
      const { data } = await read<{ data: PlayerGameDto[] }>(
        `/v0/contests/${sportsId}/${id}/playerGames?filterOutStartedPlayers=false`,
      );
      for (const player of data.filter(one => one.position === position)) {
        const { playerUniqueId } = player;
        const log = formerly ? await games(sportsId, playerUniqueId) : [];
        if (!formerly || log.some(game => game.position === formerly)) {
          return { sportsId, playerUniqueId };
        }
      }
      throw new Error(`Nobody plays as ${position}`);
    },
  };
}

/** Opens a player's profile through a lobby banner. */
async function openByBanner(app: OpenedApp, param: object) {
  const banner = {
    title: '球员',
    imageUrl: `${app.sandbox.url}/pictures/banners/guess.png`,
    appRoute: { route: 'Modal.PlayerProfileDialog', param },
  };
  await app.control.stub({
    path: '/appconfig/carousel/carousel.json',
    status: 200,
    body: JSON.stringify({ lobby: [banner] }),
  });
  await launch(app);
  await label(app.page, '球员').click();
  await button(app.page, '关闭').waitFor();
}

/** Opens the profile of the highest-paid candidate for the first slot of a new lineup. */
async function openFromBuilder(app: OpenedApp, sportsId: number) {
  const { page } = app;
  await openBuilder(app, await findContest(app, '巅峰锦标赛', sportsId));
  await button(page, /挑选/).click();
  const photo = button(page, /的资料$/);
  const name = (await photo.getAttribute('aria-label')) ?? '';
  const request = page.waitForRequest(/playerGames\/\d+\/search/);
  await photo.click();
  const id = new URL((await request).url()).searchParams.get('playerUniqueId') ?? '';
  return { name, id };
}

const cellsOf = async (row: Locator) => (await row.innerText()).split(/\s*\n\s*/).filter(Boolean);

test('a guard is compared, picked and removed from his profile', async () => {
  const app = await installApp();
  const { page } = app;
  const services = await askServices(app);
  const { name, id } = await openFromBuilder(app, 1);
  const pick = button(page, /^\$ [\d,]+ 添加该球员$/);
  await pick.waitFor();
  await label(page, 'PG').waitFor();
  const { playerSeasons } = await services.profile(1, id);
  await words(page, `场均: ${playerSeasons?.[0].fantasyPointsPerGame?.toFixed(2)}`).waitFor();
  await app.shoot('player-profile-guard');

  const [latest] = await services.games(1, id);
  const cells = await cellsOf(rows(page).first());
  expect(cells).toHaveLength(19);
  expect(cells[3]).toBe(String(latest.fantasyPoints));
  expect(cells[5]).toBe(String(latest.statistic?.points));

  // Down to the next page, and sideways to the last column.
  await scrollUntil(listEnd(page));
  // The list may have requested the second page before any scrolling, to fill the window.
  const requests = JSON.stringify(await app.control.requests());
  expect(requests).toMatch(/playerGames\/1\/search[^}]*pageNo\W+2/);
  await words(page, '效率评分').scrollIntoViewIfNeeded();
  await app.shoot('player-profile-log');

  await pick.click();
  await button(page, '清除全部').waitFor();
  await button(page, name).click();
  await button(page, '移除该球员').click();
  await button(page, '挑选控卫').waitFor();
  await button(page, name).waitFor({ state: 'detached' });
  await app.close();
});

test.each([
  ['GK', 24, '被进球', undefined],
  ['D', 30, '零封对手', undefined],
  ['M', 29, '乌龙球', 'D'],
])('the log of a footballer (%s) has the same %i columns to its end', async (...row) => {
  const [position, count, title, formerly] = row;
  const app = await installApp({ viewport: { width: 320, height: 568 } });
  const { page } = app;
  const services = await askServices(app);
  const player = await services.find({ sportsId: 11, position, formerly });
  await openByBanner(app, player);
  await words(page, title).waitFor();
  await app.shoot(`player-profile-${position}`);

  const oldest = (await services.games(11, player.playerUniqueId)).at(-1);
  await scrollUntil(listEnd(page));
  const last = rows(page).last();
  // The footer mounts with the last page, whose rows mount only as they near the window.
  await scrollUntil(last.getByText(String(oldest?.fantasyPoints), { exact: true }));
  const cells = await cellsOf(last);
  expect(cells).toHaveLength(count);
  expect(cells[4]).toBe(String(oldest?.fantasyPoints));
  await app.close();
});

test("an e-sports player's profile shows each game of a match, and picks him", async () => {
  const app = await installApp({ viewport: { width: 320, height: 568 } });
  const { page } = app;
  const services = await askServices(app);
  const { name, id } = await openFromBuilder(app, 21);
  const [match] = await services.games(21, id);
  const card = rows(page).first();
  await card.getByText(`评分:${match.fantasyPoints?.toFixed(2)}`).waitFor();
  const kills = card.getByText('击杀(3)').locator('xpath=following-sibling::*');
  for (const { gameNo, statistic } of match.matchGamePlayers ?? []) {
    await card.getByText(`第${gameNo}场`).click();
    expect(await kills.innerText()).toBe(String(statistic?.kills));
  }
  await app.shoot('player-profile-gamer');
  await button(page, /^\$ [\d,]+ 选择$/).click();
  await button(page, '清除全部').waitFor();
  await button(page, name).waitFor();
  await app.close();
});

test('a profile that failed to load can be retried', async () => {
  const app = await installApp();
  const { page } = app;
  const services = await askServices(app);
  const team = await services.find({ sportsId: 21, position: 'TEAM' });
  const services21 = `${app.sandbox.url}${FANTASY}/**/21/**`;
  await page.route(services21, route => route.abort());
  await openByBanner(app, team);
  await button(page, '重试').waitFor();
  await app.shoot('player-profile-offline');
  await page.unroute(services21);
  await button(page, '重试').click();
  const [match] = await services.games(21, team.playerUniqueId);
  await words(page, `评分:${match.fantasyPoints?.toFixed(2)}`).waitFor();
  const { teamSeasons = [] } = await services.profile(21, team.playerUniqueId);
  const [{ matches, matchVictories }] = teamSeasons;
  await words(page, `${matches}场${matchVictories}胜`).waitFor();
  await app.shoot('player-profile-team');
  await tab(page, '相关新闻').click();
  await rows(page).first().waitFor();

  // It was pushed like any other screen, and can be left.
  await button(page, '关闭').click();
  await tab(page, '竞赛大厅').waitFor();
  await app.close();
});

test('a newcomer without games, picture or news has a profile that says so', async () => {
  const app = await installApp({ viewport: { width: 430, height: 932 } });
  const { page, control } = app;
  const stub = (path: string, body: unknown) =>
    control.stub({ path: FANTASY + path, status: 200, body: JSON.stringify(body) });
  await stub('/v0/playerGames/1/search', []);
  await stub('/v0/news/1/search', []);
  const data = { position: 'C', customNameZhCn: '新秀', teamAlias: 'GS', teamAliasZhCn: '勇士' };
  await stub('/v1/players/1/new', { sportsType: 1, data });
  await openByBanner(app, { sportsId: 1, playerUniqueId: 'new' });
  await words(page, '新秀').waitFor();
  await words(page, '暂无数据').waitFor();
  await app.shoot('player-profile-newcomer');
  await tab(page, '基本资料').click();
  await words(page, '生日：暂无').waitFor();
  await tab(page, '相关新闻').click();
  await words(page, '暂无相关新闻').waitFor();
  await app.close();
});

test('news keep paging while the window is not full', async () => {
  const app = await installApp({ viewport: { width: 430, height: 932 } });
  const { control } = app;
  await openByBanner(app, await (await askServices(app)).find({ sportsId: 1, position: 'PG' }));
  // The stub that is added last responds first.
  for (const ids of [[6], [1, 2, 3, 4, 5]]) {
    const news = ids.map(id => ({ uniqueId: id, title: `快讯${id}` }));
    const body = JSON.stringify(news);
    await control.stub({ path: `${FANTASY}/v0/news/1/search`, status: 200, body, times: 1 });
  }
  await tab(app.page, '相关新闻').click();
  await words(app.page, '快讯1').waitFor();
  await words(app.page, '快讯6').waitFor();
  await words(app.page, '没有更多了').waitFor();
  await app.close();
});
