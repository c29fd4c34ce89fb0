import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { selectListViewRefinement } from '@/service/selectors';
import { toggleListViewRefinementModal } from '@/service/state/listViewRefinement';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { colors, touchSlop } from '../theme';
import {
  pickerKey,
  type RefinementLabel,
  RefinementType,
  type SortChoice,
  sortArrow,
} from './labels';

export type PickerProps = Omit<TouchableProps, 'children'> & {
  /** The key of the list, under which the choice is stored. */
  field: string;
  type: RefinementType;
  title?: ReactNode;
  titleIcon?: ReactNode;
  labels: readonly RefinementLabel[];
  textStyle?: StyleProp<TextStyle>;
};

/** The button of one filter or sort. The surrounding `Header` renders the choices. */
function PickerButton({ field, type, title, titleIcon, labels, textStyle, ...rest }: PickerProps) {
  const dispatch = useDispatch();
  const refinement = useSelector(selectListViewRefinement);
  const chosen = refinement[type]?.[field] as SortChoice | undefined;
  const isSort = type === RefinementType.Sort;
  const hasChoice = isSort ? Boolean(chosen) : Boolean(chosen?.value);
  const key = pickerKey(field, type);

  return (
    <Touchable
      aria-expanded={refinement.modal === key}
      hitSlop={touchSlop(60, 33)}
      {...rest}
      style={[styles.button, rest.style]}
      onPress={() => dispatch(toggleListViewRefinementModal(key))}
    >
      <View style={styles.row}>
        {isSort || !hasChoice ? titleIcon : null}
        <Text numberOfLines={1} style={[styles.text, textStyle]}>
          {hasChoice ? chosen?.value : title}
          {'\u00a0'}
          {isSort && chosen ? <Icon name={sortArrow(chosen.orderBy)} size={12} /> : null}
        </Text>
      </View>
    </Touchable>
  );
}

export const Picker = Object.assign(PickerButton, { RefinementType });

const styles = StyleSheet.create({
  // Not '60%': a bar's slot is only as wide as this button, so a percentage would cut the title.
  button: { maxWidth: 0.6 * width, paddingHorizontal: 12, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: 12, color: colors.light.text },
});
