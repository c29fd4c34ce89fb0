import { act, fireEvent, screen } from '@testing-library/react-native';
import { AuthDialogMode } from '@/foundation/codes/account';
import type { NavigatorEventHandler } from '@/platform/navigation/types';
import { selectAuthModal } from '@/service/selectors';
import { setFormState, setLoginMode, toggleAuthDialog } from '@/service/state/auth';
import { setSocialNetworkState } from '@/service/state/outside';
import { startSending } from '@/service/state/sending';
import { DOUBLE_TAP_MS } from '@/shell/screen/TouchShield';
import { renderWithStore } from '@/ui/kit/testing/renderWithStore';
import { AuthDialog } from './AuthDialog';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(...before: Parameters<typeof renderWithStore>[1][]) {
  const handlers: NavigatorEventHandler[] = [];
  const navigator = {
    setOnNavigatorEvent: (handler: NavigatorEventHandler) => {
      handlers.push(handler);
      return () => {};
    },
  };
  const props = { navigator, jump: jest.fn() } as unknown as Parameters<typeof AuthDialog>[0];
  const app = renderWithStore(<AuthDialog {...props} />, toggleAuthDialog(true), ...before);
  act(() => void jest.advanceTimersByTime(DOUBLE_TAP_MS));
  const pressBack = () => act(() => handlers[0]({ type: 'NavBarButtonPress', id: 'backPress' }));
  return { ...app, pressBack, form: () => selectAuthModal(app.store.getState()) };
}

test('the first page offers the installed apps; touching its form folds it', () => {
  const { dispatch, form } = open();
  expect(screen.queryByText('其他方式登录')).toBeNull();
  dispatch(setSocialNetworkState({ qq: { installed: true } }));
  expect(screen.getByLabelText('QQ登录')).toBeTruthy();
  expect(screen.queryByLabelText('微信登录')).toBeNull();
  expect(screen.queryByText('《服务条款》')).toBeNull();

  fireEvent(screen.getByLabelText('acc-txtinput-phonenumber-1'), 'focus');
  expect(form().mode).toBe(AuthDialogMode.LoginVCode);
  fireEvent.press(screen.getByLabelText('acc-btn-back'));
  expect(form().mode).toBe(AuthDialogMode.Default);
});

test.each([
  [{ phone: '2380013800', vcode: '1' }, '请输入正确的手机号'],
  [{ phone: '13800138000', vcode: '000000' }, '请输入6位数字'],
  [{ phone: '13800138000', vcode: '12345' }, '请输入6位数字'],
])('%p is not sent', (entered, mistake) => {
  const { form, sent } = open(setFormState(entered));
  fireEvent.press(screen.getByLabelText('acc-btn-login-submit'));
  expect(form().errorMessage).toBe(mistake);
  expect(sent).toMatchObject([{ type: 'setLoginError' }]);
});

test('a sign-in is sent once, with numbers', () => {
  const { sent, dispatch } = open(setFormState({ phone: '13800138000', vcode: '012345' }));
  const submit = () => fireEvent.press(screen.getByLabelText('acc-btn-login-submit'));
  submit();
  const request = {
    phone: 13800138000,
    vcode: 12345,
    onFailure: { payload: { autoRegister: true } },
  };
  expect(sent).toEqual([expect.objectContaining({ type: 'loginUserRequest', payload: request })]);
  dispatch(startSending('loginUserRequest'));
  submit();
  expect(sent.filter(({ type }) => type === 'loginUserRequest')).toHaveLength(1);
});

test.each([
  [AuthDialogMode.ChangePassword, false, true],
  [AuthDialogMode.LoginQQ, true, false],
  [AuthDialogMode.LoginWeibo, true, true],
])('mode %p: way back %p, cross %p; the back key always closes', (mode, hasBack, hasClose) => {
  const { sent, pressBack } = open(setLoginMode({ mode }));
  expect(screen.queryByLabelText('acc-btn-back') !== null).toBe(hasBack);
  expect(screen.queryByLabelText('acc-btn-close') !== null).toBe(hasClose);
  pressBack();
  expect(sent.map(({ type }) => type)).toEqual(['cancelFetch', 'toggleAuthDialog']);
});
