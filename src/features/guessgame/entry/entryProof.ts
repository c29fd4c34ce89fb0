import type { UserPredictionDto } from '@/foundation/records';
import type { Id } from '@/service/endpoints/fields';
import { getGuessGameDetail } from '@/service/endpoints/guessGames';
import type { Read } from '@/shell/screen/usePaidRequest';
import { isSameId, userAnswerOf } from '../rules';

type Sent = { entryQuantity: number; answerId?: Id };

/**
 * The `snapshot` and `onLost` options of `usePaidRequest` for any entry or raise. After a lost
 * response, the payment counts as made if the user's entry count grew by exactly the quantity sent.
 */
export function entryProof(predictionId: Id = 0) {
  const readDetail = (read: Read) => read(getGuessGameDetail, { id: predictionId });
  return {
    snapshot: async (read: Read) => (await readDetail(read)).userEntryQuantity ?? 0,
    async onLost(
      read: Read,
      { entryQuantity, answerId }: Sent,
      before: number | undefined,
    ): Promise<UserPredictionDto | undefined> {
      const { userEntryQuantity, userPredictions } = await readDetail(read);
      if (before === undefined || userEntryQuantity !== before + entryQuantity) return undefined;
      const entry = userPredictions?.[0];
      return answerId === undefined || isSameId(userAnswerOf(entry), answerId) ? entry : undefined;
    },
  };
}
