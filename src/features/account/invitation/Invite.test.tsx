import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, settle, signedIn } from '@/shell/testing';

const slow = { timeout: 10_000 };

/**
 * Opens the screen against a server that accepts the claim or not, and whose response may be lost.
 */
async function openInvite(server: {
  accepts: boolean;
  response?: { status?: number; body: object };
}) {
  const state = { claims: 0, isInvited: false };
  const services = (url: string) => {
    if (url.includes('/inviteCodes/')) {
      state.claims += 1;
      state.isInvited ||= server.accepts;
      return server.response;
    }
    if (!url.includes('/share/info')) return { body: { id: 1 } };
    return { body: state.isInvited ? { inviter: { nick: '小赞' } } : {} };
  };
  await openScreen('Setting.Invite', {}, services, signedIn());
  await screen.findByText('确认', {}, slow);
  return state;
}

test.each([
  ['领取成功: 获得5券', { accepts: true, response: { body: { shareRegRewardPoint: 5 } } }],
  ['领取成功', { accepts: true, response: { body: { shareRegRewardPoint: 0 } } }],
  ['领取成功', { accepts: true }],
  ['点券领取失败', { accepts: false, response: { status: 400, body: { message: '不存在' } } }],
  ['点券领取失败', { accepts: false }],
])('two taps claim once and say %s when the server is %j', async (toast, server) => {
  const state = await openInvite(server);
  fireEvent.press(screen.getByText('确认'));
  fireEvent.press(screen.getByText('确认'));
  await screen.findAllByText(toast, {}, slow);
  expect(state.claims).toBe(1);
  if (server.accepts) await screen.findByText('小赞');
  else expect(screen.getByRole('button', { name: '确认' })).toBeEnabled();
});

test('an earlier claim that went through is not reported as a failure', async () => {
  const state = await openInvite({ accepts: false, response: { status: 400, body: {} } });
  state.isInvited = true;
  fireEvent.press(screen.getByText('确认'));
  await screen.findByText('小赞', {}, slow);
  await settle(200);
  expect(screen.queryByText('点券领取失败')).toBeNull();
});
