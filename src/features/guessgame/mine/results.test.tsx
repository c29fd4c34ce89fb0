import { fireEvent, render, screen } from '@testing-library/react-native';
import { GuessGameRewardStatus as Reward } from '@/foundation/codes/guessGames';
import type { UserPredictionDto } from '@/foundation/records';
import { openScreen, settle, signedIn } from '@/shell/testing';
import { aCombination, anEntry } from '../combi/testing';
import { CompletedCard } from './CompletedCard';

const withOdds = { category: 3, payoutSetting: 3 };
const RESULT = ['MyContests.MyGuessGameInfo', { predictionId: 70 }];
const LEDGER = ['Setting.AccountRecord', { initialPage: 0 }];

test.each([
  ['won', Reward.CompletedWinReward, {}, '120', [RESULT]],
  ['unpaid', Reward.CompletedPendingPayout, {}, '结算中', [RESULT]],
  ['won odds', Reward.CompletedWinReward, withOdds, '120', []],
  ['cancelled odds', Reward.Canceled, withOdds, '入场费返还', [LEDGER]],
])(
  'the card of a %s game shows its outcome and opens the right screen',
  (_, id, prediction, text, jumps) => {
    const jump = jest.fn();
    const entry = anEntry([11], { prediction, rewardStatus: { id }, rewardAmount: 120 });
    render(<CompletedCard entry={entry} jump={jump} />);
    fireEvent.press(screen.getByText(text));
    expect(jump.mock.calls).toEqual(jumps);
  },
);

async function openResult(own: UserPredictionDto, opponent?: UserPredictionDto) {
  const services = (url: string) => ({ body: url.includes('/70') ? own : (opponent ?? {}) });
  await openScreen('MyContests.MyGuessGameInfo', { predictionId: 70 }, services, signedIn());
}

test.each([
  [Reward.CompletedPendingPayout, 2, { flags: ['竞猜获胜'], banners: ['获胜'], scores: 1 }],
  [Reward.CompletedNoReward, 3, { flags: ['竞猜失败'], banners: ['平局', '平局'], scores: 1 }],
  [Reward.RewardCalculating, undefined, { flags: [], banners: [], scores: 0 }],
])('reward status %i with winner %s sets flag, banners and scores', async (id, winner, shown) => {
  const predictionMatch = { homeTeamScore: 98, winner: winner ? { id: winner } : undefined };
  await openResult(anEntry([11], { rewardStatus: { id }, prediction: { predictionMatch } }));
  await screen.findByText('vs');
  const labels = (name: RegExp) =>
    screen.queryAllByLabelText(name).map(({ props }) => props['aria-label']);
  expect({
    flags: labels(/^竞猜(获胜|失败)$/),
    banners: labels(/^(获胜|平局)$/),
    scores: screen.queryAllByText('98').length,
  }).toEqual(shown);
});

describe('the ranking of a combination', () => {
  const prediction = aCombination([11, 21, 31]);
  // The opponent has no answer to the last question.
  const opponent = anEntry([12, 21], { id: 71, user: { id: 2, nick: '对手' }, prediction });

  async function pressOpponent(id: Reward) {
    const own = anEntry([11, 21, 31], { prediction, correctAnswer: 3, rewardStatus: { id } });
    await openResult({ ...own, opponents: [own, opponent] }, opponent);
    fireEvent.press(await screen.findByRole('button', { name: /赢得/ }));
    fireEvent.press(await screen.findByText('对手'));
    await settle();
  }

  test('opens the comparison, which marks the wrong answer', async () => {
    await pressOpponent(Reward.CompletedWinReward);
    await screen.findByText('Q3');
    expect(screen.getAllByLabelText('答错')).toHaveLength(1);
  });

  test('opens nothing while it lists participants without entries', async () => {
    await pressOpponent(Reward.CompletedPendingPayout);
    expect(screen.queryByText('关闭')).toBeNull();
  });
});
