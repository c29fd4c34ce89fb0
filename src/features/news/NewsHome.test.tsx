import { fireEvent, screen } from '@testing-library/react-native';
import type { UnknownAction } from 'redux';
import { UserPermissions } from '@/foundation/codes/account';
import { AnalyticsInstance } from '@/foundation/startup';
import { syncFantasyRankFilter } from '@/service/state/commonUI';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';

const press = (name: string | RegExp, role = 'button') =>
  fireEvent.press(screen.getAllByRole(role, { name })[0]);

async function openNews(services: Services, positionName = 'all', user: UnknownAction[] = []) {
  const withToken: Services = (url, options) =>
    url.includes('/oauth/token')
      ? { body: { access_token: 'service', expires_in: 9999 } }
      : services(url, options);
  await openScreen('News', {}, withToken, [
    syncFantasyRankFilter({ sportsId: 1, positionName }),
    ...user,
  ]);
  press('范特西', 'tab');
  await screen.findByText('范特西榜', {}, { timeout: 20_000 });
}

test('the first selection of the tab is tracked once, and so is each later one', async () => {
  const track = jest.spyOn(AnalyticsInstance, 'trackEvent');
  await openNews(() => ({ body: [] }));
  await screen.findByText('暂无数据');
  press('我的', 'tab');
  await settle();
  press('范特西', 'tab');
  await settle();
  const event = ['news', 'ALL', { label: '全部资讯', value: 0 }];
  expect(track.mock.calls.filter(([category]) => category === 'news')).toEqual([event, event]);
});

test('only e-sports teams have a profile, and a card renders without source and salary', async () => {
  const team = { teamUniqueId: 't', teamAlias: 'T' };
  const body = [
    { id: 1, sportsId: 1, title: '湖人', ...team },
    { id: 2, sportsId: 21, title: '战队', source: '日报', ...team },
    { id: 3, sportsId: 1, playerUniqueId: 'p', source: '日报' },
  ];
  await openNews(url => (url.includes('/news/') ? { body } : undefined));
  const [ofNba, ofLol] = await screen.findAllByLabelText('球队资料');
  expect(ofNba).toBeDisabled();
  expect(ofLol).toBeEnabled();
  expect(screen.getByText('未知')).toBeOnTheScreen();
  expect(screen.getByText('$－')).toBeOnTheScreen();
  expect(screen.queryByLabelText('分享')).toBeNull();
  expect(screen.queryByLabelText('管理')).toBeNull();
});

test('an article hidden while another is being hidden waits its turn, and both outcomes show', async () => {
  const hides: { path: string; answer: (status: number) => Promise<void> }[] = [];
  const services: Services = (url, { method }) => {
    if (method !== 'PUT') return { body: url.includes('/news') ? articles : {} };
    return new Promise(resolve => {
      const answer = (status: number) => {
        resolve({ status, body: { message: '文章不存在' } });
        return settle();
      };
      hides.push({ path: url.split('/news/')[1], answer });
    });
  };
  const articles = ['a', 'b'].map(uniqueId => ({ uniqueId, id: uniqueId, title: uniqueId }));
  const authorities = [{ authority: UserPermissions.ForumAdministration }];
  await openNews(services, 'all', signedIn({ id: 1, authorities }));
  for (const button of await screen.findAllByLabelText('管理')) {
    fireEvent.press(button);
    fireEvent.press(await screen.findByText('确定'));
    await settle();
  }
  await hides[0].answer(400);
  expect(await screen.findByText('文章不存在')).toBeOnTheScreen();
  await hides[1].answer(200);
  expect(screen.getByText('成功')).toBeOnTheScreen();
  expect(hides.map(({ path }) => path)).toEqual(['a/hide', 'b/hide']);
  expect(screen.getByText('a')).toBeOnTheScreen();
  expect(screen.queryByText('b')).toBeNull();
});

describe('the leaderboard', () => {
  /** Three game days, of which the first has no list of point guards. */
  const season = {
    baseUrl: 'https://media/days',
    playerPositionCategories: ['ALL', 'PG'],
    relativeUrlsByGameGroupAndPlayerPosition: {
      0: { ALL: '/0-all' },
      1: { ALL: '/1-all', PG: '/1-pg' },
      2: { ALL: '/2-all', PG: '/2-pg' },
    },
  };
  const files = (url: string) => {
    if (url.includes('/sports/1/season_schedule')) return { body: season };
    if (url.includes('all_tournaments')) return { body: { tournaments: [] } };
    const name = /days\/(.+)/.exec(url)?.[1];
    return name ? { body: { players: [{ name }] } } : undefined;
  };
  const find = (text: string) => screen.findByText(text, {}, { timeout: 5000 });

  test('opens on the stored position and does not step to a day without it', async () => {
    await openNews(files, 'pg');
    press('范特西榜', 'tab');
    await find('2-pg');
    press('前一天');
    await find('1-pg');
    press('前一天');
    await settle();
    expect(screen.getByText('1-pg')).toBeOnTheScreen();
  });

  test('says that a league without a season schedule has no game day', async () => {
    await openNews(files);
    press('范特西榜', 'tab');
    await find('2-all');
    press('联赛：NBA');
    press('CBA');
    await find('暂无');
  });

  test('never shows a late response under a league that has no board', async () => {
    let respond: (() => void) | undefined;
    await openNews(async url => {
      if (url.includes('1-all')) await new Promise<void>(resolve => (respond = resolve));
      return files(url);
    });
    press('范特西榜', 'tab');
    await find('2-all');
    press('前一天');
    await settle();
    press('联赛：NBA');
    press('LOL');
    await find('暂无');
    respond?.();
    await settle();
    expect(screen.getByText('暂无数据')).toBeOnTheScreen();
    expect(screen.queryByText('1-all')).toBeNull();
  });
});
