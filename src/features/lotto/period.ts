import { LottoStatus } from '@/foundation/codes/guessGames';
import { parseDateTimeCached } from '@/foundation/dateParser';
import { toTwoDecimals } from '@/foundation/helpers';
import type { LineupPositionDto, LineupPositions, LottoDto } from '@/foundation/records';

export const LOTTO_TITLE = '范特西超级乐透-NBA6人';

/** The server sends a lineup's slots as a list or as a map by slot. */
export type Slots = LineupPositionDto[] | LineupPositions | undefined;

export const listSlots = (slots: Slots): LineupPositionDto[] => Object.values(slots ?? {});

/** A period is named after the local day of its games. Without a start time the name is empty. */
export function getLottoPeriodName({ startTime }: LottoDto, format = 'MM.DD'): string {
  const start = parseDateTimeCached(startTime);
  return start.isValid() ? start.format(format) : '';
}

/** The user's payout, if the user has won the period. */
export function checkWinLotto(lotto: LottoDto, userId: number | string | undefined) {
  if (userId === undefined) return undefined;
  return lotto.lottoPrizePayouts?.find(payout => String(payout.userId) === String(userId));
}

export function getSalaryAndFantasyPoints(slots: Slots): [salary: number, fantasyPoints: number] {
  const sum = (field: 'salary' | 'fantasyPoints') => {
    const values = listSlots(slots).map(slot => Number(slot.playerGame?.data?.[field] ?? 0));
    return toTwoDecimals(values.reduce((total, value) => total + value, 0));
  };
  return [sum('salary'), sum('fantasyPoints')];
}

export const isCompleted = ({ status }: LottoDto) => status?.id === LottoStatus.Completed;

export const isAwaitingResults = ({ status }: LottoDto) =>
  status?.id === LottoStatus.Initial ||
  status?.id === LottoStatus.Started ||
  status?.id === LottoStatus.Calculating;

export const getBestLineupCaption = (lotto: LottoDto) =>
  `（${getLottoPeriodName(lotto)}期最佳阵容）`;

/** The day's best lineup with its sums. */
export function getBestLineup({ optimalUserLineup }: LottoDto) {
  const players = optimalUserLineup?.lineupPositions;
  const [salary, fantasyPoints] = getSalaryAndFantasyPoints(players);
  return { players, sums: { salary, fantasyPoints } };
}
