import { act, fireEvent, screen } from '@testing-library/react-native';
import { LineupTemplateIdMap, LottoStatus } from '@/foundation/constants';
import { dismissAllModals, showModal } from '@/platform/navigation';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';

const ENTERED = '成功参加本轮最佳阵容评选';

const aPeriod = (status: LottoStatus) => ({
  id: 3,
  lineupTemplateId: LineupTemplateIdMap.Nba6Picks,
  status: { id: status },
  startTime: '2099-05-12T08:30:00+08:00',
});

test.each([
  ['shows it', { participated: true }, ENTERED],
  ['offers a retry if it fails to reload', undefined, '重试'],
])('after a late entry the reopened lottery %s', async (_, change, text) => {
  let period: object | undefined = aPeriod(LottoStatus.Initial);
  let respond = () => {};
  const services: Services = (url, { method }) => {
    if (url.includes('/lottos/')) return period && { body: { lottos: [period] } };
    if (!url.includes('/userLottos') || method === 'GET') return { body: {} };
    return new Promise(resolve => (respond = () => resolve({ body: {} })));
  };
  await openScreen('Lobby.Lotto', {}, services, signedIn());
  fireEvent.press(await screen.findByRole('button', { name: '参加投注' }));
  await settle();
  await act(async () => dismissAllModals());
  await act(async () => showModal({ screen: 'Lobby.Lotto' }));
  expect(await screen.findByRole('button', { name: '参加投注' })).toBeDisabled();

  period = change && { ...period, ...change };
  respond();
  await settle(300);
  const shown = screen.getAllByText(/^(参加投注|重试|成功参加.*)$/);
  // The second text is the toast.
  expect(shown.map(({ props }) => props.children)).toEqual([text, ENTERED]);
});

test('an entry after the close says so, and removes the button', async () => {
  let status = LottoStatus.Initial;
  const services: Services = (url, { method }) => {
    if (url.includes('/lottos/')) return { body: { lottos: [aPeriod(status)] } };
    if (!url.includes('/userLottos') || method === 'GET') return { body: {} };
    return { status: 400, body: { message: '本期已截止' } };
  };
  await openScreen('Lobby.Lotto', {}, services, signedIn());
  const button = await screen.findByRole('button', { name: '参加投注' });
  status = LottoStatus.Started;
  fireEvent.press(button);
  expect(await screen.findByText('本期已截止')).toBeOnTheScreen();
  await settle(300);
  expect(screen.getByRole('button', { name: '全部最佳阵容' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '参加投注' })).toBeNull();
});
