import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getBudget, useOwnedLineup } from '@/features/lineup';
import type { LineupPositions } from '@/foundation/records';
import { AnalyticsInstance } from '@/foundation/startup';
import { useIsOnTop } from '@/platform/navigation';
import type { Navigator } from '@/platform/navigation/types';
import { selectMyContestLineupIsEditing } from '@/service/selectors';
import { toggleMyContestLineupIsEditing } from '@/service/state/lineup';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { getChanges, toPositions, toSlots } from './lineupChanges';
import type { EditedEntry, EntrySource } from './types';

/** Holds an entry's lineup and switches it between view mode and edit mode. */
export function useLineupEditing(navigator: Navigator, source: EntrySource) {
  const dispatch = useDispatch();
  const isRequested = useSelector(selectMyContestLineupIsEditing);
  const { players, status, fetchDetail } = source;
  const isReloading = status === 'refreshing';
  // The lineup that was just saved is shown until the entry has been loaded again.
  const [justSaved, setJustSaved] = useState<EditedEntry>();
  if (justSaved && !isReloading) setJustSaved(undefined);
  const entry = justSaved ?? source.entry;
  const saved = entry?.lineupPositions;
  const { lineup, setLineup } = useOwnedLineup({
    navigator,
    getSource: () => toSlots(saved),
    fits: saved && (slots => slots.length > 0 && slots.every(({ id }) => id in saved)),
  });
  const pool = isRequested && entry ? players : undefined;

  const setIsEditing = (isEditing: boolean) =>
    void dispatch(toggleMyContestLineupIsEditing(isEditing));
  useEffect(() => () => void dispatch(toggleMyContestLineupIsEditing(false)), [dispatch]);

  const isOnTop = useIsOnTop();
  const beginWith = useStableCallback((latest: { lineupPositions?: LineupPositions }) => {
    // The store holds one lineup, which may be that of a screen opened meanwhile.
    if (!isOnTop) return;
    // Discard the slots of an earlier, cancelled edit.
    setLineup(toSlots(latest.lineupPositions));
    setIsEditing(true);
    source.fetchPlayers();
    AnalyticsInstance.trackEvent('EditableUserContest.editLineup', 'startEditing');
  });
  const endSaved = () => {
    if (entry && pool) {
      const { salaryCap = 0 } = entry.lineupTemplate;
      const { left = 0 } = getBudget(lineup, pool.players, salaryCap);
      const lineupPositions = toPositions(lineup, pool.players, entry.sportsId);
      setJustSaved({ ...entry, lineupPositions, salary: salaryCap - left });
    }
    setIsEditing(false);
  };

  return {
    entry,
    hasFailed: status === 'failure',
    fetchDetail,
    /** Editing and saving wait for this, because a save may have changed the entry's lineup id. */
    isReloading,
    canBegin: !!entry && !isReloading && !isRequested,
    /** The players who can fill the slots. Undefined in view mode. */
    pool,
    lineup,
    setLineup,
    changes: saved && pool ? getChanges(saved, lineup) : [],
    /** Another device may have changed the lineup, and a save sends every slot. */
    begin: () => source.refreshFirst(beginWith),
    end: () => setIsEditing(false),
    endSaved,
  };
}

export type LineupEditing = ReturnType<typeof useLineupEditing>;
