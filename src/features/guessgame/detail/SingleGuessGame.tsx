import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { isCustomGuessGameWithOdds } from '@/foundation/helpers';
import type { GuessGameDto } from '@/foundation/records';
import { selectIsSending } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { FadeIn } from '@/ui/kit/appearing/FadeIn';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, fonts, space } from '@/ui/kit/theme';
import { TAB_BOX_WIDTH } from '../answers/AnswerPagesTabBox';
import { GRID_WIDTH, GuessGameAnswers } from '../answers/GuessGameAnswers';
import { showGuessGameSubmitFromGuessGame } from '../entry/launchers';
import { PredictionTitle } from '../matchUp/PredictionTitle';
import { useSelectPlayer } from '../matchUp/useSelectPlayer';
import { renderTotalPrizePoolAndAvatartDrawer } from '../prizes';
import { answersOf, hasAnswerGrid } from '../rules';
import { EntryFooter } from './EntryFooter';
import { MatchUpHeader } from './MatchUpHeader';
import { useAnswerChoice } from './useAnswerChoice';

type Props = {
  guessGame: GuessGameDto;
  /** True while an entry has made the record out of date. */
  isReloading: boolean;
  jump: Jump;
};

/** A guess game of one question: its sides or its title, the pool, the answers and the footer. */
export function SingleGuessGame({ guessGame, isReloading, jump }: Props) {
  const { prediction } = guessGame;
  const signInFirst = useSignInGate();
  const onSelectPlayer = useSelectPlayer();
  const { selectedAnswerId, lockedAnswer, pick, dropPick } = useAnswerChoice(guessGame);
  const answers = answersOf(prediction);
  const isGrid = hasAnswerGrid(prediction);
  const isEntering = useSelector(selectIsSending('createUserGuessGame'));

  const showUsers = () =>
    signInFirst(() =>
      jump('Lobby.GuessGameAnswerUserList', { predictionId: prediction?.id ?? 0, answers }),
    );
  const enter = () =>
    showGuessGameSubmitFromGuessGame({ guessGame, selectedAnswerId, onFailure: dropPick });

  return (
    <FadeIn duration={600} style={styles.page}>
      <ScrollPage
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { width: isGrid ? GRID_WIDTH : TAB_BOX_WIDTH }]}
      >
        {/* An odds game's picture is one of its two sides, and no picture of the question. */}
        {isGrid && !isCustomGuessGameWithOdds(prediction) ? (
          <PredictionTitle prediction={prediction} contentWidth={GRID_WIDTH} />
        ) : (
          <MatchUpHeader prediction={prediction} onSelectPlayer={onSelectPlayer} />
        )}
        {renderTotalPrizePoolAndAvatartDrawer(prediction, showUsers, answers.length === 0)}
        {isGrid ? null : (
          <Text style={styles.note}>预计奖金＝当前累计奖池／该项当前参赛总次数，仅供参考</Text>
        )}
        <GuessGameAnswers
          {...{ prediction, selectedAnswerId, lockedAnswer, onSelectPlayer }}
          isMultiAnswerMode={isGrid}
          onPress={pick}
        />
      </ScrollPage>
      <EntryFooter
        guessGame={guessGame}
        disabled={selectedAnswerId === undefined || isEntering || isReloading}
        onPress={enter}
      />
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignSelf: 'center', gap: space.m, paddingVertical: space.m },
  note: { ...fonts.regular, fontSize: 10, textAlign: 'center', color: colors.light.quiet },
});
