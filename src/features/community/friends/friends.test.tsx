import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { relationStatus } from '@/foundation/codes/community';
import { type PhoneContact, readContacts } from '@/platform/contacts';
import { selectRedDotFlags } from '@/service/selectors';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';
import { createDataSource } from './contacts/contactRows';
import { splitAtMatch } from './search/splitAtMatch';

jest.mock('@/platform/contacts');

const contact = (givenName: string, ...phoneNumbers: string[]): PhoneContact => ({
  givenName,
  familyName: '',
  phoneNumbers,
});

test.each([
  ['abcABC', 'abc', ['abc', 'ABC', '']],
  ['axb', 'a.b', ['axb', '', '']],
  ['(a.b)', 'a.b)', ['(', 'a.b)', '']],
  ['小赞', '', ['小赞', '', '']],
])('in %s the search for "%s" marks %j', (nick, keyword, runs) => {
  expect(splitAtMatch(nick, keyword)).toEqual(runs);
});

test("a contact is matched by the first of its numbers that is a user's", () => {
  const matches = { 1: {}, 8622: { relationUser: { id: 2 } }, 3: { relationUser: { id: 3 } } };
  const contacts = [contact('甲', '1', '+86 2-2', '3'), contact('', '1'), contact('乙', '8622')];
  const rows = createDataSource(contacts, matches);
  expect(rows).toMatchObject([
    { section: 'Zembrix' },
    { name: '甲', relation: matches[8622] },
    { name: '乙', relation: matches[8622] },
    { section: 'NotZembrix' },
    { name: '1', number: '1' },
  ]);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
  expect(createDataSource(contacts, {})).toHaveLength(2);
});

test("an invitation opens the composer with the user's code", async () => {
  jest.mocked(readContacts).mockResolvedValue([contact('甲', '138 0013')]);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const services: Services = () => ({ body: { 1380013: {} } });
  await openScreen('Community.MyContacts', {}, services, signedIn({ id: 1, inviteCode: 'AB' }));
  fireEvent.press(await screen.findByRole('button', { name: '邀请有奖' }));
  await settle();
  const [address] = openURL.mock.lastCall ?? [];
  expect(address).toMatch(/^sms:1380013&body=/);
  expect(address).toMatch(/%3FinviteCode%3DAB$/);
});

test('refused contacts send nothing, and the settings are offered', async () => {
  jest.mocked(readContacts).mockResolvedValue(null);
  const services = jest.fn((_url: string) => undefined);
  await openScreen('Community.MyContacts', {}, services, signedIn());
  await screen.findByText('去设置');
  expect(services.mock.calls.filter(([url]) => url.includes('userRelations'))).toEqual([]);
});

test('a request is accepted once, and one without an id sends nothing', async () => {
  const answered: string[] = [];
  const services: Services = (url, { method }) => {
    if (!url.includes('friendRequests')) return undefined;
    if (method === 'POST') answered.push(url.split('friendRequests/')[1]);
    const request = { id: 5, requestStatus: { id: answered.length ? 2 : 1 } };
    return { body: method === 'POST' ? { result: 1 } : [request, {}] };
  };
  const store = await openScreen('Community.FriendsRequest', {}, services, signedIn());
  const [first, second] = await screen.findAllByRole('button', { name: '通过请求' });
  await act(async () => {
    for (const button of [second, first, first]) fireEvent.press(button);
  });
  await screen.findByText('已添加');
  expect(answered).toEqual(['5']);
  expect(selectRedDotFlags(store.getState()).community.friendRequestCount).toBe(1);
});

test('an accepted request shows up in the friends list beneath', async () => {
  const list: object[] = [];
  const services: Services = (url, { method }) => {
    if (url.endsWith('/friends')) return { body: { list } };
    if (!url.includes('friendRequests')) return undefined;
    if (method === 'POST') list.push({ relationUser: { id: 2, nick: '新朋友' } });
    return { body: method === 'POST' ? { result: 0 } : [{ id: 5 }] };
  };
  await openScreen('Community.Friends', {}, services, signedIn());
  await settle(520);
  fireEvent.press(await screen.findByText('好友请求'));
  fireEvent.press(await screen.findByRole('button', { name: '通过请求' }));
  await screen.findByText('新朋友', { includeHiddenElements: true });
});

test('the search offers to add only strangers, and sends the text as typed', async () => {
  const keywords: (string | null)[] = [];
  const services: Services = url => {
    if (url.endsWith('/friends')) return { body: { list: [{ relationUser: { id: 2 } }] } };
    if (!url.includes('users/search')) return undefined;
    keywords.push(new URLSearchParams(url.split('?')[1]).get('keyword'));
    return { body: [{ id: 1 }, { id: 2 }, { id: 3 }] };
  };
  await openScreen('Community.Friends', {}, services, signedIn());
  fireEvent.changeText(await screen.findByPlaceholderText('搜索用户名/昵称'), ' a&b#');
  await settle(520);
  fireEvent.press(screen.getByRole('button', { name: '搜索' }));
  await screen.findByText('已添加');
  expect(screen.getAllByRole('button', { name: '加为好友' })).toHaveLength(1);
  expect(keywords).toEqual([' a&b#']);
});

test('a user who accepts at once is no longer offered, also when the friends fail to load', async () => {
  const server = { list: [{ relationUser: { id: 2 } }], canRead: true };
  const services: Services = async (url, { method }) => {
    // Like a real response, this one leaves time to render the last.
    await new Promise(resolve => setTimeout(resolve));
    if (url.endsWith('/friends') && server.canRead) return { body: { list: server.list } };
    if (url.includes('users/search')) return { body: [{ id: 2 }, { id: 3, nick: '小明' }] };
    if (method !== 'POST' || !url.includes('friendRequests')) return undefined;
    server.list.push({ relationUser: { id: 3 } });
    server.canRead = false;
    return { body: { relationStatus: { id: relationStatus.Added } } };
  };
  await openScreen('Community.Friends', {}, services, signedIn());
  fireEvent.changeText(await screen.findByPlaceholderText('搜索用户名/昵称'), 'a');
  await settle(520);
  fireEvent.press(screen.getByRole('button', { name: '搜索' }));
  fireEvent.press(await screen.findByRole('button', { name: '加为好友' }));
  await screen.findByText('添加成功');
  await settle(100);
  expect(screen.queryAllByRole('button', { name: '加为好友' }).length).toBe(0);
  expect(screen.getByText('小明')).toBeOnTheScreen();
  server.canRead = true;
  fireEvent.press(screen.getByRole('button', { name: /重试/ }));
  await screen.findAllByText('已添加');
  expect(screen.queryAllByRole('button', { name: '加为好友' }).length).toBe(0);
});
