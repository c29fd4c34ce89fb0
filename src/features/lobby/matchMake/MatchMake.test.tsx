import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { GamesGroupingDto } from '@/foundation/records';
import type { RouteParams } from '@/shell/navigation/routes';
import { openScreen } from '@/shell/testing';

const slow = { timeout: 10_000 };
const button = (name: string) => screen.getByRole('button', { name });

const aSlate = (gamesGroupingId: number, userLineupCount = 0): GamesGroupingDto => ({
  gamesGroupingId,
  userLineupCount,
  lineupTemplateId: 5,
  games: [{ uniqueId: `game${gamesGroupingId}` }],
});
const lineupTemplate = { id: 5, sportsId: 1, lineupPositions: [] };
const wager = {
  id: 1,
  type: { id: 1 },
  entryFee: 60,
  amount: 100,
  rewardType: { id: 1, name: '金币' },
};

function open(
  getSlates: () => GamesGroupingDto[] | undefined,
  params?: Partial<RouteParams['Lobby.MatchMake']>,
) {
  return openScreen('Lobby.MatchMake', { sportsId: 1, ...params }, url => {
    if (url.includes('contestTemplates')) {
      return { body: { list: [wager], pendingGroupCounts: { 2: 4 } } };
    }
    if (!url.includes('grouping')) return { body: { access_token: 's' } };
    const gamesGroupings = getSlates();
    return gamesGroupings && { body: { gamesGroupings, lineupTemplates: { 5: lineupTemplate } } };
  });
}

test('with several slates, none is selected until one is tapped', async () => {
  await open(() => [aSlate(1), aSlate(2)]);
  await screen.findByText('0\u00a0场待匹配', {}, slow);
  expect(button('创建阵容')).toBeDisabled();
  fireEvent.press(screen.getAllByRole('radio', { name: /场比赛/ })[1]);
  expect(screen.getByText('4\u00a0场待匹配')).toBeOnTheScreen();
  expect(button('创建阵容')).toBeEnabled();
  expect(button('已有阵容')).toBeDisabled();
});

test('a single slate is preselected, and the overrides replace the wager and both actions', async () => {
  const overrides = { onSubmitLineup: jest.fn(), onReuseLineup: jest.fn() };
  await open(() => [aSlate(1, 2)], { ...overrides, renderWager: () => <Text>入场费</Text> });
  await screen.findByText('入场费', {}, slow);
  await screen.findByRole('button', { name: '已有阵容', disabled: false }, slow);
  fireEvent.press(button('已有阵容'));
  const [slateId, name, contest, createLineup] = overrides.onReuseLineup.mock.calls[0];
  expect([slateId, name]).toEqual([1, '1VS1 赢家获得100金币']);
  expect(contest).toMatchObject({ entryFee: 60, totalPrize: 100, contestTemplateId: 1 });
  createLineup();
  const slate = expect.objectContaining({ gamesGroupingId: 1 });
  expect(overrides.onSubmitLineup).toHaveBeenCalledWith(name, lineupTemplate, slate, wager);
});

test('a failed slate request shows a retry button, not the empty state', async () => {
  const responses = [undefined, []];
  await open(() => responses.shift());
  const retry = await screen.findByRole('button', { name: '重试' }, slow);
  expect(screen.queryByText(/暂无/)).toBeNull();
  fireEvent.press(retry);
  await screen.findByText('暂无数据', {}, slow);
});
