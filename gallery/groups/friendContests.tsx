/*
 * Exports a gallery group that draws one row widget for three states of a contest between friends:
 * an invitation, the same one accepted, and one with hardly any data. A list of names and contests
 * is mapped to titled samples.
 */
import { CustomContestRow } from '@/features/community/contests/card/CustomContestRow';
import type { ContestDto } from '@/foundation/records';
import { type Group, Sample } from '../Sample';
import { longName } from '../samples';

/**
 * The payouts 2375, 1425 and 950 add up to `totalPrize`, 4750; keep that when changing either. The
 * accepted case differs from this one in `userEntryCount` alone.
 */
const invitation: ContestDto = {
  id: 1,
  sportsId: 1,
  entryFee: 100,
  totalPrize: 4750,
  curParticipant: 12,
  maxParticipant: 50,
  createdBy: 2,
  createdByUser: { nick: longName },
  createdTime: '2020-12-24T12:00:00Z',
  prizePayouts: [2375, 1425, 950].map((amount, index) => ({ rank: index + 1, amount })),
};

const contests: [string, ContestDto][] = [
  ['an invitation', invitation],
  ['accepted', { ...invitation, userEntryCount: 1 }],
  ['without details', { id: 2, sportsId: 0 }],
];

export const friendContests: Group = {
  name: 'friendContests',
  samples: contests.map(([name, contest]) => [
    `CustomContestRow: ${name}`,
    <Sample key={name} ground="light">
      <CustomContestRow contest={contest} jump={() => {}} />
    </Sample>,
  ]),
};
