import { fireEvent, screen } from '@testing-library/react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import type { UserContestDto } from '@/foundation/records';
import { openScreen, signedIn } from '@/shell/testing';

const slow = { timeout: 10_000 };
const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

const anEntry = (id: number, status: number, fields?: UserContestDto): UserContestDto => ({
  id,
  contest: { name: `竞赛${id}`, status, sportsId: 1, maxParticipant: 50 },
  ...fields,
});

/** `entries` can be changed while the tab is open. */
async function open(entries: UserContestDto[]) {
  const search = (url: string) => {
    const statuses = /statuses=([\d,]*)/.exec(url.split('?')[1])?.[1].split(',').map(Number);
    const found = entries.filter(({ contest }) => statuses?.includes(contest?.status ?? 0));
    const live = entries.filter(({ contest }) => contest?.status === ContestStatus.Live);
    return {
      statusUserContestCount: { [ContestStatus.Live]: live.length },
      sortedUserContestIds: found.map(({ id }) => id),
      userContests: Object.fromEntries(found.map(entry => [entry.id, entry])),
    };
  };
  const services = (url: string) => ({ body: url.includes('/search') ? search(url) : {} });
  await openScreen('MyContests', {}, services, signedIn());
  press('我的赛事');
  await screen.findByRole('tab', { name: '进行中' }, slow);
}

test('a contest that has started moves from the upcoming page to the live count', async () => {
  const entries = [anEntry(1, ContestStatus.Upcoming)];
  await open(entries);
  await screen.findByText('阵容显示', {}, slow);

  entries[0] = anEntry(1, ContestStatus.Live, { ranking: 3 });
  press('进行中');
  await screen.findByText('3/50', {}, slow);
  expect(screen.getByRole('tab', { name: '进行中' })).toHaveTextContent('进行中1');
  press('未开始');
  await screen.findByText('暂无未开始的比赛', {}, slow);
  expect(screen.getByRole('tab', { name: '进行中' })).toHaveTextContent('进行中1');
});

test('completed rows show a prize, a pending settlement or a refund', async () => {
  await open([
    anEntry(1, ContestStatus.Completed, { awardedPoint: 12 }),
    anEntry(2, ContestStatus.Completed),
    anEntry(3, ContestStatus.Canceled),
    anEntry(4, ContestStatus.Canceled, {
      contest: { name: '竞赛4', status: ContestStatus.Canceled, entryFeeTypesSet: [{ id: 3 }] },
    }),
  ]);
  press('已结束');
  await screen.findByText('没有更多了', {}, slow);
  const [won, settling, canceled, paidInCoins] = screen.getAllByRole('button', { name: /竞赛\d/ });
  expect(won).toHaveTextContent(/阵容评分 012$/);
  expect(settling).toHaveTextContent(/结算中$/);
  expect(canceled).toHaveTextContent(/竞赛取消点券返还成员未满--$/);
  expect(paidInCoins).toHaveTextContent(/0金币.*竞赛取消金币返还成员未满--$/);
});
