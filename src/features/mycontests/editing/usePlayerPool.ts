import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { PlayerPool } from '@/foundation/records';
import type { RequestCreator } from '@/service/httpAction';
import { toggleMyContestLineupIsEditing } from '@/service/state/lineup';
import { useRequest } from '@/shell/screen/useRequest';

/** The players to choose from. They are loaded only once the user starts to edit. */
export function usePlayerPool<Fields extends object>(
  request: RequestCreator<Fields, PlayerPool>,
  fields: NoInfer<Fields> | undefined,
) {
  const dispatch = useDispatch();
  const [isWanted, setIsWanted] = useState(false);
  const { data, reload } = useRequest(request, isWanted ? fields : undefined, {
    // Without players the edit ends, so that its button can be pressed again.
    onFailure: () => data ?? dispatch(toggleMyContestLineupIsEditing(false)),
  });
  return { players: data, fetchPlayers: isWanted ? reload : () => setIsWanted(true) };
}
