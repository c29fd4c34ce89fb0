import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PlayerPool } from '@/foundation/records';
import type { RequestCreator } from '@/service/httpAction';
import { selectMyContestLineupIsEditing } from '@/service/selectors';
import { toggleMyContestLineupIsEditing } from '@/service/state/lineup';
import { useRequest } from '@/shell/screen/useRequest';

/** The players to choose from. Each edit loads them anew, because games start between two edits. */
export function usePlayerPool<Fields extends object>(
  request: RequestCreator<Fields, PlayerPool>,
  fields: NoInfer<Fields> | undefined,
) {
  const dispatch = useDispatch();
  const isEditing = useSelector(selectMyContestLineupIsEditing);
  const [isWanted, setIsWanted] = useState(false);
  if (isWanted && !isEditing) setIsWanted(false);
  const { data } = useRequest(request, isWanted ? fields : undefined, {
    // Without players the edit ends, so that its button can be pressed again.
    onFailure: () => data ?? dispatch(toggleMyContestLineupIsEditing(false)),
  });
  return { players: data, fetchPlayers: () => setIsWanted(true) };
}
