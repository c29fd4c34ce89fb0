import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { width } from '@/foundation/constants';
import type { PredictionAnswerDto } from '@/foundation/records';
import { ws } from '@/ui/kit/units';
import type { OnSelectPlayer } from '../matchUp/PlayerProfile';
import { answersOf, textOf } from '../rules';
import { AnswerCard } from './AnswerCard';
import { AnswerPagesTabBox } from './AnswerPagesTabBox';
import { AnswerRow } from './AnswerRow';
import { type Choice, stateOf } from './answerState';
import { StatisticsPage } from './StatisticsPage';

type Props = Choice & {
  /** Renders a grid of cards instead of rows in a tab box. Locked-out cards stay pressable. */
  isMultiAnswerMode?: boolean;
  /** A row passes only the id; a card passes all arguments. */
  onPress?: (
    id?: number,
    text?: string,
    totalPersons?: number,
    amount?: number | string,
    rewardName?: string,
    photoUrl?: string,
  ) => void;
  onSelectPlayer?: OnSelectPlayer;
  /** Renders a badge under a card's picture, such as the winner's banner. */
  renderOverlay?: (answer: PredictionAnswerDto) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The width that the parent must give the grid to fit two cards in a row. */
export const GRID_WIDTH = width - 2 * ws(26);

/** The answers of a single-question guess game, before or after it is settled. */
export function GuessGameAnswers(props: Props) {
  const { prediction, finalResult, onPress, style } = props;
  const answers = answersOf(prediction);

  const renderCard = (answer: PredictionAnswerDto) => {
    const state = stateOf(answer, props);
    const { totalPersons, amount, rewardName } = state;
    return (
      <AnswerCard
        key={answer.id}
        answer={answer}
        state={state}
        category={prediction?.category}
        lockedAnswer={props.lockedAnswer}
        overlay={props.renderOverlay?.(answer)}
        onSelectPlayer={props.onSelectPlayer}
        onPress={() =>
          onPress?.(answer.id, textOf(answer), totalPersons, amount, rewardName, answer.photoUrl)
        }
      />
    );
  };
  if (props.isMultiAnswerMode) {
    return (
      <View role="radiogroup" style={[styles.grid, style]}>
        {answers.map(renderCard)}
      </View>
    );
  }

  const rows = answers.map(answer => (
    <AnswerRow
      key={answer.id}
      answer={answer}
      state={stateOf(answer, props)}
      onPress={() => onPress?.(answer.id)}
    />
  ));
  const players = prediction?.predictionPlayerMatches;
  const name = players ? '范特西评分竞猜' : finalResult ? '我的竞猜' : '本次竞猜';
  const pages = [{ name, page: <View role="radiogroup">{rows}</View> }];
  if (finalResult && players && players.length >= 2) {
    pages.push({ name: '详细数据', page: <StatisticsPage playerMatches={players.slice(0, 2)} /> });
  }
  return <AnswerPagesTabBox pages={pages} style={style} />;
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginBottom: ws(24),
  },
});
