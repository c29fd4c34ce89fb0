import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showModal } from '@/platform/navigation';
import { selectUserInfo } from '@/service/selectors';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { openScreen, signedIn } from '@/shell/testing';

const slow = { timeout: 10_000 };

test('a saved nick shows under 我的 before the record can be read again', async () => {
  const server = { canRead: true };
  const services = (_url: string, { method }: RequestInit) => {
    if (method !== 'PATCH') return server.canRead ? { body: {} } : undefined;
    server.canRead = false;
    return { body: {} };
  };
  const user = { id: 7, username: 'a', nick: '旧昵称', sex: 1, avatarUrl: 'old.png' };
  const store = await openScreen('Setting.UserInfo', {}, services, signedIn(user));
  fireEvent.changeText(await screen.findByLabelText('昵称', {}, slow), ' 新昵称 ');
  fireEvent.press(screen.getByRole('button', { name: '保存' }));
  await screen.findByText('成功更改', {}, slow);
  expect(selectUserInfo(store.getState())).toEqual({ ...user, nick: '新昵称' });
});

test('a typed nick is kept for its user, and never shown to the next', async () => {
  const services = () => ({ body: {} });
  const store = await openScreen('Setting.UserInfo', {}, services, signedIn({ id: 7, nick: '甲' }));
  fireEvent.changeText(await screen.findByLabelText('昵称', {}, slow), '新昵称');
  const changeUser = async (id: number, nick: string) => {
    await act(async () => [setUserInfo({}), setAuthTokens()].forEach(store.dispatch));
    await act(async () => signedIn({ id, nick }).forEach(store.dispatch));
  };
  await changeUser(7, '甲');
  expect(screen.getByLabelText('昵称')).toHaveDisplayValue('新昵称');
  await changeUser(8, '乙');
  expect(screen.getByLabelText('昵称')).toHaveDisplayValue('乙');
});

test.each([
  ['the next read fails', { body: {} }, '成功更改'],
  ['the response is lost', undefined, '请求失败，请重试（网络连接错误）'],
])('a saved nick shows on every screen, also when %s', async (when, response, toast) => {
  const server = { nick: '旧昵称', failures: 0 };
  const services = (url: string, { method }: RequestInit) => {
    if (method === 'PATCH' && url.endsWith('/users/info')) {
      server.nick = '新昵称';
      server.failures = when === 'the next read fails' ? 1 : 0;
      return response;
    }
    if (url.includes('signedin/users') && server.failures-- > 0) return undefined;
    return { body: { id: 7, nick: server.nick } };
  };
  const user = { id: 7, nick: server.nick };
  const store = await openScreen('Setting.UserProfile', { userId: 7 }, services, signedIn(user));
  await screen.findByText('旧昵称', {}, slow);
  await act(async () => showModal({ screen: 'Setting.UserInfo' }));
  fireEvent.changeText(await screen.findByLabelText('昵称', {}, slow), '新昵称');
  fireEvent.press(screen.getByRole('button', { name: '保存' }));
  await screen.findByText(toast, {}, slow);
  await waitFor(() => expect(selectUserInfo(store.getState()).nick).toBe('新昵称'), slow);
  await waitFor(
    () => expect(screen.queryAllByText('旧昵称', { includeHiddenElements: true })).toEqual([]),
    slow,
  );
});
