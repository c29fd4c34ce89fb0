import { getEntryFeeType } from '@/foundation/costRules';
import { EntryFeeLabel } from '../labels/EntryFeeLabel';
import { ParticipantsLabel } from '../labels/ParticipantsLabel';
import { Arrow } from './Arrow';
import { CardStrip } from './CardStrip';
import type { ContestItemViewModel } from './viewModel';

/** The lower strip of a card on white ground. */
export function PlainStrip(model: ContestItemViewModel) {
  const { contest, enableSelect, isFull } = model;
  const { curParticipant = 0, maxParticipant } = contest;
  return (
    <CardStrip
      {...model}
      colors={{
        notJoined: '#d4d5dd',
        caption: '#d4d5dd',
        winRate: isFull ? '#a3a6b9' : '#fcc000',
      }}
      participants={
        <ParticipantsLabel
          curParticipant={curParticipant}
          maxParticipant={maxParticipant}
          disabledColor="#a3a6b9"
          textStyle={{ color: curParticipant > 0 ? '#000000' : '#a3a6b9' }}
        />
      }
      fee={
        <>
          <EntryFeeLabel entryFee={contest.entryFee} entryFeeType={getEntryFeeType(contest)} />
          {enableSelect ? null : <Arrow color="#a3a6b9" />}
        </>
      }
    />
  );
}
