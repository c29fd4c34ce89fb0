import { Modal, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { height, selectionModalMarginTop, width } from '@/foundation/constants';
import { useDialogBack } from '@/platform/navigation';
import { selectListViewRefinement } from '@/service/selectors';
import {
  toggleListViewRefinementModal,
  updateListViewRefinement,
} from '@/service/state/listViewRefinement';
import { Touchable } from '../buttons/Touchable';
import { Backdrop } from '../feedback/Backdrop';
import { ListViewWithAddons } from '../list/ListViewWithAddons';
import { colors, radius } from '../theme';
import { ALL, type RefinementLabel, RefinementType } from './labels';
import { OrderBy } from './OrderBy';
import type { PickerProps } from './Picker';

const ROW_HEIGHT = 50;

type Props = { picker: PickerProps; textStyle?: StyleProp<TextStyle> };

/** The modal with a picker's choices. */
export function Choices({ picker, textStyle }: Props) {
  const { field, type, labels } = picker;
  const dispatch = useDispatch();
  const chosen = useSelector(selectListViewRefinement)[type]?.[field] as
    | RefinementLabel
    | undefined;
  const close = () => dispatch(toggleListViewRefinementModal(''));
  const choose = (label: RefinementLabel) => {
    const isNone = type === RefinementType.Filter && label.key === ALL;
    dispatch(updateListViewRefinement({ [type]: { [field]: isNone ? undefined : { ...label } } }));
    close();
  };

  useDialogBack(true, close);

  const renderRow = (label: RefinementLabel) => {
    if (type === RefinementType.Sort) {
      return <OrderBy field={field} labels={label} style={styles.row} textStyle={styles.text} />;
    }
    const isActive = chosen?.value ? label.value === chosen.value : label.key === ALL;
    return (
      <Touchable
        role="radio"
        aria-checked={isActive}
        style={styles.row}
        onPress={() => choose(label)}
      >
        <Text numberOfLines={1} style={[styles.text, textStyle, isActive && styles.active]}>
          {label.value}
        </Text>
      </Touchable>
    );
  };

  const bodyHeight = Math.min(labels.length * ROW_HEIGHT, height - 2 * selectionModalMarginTop);
  return (
    <Modal transparent animationType="fade" onRequestClose={close}>
      <View style={styles.veil}>
        <Backdrop onPress={close} />
        <View role="radiogroup" style={[styles.body, { height: bodyHeight }]}>
          <ListViewWithAddons dataSource={labels} renderRow={renderRow} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', backgroundColor: colors.veil },
  body: {
    marginTop: selectionModalMarginTop,
    marginHorizontal: 15,
    overflow: 'hidden',
    zIndex: 2,
    borderRadius: radius.s,
    backgroundColor: 'white',
  },
  row: {
    width: width - 30,
    height: ROW_HEIGHT,
    paddingHorizontal: 30,
    alignItems: 'flex-start',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#eee',
  },
  text: { fontSize: 14, color: colors.light.text },
  active: { color: colors.action },
});
