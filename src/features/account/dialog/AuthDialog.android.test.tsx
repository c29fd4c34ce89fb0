import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { UnknownAction } from 'redux';
import { AuthDialogMode } from '@/foundation/codes/account';
import { DOUBLE_TAP_MS } from '@/platform/navigation';
import { selectAuthModal } from '@/service/selectors';
import { setFormState, setLoginMode, startLoginSaga } from '@/service/state/auth';
import { setSocialNetworkState } from '@/service/state/outside';
import { openScreen, type Services, settle } from '@/shell/testing';

const slow = { timeout: 10_000 };
const SUBMIT = 'acc-btn-login-submit';
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

/** Opens the dialog through the sign-in saga. Login requests are recorded and fail after a delay. */
async function open(...actions: UnknownAction[]) {
  const logins: unknown[] = [];
  const services: Services = async (_url, { body }) => {
    if (!String(body).includes('vcode')) return { body: { access_token: 's' } };
    logins.push(JSON.parse(String(body)));
    await new Promise(resolve => setTimeout(resolve, 100));
    return { status: 400, body: { message: '验证码错误' } };
  };
  const store = await openScreen('Setting', {}, services);
  const dispatch = (action: UnknownAction) => act(async () => void store.dispatch(action));
  for (const action of [startLoginSaga(), ...actions]) await dispatch(action);
  await screen.findByLabelText(SUBMIT, {}, slow);
  await settle(DOUBLE_TAP_MS + 50);
  return { dispatch, logins, form: () => selectAuthModal(store.getState()) };
}

test('the first page offers the installed apps, and shrinks to its form on focus', async () => {
  const missing = { installed: false };
  const { dispatch, form } = await open(
    setSocialNetworkState({ wechat: missing, qq: missing, weibo: missing }),
  );
  expect(screen.queryByText('其他方式登录')).toBeNull();
  await dispatch(setSocialNetworkState({ qq: { installed: true } }));
  expect(screen.getByLabelText('QQ登录')).toBeOnTheScreen();
  expect(screen.queryByLabelText('微信登录')).toBeNull();
  expect(screen.queryByText('《服务条款》')).toBeNull();

  fireEvent(screen.getByLabelText('acc-txtinput-phonenumber-1'), 'focus');
  expect(form().mode).toBe(AuthDialogMode.LoginVCode);
  expect(screen.queryByLabelText('QQ登录')).toBeNull();
  press('acc-btn-back');
  expect(form().mode).toBe(AuthDialogMode.Default);
});

test.each([
  [{ phone: '2380013800', vcode: '1' }, '请输入正确的手机号'],
  [{ phone: '13800138000', vcode: '000000' }, '请输入6位数字'],
  [{ phone: '13800138000', vcode: '12345' }, '请输入6位数字'],
])('%p is not sent', async (entered, error) => {
  const { logins } = await open(setFormState(entered));
  press(SUBMIT);
  await settle();
  expect(screen.getByText(error)).toBeOnTheScreen();
  expect(logins).toEqual([]);
});

test('the phone number can be pasted with spaces and +86, and takes no 12th digit', async () => {
  const { form } = await open();
  const type = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('acc-txtinput-phonenumber-1'), text);
    return form().phone;
  };
  expect(type('+86 138 0013 8000')).toBe('13800138000');
  expect(type('138001380001')).toBe('13800138000');
  expect(type('')).toBe('');
});

test('two presses send one login with numbers, and its failure shows in the dialog', async () => {
  const { logins } = await open(setFormState({ phone: '13800138000', vcode: '012345' }));
  press(SUBMIT);
  press(SUBMIT);
  await screen.findByText('验证码错误', {}, slow);
  expect(logins).toMatchObject([{ phone: 13800138000, vcode: 12345 }]);
  expect(screen.getByLabelText(SUBMIT)).toBeEnabled();
});

test.each([
  [AuthDialogMode.ChangePassword, false, true],
  [AuthDialogMode.LoginQQ, true, false],
  [AuthDialogMode.LoginWeibo, true, true],
])('mode %p: back button %p, close button %p; the back key closes', async (mode, back, close) => {
  const { form } = await open(setLoginMode({ mode }));
  expect(screen.queryByLabelText('acc-btn-back') !== null).toBe(back);
  expect(screen.queryByLabelText('acc-btn-close') !== null).toBe(close);

  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(screen.queryByLabelText(SUBMIT)).not.toBeOnTheScreen(), slow);
  expect(form()).toMatchObject({ showAuthDialog: false, mode: AuthDialogMode.Default });
});
