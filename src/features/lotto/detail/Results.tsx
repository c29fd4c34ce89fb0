import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { LottoDto } from '@/foundation/records';
import { selectUserId } from '@/service/selectors';
import { checkWinLotto, getBestLineup } from '../period';
import { AwardInfoBar } from '../widgets/AwardInfoBar';
import { NbaPlayersPanel } from '../widgets/NbaPlayersPanel';
import { ResultsHeading } from '../widgets/ResultsHeading';
import { SalaryFantasyBar } from '../widgets/SalaryFantasyBar';
import { YouWinInfoBar } from '../widgets/YouWinInfoBar';

/** A winner sees their own prize; everybody else sees who won. */
export function Results({ lotto }: { lotto: LottoDto }) {
  const [showGrid, setShowGrid] = useState(true);
  const payout = checkWinLotto(lotto, useSelector(selectUserId));
  const { players, sums } = getBestLineup(lotto);
  return (
    <>
      <ResultsHeading lotto={lotto} />
      {payout ? (
        <YouWinInfoBar
          lotto={lotto}
          win
          prize={payout.awardedPoints}
          rewardType={payout.rewardType?.id}
        />
      ) : (
        <AwardInfoBar lotto={lotto} />
      )}
      <SalaryFantasyBar
        {...sums}
        rightBtnText={showGrid ? '球员得分' : '阵容'}
        rightBtnOnPressHandler={() => setShowGrid(!showGrid)}
      />
      <NbaPlayersPanel mode={showGrid ? 'grid' : 'list'} players={players} />
    </>
  );
}
