import type { UserPredictionDto } from '@/foundation/records';
import type { Id } from '@/service/endpoints/fields';
import {
  getAvailableGuessGames,
  getCurrentUserGuessGames,
  getGuessGameDetail,
  getGuessGameEntries,
} from '@/service/endpoints/guessGames';
import { changeOf } from '@/shell/screen/changes';
import { type Read, unknownOutcome } from '@/shell/screen/payment';
import { hasGuessGameChanged, isSameId, userAnswerOf } from '../rules';

const UNKNOWN = '无法确认是否参赛成功，请先查看我的赛事';

type Sent = { entryQuantity: number; answerId?: Id };

/**
 * What `usePaidRequest` must know about any entry or raise. After a lost response, the payment
 * counts as made if the user's entry count grew by exactly the quantity sent. If the count before
 * couldn't be read, more entries than `shownEntries`, the count on the screen, may include this one.
 */
export function entryProof(predictionId: Id = 0, shownEntries = 0) {
  const readEntries = (read: Read) => read(getGuessGameEntries, { id: predictionId });
  return {
    snapshot: async (read: Read) => (await readEntries(read)).userEntryQuantity ?? 0,
    async onLost(
      read: Read,
      { entryQuantity, answerId }: Sent,
      before: number | undefined,
    ): Promise<UserPredictionDto | undefined> {
      const { userEntryQuantity = 0, userPredictions } = await readEntries(read);
      if (before === undefined && userEntryQuantity > shownEntries) throw unknownOutcome(UNKNOWN);
      if (before === undefined || userEntryQuantity !== before + entryQuantity) return undefined;
      const entry = userPredictions?.[0];
      return answerId === undefined || isSameId(userAnswerOf(entry), answerId) ? entry : undefined;
    },
    changes: [
      changeOf(getGuessGameDetail, { id: predictionId }),
      changeOf(getAvailableGuessGames),
      changeOf(getCurrentUserGuessGames),
    ],
    provesChange: hasGuessGameChanged,
  };
}
