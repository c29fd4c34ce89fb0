import type { CodeDto } from '@/foundation/records';
import type { NumberSelectorHandle } from '@/ui/kit/forms/NumberSelector';
import { NO_FIGURE } from '../rules';

/** The props of both entry panels. The parent owns the quantity. */
export type EntryPanelProps = {
  entryQuantity: number;
  onChange: (quantity: number) => void;
  onSubmitHandler: (quantity: number, picker: NumberSelectorHandle | null) => void;
  /** The user's entries so far. `max` is the most that one user may have. */
  currentEntries?: number;
  max?: number;
  entryFee?: number;
  /** An `EntryFeeType`, or all of a guess game's fee types. */
  entryFeeType?: number | readonly CodeDto[];
  /** The estimated reward of one entry. */
  prize?: number | string;
  /** `ContestRewardType` */
  rewardType?: number;
  hideEstimate?: boolean;
  submitInProgress?: boolean;
  disableSubmitButton?: boolean;
};

/** Rounds halves up. `toFixed` first removes the binary error that would tip 1.005 down. */
function roundTo(value: number, decimals: number): number {
  const factor = 10 ** decimals;
  return Math.round(Number((value * factor).toFixed(6))) / factor;
}

export function getEntryFigures(props: Omit<EntryPanelProps, 'onChange' | 'onSubmitHandler'>) {
  const { entryQuantity, entryFee = 0, currentEntries, max, prize = NO_FIGURE } = props;
  const remaining =
    typeof max === 'number' && typeof currentEntries === 'number' ? max - currentEntries : 0;
  const isBlocked = Boolean(props.submitInProgress || props.disableSubmitButton);
  return {
    remaining,
    cost: roundTo(entryFee * entryQuantity, 2),
    estimate: typeof prize === 'number' ? roundTo(prize * entryQuantity, 1) : prize,
    submitLabel: currentEntries ? '确认加注' : '确认参赛',
    isDisabled: entryQuantity <= 0 || remaining === 0 || isBlocked,
  };
}
