import { type ReactElement, useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CombiQuestion } from '@/foundation/records';
import type { CombiSession } from '@/service/state/guessGame';
import { ListViewWithAddons } from '@/ui/kit/list/ListViewWithAddons';
import { CombiPickSummaryRow } from './CombiPickSummaryRow';

type Props = Pick<CombiSession, 'questions' | 'selectedAnswers' | 'questionStatus'> & {
  hideLines?: boolean;
  onPressRow?: (questionId: number) => void;
  renderHeader?: () => ReactElement | null;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const keyOf = ({ questionId }: CombiQuestion, index: number) => `q_${questionId ?? index}`;

/** The questions of a combination, each with the chosen answer and its mark. */
export function CombiPickSummary(props: Props) {
  const { questions = [], selectedAnswers, questionStatus, hideLines, onPressRow } = props;
  const renderRow = useCallback(
    (question: CombiQuestion, _section: string, index: number) => (
      <CombiPickSummaryRow
        question={question}
        index={index}
        selectedAnswerId={selectedAnswers?.[index]}
        status={questionStatus?.[index]}
        hideLine={hideLines}
        onPress={onPressRow}
      />
    ),
    [selectedAnswers, questionStatus, hideLines, onPressRow],
  );
  return (
    <ListViewWithAddons
      dataSource={questions}
      keyExtractor={keyOf}
      renderRow={renderRow}
      renderHeader={props.renderHeader}
      initialListSize={10}
      // iOS's number pad has no key that closes it.
      keyboardDismissMode="on-drag"
      style={props.style}
      contentContainerStyle={props.contentContainerStyle}
    />
  );
}
