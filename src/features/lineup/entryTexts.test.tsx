import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { ContestStatus, EntryFeeType } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { BulkEntryResultDto } from '@/foundation/records';
import { toggleModal } from '@/service/state/commonUI';
import { configureStore } from '@/service/store';
import { SubmitLineupConfirmation } from './builder/SubmitLineupConfirmation';
import { BulkResultDialog } from './multi/BulkResultDialog';
import { MultiEntrySubmitBar } from './multi/MultiEntrySubmitBar';
import { SharePicture } from './share/SharePicture';
import { Summary } from './success/Summary';
import { getSportTheme } from './success/sportThemes';

const nothing = () => {};

function renderWithNewStore(element: ReactElement) {
  const { store } = configureStore();
  render(<Provider store={store}>{element}</Provider>);
  return store;
}

type Node = { children: (string | Node)[] };
const textOf = ({ children }: Node): string =>
  children.map(child => (typeof child === 'string' ? child : textOf(child))).join('');
const page = () => textOf(screen.root as unknown as Node);

describe('the cost confirmation shows', () => {
  test.each([
    ['only coupons', { costCoupon: 20, costTicket: 0 }, '20点券参赛券-20'],
    ['both', { costCoupon: 5, costTicket: 15 }, '20点券参赛券-5点券-15'],
    ['nothing to pay', { costCoupon: 0, costTicket: 0 }, '20点券点券0'],
    ['gold coins', { costCoupon: 0, costTicket: 0, costCoin: 20 }, '20金币金币-20'],
    [
      'the first entry of three',
      { costCoupon: 0, costTicket: 20, joinedTimes: 0, totalAvailableTimes: 3 },
      '20点券点券-20已参赛 0/3次',
    ],
    [
      'no entry count without a limit',
      { costCoupon: 0, costTicket: 20, joinedTimes: 2, totalAvailableTimes: 0 },
      '20点券点券-20',
    ],
  ])('%s', (_, costs, text) => {
    renderWithNewStore(
      <SubmitLineupConfirmation
        entryFee={20}
        onOk={nothing}
        onCloseBeforeAction={nothing}
        {...costs}
      />,
    );
    expect(page()).toContain(`入场费 ${text}取消确认`);
  });
});

describe('the bulk entry bar shows', () => {
  const fee = (entryFee: number, ...types: EntryFeeType[]) => ({
    entryFee,
    entryFeeTypesSet: types.map(id => ({ id })),
  });
  const { Coupon, Ticket, GoldCoin } = EntryFeeType;

  test.each([
    ['both balances', [], 30, '您的余额30+100立即加入'],
    ['tickets alone', [], 0, '您的余额100立即加入'],
    ['a cost in tickets', [fee(10, Ticket), fee(5, Ticket)], 0, '共15点券 立即加入'],
    ['a cost in coupons', [fee(10, Coupon, Ticket)], 30, '共10参赛券+0点券 立即加入'],
    ['a cost in both', [fee(10, Coupon, Ticket), fee(5, Ticket)], 4, '共4参赛券+11点券 立即加入'],
    ['a cost in gold coins', [fee(10, GoldCoin)], 0, '您的余额100+200共10金币 立即加入'],
    ['gold coins and tickets', [fee(10, GoldCoin), fee(5, Ticket)], 0, '共5点券+10金币 立即加入'],
  ])('%s', (_, selectedContests, coupons, label) => {
    renderWithNewStore(
      <MultiEntrySubmitBar
        currentPoint={100}
        currentPromotionPoint={coupons}
        currentRedeemablePoint={200}
        selectedContests={selectedContests}
        onJoinButtonPressed={nothing}
      />,
    );
    expect(page()).toContain(label);
  });
});

describe('the bulk result dialog shows', () => {
  const info = (numberOfContests: number, totalPrizePool = 0, pointTotalPrizePool = 0) => ({
    successfulInfo: { numberOfContests, totalPrizePool, pointTotalPrizePool },
  });

  test.each<[string, BulkEntryResultDto, string]>([
    ['what can be won', info(2, 500, 30), '2场竞赛加入成功！最高可赢取 500金币 和 30点券前往大厅'],
    ['tickets alone', info(1, 0, 30), '1场竞赛加入成功！最高可赢取 30点券前往大厅'],
    ['no prize line without prizes', info(1), '1场竞赛加入成功！前往大厅'],
    [
      'which contests refused, and why',
      {
        errors: [
          { errorMessage: '人数已满', contests: [{ name: '甲' }, { name: '乙' }] },
          { errorMessage: '已开赛', contests: [] },
        ],
      },
      '0场竞赛加入成功！2场人数已满无法加入甲乙前往大厅',
    ],
  ])('%s', (_, result, text) => {
    const store = renderWithNewStore(
      <BulkResultDialog
        confirmType="result"
        result={result}
        onContinue={nothing}
        onLeave={nothing}
      />,
    );
    act(() => void store.dispatch(toggleModal('result')));
    expect(page()).toContain(text);
  });
});

describe('after an entry', () => {
  const contestInfo = { sportsId: SportsIdMap.NBA, curParticipant: 5, maxParticipant: 10 };

  test.each([
    [
      'the counts include it',
      { totalAllowedMultiEntry: 3, totalPrize: 90 },
      '6/10参赛者90奖池已参赛1/3 次',
    ],
    ['the entry count is hidden without a limit', { rewardTypeName: '金币' }, '6/10参赛者0金币'],
  ])('%s', (_, info, text) => {
    const context = { contestInfo: { ...contestInfo, ...info }, numberOfEntries: 0, lineup: [] };
    renderWithNewStore(<Summary context={context} theme={getSportTheme(SportsIdMap.NBA)} />);
    expect(page().endsWith(text)).toBe(true);
  });
});

describe('a shared lineup shows', () => {
  const { Upcoming, Live, Completed } = ContestStatus;
  const lineup = [
    { fantasyPointsPerGame: 10.111 },
    { player: { playerSeasons: [{ fantasyPointsPerGame: 20.222 }] } },
    {},
  ];

  test.each([
    ['the projected score', Upcoming, {}, '奖池90今天开赛30.33阵容预估分'],
    [
      'its points',
      Live,
      { teamScore: 12.345, ranking: 2 },
      '预计获得90当前排名\u00a0212.35 阵容评分 ',
    ],
    ['no rank when it is unknown', Live, { teamScore: 9 }, '预计获得909 阵容评分 '],
    [
      'the projected score when it has no points',
      Completed,
      { teamScore: 0 },
      '获得9030.33阵容预估分',
    ],
  ])('%s', (_, status, more, text) => {
    const shared = { sportsId: 99, status, prize: 90, startTime: '今天', lineup, ...more };
    renderWithNewStore(<SharePicture shared={shared} />);
    expect(page()).toContain(text);
  });
});
