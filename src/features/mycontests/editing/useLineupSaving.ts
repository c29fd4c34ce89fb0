import { useDispatch } from 'react-redux';
import { changedByLineupEdit, createViewModel, toLineupPositions } from '@/features/lineup';
import type { LineupPick } from '@/foundation/records';
import { getCurrentUserContests } from '@/service/endpoints/userContests';
import { invalidateFetchResult } from '@/service/httpAction';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { toPositions } from './lineupChanges';
import type { LineupEditing } from './useLineupEditing';

const SAVED = '保存成功';

type Setup = Pick<BaseScreenProps, 'jump' | 'toggleModal'> & {
  userContestId?: number;
  isLateSwapEdit?: boolean;
};
type Picks = Record<string, LineupPick>;
type Sent = { lineupPositions?: Picks; data?: { lineupPositions: Picks } };

/** The request fields and result handlers that all ways of saving a lineup share. */
export function useLineupSaving(
  { jump, toggleModal, userContestId, isLateSwapEdit }: Setup,
  editing: LineupEditing,
) {
  const { entry, pool, lineup, changes, endSaved } = editing;
  const dispatch = useDispatch();
  const isMounted = useIsMounted();
  const toast = useToast();

  // A late swap sends only the changed slots: the server refuses players whose games have started.
  const lineupPositions = toLineupPositions(isLateSwapEdit && changes.length ? changes : lineup, {
    withMatch: false,
  });
  const end = useStableCallback((saved?: Picks) => {
    // The user can close the dialog and go on editing while the request runs.
    if (JSON.stringify(saved) === JSON.stringify(lineupPositions)) endSaved();
  });
  const onDone = (_reply: unknown, { lineupPositions: saved, data }: Sent) => {
    toggleModal('');
    end(saved ?? data?.lineupPositions);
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
      if (isMounted()) end(lineupPositions);
    };
    const callbacks = { onSuccess, onFailure: onFailed };
    toggleModal('');
    jump(
      'Lobby.ReplaceLineup',
      { gamesGroupingId, sportsId, source, ...callbacks },
      { delay: true },
    );
  };
  const { userLineupId, gamesGroupingId } = entry ?? {};
  const handlers = { doneText: SAVED, onDone, onFailed };
  return {
    lineupPositions,
    forOne: { ...handlers, changes: changedByLineupEdit({ id: userContestId }, gamesGroupingId) },
    forAll: { ...handlers, changes: changedByLineupEdit({ userLineupId }, gamesGroupingId) },
    onReplaceAll: replaceAll,
  };
}
