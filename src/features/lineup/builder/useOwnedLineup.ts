import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { LineupSlot } from '@/foundation/lineupRules';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectMyLineup } from '@/service/selectors';
import { syncMyLineup } from '@/service/state/lineup';
import { handleScreenDidAppear, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';

/** Identifies the screen whose lineup is currently in the store. */
let owner: object | undefined;

type Setup = {
  navigator: Navigator;
  /** Returns the screen's initial lineup. */
  getSource: () => readonly LineupSlot[];
  /** Whether a lineup is valid for this screen. Undefined while the player pool is loading. */
  fits?: (lineup: readonly LineupSlot[]) => boolean;
};

/**
 * Returns the lineup that this screen edits. The store holds only one, but each tab can have a
 * builder open, so a screen that appears takes ownership and restores its own last lineup.
 */
export function useOwnedLineup({ navigator, getSource, fits }: Setup) {
  const { getState } = useStore<RootState>();
  const dispatch = useDispatch();
  const lineup = useSelector(selectMyLineup);
  const screenId = useRef({}).current;
  const own = useRef<readonly LineupSlot[]>([]);
  const setLineup = useCallback(
    (slots: readonly LineupSlot[]) => dispatch(syncMyLineup(slots)),
    [dispatch],
  );

  const takeOver = useStableCallback(() => {
    const held = selectMyLineup(getState());
    const isMine = owner === screenId || owner === undefined;
    owner = screenId;
    if (isMine && held.length && (fits?.(held) ?? true)) own.current = held;
    else setLineup(own.current.length ? own.current : getSource());
  });
  const resetIfInvalid = useStableCallback(() => {
    if (owner !== screenId || !fits || fits(selectMyLineup(getState()))) return;
    setLineup(getSource());
  });
  const canValidate = fits !== undefined;
  useEffect(() => {
    if (canValidate) resetIfInvalid();
  }, [canValidate, resetIfInvalid]);
  useNavigatorEvent(navigator, event => handleScreenDidAppear(event, takeOver));
  useUserChange(() => {
    own.current = [];
    if (owner === screenId) setLineup(getSource());
  });

  useEffect(() => {
    if (owner === screenId && lineup.length) own.current = lineup;
  }, [screenId, lineup]);

  useEffect(
    () => () => {
      if (owner !== screenId) return;
      owner = undefined;
      if (selectMyLineup(getState()).length) setLineup([]);
    },
    [screenId, getState, setLineup],
  );

  return { lineup, setLineup };
}
