import { screen } from '@testing-library/react-native';
import { LottoStatus } from '@/foundation/codes/guessGames';
import { openScreen, signedIn } from '@/shell/testing';

test('the best lineup writes names as the other screens do', async () => {
  const playerGame = { data: { player: { customNameZhCn: '德弗森,罗卡拉' } } };
  const optimalUserLineup = { lineupPositions: [{ playerGame }] };
  const body = { id: 3, status: { id: LottoStatus.Completed }, optimalUserLineup };
  await openScreen('Lobby.LottoDetail', { id: 3 }, () => ({ body }), signedIn());
  expect(await screen.findByText('德弗森-罗卡拉')).toBeOnTheScreen();
});

test.each([
  [LottoStatus.Started, /请耐心等待/, false],
  [LottoStatus.Calculating, /请耐心等待/, false],
  [LottoStatus.Canceled, '03.05期已取消', true],
])('a period with status %i says why it has no results', async (id, text, disabled) => {
  const body = { id: 3, status: { id }, startTime: new Date(2018, 2, 5).toISOString() };
  await openScreen('Lobby.LottoDetail', { id: 3 }, () => ({ body }), signedIn());
  await screen.findByText(text);
  expect(screen.getByRole('button', { name: '分享', disabled })).toBeOnTheScreen();
});
