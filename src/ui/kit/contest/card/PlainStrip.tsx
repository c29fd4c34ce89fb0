/*
 * Fills the slots of `CardStrip` with colours, a participants label and an entry fee. The whole
 * view model is spread first, so the three props set after it win over fields of the same name.
 */
import { getEntryFeeType } from '@/foundation/costRules';
import { colors } from '../../theme';
import { EntryFeeLabel } from '../labels/EntryFeeLabel';
import { ParticipantsLabel } from '../labels/ParticipantsLabel';
import { Arrow } from './Arrow';
import { CardStrip } from './CardStrip';
import type { ContestItemViewModel } from './viewModel';

/** The lower strip of a card on a white background. */
export function PlainStrip(model: ContestItemViewModel) {
  const { contest, enableSelect, isFull } = model;
  // A missing count becomes 0, which also selects the quiet text colour; `maxParticipant` has no
  // default and may reach the label undefined.
  const { curParticipant = 0, maxParticipant } = contest;
  return (
    <CardStrip
      {...model}
      colors={{
        notJoined: colors.greys.silver,
        caption: colors.greys.silver,
        winRate: isFull ? colors.dark.quiet : colors.hues.coin,
      }}
      participants={
        <ParticipantsLabel
          curParticipant={curParticipant}
          maxParticipant={maxParticipant}
          disabledColor={colors.dark.quiet}
          textStyle={{ color: curParticipant > 0 ? colors.black : colors.dark.quiet }}
        />
      }
      fee={
        <>
          <EntryFeeLabel entryFee={contest.entryFee} entryFeeType={getEntryFeeType(contest)} />
          {enableSelect ? null : <Arrow color={colors.dark.quiet} />}
        </>
      }
    />
  );
}
