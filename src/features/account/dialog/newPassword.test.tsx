import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AuthDialogMode } from '@/foundation/codes/account';
import { DOUBLE_TAP_MS } from '@/platform/navigation';
import { setFormState, setLoginMode, startLoginSaga } from '@/service/state/auth';
import { openScreen, type Services, settle } from '@/shell/testing';

const slow = { timeout: 10_000 };
const SUBMIT = 'acc-btn-change-password';
const enter = (password: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(/^新密码/), password);

/**
 * Opens the page for a new password. The service gives the responses in turn. Returns a function that
 * presses the button and checks what it sends.
 */
async function open(
  responses: ReturnType<Services>[],
  mode: AuthDialogMode = AuthDialogMode.ChangePassword,
) {
  const sent: string[] = [];
  const services: Services = (url, { body }) => {
    const name = /(reset|register|login)$/.exec(url)?.[1];
    if (!name) return { body: { access_token: 's' } };
    const { password, vcode } = JSON.parse(String(body));
    sent.push([name, password, vcode].filter(Boolean).join(' '));
    return responses.shift();
  };
  const store = await openScreen('Setting', {}, services);
  for (const action of [
    startLoginSaga(),
    setLoginMode({ mode }),
    setFormState({ phone: '13800138000', vcode: '123456' }),
  ]) {
    await act(async () => void store.dispatch(action));
  }
  await screen.findByLabelText('acc-btn-login-submit', {}, slow);
  await settle(DOUBLE_TAP_MS + 50);
  fireEvent.press(screen.getByLabelText('acc-btn-login-submit'));
  await screen.findByLabelText(SUBMIT, {}, slow);
  enter('secret-1');
  return async (...expected: string[]) => {
    sent.length = 0;
    fireEvent.press(screen.getByLabelText(SUBMIT));
    await waitFor(() => expect(sent).toEqual(expected), slow);
    await settle(50);
    expect(sent).toEqual(expected);
  };
}

const lost = undefined;
const done = { body: {} };
const signedIn = { body: { id_token: 't' } };
const refused = (message: string) => ({ status: 400, body: { message } });
const usedUp = refused('验证码错误或已过期');
const wrong = refused('手机号或密码错误');
const reset = 'reset secret-1 123456';
const login = 'login secret-1';

test.each([
  ['was lost', [lost, signedIn], [[reset], [login]]],
  ["was followed by a sign-in's loss", [done, lost, signedIn], [[reset, login], [login]]],
  ['and the next sign-in were lost', [lost, lost, signedIn], [[reset], [login], [login]]],
  ['never arrived', [lost, wrong, done, signedIn], [[reset], [login, reset, login]]],
  ['was refused', [usedUp, done, signedIn], [[reset], [reset, login]]],
  ['was refused after a loss', [lost, wrong, usedUp, usedUp], [[reset], [login, reset], [reset]]],
])('a retry after a reset that %s', async (_, responses, expected) => {
  const press = await open([...responses]);
  for (const requests of expected) await press(...requests);
  if (responses.at(-1) !== signedIn) return;
  await waitFor(() => expect(screen.queryByLabelText(SUBMIT)).not.toBeOnTheScreen(), slow);
});

test('a registration whose response was lost signs in at the next press', async () => {
  const press = await open([lost, signedIn], AuthDialogMode.Registration);
  await press('register secret-1 123456');
  await press(login);
});

test('another password is set anew after a loss', async () => {
  const press = await open([lost, usedUp]);
  await press(reset);
  enter('se\u2006cret-2'); // An iPhone puts this space into unfinished pinyin.
  await press('reset secret-2 123456');
  expect(screen.getByText('验证码错误或已过期')).toBeOnTheScreen();
});

test("a refused sign-in's error doesn't show while the reset is sent again", async () => {
  const press = await open([lost, wrong, new Promise(() => {})]);
  await press(reset);
  await press(login, reset);
  expect(screen.queryByRole('alert')).toBeNull();
});
