import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { createDateTimeString } from '@/foundation/dates';
import type { UserDefinedContestDto } from '@/foundation/records';
import { getGamesGroupingPlayerGames } from '@/service/endpoints/contests';
import { PLAYER_FIELDS } from '@/service/endpoints/playerPool';
import {
  bulkEditUserContests,
  editUserDefinedContest,
  getCurrentUserContests,
  getUserDefinedContestDetail,
} from '@/service/endpoints/userContests';
import { invalidateFetchResult } from '@/service/httpAction';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useSubmit } from '@/shell/screen/useSubmit';
import { EditableUserContestView } from './EditableUserContestView';
import type { EditedEntry } from './types';
import { useLineupEditing } from './useLineupEditing';
import { useLineupSaving } from './useLineupSaving';
import { usePlayerPool } from './usePlayerPool';

const expand =
  'user_contest_player,contest_game,contest_template,user_lineup_position,lineup_template';

function toEntry(match?: UserDefinedContestDto): EditedEntry | undefined {
  if (!match?.lineupTemplate || !match.lineupPositions || !match.sportsId) return undefined;
  const { sportsId, lineupPositions, lineupTemplate, contestTemplate, ...rest } = match;
  return {
    sportsId,
    userLineupId: rest.userLineupId,
    gamesGroupingId: rest.gamesGroupingId,
    lineupPositions,
    lineupTemplate,
    salary: rest.salary,
    teamMap: rest.teamMap,
    gamesMap: rest.gamesMap,
    shared: {
      prize: contestTemplate?.amount ?? 0,
      rewardTypeName: contestTemplate?.rewardType?.name ?? '',
      startTime: createDateTimeString(rest.startTime, 'M/D HH:mm', false),
      status: ContestStatus.Upcoming,
      lineupTemplateId: rest.lineupTemplateId,
    },
  };
}

/** Shows and edits the lineup of a head-to-head entry that has no opponent yet. */
export function EditUserDefinedUserContest(
  props: ScreenProps<'MyContests.EditUserDefinedUserContest'>,
) {
  const { userContestId: id = 0, navigator } = props;
  const dispatch = useDispatch();
  const { data, status, reload, refreshFirst } = useRequest(
    getUserDefinedContestDetail,
    id ? { id, expand } : undefined,
    {
      // A match gets a new id when an opponent joins, and the cached list still has the old one.
      onFailure: () => dispatch(invalidateFetchResult(getCurrentUserContests)),
    },
  );
  const entry = useMemo(() => toEntry(data), [data]);
  const pool = usePlayerPool(
    getGamesGroupingPlayerGames,
    entry && { gamesGroupingId: entry.gamesGroupingId ?? 0, expand: PLAYER_FIELDS },
  );
  const source = { entry, status, fetchDetail: reload, refreshFirst, ...pool };
  const editing = useLineupEditing(navigator, source);

  const screen = { ...props, isLateSwapEdit: false };
  const saving = useLineupSaving(screen, editing);
  const { lineupPositions, onReplaceAll } = saving;
  const single = useSubmit(editUserDefinedContest, saving.forOne);
  const bulk = useSubmit(bulkEditUserContests, saving.forAll);
  const isSaving = single.isBusy || bulk.isBusy;
  const lineupId = entry?.userLineupId ?? 0;

  return (
    <EditableUserContestView
      {...screen}
      editing={editing}
      isSaving={isSaving}
      onSaveOne={() => !isSaving && single.send({ id, lineupPositions })}
      onSaveAll={() => !isSaving && bulk.send({ lineupId, data: { lineupPositions } })}
      onReplaceAll={onReplaceAll}
    />
  );
}
