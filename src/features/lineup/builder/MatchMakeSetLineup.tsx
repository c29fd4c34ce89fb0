import { useEffect } from 'react';
import { ModalContestRule } from '@/features/lobby';
import { ContestType } from '@/foundation/codes/contests';
import { toMatchContest } from '@/foundation/contestRules';
import { AnalyticsInstance } from '@/foundation/startup';
import { getGamesGroupingPlayerGames } from '@/service/endpoints/contests';
import { PLAYER_FIELDS } from '@/service/endpoints/playerPool';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { trackEntry } from './analytics';
import type { Submission } from './LineupSelector';
import { RULES_SUB_TYPE, SetLineupBase } from './SetLineupBase';
import { toLineupPositions } from './slots';
import { useContestEntry } from './useContestEntry';

const PAGE = 'MatchMakeSetLineup.page';

/** Builds a lineup for a contest that the entry itself creates: head-to-head or custom. */
export function MatchMakeSetLineup(props: ScreenProps<'Lobby.MatchMakeSetLineup'>) {
  const { contestName, selectedLineupTemplate: lineupTemplate } = props;
  const { selectedContestGroup: slate, selectedContestTemplate: wager } = props;
  const { sportsId = 0, salaryCap } = lineupTemplate;
  const { gamesGroupingId, teamMap, gamesMap } = slate;
  const entryFee = props.entryFee || wager.entryFee;
  const userDefinedContestType = wager.type?.id;

  const pool = useRequest(getGamesGroupingPlayerGames, { gamesGroupingId, expand: PLAYER_FIELDS });
  const { enter, isEntering, isPaying } = useContestEntry({
    ...props,
    contest: toMatchContest(sportsId, slate, wager),
    title: contestName,
    gamesGroupingId,
  });
  useEffect(() => {
    AnalyticsInstance.trackEvent(PAGE, 'enterSetLineupPage');
  }, []);

  const submitLineup = ({ slots, shownLineup, randomPresses }: Submission) =>
    enter({
      data: {
        contestTemplateId: wager.id,
        gamesGroupingId,
        lineupPositions: toLineupPositions(slots, { withMatch: true }),
        userDefinedContestType,
      },
      lineup: shownLineup,
      onPaid: () => trackEntry(PAGE, randomPresses),
    });

  return (
    <SetLineupBase
      {...props}
      submitInProgress={isEntering}
      isPaying={isPaying}
      context={{
        contestInfo: { salaryCap, sportsId, contestName, entryFee, teamMap, gamesMap },
        lineupTemplate,
      }}
      pool={pool}
      submitLineup={submitLineup}
      renderRules={() => (
        <ModalContestRule
          contestType={ContestType.HeadToHead}
          userDefinedContestType={userDefinedContestType}
          subType={RULES_SUB_TYPE}
          sportsId={sportsId}
        />
      )}
    />
  );
}
