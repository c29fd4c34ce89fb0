import { act, screen } from '@testing-library/react-native';
import { loginUserRequest } from '@/service/endpoints/account';
import { openScreen } from '@/shell/testing';

test('the contests come by themselves after a sign-in', async () => {
  const place = { sportsId: 1, gamesGroupingId: 7, lineupId: 3 };
  const store = await openScreen('Lobby.MultiContestReuseLineup', place, url => ({
    body: url.includes('/joinable/7') ? [{ id: 5, sportsId: 1, name: '单挑擂台' }] : {},
  }));
  expect(screen.queryByText('单挑擂台')).toBeNull();
  await act(async () => store.dispatch(loginUserRequest.success({ authToken: 'token' })));
  expect(await screen.findByText('单挑擂台')).toBeOnTheScreen();
});
