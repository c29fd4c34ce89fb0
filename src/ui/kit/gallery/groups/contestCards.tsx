import { useState } from 'react';
import type { ContestDto } from '@/foundation/records';
import { EnhancedContestItem } from '../../contest/EnhancedContestItem';
import { contests } from '../contestSamples';
import { type Group, Sample } from '../Sample';

const nothing = () => {};

/** A card that can be ticked. */
function Selectable({ contest }: { contest: ContestDto }) {
  const [isSelected, select] = useState(contest.userEntryCount === 2);
  return (
    <EnhancedContestItem
      enableSelect
      contest={contest}
      isSelected={isSelected}
      onSelect={select}
      onPress={nothing}
    />
  );
}

export const contestCards: Group = {
  name: 'contestCards',
  samples: Object.entries(contests).map(([title, contest]) => [
    title,
    <Sample key="">
      <EnhancedContestItem contest={contest} onPress={nothing} />
    </Sample>,
  ]),
};

export const contestChoice: Group = {
  name: 'contestChoice',
  samples: Object.entries(contests).map(([title, contest]) => [
    `${title}, to tick`,
    <Sample key="">
      <Selectable contest={contest} />
    </Sample>,
  ]),
};
