import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { LineupSlot } from '@/foundation/lineupRules';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectMyLineup } from '@/service/selectors';
import { syncMyLineup } from '@/service/state/lineup';
import { handleScreenDidAppear, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** The screen whose lineup the store holds. */
let owner: object | undefined;

type Setup = {
  navigator: Navigator;
  /** What the screen begins with. */
  getSource: () => readonly LineupSlot[];
  /** Whether a lineup can be one of this screen's. Absent as long as that can't be said. */
  fits?: (lineup: readonly LineupSlot[]) => boolean;
};

/**
 * The lineup that the screen builds. The store holds only one, and each tab may have a screen that
 * builds one: whichever comes to the top takes it over with what it last had itself.
 */
export function useOwnedLineup({ navigator, getSource, fits }: Setup) {
  const { getState } = useStore<RootState>();
  const dispatch = useDispatch();
  const lineup = useSelector(selectMyLineup);
  const me = useRef({}).current;
  const own = useRef<readonly LineupSlot[]>([]);
  const setLineup = useCallback(
    (slots: readonly LineupSlot[]) => dispatch(syncMyLineup(slots)),
    [dispatch],
  );

  const takeOver = useStableCallback(() => {
    const held = selectMyLineup(getState());
    const isMine = owner === me || owner === undefined;
    owner = me;
    if (isMine && held.length && (fits?.(held) ?? true)) own.current = held;
    else setLineup(own.current.length ? own.current : getSource());
  });
  const startOverIfForeign = useStableCallback(() => {
    if (owner !== me || !fits || fits(selectMyLineup(getState()))) return;
    setLineup(getSource());
  });
  const canTell = fits !== undefined;
  useEffect(() => {
    if (canTell) startOverIfForeign();
  }, [canTell, startOverIfForeign]);
  useNavigatorEvent(navigator, event => handleScreenDidAppear(event, takeOver));

  useEffect(() => {
    if (owner === me && lineup.length) own.current = lineup;
  }, [me, lineup]);

  useEffect(
    () => () => {
      if (owner !== me) return;
      owner = undefined;
      if (selectMyLineup(getState()).length) setLineup([]);
    },
    [me, getState, setLineup],
  );

  return { lineup, setLineup };
}
