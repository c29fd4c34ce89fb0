import { Children, isValidElement, type ReactElement, type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectListViewRefinement } from '@/service/selectors';
import { resetListViewRefinement } from '@/service/state/listViewRefinement';
import { Choices } from './Choices';
import { pickerKey } from './labels';
import type { PickerProps } from './Picker';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
};

/** A bar of pickers that shows the choices of the open one. Unmounting clears all refinements. */
export function Header({ children, style, txtStyle }: Props) {
  const dispatch = useDispatch();
  const { modal } = useSelector(selectListViewRefinement);
  useEffect(() => () => void dispatch(resetListViewRefinement()), [dispatch]);
  const open = modal ? findPicker(children, modal) : undefined;
  return (
    <View style={[styles.bar, style]}>
      {children}
      {open ? <Choices picker={open.props} textStyle={txtStyle} /> : null}
    </View>
  );
}

type AnyElement = ReactElement<Partial<PickerProps> & { children?: ReactNode }>;

/** Searches the bar's children and grandchildren. The last match wins. */
function findPicker(children: ReactNode, key: string): ReactElement<PickerProps> | undefined {
  const elements = (nodes: ReactNode) => Children.toArray(nodes).filter(isAnElement);
  const candidates = elements(children).flatMap(child => [
    child,
    ...elements(child.props.children),
  ]);
  const found = candidates.findLast(({ props }) => pickerKey(props.field, props.type) === key);
  return found as ReactElement<PickerProps> | undefined;
}

const isAnElement = (node: ReactNode): node is AnyElement => isValidElement(node);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 40,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
