import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { readContacts } from '@/platform/contacts';
import { openScreen, settle, signedIn } from '@/shell/testing';

jest.mock('@/platform/contacts');

const openContacts = () =>
  openScreen(
    'Community.MyContacts',
    {},
    () => ({ body: { 138: {} } }),
    signedIn({ id: 1, inviteCode: 'AB' }),
  );

test("an invitation's link is encoded twice, and the text before it once", async () => {
  const contact = { givenName: '甲', familyName: '', phoneNumbers: ['138'] };
  jest.mocked(readContacts).mockResolvedValue([contact]);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openContacts();
  fireEvent.press(await screen.findByRole('button', { name: '邀请有奖' }));
  await settle();
  expect(decodeURIComponent(openURL.mock.lastCall?.[0] ?? '')).toMatch(
    /^sms:138\?body=我正在Zembrix.*%3FinviteCode%3DAB$/,
  );
});

test('a refused permission shows only the headings and no settings dialog', async () => {
  jest.mocked(readContacts).mockResolvedValue(null);
  await openContacts();
  await screen.findByText('已加入Zembrix');
  await settle();
  expect(screen.queryByText('去设置')).toBeNull();
});
