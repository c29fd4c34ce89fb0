import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GuessGameRewardStatus, width } from '@/foundation/constants';
import type { UserPredictionDto } from '@/foundation/records';
import type { CombiSession } from '@/service/state/guessGame';
import type { Jump } from '@/shell/navigation/routes';
import { MemberListTypes } from '@/ui/kit/contest/lists/memberBadge';
import { PageStrip } from '@/ui/kit/tabs/PageStrip';
import { colors, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { CombiPickSummary } from '../combi/CombiPickSummary';
import { SUMMARY_BG_COLOR } from '../combi/combiColors';
import { GuessGameMemberList } from '../combi/GuessGameMemberList';
import { indexOfQuestion } from '../combi/session';
import { UnmountedWhileCovered } from '../combi/UnmountedWhileCovered';
import { AnswersBar } from './AnswersBar';
import { showGuessGameAnswerComparisonDialog } from './comparisonDialog';
import { RankingBar } from './RankingBar';

type Props = { entry: UserPredictionDto; combiSession?: CombiSession; title?: string; jump: Jump };

const ANSWERS = 0;
const RANKING = 1;

/** While the reward has one of these statuses there is no ranking yet, only the participants. */
const UNRANKED: (number | undefined)[] = [
  GuessGameRewardStatus.Upcoming,
  GuessGameRewardStatus.RewardCalculating,
  GuessGameRewardStatus.CompletedPendingPayout,
];

/** The user's result in a combination. Its two pages show the answers and the ranking. */
export function MyCombiInfo({ entry, combiSession = {}, title, jump }: Props) {
  const [page, setPage] = useState(ANSWERS);
  const { prediction, opponents } = entry;
  const isRanked = !UNRANKED.includes(entry.rewardStatus?.id);
  const members = useMemo(
    () => (isRanked ? opponents : prediction?.users?.map(user => ({ user }))) ?? [],
    [isRanked, opponents, prediction],
  );

  const openQuestion = (questionId: number) => {
    const targetQuestionIdx = indexOfQuestion(combiSession, questionId);
    jump('Lobby.CombiPickSingle', { predictionId: prediction?.id ?? 0, title, targetQuestionIdx });
  };
  const compareWith = ({ id }: UserPredictionDto) => {
    if (id !== undefined) showGuessGameAnswerComparisonDialog({ opponentPredictionId: id });
  };

  const pages = [
    <View key="answers" style={styles.answers}>
      <AnswersBar entry={entry} onPress={() => setPage(RANKING)} />
      <CombiPickSummary
        questions={combiSession.questions}
        selectedAnswers={combiSession.selectedAnswers}
        questionStatus={combiSession.questionStatus}
        onPressRow={openQuestion}
      />
    </View>,
    <View key="ranking" style={styles.ranking}>
      <RankingBar entry={entry} onPress={() => setPage(ANSWERS)} />
      <GuessGameMemberList
        type={MemberListTypes.Rank}
        list={members}
        userId={entry.user?.id}
        userPredictionId={entry.id}
        guessGameRewardStatus={entry.rewardStatus?.id}
        jump={jump}
        onPressRow={isRanked && entry.correctAnswer !== undefined ? compareWith : undefined}
      />
    </View>,
  ];
  return (
    <>
      <Text style={styles.entries}>已参赛 {entry.entryQuantity ?? 0}注</Text>
      <UnmountedWhileCovered>
        <PageStrip index={page} pageWidth={width} pages={pages} />
      </UnmountedWhileCovered>
    </>
  );
}

const styles = StyleSheet.create({
  entries: { ...text.small, lineHeight: ws(54), textAlign: 'center', color: colors.light.quiet },
  answers: { flex: 1, backgroundColor: SUMMARY_BG_COLOR },
  ranking: { flex: 1 },
});
