/*
 * Checks that the profile dialog recovers when its first request brings no player, whether by an
 * empty body or a failure.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/shell/testing';

test.each([
  ['a response without the player', { body: {} }],
  ['a failure', undefined],
])('after %s, a retry loads the profile', async (_, first) => {
  // Consumed in order: the first request gets the bad response, the retry gets the player.
  const profiles = [first, { body: { data: { customNameZhCn: '库里' } } }];
  await openScreen('Modal.PlayerProfileDialog', { sportsId: 1, playerUniqueId: '30' }, url =>
    url.includes('players/1/30?') ? profiles.shift() : { body: { access_token: 's' } },
  );
  fireEvent.press(await screen.findByRole('button', { name: '重试' }));
  expect(await screen.findByText('库里')).toBeOnTheScreen();
});
