import { Image, StyleSheet } from 'react-native';
import type { UserPredictionDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { TAB_BOX_WIDTH } from '../answers/AnswerPagesTabBox';
import { GRID_WIDTH, GuessGameAnswers } from '../answers/GuessGameAnswers';
import { PredictionTitle } from '../matchUp/PredictionTitle';
import { useSelectPlayer } from '../matchUp/useSelectPlayer';
import { renderTotalPrizePoolAndAvatartDrawer } from '../prizes';
import {
  answersOf,
  firstQuestionOf,
  hasAnswerGrid,
  isLoser,
  isSameId,
  isSingleChoice,
  isWinner,
  userAnswerOf,
} from '../rules';
import { ResultMatchUp } from './ResultMatchUp';
import { renderBanner } from './renderBanner';

const flagLabels = { win: '竞猜获胜', lose: '竞猜失败' };

function flagOf(rewardStatus?: number) {
  if (isWinner(rewardStatus)) return 'win';
  return isLoser(rewardStatus) ? 'lose' : undefined;
}

/** The user's result in a guess game of one question. */
export function SingleResult({ entry, jump }: { entry: UserPredictionDto; jump: Jump }) {
  const { prediction, entryQuantity: entryTimes, rewardAmount } = entry;
  const onSelectPlayer = useSelectPlayer();
  const answers = answersOf(prediction);
  const isGrid = hasAnswerGrid(prediction);
  const flag = flagOf(entry.rewardStatus?.id);
  const resultAnswerId = firstQuestionOf(prediction)?.resultAnswerId;
  const showUsers = () =>
    jump('Lobby.GuessGameAnswerUserList', { predictionId: prediction?.id ?? 0, answers });

  return (
    <ScrollPage
      contentContainerStyle={[
        styles.content,
        { width: isGrid ? GRID_WIDTH : TAB_BOX_WIDTH },
        !flag && styles.withoutFlag,
      ]}
    >
      {flag ? (
        <Image
          aria-label={flagLabels[flag]}
          source={icons.guessGame[`guess-game-flag-${flag}`]}
          resizeMode="contain"
          style={[styles.flag, !isGrid && styles.betweenSides]}
        />
      ) : null}
      {isGrid ? (
        <PredictionTitle prediction={prediction} contentWidth={GRID_WIDTH} />
      ) : (
        <ResultMatchUp
          prediction={prediction}
          showsScores={!!flag}
          onSelectPlayer={onSelectPlayer}
        />
      )}
      {renderTotalPrizePoolAndAvatartDrawer(prediction, showUsers, answers.length === 0)}
      <GuessGameAnswers
        prediction={prediction}
        isMultiAnswerMode={isGrid}
        selectedAnswerId={userAnswerOf(entry)}
        lockedAnswer={isSingleChoice(prediction)}
        finalResult={{ entryTimes, rewardAmount }}
        onSelectPlayer={onSelectPlayer}
        renderOverlay={({ id }) => (isSameId(id, resultAnswerId) ? renderBanner('win') : null)}
      />
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', gap: space.m, paddingBottom: space.m },
  withoutFlag: { paddingTop: space.l },
  flag: { alignSelf: 'center', width: ws(175), height: ws(158) },
  betweenSides: { marginBottom: -ws(50) },
});
