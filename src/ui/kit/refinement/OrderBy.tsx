import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectListViewRefinement } from '@/service/selectors';
import {
  toggleListViewRefinementModal,
  updateListViewRefinement,
} from '@/service/state/listViewRefinement';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { colors } from '../theme';
import { type RefinementLabel, type SortChoice, sortArrow } from './labels';

type Order = 'ASC' | 'DESC';

type Props = {
  field: string;
  /** The sort option of this row. */
  labels: RefinementLabel;
  /** When both are set, this row's sort is applied on mount. */
  defaultSortField?: unknown;
  defaultSortOrder?: Order;
  /** The order that applies when this row is first chosen. */
  initOrderBy?: Order;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** One sort option. Choosing it again reverses the order. */
export function OrderBy({
  field,
  labels,
  initOrderBy = 'ASC',
  style,
  textStyle,
  ...defaults
}: Props) {
  const dispatch = useDispatch();
  const chosen = useSelector(selectListViewRefinement).sort[field] as SortChoice | undefined;
  const isChosen = chosen !== undefined && chosen.key === labels.key;
  const sort = (orderBy: Order) =>
    dispatch(updateListViewRefinement({ sort: { [field]: { ...labels, orderBy } } }));

  const onMount = useRef(() => {
    const { defaultSortField, defaultSortOrder } = defaults;
    if (defaultSortField && defaultSortOrder) sort(defaultSortOrder === 'ASC' ? 'ASC' : 'DESC');
  });
  useEffect(() => onMount.current(), []);

  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      style={[styles.button, style]}
      onPress={() => {
        sort(isChosen ? (chosen.orderBy === 'ASC' ? 'DESC' : 'ASC') : initOrderBy);
        dispatch(toggleListViewRefinementModal(''));
      }}
    >
      <Text style={[styles.text, textStyle]}>
        {labels.value} {isChosen ? <Icon name={sortArrow(chosen.orderBy)} size={12} /> : null}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 12, paddingVertical: 8 },
  text: { fontSize: 12, color: colors.light.text },
});
