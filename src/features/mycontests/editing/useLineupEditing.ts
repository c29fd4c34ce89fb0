import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getBudget, useOwnedLineup } from '@/features/lineup';
import { AnalyticsInstance } from '@/foundation/startup';
import type { Navigator } from '@/platform/navigation/types';
import { selectMyContestLineupIsEditing } from '@/service/selectors';
import { toggleMyContestLineupIsEditing } from '@/service/state/lineup';
import { getChanges, toPositions, toSlots } from './lineupChanges';
import type { EditedEntry, EntrySource } from './types';

/** The lineup of an entry while it is looked at, and while it is being changed. */
export function useLineupEditing(navigator: Navigator, source: EntrySource) {
  const dispatch = useDispatch();
  const isRequested = useSelector(selectMyContestLineupIsEditing);
  const { players, status, fetchDetail } = source;
  const hasFailed = status === 'failure';
  // What was just saved stays on show until the entry has been read anew.
  const [justSaved, setJustSaved] = useState<EditedEntry>();
  if (justSaved && status === 'success') setJustSaved(undefined);
  const entry = justSaved && hasFailed ? undefined : (justSaved ?? source.entry);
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

  const begin = () => {
    // Whatever was changed before and given up is forgotten.
    setLineup(toSlots(saved));
    setIsEditing(true);
    if (!players) source.fetchPlayers();
    AnalyticsInstance.trackEvent('EditableUserContest.editLineup', 'startEditing');
  };
  const endSaved = () => {
    if (entry && pool) {
      const { salaryCap = 0 } = entry.lineupTemplate;
      const { left = 0 } = getBudget(lineup, pool.players, salaryCap);
      const lineupPositions = toPositions(lineup, pool.players, entry.sportsId);
      setJustSaved({ ...entry, lineupPositions, salary: salaryCap - left });
    }
    fetchDetail();
    setIsEditing(false);
  };

  return {
    entry,
    hasFailed,
    fetchDetail,
    // Saving may have given the entry another lineup id.
    canBegin: !!source.entry && !justSaved && !isRequested,
    /** Whom the places can be filled with. Absent while the lineup is only looked at. */
    pool,
    lineup,
    setLineup,
    changes: saved && pool ? getChanges(saved, lineup) : [],
    begin,
    end: () => setIsEditing(false),
    endSaved,
  };
}

export type LineupEditing = ReturnType<typeof useLineupEditing>;
