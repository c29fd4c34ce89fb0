import { screen } from '@testing-library/react-native';
import { openScreen } from '@/shell/testing';

test('a contest without games shows an empty state in its games tab', async () => {
  const contest = { id: 7, sportsId: 1, startTime: '2030-01-02T10:00:00Z', contestGames: [] };
  await openScreen('Lobby.ContestInfo', { id: 7 }, url => ({
    body: url.includes('/contests/7') ? contest : { access_token: 's' },
  }));
  await screen.findByRole('tab', { name: '真实比赛' }, { timeout: 10_000 });
  expect(screen.getByText('暂无比赛')).toBeOnTheScreen();
});
