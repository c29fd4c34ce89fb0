/*
 * Exports three gallery groups that draw contest cards from the shared `contests` samples. The
 * first two turn each entry into one titled sample, plain or with a checkbox, so a contest added
 * to `contestSamples` turns up in both. The third repeats the same contests in one long list to
 * show how scrolling copes.
 */
import { useState } from 'react';
import type { ContestDto } from '@/foundation/records';
import { EnhancedContestItem } from '@/ui/kit/contest/card/EnhancedContestItem';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { contests } from '../contestSamples';
import { type Group, Sample } from '../Sample';
import { nothing } from '../samples';

/** A card with a working checkbox. */
function Selectable({ contest }: { contest: ContestDto }) {
  // Contests with exactly two entries start out ticked; a missing count compares as false and
  // starts unticked. The setter itself is handed over as `onSelect`, so the value the card reports
  // becomes the new state.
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
    `${title}, selectable`,
    <Sample key="">
      <Selectable contest={contest} />
    </Sample>,
  ]),
};

const forms = Object.values(contests);
/**
 * The contests are repeated in turn: with 7 of them, id 9 would take the one at index 2. `id`
 * stands after the spread, so it replaces the sample's own and runs from 0 to 999 without
 * duplicates. The copies are shallow and share nested objects.
 */
const thousand = Array.from({ length: 1000 }, (_, id) => ({ ...forms[id % forms.length], id }));

export const contestSpeed: Group = {
  name: 'contestSpeed',
  samples: [
    [
      'A thousand contests',
      <Sample key="" height={560}>
        <ExListView
          mode={ExListViewMode.Local}
          pageSize={1000}
          // Cards are heavy: larger batches would block scrolling.
          maxToRenderPerBatch={2}
          dataSource={thousand}
          renderItem={({ item }) => <EnhancedContestItem contest={item} onPress={nothing} />}
        />
      </Sample>,
    ],
  ],
};
