import { isCelebContest, isPoisonRoom } from '@/foundation/contestRules';
import { PrizeList } from '@/ui/kit/contest/lists/PrizeList';
import { RulesCelebRoom } from '@/ui/kit/contest/rules/RulesCelebRoom';
import { RulesLateSwap } from '@/ui/kit/contest/rules/RulesLateSwap';
import { RulesPoisonRoom } from '@/ui/kit/contest/rules/RulesPoisonRoom';
import { space } from '@/ui/kit/theme';
import type { ContestInfoContext } from './context';

type Props = {
  context: ContestInfoContext;
  sportsId?: number;
  /** A celebrity room's prizes are known only once it has ended. */
  showsCelebrityPrizes?: boolean;
};

/** The prize table, wrapped in the room's special rules if it has any. */
export function PrizeTab({ context, sportsId, showsCelebrityPrizes }: Props) {
  const { contestType, celebrityUser, celebRewardPercentage, prizePayouts } = context;
  const prizes = prizePayouts ? (
    <PrizeList
      prizePayouts={prizePayouts}
      rewardTypeId={context.rewardTypeId}
      rowMarginBottom={space.s}
    />
  ) : null;
  if (isCelebContest(contestType)) {
    return (
      <RulesCelebRoom celebrityUser={celebrityUser} rewardPercentage={celebRewardPercentage}>
        {showsCelebrityPrizes ? prizes : null}
      </RulesCelebRoom>
    );
  }
  if (isPoisonRoom(contestType)) return <RulesPoisonRoom>{prizes}</RulesPoisonRoom>;
  if (context.lateSwap) return <RulesLateSwap sportsId={sportsId}>{prizes}</RulesLateSwap>;
  return prizes;
}
