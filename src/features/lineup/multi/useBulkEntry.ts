/*
 * Sends one paid request for several contests and reduces its outcomes to two callbacks: onResult
 * for full or partial results, and onUnconfirmed when it stays open whether anything was booked.
 * The entries are read before sending, so that after a lost response a second read can show which
 * contests were added.
 */
import { useDispatch } from 'react-redux';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import type { BulkEntryResultDto, ContestDto } from '@/foundation/records';
import { createUserContestsBulk } from '@/service/endpoints/userContests';
import type { ApiFailure } from '@/service/httpAction';
import { addContestStartLocalPush } from '@/service/sagaActions';
import { wasRefused } from '@/service/tokens';
import { navSleep } from '@/shell/navigation/navDelays';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { useToast } from '@/ui/kit/hooks/useToast';
import { changedByEntry } from '../builder/entryChanges';
import { contestIdOf, findAdded, readEntries } from '../builder/entryProof';

type Setup = {
  contests: readonly ContestDto[];
  onResult: (result: BulkEntryResultDto) => void;
  /** The response was lost, and no new entry was found. */
  onUnconfirmed: () => void;
};

/** A failure with `errors` is a partial result: some contests may have accepted the entry. */
const isResult = (failure: ApiFailure): failure is ApiFailure & BulkEntryResultDto =>
  Array.isArray(failure.errors);

/**
 * Counts the refused contests over all error groups. With 2 entered and groups of 1 and 2 contests
 * the text is "2场竞赛加入成功！3场无法加入"; without refusals the second half is left out.
 */
function toToast({ successfulInfo, errors = [] }: BulkEntryResultDto): string {
  const entered = `${successfulInfo?.numberOfContests ?? 0}场竞赛加入成功！`;
  const refused = errors.flatMap(({ contests = [] }) => contests).length;
  return refused ? `${entered}${refused}场无法加入` : entered;
}

/** Enters several contests with one saved lineup. */
export function useBulkEntry({ contests, onResult, onUnconfirmed }: Setup) {
  const dispatch = useDispatch();
  const toast = useToast();

  return usePaidRequest(createUserContestsBulk, {
    opensRecharge: false,
    snapshot: readEntries,
    // Rebuilds a result in the form the server would have sent, by comparing the entries now with
    // the snapshot taken before.
    onLost: async (read, { contestIds, lineupId }, before) => {
      // An entry counts only if contest and lineup both match. One made in the same contest with
      // another lineup proves nothing about this request.
      const findEntered = async () => {
        const after = await readEntries(read);
        return contestIds.filter(id =>
          findAdded(before, after, one => contestIdOf(one) === id && one.userLineupId === lineupId),
        );
      };
      let entered = await findEntered();
      // Not one new entry means there is no proof of success, so no result is made up.
      if (!entered.length) return undefined;
      // The server may book the contests one after the other.
      for (let left = 4; left > 0 && entered.length < contestIds.length; left -= 1) {
        // At most four further reads, with a pause of 3 seconds before each, so about 12 seconds
        // of pauses. The loop ends early once all the contests are found.
        await navSleep(3_000);
        entered = await findEntered();
      }
      // What is still absent is reported as not entered, with an empty message because no reason
      // is known.
      const missed = contests.filter(({ id = 0 }) => !entered.includes(id));
      return {
        successfulInfo: { numberOfContests: entered.length },
        errors: missed.length ? [{ errorMessage: '', contests: missed }] : [],
      };
    },
    changes: changedByEntry(contests.map(({ id }) => id)),
    provesChange: isResult,
    doneText: toToast,
    // Undefined leaves a plain failure without a text here; onRefused shows its message.
    refusedText: failure => (isResult(failure) ? toToast(failure) : undefined),
    onPaid: () => {
      const starts = contests.map(({ sportsId = 0, startTime }) => ({ sportsId, startTime }));
      dispatch(addContestStartLocalPush(starts));
    },
    onDone: onResult,
    // A partial result takes the same way as a success. Other failures show a toast, and unless
    // wasRefused confirms a refusal, the caller is also told that the outcome is open.
    onRefused: failure => {
      if (isResult(failure)) return onResult(failure);
      toast(failure.message || GENERAL_HTTP_ERROR);
      if (!wasRefused(failure)) onUnconfirmed();
    },
  });
}
