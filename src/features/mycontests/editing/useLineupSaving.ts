import { useDispatch } from 'react-redux';
import { createViewModel, toLineupPositions } from '@/features/lineup';
import { getCurrentUserContests } from '@/service/endpoints/userContests';
import { invalidateFetchResult } from '@/service/httpAction';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useToast } from '@/ui/kit/hooks/useToast';
import { toPositions } from './lineupChanges';
import type { LineupEditing } from './useLineupEditing';

const SAVED = '保存成功';

type Setup = Pick<BaseScreenProps, 'jump' | 'toggleModal'> & { isLateSwapEdit?: boolean };

/** The request fields and result handlers that all ways of saving a lineup share. */
export function useLineupSaving(
  { jump, toggleModal, isLateSwapEdit }: Setup,
  editing: LineupEditing,
) {
  const { entry, pool, lineup, changes, endSaved } = editing;
  const dispatch = useDispatch();
  const isMounted = useIsMounted();
  const toast = useToast();

  const onDone = () => {
    toggleModal('');
    endSaved();
  };
  const onFailed = () => {
    toggleModal('');
    // The contest may have started or been canceled since the list was cached.
    dispatch(invalidateFetchResult(getCurrentUserContests));
  };

  const replaceAll = () => {
    if (!entry || !pool) return;
    const { gamesGroupingId = 0, sportsId, userLineupId } = entry;
    const positions = Object.values(toPositions(lineup, pool.players, sportsId));
    const source = createViewModel(positions, userLineupId);
    const onSuccess = () => {
      toast(SAVED);
      if (isMounted()) endSaved();
    };
    const callbacks = { onSuccess, onFailure: onFailed };
    toggleModal('');
    jump(
      'Lobby.ReplaceLineup',
      { gamesGroupingId, sportsId, source, ...callbacks },
      { delay: true },
    );
  };
  return {
    // A late swap sends only the changed slots: the server refuses players whose games have
    // started.
    lineupPositions: toLineupPositions(isLateSwapEdit && changes.length ? changes : lineup, {
      withMatch: false,
    }),
    handlers: { doneText: SAVED, onDone, onFailed },
    onReplaceAll: replaceAll,
  };
}
