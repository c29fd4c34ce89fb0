import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { ModalContestRule } from '@/features/lobby';
import { generateContestName, isSuperstarLineup } from '@/foundation/contestRules';
import type { ContestDto, PlayerPool } from '@/foundation/records';
import { AnalyticsInstance } from '@/foundation/startup';
import { getContestsPlayerGames } from '@/service/endpoints/contests';
import { createUserContests } from '@/service/endpoints/userContests';
import { removeFetchResult } from '@/service/httpAction';
import { onFailureJumpToAddFunds } from '@/shell/modals/show';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import type { Submission } from './LineupSelector';
import { RULES_SUB_TYPE, SetLineupBase } from './SetLineupBase';
import { toLineupPositions } from './slots';
import { useEntryCount } from './useEntryCount';
import { useSuccessScreen } from './useSuccessScreen';

const PAGE = 'SetLineup.page';
const PLAYER_FIELDS = 'player,player-season,player-recent_player_match';

type Props = ScreenProps<'Lobby.SetLineup'>;

/** Builds a lineup for a contest and enters it. */
export function SetLineup({ contest, ...props }: Props) {
  // A link can open the screen without one.
  if (!contest?.sportsId) return <NavBar navigator={props.navigator} title={props.title} />;
  return <ContestLineup {...props} contest={contest} />;
}

function ContestLineup(props: Props & { contest: ContestDto }) {
  const { contest, contestPassword, navigator } = props;
  const contestName = generateContestName(contest);
  const title = props.title || contestName;
  const { id = 0, sportsId = 0, gamesMap, teamMap } = contest;
  const dispatch = useDispatch();
  const showSuccess = useSuccessScreen(props);

  useEffect(() => {
    AnalyticsInstance.trackEvent(PAGE, 'enterSetLineupPage');
    return () => void dispatch(removeFetchResult([createUserContests, getContestsPlayerGames]));
  }, [dispatch]);

  const fetchPlayers = (onSuccess: (pool: PlayerPool) => void, onFailure: () => void) =>
    dispatch(
      getContestsPlayerGames({
        sportsId,
        contestsId: id,
        expand: PLAYER_FIELDS,
        onSuccess: { callback: ({ res }) => onSuccess(res) },
        onFailure: { callback: onFailure },
      }),
    );

  const sent = useRef<Submission>(undefined);
  const goOn = (lineupId?: unknown) => {
    const { shownLineup = [], randomPresses = 0 } = sent.current ?? {};
    trackEntry(randomPresses);
    showSuccess({
      contest: { ...contest, userEntryCount: entryCount },
      lineup: shownLineup,
      title,
      lineupId,
      gamesGroupingId: contest.gamesGroupingId,
    });
  };
  const { entryCount, isUnsure, noteLoss } = useEntryCount(contest, goOn);

  const submitLineup = (submission: Submission) => {
    sent.current = submission;
    dispatch(
      createUserContests({
        data: {
          contestId: id,
          sportsId,
          lineupPositions: toLineupPositions(submission.slots, { withMatch: true }),
          ...(contestPassword && { inviteCode: contestPassword }),
        },
        onSuccess: { callback: ({ res }) => goOn(res?.id) },
        onFailure: {
          callback: failure => noteLoss(failure) || onFailureJumpToAddFunds(navigator, failure),
        },
      }),
    );
  };

  return (
    <SetLineupBase
      {...props}
      title={title}
      joinedTimes={entryCount ?? props.joinedTimes}
      submitInProgress={isUnsure}
      context={{
        contestInfo: {
          salaryCap: contest.salaryCap,
          sportsId,
          contestName,
          entryFee: contest.entryFee,
          entryFeeTypesSet: contest.entryFeeTypesSet,
          teamMap,
          gamesMap,
          isSuperstar: isSuperstarLineup(contest.contestType),
        },
        lineupTemplate: contest.lineupTemplate,
      }}
      fetchPlayers={fetchPlayers}
      submitLineup={submitLineup}
      renderRules={() => (
        <ModalContestRule contest={contest} subType={RULES_SUB_TYPE} sportsId={sportsId} />
      )}
    />
  );
}

function trackEntry(randomPresses: number) {
  if (!randomPresses) AnalyticsInstance.trackEvent(PAGE, 'joinContestWithoutRandom');
  else {
    const label = 'randomTimePressed';
    AnalyticsInstance.trackEvent(PAGE, 'joinContestWithRandom', { label, value: randomPresses });
  }
}
