/*
 * Checks the friend contests at three levels: the titles built from a contest's stakes, the hook
 * that marks new invitations, and whole screens opened with canned service answers. The screen
 * tests find elements by their visible Chinese text or their role, so a change of wording breaks
 * them.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ContestDto } from '@/foundation/records';
import { selectRedDotFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { configureStore } from '@/service/store';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';
import { constructTitle, payoutOptions } from './creation/prizes';
import { useInviteMark } from './useInviteMark';

test.each([
  [7, 5, 85, 0, 1, '第1名29.8金币'],
  [7, 5, 85, 1, 1, '最高14.9金币：前3名有奖'],
  [7, 5, 85, 2, 1, '前4名均分奖池'],
  [3, 5, 69, 0, 2, '第1名10.4点券'],
  [3, 2, 95, 1, 1, '最高2.9金币：前3名有奖'],
  [10, 2, 0, 0, 1, '第1名0金币'],
])(
  '%i players, fee %i, %i percent, split %i and currency %i make %s',
  (participants, entryFee, payoutPercentage, option, rewardType, title) => {
    const prizePayoutDto = payoutOptions[option].payout;
    expect(
      constructTitle({ participants, entryFee, payoutPercentage, prizePayoutDto, rewardType }),
    ).toBe(title);
  },
);

test('a rising count is marked as new until it is opened, but the first load is not', () => {
  const { store } = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  // The 0 stands for the count before any response. The step to 2 is the first load and the step
  // to 3 a new invitation.
  const { result, rerender } = renderHook(useInviteMark, { wrapper, initialProps: 0 });
  rerender(2);
  expect(result.current.hasInviteRedDot).toBe(false);
  rerender(3);
  expect(result.current.hasInviteRedDot).toBe(true);
  act(() => result.current.markAsSeen());
  expect(result.current.hasInviteRedDot).toBe(false);
});

test('the lobby labels own, open and accepted contests differently, and clears its red dot', async () => {
  const prizePayouts = [1, 2, 3].map(rank => ({ rank, amount: 4 - rank }));
  // Contest 1 belongs to the signed-in user, so it must show no fee label although it has an
  // entry. The other two are an open and an accepted invitation.
  const contests: Partial<ContestDto>[] = [
    { id: 1, createdBy: 1, entryFee: 2, userEntryCount: 1 },
    { id: 2, createdBy: 2, entryFee: 5, prizePayouts },
    { id: 3, createdBy: 2, entryFee: 10, userEntryCount: 1 },
  ];
  // Starting from a fresh store's flags changes only the community's part.
  const flags = selectRedDotFlags(configureStore().store.getState());
  const store = await openScreen(
    'Community.CustomContestsLobby',
    {},
    url => (url.includes('customize/joinable?') ? { body: { contests } } : undefined),
    [...signedIn(), syncRedDotFlags({ ...flags, community: { hasNewContestInvite: true } })],
  );
  await screen.findByText('3条来自朋友的邀请');
  // The fee label's text is a single string, so its children can be compared directly.
  expect(screen.getAllByText(/点券|已应战/).map(label => label.props.children)).toEqual([
    '5点券',
    '已应战',
  ]);
  // The amounts are 3, 2 and 1 for ranks 1 to 3. The first rank and the ellipsis must appear, but
  // not rank 3.
  expect(screen.getByText(/^第1名获 3金币.*···$/)).toBeOnTheScreen();
  expect(screen.queryByText(/第3名|没有更多了/)).toBeNull();
  expect(selectRedDotFlags(store.getState()).community).toEqual({});
});

test('confirmed friends set the number of players, and choosing the mode again drops them', async () => {
  // The entry without a relationUser must not count: the two real friends and the creator make the
  // 3 players expected below.
  const list = [{ relationUser: { id: 2, nick: '甲' } }, {}, { relationUser: { id: 3 } }];
  const services: Services = url => (url.endsWith('/friends') ? { body: { list } } : undefined);
  await openScreen('Community.CreateCustomContest', { initialType: 2 }, services, signedIn());
  const next = () => screen.findByRole('button', { name: '下一步' }, { timeout: 5000 });
  expect(await next()).toBeDisabled();
  await settle(520);
  fireEvent.press(screen.getByText('向好友发出邀请'));
  await screen.findByText('甲');
  fireEvent.press(screen.getByText('全选'));
  fireEvent.press(screen.getByRole('button', { name: '确定' }));
  expect(await next()).toBeEnabled();
  expect(screen.getByText('已选择2位')).toBeOnTheScreen();
  expect(screen.getByText('3')).toBeOnTheScreen();

  await settle(350);
  // The mode is already private, so this shows that choosing it again also empties the selection.
  fireEvent.press(screen.getByText('好友模式'));
  expect(await next()).toBeDisabled();
});
