import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { isSuperstarLineup } from '@/foundation/contestRules';
import { createDateTimeString } from '@/foundation/dates';
import type { UserContestDto } from '@/foundation/records';
import { getContestsPlayerGames } from '@/service/endpoints/contests';
import {
  bulkEditLateSwapUserContests,
  bulkEditUserContests,
  editUserContests,
  getUserContestDetail,
} from '@/service/endpoints/userContests';
import { removeFetchResult } from '@/service/httpAction';
import { selectResult } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { EditableUserContestView } from './EditableUserContestView';
import { PLAYER_FIELDS } from './playerFields';
import type { EditedEntry } from './types';

const selectDetail = selectResult('getUserContestDetail');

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

/** The lineup of an entry in a contest of the lobby. */
export function EditUserContest(props: ScreenProps<'MyContests.EditUserContest'>) {
  const { userContestId: id, isLateSwapEdit = false } = props;
  const dispatch = useDispatch();
  const { status, payload } = useSelector(selectDetail);
  const isSaving = useSelector(selectResult('editUserContests')).status === 'fetching';
  const userContest = payload?.id === id ? payload : undefined;
  const entry = useMemo(() => toEntry(userContest), [userContest]);

  const fetchDetail = () => {
    const expand =
      'opponents,user_contest_player,contest,contest-contest_game,contest-prize_payout';
    if (id) dispatch(getUserContestDetail({ id, expand }));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    // The contest beneath has it already while the games are on.
    if (!isLateSwapEdit || !entry) fetchDetail();
    return () => {
      const own = isLateSwapEdit ? [] : [getUserContestDetail];
      dispatch(removeFetchResult([getContestsPlayerGames, ...own]));
    };
  }, []);

  const lineupId = entry?.userLineupId ?? 0;
  return (
    <EditableUserContestView
      {...props}
      entry={entry}
      hasFailed={status === 'failure'}
      isSaving={isSaving}
      fetchDetail={fetchDetail}
      fetchPlayers={onSuccess =>
        dispatch(
          getContestsPlayerGames({
            sportsId: entry?.sportsId ?? 0,
            contestsId: userContest?.contest?.id ?? 0,
            filterOutStartedPlayers: false,
            expand: PLAYER_FIELDS,
            onSuccess: { callback: ({ res }) => onSuccess(res) },
          }),
        )
      }
      saveOne={({ lineupPositions, ...answers }) =>
        dispatch(
          isLateSwapEdit
            ? bulkEditLateSwapUserContests({
                lineupId,
                data: { lineupPositions, userContestIds: [id ?? 0] },
                ...answers,
              })
            : editUserContests({
                contestId: id ?? 0,
                sportsId: entry?.sportsId,
                lineupPositions,
                ...answers,
              }),
        )
      }
      saveAll={({ lineupPositions, ...answers }) => {
        const edit = isLateSwapEdit ? bulkEditLateSwapUserContests : bulkEditUserContests;
        dispatch(edit({ lineupId, data: { lineupPositions }, ...answers }));
      }}
    />
  );
}
