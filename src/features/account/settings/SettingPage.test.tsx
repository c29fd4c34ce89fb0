import { fireEvent, screen } from '@testing-library/react-native';
import { setAuthTokens } from '@/service/state/storage';
import { openScreen, settle, signedIn } from '@/shell/testing';

test('a sign-out that is confirmed after the session has ended waits for no sign-in', async () => {
  const store = await openScreen('Setting.SettingPage', {}, undefined, signedIn());
  fireEvent.press(screen.getByLabelText('acc-btn-quit'));
  await settle();
  store.dispatch(setAuthTokens());
  fireEvent.press(screen.getByText('确定'));
  await settle(600);
  expect(screen.queryByLabelText('acc-btn-login-with-password')).toBeNull();
});
