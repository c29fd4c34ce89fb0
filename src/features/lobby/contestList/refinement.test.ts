import type { ContestDto } from '@/foundation/records';
import { applyContestsDataRefinement, type Refinement } from './refinement';

const rows: ContestDto[] = [
  { id: 1, entryFee: 3, winningPercentage: 20, curParticipant: 2, maxParticipant: 2 },
  { id: 2, entryFee: 4, winningPercentage: 38, curParticipant: 1, maxParticipant: 9 },
  { id: 3, entryFee: 20, curParticipant: 11, maxParticipant: 10 },
  { id: 4, entryFee: 21, winningPercentage: 20, curParticipant: 3, maxParticipant: 9 },
  { id: 5 },
];

test.each<[string, Refinement, number[]]>([
  ['nothing', {}, [1, 2, 3, 4, 5]],
  ['no full contests, though overfull ones', { onlyShowNotFull: true }, [2, 3, 4]],
  ['fees with both bounds; one without a fee passes', { fee: [4, 20] }, [2, 3, 5]],
  ['fees without an upper bound', { fee: [21] }, [4, 5]],
  ['the lowest first', { field: 'winningPercentage', direction: 'asc' }, [3, 5, 1, 4, 2]],
  ['the highest first', { field: 'winningPercentage', direction: 'desc' }, [2, 4, 1, 5, 3]],
  ['a direction alone', { direction: 'desc' }, [1, 2, 3, 4, 5]],
  ['a field alone', { field: 'entryFee' }, [1, 2, 3, 4, 5]],
])('filters and sorts by %s', (_, refinement, expected) => {
  const before = [...rows];
  expect(applyContestsDataRefinement(rows, refinement).map(({ id }) => id)).toEqual(expected);
  expect(rows).toEqual(before);
});
