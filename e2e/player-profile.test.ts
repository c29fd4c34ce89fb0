import type { Locator, Page } from 'playwright-core';
import type { ContestDto, PlayerDto, PlayerGameDto } from '@/foundation/records';
import { controlOf } from '../sandbox/controlClient';
import { playerOf } from './harness/entries';
import { type OpenedApp, openApp } from './harness/openApp';
import { button, label, openLink, passIntro, settle, tab, words } from './harness/steps';

const FANTASY = '/fantasy/api';

type Wanted = { sportsId: number; position: string; formerly?: string };

/** The services' own word on what the app shows. */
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
    /** Somebody whom a contest offers for that position. */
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

/** A banner of the lobby leads straight to a player. */
async function openByBanner(app: OpenedApp, param: object) {
  const banner = {
    title: '球员',
    imageUrl: `${app.sandbox.url}/pictures/banners/guess.png`,
    appRoute: { route: 'Modal.PlayerProfileDialog', param },
  };
  await controlOf(app.sandbox.url).stub({
    path: '/appconfig/carousel/carousel.json',
    status: 200,
    body: JSON.stringify({ lobby: [banner] }),
  });
  await app.page.evaluate(() => localStorage.clear());
  await app.page.goto(app.url);
  await passIntro(app.page);
  await label(app.page, '球员').click();
  await button(app.page, '关闭').waitFor();
}

/** The dearest candidate for the first place of a new lineup. */
async function openFromBuilder(app: OpenedApp, sportsId: number) {
  const { page, sandbox } = app;
  const contest = await (await playerOf(sandbox.url)).find('巅峰锦标赛', sportsId);
  await passIntro(page);
  await openLink(app, `lobby/contestinfo?id=${contest.id}&sportsId=${sportsId}`);
  await button(page, '创建阵容').waitFor();
  await settle(page);
  await button(page, '创建阵容').click();
  await button(page, /挑选/).waitFor();
  await settle(page);
  await button(page, /挑选/).click();
  const photo = button(page, /的资料$/);
  const name = (await photo.getAttribute('aria-label')) ?? '';
  const asked = page.waitForRequest(/playerGames\/\d+\/search/);
  await photo.click();
  const id = new URL((await asked).url()).searchParams.get('playerUniqueId') ?? '';
  return { name, id };
}

const rows = (page: Page) => page.getByRole('listitem').filter({ visible: true });

async function scrollUntil(page: Page, end: Locator) {
  await rows(page).first().hover();
  for (let turn = 0; turn < 100 && !(await end.isVisible()); turn += 1) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
  await end.waitFor();
}

const cellsOf = async (row: Locator) => (await row.innerText()).split(/\s*\n\s*/).filter(Boolean);

test('a guard is compared, picked and removed from his profile', async () => {
  const app = await openApp();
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
  await scrollUntil(page, words(page, '没有更多了'));
  // The list may have asked for it before any scrolling, to fill the window.
  const requests = JSON.stringify(await controlOf(app.sandbox.url).requests());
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
  const app = await openApp({ viewport: { width: 320, height: 568 } });
  const { page } = app;
  const services = await askServices(app);
  const player = await services.find({ sportsId: 11, position, formerly });
  await openByBanner(app, player);
  await words(page, title).waitFor();
  await app.shoot(`player-profile-${position}`);

  const oldest = (await services.games(11, player.playerUniqueId)).at(-1);
  await scrollUntil(page, words(page, '没有更多了'));
  const last = rows(page).last();
  // The footer mounts with the last page, whose rows mount only as they near the window.
  await scrollUntil(page, last.getByText(String(oldest?.fantasyPoints), { exact: true }));
  const cells = await cellsOf(last);
  expect(cells).toHaveLength(count);
  expect(cells[4]).toBe(String(oldest?.fantasyPoints));
  await app.close();
});

test('a gamer is picked for what he did in every game of a match', async () => {
  const app = await openApp({ viewport: { width: 320, height: 568 } });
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

test('what failed to load is tried again', async () => {
  const app = await openApp();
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
  const app = await openApp({ viewport: { width: 430, height: 932 } });
  const { page } = app;
  const control = controlOf(app.sandbox.url);
  const answer = (path: string, body: unknown) =>
    control.stub({ path: FANTASY + path, status: 200, body: JSON.stringify(body) });
  await answer('/v0/playerGames/1/search', []);
  await answer('/v0/news/1/search', []);
  const data = { position: 'C', customNameZhCn: '新秀', teamAlias: 'GS', teamAliasZhCn: '勇士' };
  await answer('/v1/players/1/new', { sportsType: 1, data });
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

test('news go on to the next page while the window is not full', async () => {
  const app = await openApp({ viewport: { width: 430, height: 932 } });
  const control = controlOf(app.sandbox.url);
  await openByBanner(app, await (await askServices(app)).find({ sportsId: 1, position: 'PG' }));
  // The answer that is prepared last is given first.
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
