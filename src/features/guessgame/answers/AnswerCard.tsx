import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import type { PredictionAnswerDto } from '@/foundation/records';
import { colors, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { DumbPlayer } from '../matchUp/DumbPlayer';
import { type OnSelectPlayer, PlayerProfile } from '../matchUp/PlayerProfile';
import { DEFAULT_MATCH_UP_LOGO_SIZE } from '../matchUp/side';
import { teamLogoAndAlias } from '../matchUp/teamLogoAndAlias';
import { textOf } from '../rules';
import { AnswerResult, answerTexts } from './AnswerResult';
import type { AnswerState } from './answerState';
import { GuessGameAnswerSelectionItem } from './GuessGameAnswerSelectionItem';

type Props = {
  answer: PredictionAnswerDto;
  state: AnswerState;
  /** `GuessGameCategory` */
  category?: number;
  lockedAnswer?: boolean;
  overlay?: ReactNode;
  onPress?: () => void;
  onSelectPlayer?: OnSelectPlayer;
};

/** An answer in the grid: its picture, with participants and reward below. */
export function AnswerCard(props: Props) {
  return (
    <GuessGameAnswerSelectionItem
      selected={props.state.isSelected}
      lockedAnswer={props.lockedAnswer}
      content={renderPicture(props)}
      secondContent={renderFigures(props)}
      onPress={props.onPress}
    />
  );
}

/** Capped by the width scale: on tall phones a larger logo would push the name out of the tile. */
const LOGO = Math.min(DEFAULT_MATCH_UP_LOGO_SIZE, ws(130));

function renderPicture({ answer, category, overlay, onSelectPlayer }: Props) {
  const { predictionMatch: team, predictionPlayerMatch: playerMatch } = answer;
  const look = { overlay, logoHeight: LOGO };
  if (category === GuessGameCategory.Team && team) {
    return teamLogoAndAlias({
      ...look,
      teamAlias: team.homeTeamAlias,
      teamAliasZhCn: team.homeTeamAliasZhCn,
      photoUrl: team.homeTeamPhotoUrl,
    });
  }
  if (category === GuessGameCategory.Player && playerMatch) {
    return <PlayerProfile full {...look} {...{ playerMatch, onSelectPlayer }} />;
  }
  if (category === GuessGameCategory.Custom) look.logoHeight += ws(30);
  return <DumbPlayer {...look} photoUrl={answer.photoUrl} name={textOf(answer)} />;
}

function renderFigures({ answer, state }: Props) {
  if (!state.finalResult) {
    return (
      <>
        <Text style={answerTexts.label}>已参赛{state.totalPersons}人</Text>
        <Text numberOfLines={1} style={answerTexts.label}>
          预计奖励
          <Text style={[answerTexts.amount, styles.estimate]}>
            {state.amount}
            {state.rewardName}
          </Text>
          /次
        </Text>
      </>
    );
  }
  const points = state.isSelected ? answer.predictionPlayerMatch?.fantasyPoint : undefined;
  return (
    <View style={styles.result}>
      {points ? (
        <View style={styles.points}>
          <Text style={answerTexts.label}>范特西评分</Text>
          <Text style={answerTexts.amount}>{points.toFixed(2)}</Text>
        </View>
      ) : null}
      <AnswerResult state={state} align="center" />
    </View>
  );
}

const styles = StyleSheet.create({
  estimate: { color: colors.prize },
  result: { flexDirection: 'row', gap: space.s },
  points: { alignItems: 'center' },
});
