import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { push } from '@/platform/push';
import { openScreen, settle } from '../testing';
import { AppRoot } from './AppRoot';

test('screens and links open after Android has made the activity anew', async () => {
  const store = await openScreen('Lobby');
  const { unmount } = screen;
  render(<AppRoot store={store} />);
  await settle(800);
  await act(async () => unmount());
  await settle(200);
  fireEvent.press(screen.getByRole('tab', { name: '我的' }));
  await settle(300);
  fireEvent.press(screen.getByText('设置'));
  await settle(1200);
  expect(screen.getByText('账号绑定')).toBeOnTheScreen();
  const extras = { deepLink: 'zx://go/Setting.AboutUs' };
  await act(async () => push.simulateOpened({ id: 'link', extras }));
  expect(await screen.findByRole('header', { name: '关于我们' })).toBeOnTheScreen();
});
