import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { isSuperstarLineup } from '@/foundation/contestRules';
import { createDateTimeString } from '@/foundation/dates';
import type { UserContestDto } from '@/foundation/records';
import { getContestsPlayerGames } from '@/service/endpoints/contests';
import { PLAYER_FIELDS } from '@/service/endpoints/playerPool';
import {
  bulkEditLateSwapUserContests,
  bulkEditUserContests,
  editUserContests,
  getUserContestDetail,
} from '@/service/endpoints/userContests';
import { invalidateFetchResult } from '@/service/httpAction';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useSubmit } from '@/shell/screen/useSubmit';
import { ENTRY_FIELDS } from '../entryFields';
import { EditableUserContestView } from './EditableUserContestView';
import type { EditedEntry } from './types';
import { useLineupEditing } from './useLineupEditing';
import { useLineupSaving } from './useLineupSaving';
import { usePlayerPool } from './usePlayerPool';

function toEntry(userContest?: UserContestDto): EditedEntry | undefined {
  const { contest, lineupPositions, sportsId = contest?.sportsId } = userContest ?? {};
  if (!contest?.lineupTemplate || !lineupPositions || !sportsId) return undefined;
  const { gamesGroupingId, lineupTemplate, lineupTemplateId, teamMap, gamesMap } = contest;
  return {
    sportsId,
    userLineupId: userContest?.userLineupId,
    gamesGroupingId,
    lineupPositions,
    lineupTemplate,
    salary: userContest?.salary,
    teamMap,
    gamesMap,
    isSuperstar: isSuperstarLineup(contest.contestType),
    shared: {
      prize: contest.totalPrize ?? 0,
      rewardTypeName: contest.rewardType?.name ?? '',
      startTime: createDateTimeString(contest.startTime, 'M/D HH:mm', false),
      status: contest.status ?? ContestStatus.Upcoming,
      lineupTemplateId,
    },
  };
}

/** Shows and edits the lineup of an entry in a lobby contest. */
export function EditUserContest(props: ScreenProps<'MyContests.EditUserContest'>) {
  const { userContestId: id = 0, isLateSwapEdit = false, navigator } = props;
  const { data, status, reload, refreshFirst } = useRequest(
    getUserContestDetail,
    id ? { id, expand: ENTRY_FIELDS } : undefined,
    {
      // In a late swap, the live contest screen beneath reads the same response.
      keepResult: isLateSwapEdit,
    },
  );
  const entry = useMemo(() => toEntry(data), [data]);
  const pool = usePlayerPool(
    getContestsPlayerGames,
    entry && {
      sportsId: entry.sportsId,
      contestsId: data?.contest?.id ?? 0,
      filterOutStartedPlayers: false,
      expand: PLAYER_FIELDS,
    },
  );
  const dispatch = useDispatch();
  const fetchPlayers = () => {
    // A cached pool would still offer players whose games have started since.
    if (isLateSwapEdit) dispatch(invalidateFetchResult(getContestsPlayerGames));
    pool.fetchPlayers();
  };
  const editing = useLineupEditing(navigator, {
    entry,
    status,
    fetchDetail: reload,
    refreshFirst,
    ...pool,
    fetchPlayers,
  });

  const saving = useLineupSaving(props, editing);
  const { lineupPositions, onReplaceAll } = saving;
  const single = useSubmit(editUserContests, saving.forOne);
  const bulk = useSubmit(bulkEditUserContests, saving.forAll);
  const lateSwap = useSubmit(bulkEditLateSwapUserContests, saving.forAll);
  const isSaving = single.isBusy || bulk.isBusy || lateSwap.isBusy;
  const lineupId = entry?.userLineupId ?? 0;
  const saveOne = () => {
    if (isSaving) return;
    if (isLateSwapEdit)
      lateSwap.send({ lineupId, data: { lineupPositions, userContestIds: [id] } });
    else single.send({ contestId: id, sportsId: entry?.sportsId, lineupPositions });
  };
  const saveAll = () => {
    if (!isSaving) (isLateSwapEdit ? lateSwap : bulk).send({ lineupId, data: { lineupPositions } });
  };

  return (
    <EditableUserContestView
      {...props}
      editing={editing}
      isSaving={isSaving}
      onSaveOne={saveOne}
      onSaveAll={saveAll}
      onReplaceAll={onReplaceAll}
    />
  );
}
