/*
 * Chooses between three card bodies for a contest and wraps the choice in `contestItemHoc`, which
 * builds the view model they receive.
 */
import { isCelebContest } from '@/foundation/contestRules';
import { CelebItem } from './CelebItem';
import { ContestItemBase } from './ContestItemBase';
import { contestItemHoc } from './contestItemHoc';
import { PromContestItem } from './PromContestItem';
import type { ContestItemViewModel } from './viewModel';

function ContestBody(model: ContestItemViewModel) {
  // Tested before `isPromotion`, so a celebrity contest that also has a promotion tag gets
  // `CelebItem`.
  if (isCelebContest(model.contest.contestType)) return <CelebItem {...model} />;
  return model.isPromotion ? <PromContestItem {...model} /> : <ContestItemBase {...model} />;
}

/** The contest card of all contest lists. */
export const EnhancedContestItem = contestItemHoc(ContestBody);
