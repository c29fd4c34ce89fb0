import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { createDateTimeString } from '@/foundation/dates';
import type { UserDefinedContestDto } from '@/foundation/records';
import { getGamesGroupingPlayerGames } from '@/service/endpoints/contests';
import {
  bulkEditUserContests,
  editUserDefinedContest,
  getUserDefinedContestDetail,
} from '@/service/endpoints/userContests';
import { removeFetchResult } from '@/service/httpAction';
import { selectResult } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { EditableUserContestView } from './EditableUserContestView';
import { PLAYER_FIELDS } from './playerFields';
import type { EditedEntry } from './types';

const selectDetail = selectResult('getUserDefinedContestDetail');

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

/** The lineup of an entry that still waits for its opponent. */
export function EditUserDefinedUserContest(
  props: ScreenProps<'MyContests.EditUserDefinedUserContest'>,
) {
  const { userContestId: id } = props;
  const dispatch = useDispatch();
  const { status, payload } = useSelector(selectDetail);
  const isSaving = useSelector(selectResult('editUserDefinedContest')).status === 'fetching';
  const match = payload?.id === id ? payload : undefined;
  const entry = useMemo(() => toEntry(match), [match]);

  const fetchDetail = () => {
    const expand =
      'user_contest_player,contest_game,contest_template,user_lineup_position,lineup_template';
    if (id) dispatch(getUserDefinedContestDetail({ id, expand }));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    fetchDetail();
    return () =>
      void dispatch(removeFetchResult([getUserDefinedContestDetail, getGamesGroupingPlayerGames]));
  }, []);

  return (
    <EditableUserContestView
      {...props}
      isLateSwapEdit={false}
      entry={entry}
      hasFailed={status === 'failure'}
      isSaving={isSaving}
      fetchDetail={fetchDetail}
      fetchPlayers={onSuccess =>
        dispatch(
          getGamesGroupingPlayerGames({
            gamesGroupingId: entry?.gamesGroupingId ?? 0,
            expand: PLAYER_FIELDS,
            onSuccess: { callback: ({ res }) => onSuccess(res) },
          }),
        )
      }
      saveOne={({ lineupPositions, ...answers }) =>
        dispatch(editUserDefinedContest({ id: id ?? 0, lineupPositions, ...answers }))
      }
      saveAll={({ lineupPositions, ...answers }) =>
        dispatch(
          bulkEditUserContests({
            lineupId: entry?.userLineupId ?? 0,
            data: { lineupPositions },
            ...answers,
          }),
        )
      }
    />
  );
}
