import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { createViewModel, toLineupPositions } from '@/features/lineup';
import { getCurrentUserContests } from '@/service/endpoints/userContests';
import { invalidateFetchResult } from '@/service/httpAction';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { toPositions } from './lineupChanges';
import type { EntrySource, Submission } from './types';
import type { LineupEditing } from './useLineupEditing';

type Setup = Pick<BaseScreenProps, 'jump' | 'toggleModal' | 'toggleErrorInfo'> &
  Pick<EntrySource, 'saveOne' | 'saveAll' | 'fetchDetail'> & { isLateSwapEdit?: boolean };

/** The ways in which a changed lineup can be saved. */
export function useLineupSaving(setup: Setup, editing: LineupEditing) {
  const { jump, toggleModal, toggleErrorInfo, fetchDetail, isLateSwapEdit } = setup;
  const { entry, pool, lineup, changes, endSaved } = editing;
  const dispatch = useDispatch();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const onRefused = () => {
    if (isMounted.current) toggleModal('');
    // The contest may have begun or been called off since it was listed.
    dispatch(invalidateFetchResult(getCurrentUserContests));
  };
  const onSaved = () => {
    toggleErrorInfo({ visible: true, text: '保存成功' });
    if (!isMounted.current) return;
    toggleModal('');
    endSaved();
    // A turn later, when the old lineup is forgotten everywhere.
    setTimeout(() => isMounted.current && fetchDetail());
  };

  const save = (send: (submission: Submission) => void) => () => {
    send({
      // Players whose games have begun are refused, even in their old places.
      lineupPositions: toLineupPositions(isLateSwapEdit && changes.length ? changes : lineup, {
        withMatch: false,
      }),
      onSuccess: { callback: onSaved },
      onFailure: { callback: onRefused },
    });
  };
  const replaceAll = () => {
    if (!entry || !pool) return;
    const { gamesGroupingId = 0, sportsId, userLineupId } = entry;
    const positions = Object.values(toPositions(lineup, pool.players, sportsId));
    const source = createViewModel(positions, userLineupId);
    const answers = { onSuccess: onSaved, onFailure: onRefused };
    toggleModal('');
    jump('Lobby.ReplaceLineup', { gamesGroupingId, sportsId, source, ...answers }, { delay: true });
  };
  return {
    onSaveOne: save(setup.saveOne),
    onSaveAll: save(setup.saveAll),
    onReplaceAll: replaceAll,
  };
}
