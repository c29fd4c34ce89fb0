/*
 * Lays out the lottery widgets over their background, one gallery sample per entry of a
 * title-to-widget map. Two lotteries feed the widgets, one without payouts and one derived from it
 * with two winners, so the same widget can be seen in both states. The player list is computed
 * from a row of positions. Everything is built once at module load.
 */
import type { ReactNode } from 'react';
import { ActionBar } from '@/features/lotto/widgets/ActionBar';
import { AwardInfoBar } from '@/features/lotto/widgets/AwardInfoBar';
import { LottoBackground } from '@/features/lotto/widgets/LottoBackground';
import { LottoRule } from '@/features/lotto/widgets/LottoRule';
import { NbaPlayersPanel } from '@/features/lotto/widgets/NbaPlayersPanel';
import { largePosition, NbaPositionsPanel } from '@/features/lotto/widgets/NbaPositionsPanel';
import { PoolSummary } from '@/features/lotto/widgets/PoolSummary';
import { PrizePool } from '@/features/lotto/widgets/PrizePool';
import { ResultsHeading } from '@/features/lotto/widgets/ResultsHeading';
import { SalaryFantasyBar } from '@/features/lotto/widgets/SalaryFantasyBar';
import { YouWinInfoBar } from '@/features/lotto/widgets/YouWinInfoBar';
import { ContestRewardType } from '@/foundation/constants';
import type { LineupPositionDto, LottoDto } from '@/foundation/records';
import { type Group, Sample } from '../Sample';
import { avatars, longName, nothing } from '../samples';

/**
 * Salary and points fall with the position: the first player gets 12,000 and 61.25, the sixth
 * 12,000 - 1500 * 5 = 4500 and 61.25 - 7 * 5 = 26.25. `avatars` must hold at least six entries,
 * because `avatarUrl` is read from each without a check and a shorter list would throw while the
 * module loads. Only the second player has the long name.
 */
const players: LineupPositionDto[] = ['PG', 'SG', 'SF', 'PF', 'C', 'U'].map(
  (sportsPosition, index) => ({
    sportsPosition,
    playerGame: {
      data: {
        salary: 12_000 - 1500 * index,
        fantasyPoints: 61.25 - 7 * index,
        player: {
          customNameZhCn: index === 1 ? longName : '林远航',
          photoUrl: avatars[index].avatarUrl,
        },
      },
    },
  }),
);
/**
 * There is no `lottoPrizePayouts` here at all, not even an empty array, which is what the widgets
 * meet before anyone has won.
 */
const unwon: LottoDto = {
  startTime: '2024-03-14T00:00:00Z',
  totalPrize: 28_650,
  curParticipant: 1204,
};
/**
 * The two payouts of 14,325 add up to the 28,650 of `totalPrize`, so change these numbers
 * together.
 */
const won: LottoDto = {
  ...unwon,
  lottoPrizePayouts: [longName, '阿强'].map((nick, index) => ({
    user: { nick, ...avatars[index] },
    awardedPoints: 14_325,
    rewardType: { id: ContestRewardType.GoldCoin },
  })),
};

/**
 * Keys become the sample titles, and their order here is the order in the gallery, since
 * `Object.entries` keeps insertion order for such keys.
 */
const widgets: Record<string, ReactNode> = {
  'PoolSummary, and a PrizePool too wide for the screen': (
    <>
      <PoolSummary lotto={unwon} />
      <PrizePool prize={1_234_567_890} />
    </>
  ),
  'ResultsHeading, AwardInfoBar with and without winners': (
    <>
      <ResultsHeading lotto={won} />
      <AwardInfoBar lotto={won} />
      <AwardInfoBar lotto={unwon} />
    </>
  ),
  'YouWinInfoBar: won and lost': (
    <>
      <YouWinInfoBar lotto={won} win prize={14_325} rewardType={ContestRewardType.GoldCoin} />
      <YouWinInfoBar lotto={won} win={false} />
    </>
  ),
  'NbaPositionsPanel under a SalaryFantasyBar without sums': (
    <>
      <SalaryFantasyBar />
      <NbaPositionsPanel playerStyle={largePosition} />
    </>
  ),
  'NbaPlayersPanel: grid and list': (
    <>
      <SalaryFantasyBar salary={49_500} fantasyPoints={262.5} rightBtnText="详情" />
      <NbaPlayersPanel mode="grid" players={players} />
      <NbaPlayersPanel mode="list" players={players.slice(0, 2)} />
    </>
  ),
  ActionBar: (
    <ActionBar showNewTag info="往期结果" iconName="chevron-right" onPressHandler={nothing} />
  ),
  LottoRule: <LottoRule basePrize={10_000} entryFeeRatio={5} />,
};

/**
 * The background comes before the widget because later siblings paint over earlier ones by default
 * in React Native.
 */
export const lottery: Group = {
  name: 'lottery',
  samples: Object.entries(widgets).map(([title, widget]) => [
    title,
    <Sample key="">
      <LottoBackground />
      {widget}
    </Sample>,
  ]),
};
