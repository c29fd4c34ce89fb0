import { useStore } from 'react-redux';
import type { UserSummaryDto } from '@/foundation/records';
import type { RequestCreator } from '@/service/httpAction';
import { type RootState, selectUserId } from '@/service/selectors';
import type { Change } from '@/shell/screen/changes';
import { type Read, unknownOutcome } from '@/shell/screen/payment';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { useToast } from '@/ui/kit/hooks/useToast';

type Stored = { uniqueId?: string; createdByUser?: UserSummaryDto };

type Handlers<Fields> = {
  /** Reads the posts or replies on the server that say the same as `fields`, by any user. */
  findEqual: (read: Read, fields: Fields) => Promise<readonly Stored[]>;
  doneText: string;
  changes: readonly Change[];
  /** Also runs after unmounting. */
  onWritten?: () => void;
  onDone: () => void;
};

/**
 * Sends a post or a reply with the care of a payment, because the server would store it twice if it
 * were sent twice. After a lost response it counts as sent if an equal one by this user is there
 * that wasn't before.
 */
export function useSubmitOnce<Fields extends object, Reply>(
  request: RequestCreator<Fields, Reply>,
  { findEqual, doneText, changes, onWritten, onDone }: Handlers<NoInfer<Fields>>,
) {
  const { getState } = useStore<RootState>();
  const toast = useToast();
  const { send, isBusy, unlock } = usePaidRequest<Fields, unknown, readonly Stored[]>(request, {
    opensRecharge: false,
    doneText,
    changes,
    snapshot: findEqual,
    onLost: async (read, fields, before) => {
      const authorId = selectUserId(getState());
      const isNew = ({ uniqueId, createdByUser }: Stored) =>
        createdByUser?.id === authorId && !before?.some(old => old.uniqueId === uniqueId);
      const found = (await findEqual(read, fields)).find(isNew);
      if (found && !before) throw unknownOutcome(`无法确认是否${doneText}，请查看后再重试`);
      return found;
    },
    onPaid: onWritten,
    onDone: () => {
      toast(doneText);
      onDone();
      unlock();
    },
  });
  return { send, isBusy };
}
