import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { type RootState, selectListViewRefinement } from '@/service/selectors';
import { Icon } from '@/ui/kit/pictures/Icon';
import { Header } from '@/ui/kit/refinement/Header';
import { ALL, type RefinementLabel, RefinementType } from '@/ui/kit/refinement/labels';
import { Picker } from '@/ui/kit/refinement/Picker';
import { colors, TOUCH_TARGET } from '@/ui/kit/theme';

type Props = {
  /** The key of the list, under which the choice is stored. */
  field: string;
  /** The first label must have the key `ALL`. */
  labels: readonly RefinementLabel[];
};

/** A list's filter, for `renderRightButton` of a dark `NavBar`. Unmounting it resets the choice. */
export function FilterPicker({ field, labels }: Props) {
  const title = (
    <Text>
      {labels[0].value} <Icon name="caret-down" size={12} color={colors.dark.text} />
    </Text>
  );
  return (
    <Header style={styles.bar}>
      <Picker
        type={RefinementType.Filter}
        field={field}
        labels={labels}
        title={title}
        style={styles.button}
        textStyle={styles.text}
      />
    </Header>
  );
}

/** The key of the label selected in this list's `FilterPicker`, or `ALL`. */
export const useFilterKey = (field: string) =>
  useSelector((state: RootState) => {
    const chosen = selectListViewRefinement(state).filter[field] as RefinementLabel | undefined;
    return String(chosen?.key ?? ALL);
  });

const styles = StyleSheet.create({
  bar: { height: TOUCH_TARGET },
  button: { minHeight: TOUCH_TARGET, justifyContent: 'center' },
  text: { fontSize: 13, color: colors.dark.text },
});
