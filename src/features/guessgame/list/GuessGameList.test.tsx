import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';
import { aPrediction, WITH_ODDS } from '../samples';

test('switching tabs clears the rows at once, and a failed page can be retried', async () => {
  const queries: string[] = [];
  let response: ReturnType<Services> = { body: [{ prediction: aPrediction(WITH_ODDS) }] };
  const services: Services = url => {
    if (!url.includes('/predictions/joinable')) return undefined;
    queries.push(url.split('?')[1]);
    return response;
  };
  const params = { initialTabIdx: 1, initialSportsGroup: 5 };
  await openScreen('Lobby.GuessGameList', params, services, signedIn());
  await screen.findByText('大分');

  response = undefined;
  fireEvent.press(screen.getByRole('tab', { name: '疯狂竞猜' }));
  fireEvent.press(screen.getByRole('tab', { name: '火热竞猜' }));
  expect(screen.queryByText('大分')).toBeNull();
  await settle(200);
  expect(screen.queryByText('暂无竞猜')).toBeNull();

  response = { body: [] };
  fireEvent.press(await screen.findByRole('button', { name: '重试' }));
  await screen.findByText('暂无竞猜');
  expect(queries).toEqual([
    'sportsGroups=5&payoutSettings=3',
    'sportsGroups=5&payoutSettings=1,2',
    'sportsGroups=5&payoutSettings=1,2',
  ]);
});
