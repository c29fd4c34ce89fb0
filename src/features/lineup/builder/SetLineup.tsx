import { useEffect } from 'react';
import { ModalContestRule } from '@/features/lobby';
import { generateContestName, isSuperstarLineup } from '@/foundation/contestRules';
import type { ContestDto } from '@/foundation/records';
import { AnalyticsInstance } from '@/foundation/startup';
import { getContestsPlayerGames } from '@/service/endpoints/contests';
import { PLAYER_FIELDS } from '@/service/endpoints/playerPool';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { trackEntry } from './analytics';
import type { Submission } from './LineupSelector';
import { RULES_SUB_TYPE, SetLineupBase } from './SetLineupBase';
import { toLineupPositions } from './slots';
import { useContestEntry } from './useContestEntry';

const PAGE = 'SetLineup.page';

type Props = ScreenProps<'Lobby.SetLineup'>;

/** Builds a lineup for a contest and enters it. */
export function SetLineup({ contest, ...props }: Props) {
  // A pending head-to-head match can't be entered, so only the nav bar renders.
  if (!contest.sportsId || contest.isUserDefinedContest) {
    return <NavBar navigator={props.navigator} title={props.title} />;
  }
  return <ContestLineup {...props} contest={contest} />;
}

function ContestLineup(props: Props & { contest: ContestDto }) {
  const { contest, contestPassword } = props;
  const contestName = generateContestName(contest);
  const title = props.title || contestName;
  const { id = 0, sportsId = 0, gamesGroupingId, gamesMap, teamMap } = contest;
  const pool = useRequest(getContestsPlayerGames, {
    sportsId,
    contestsId: id,
    expand: PLAYER_FIELDS,
  });
  const { enter, isEntering, isPaying, joinedTimes } = useContestEntry({
    ...props,
    title,
    gamesGroupingId,
  });
  useEffect(() => {
    AnalyticsInstance.trackEvent(PAGE, 'enterSetLineupPage');
  }, []);

  const submitLineup = ({ slots, shownLineup, randomPresses }: Submission) =>
    enter({
      data: {
        contestId: id,
        sportsId,
        lineupPositions: toLineupPositions(slots, { withMatch: true }),
        ...(contestPassword && { inviteCode: contestPassword }),
      },
      lineup: shownLineup,
      onPaid: () => trackEntry(PAGE, randomPresses),
    });

  return (
    <SetLineupBase
      {...props}
      title={title}
      joinedTimes={joinedTimes}
      submitInProgress={isEntering}
      isPaying={isPaying}
      context={{
        contestInfo: {
          id: contest.id,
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
      pool={pool}
      submitLineup={submitLineup}
      renderRules={() => (
        <ModalContestRule contest={contest} subType={RULES_SUB_TYPE} sportsId={sportsId} />
      )}
    />
  );
}
