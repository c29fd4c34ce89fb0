import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { showPlayerProfile } from '@/service/state/popupUI';
import type { OnSelectPlayer } from './PlayerProfile';

/** Returns an `onSelectPlayer` callback that opens the player's profile. */
export function useSelectPlayer(): OnSelectPlayer {
  const dispatch = useDispatch();
  return useCallback(
    (sportsId, playerUniqueId, opponentTeamUniqueId) =>
      dispatch(
        showPlayerProfile({ visible: true, sportsId, playerUniqueId, opponentTeamUniqueId }),
      ),
    [dispatch],
  );
}
