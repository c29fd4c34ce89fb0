import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import type { LineupSlot } from '@/foundation/lineupRules';
import { isModalShown } from '@/platform/navigation';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectMyLineup } from '@/service/selectors';
import { syncMyLineup } from '@/service/state/lineup';
import { showPlayerProfile } from '@/service/state/popupUI';
import { DEFAULT_MODAL_DELAY_MS } from '@/shell/navigation/navDelays';
import { PlayerListDisplayMode } from '../players/codes';
import type { Players } from './slots';

type Setup = { navigator?: Navigator; players?: Players };

/** Assigns the player to the slot, or clears the slot if it already holds that player. */
function changeSlot(slot: LineupSlot, playerUniqueId: string, players?: Players): LineupSlot {
  const { playerUniqueId: old, gameUniqueId, matchUniqueId, teamUniqueId, salary, ...open } = slot;
  if (old === playerUniqueId) return open;
  if (!players) return slot;
  return { ...open, playerUniqueId, gameUniqueId: players[playerUniqueId]?.gameUniqueId };
}

/**
 * Adds a player to a lineup slot or removes them. In the player selector, the first pick also
 * closes the screen and later ones are ignored.
 */
export function usePicking({ navigator, players }: Setup) {
  const store = useStore<RootState>();
  const [initialLineup] = useState(() => selectMyLineup(store.getState()));
  const dispatch = useDispatch();
  const isLeaving = useRef(false);
  const [pickedId, setPickedId] = useState<string>();

  const onSelectPlayer = (
    playerUniqueId: string | undefined,
    lineupIndex: number | undefined,
    mode?: PlayerListDisplayMode,
  ) => {
    const isLastPick = mode !== PlayerListDisplayMode.Lineup;
    if (isLeaving.current) return;
    isLeaving.current = isLastPick;

    const lineup = selectMyLineup(store.getState());
    const slot = lineupIndex === undefined ? undefined : lineup[lineupIndex];
    // A deep link may have opened another contest meanwhile; its lineup must not be changed.
    const isForeign = isLastPick && lineup !== initialLineup;
    if (slot && playerUniqueId && !isForeign) {
      const changed = changeSlot(slot, playerUniqueId, players);
      if (changed !== slot) {
        dispatch(syncMyLineup(lineup.map(other => (other === slot ? changed : other))));
      }
    }
    if (isModalShown('Modal.PlayerProfileDialog')) dispatch(showPlayerProfile({ visible: false }));
    if (!isLastPick) return;
    setPickedId(playerUniqueId);
    const leave = () => navigator?.pop();
    // On iOS the profile modal must finish closing before the screen can be popped.
    if (Platform.OS === 'ios') setTimeout(leave, DEFAULT_MODAL_DELAY_MS);
    else leave();
  };

  return { onSelectPlayer, pickedId };
}
