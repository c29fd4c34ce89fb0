import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, signedIn } from '@/shell/testing';

const press = (name: string | RegExp, role = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));
const find = (text: string) => screen.findByText(text, {}, { timeout: 20_000 });

test('sport and period are kept across boards that offer them', async () => {
  // Each board's only score is the name of its file.
  await openScreen('Community.Ranking', {}, url => {
    const score = /current\/(\w+)Top100/.exec(url)?.[1];
    return score ? { body: { entries: [{ score }] } } : undefined;
  });
  const choose = (current: string, next: string) => {
    press(new RegExp(current));
    press(next);
  };
  await find('CtScoreAvgNbaThisWeek');
  press('英超', 'tab');
  choose('挑战榜', '金币榜');
  choose('本周', '全部');
  await find('PrizeTotalAlltime');
  choose('金币榜', '阵容榜');
  press('最高值', 'tab');
  await find('FanPtsMaxBasketballAlltime');
  choose('阵容榜', '挑战榜');
  await find('CtScoreAvgEplThisWeek');
});

test("a failed board can be tried again, and only the others' rows open a comparison", async () => {
  const entries = [
    { userId: 7, nick: '本人' },
    { userId: 8, nick: '别人' },
  ];
  let isOnline = false;
  await openScreen(
    'Community.Ranking',
    {},
    url => {
      if (!isOnline) return undefined;
      if (url.includes('myRanking'))
        return { body: { hasKnownRankingPosition: false, score: 1.25 } };
      return url.includes('Top100') ? { body: { rankingCategory: 45, entries } } : undefined;
    },
    signedIn({ id: 7 }),
  );
  await find('重试');
  expect(screen.queryByText('暂无数据')).toBeNull();
  isOnline = true;
  press('重试');
  await find('1.25');
  await find('别人');
  expect(screen.getByText('未上榜')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /本人/ })).toBeNull();
  press(/别人/);
  await find('3分／次');
  expect(screen.getAllByText('No.－')).toHaveLength(2);
});
