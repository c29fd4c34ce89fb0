import { useEffect } from 'react';
import {
  Keyboard,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { typedText } from '@/foundation/textWidth';
import { selectListViewRefinement } from '@/service/selectors';
import { updateListViewRefinement } from '@/service/state/listViewRefinement';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { colors, fieldFocus, touchSlop } from '../theme';

type Props = {
  collapsedStyle?: StyleProp<ViewStyle>;
  onSearchBarExpand?: () => void;
  onSearchBarCollapse?: () => void;
};

const ICON = 18;
const hint = '输入名字进行搜索';
const closed = updateListViewRefinement({ search: { visible: false, text: '' } });

/** A magnifying glass that opens a search field; the list filters while the user types. */
export function Searchbar({ collapsedStyle, onSearchBarExpand, onSearchBarCollapse }: Props) {
  const dispatch = useDispatch();
  const isOpen = useSelector(selectListViewRefinement).search.visible === true;
  const search = (text: string) =>
    dispatch(updateListViewRefinement({ search: { visible: true, text: typedText(text) } }));

  useEffect(() => () => void dispatch(closed), [dispatch]);

  if (!isOpen) {
    return (
      <Touchable
        aria-label="搜索"
        hitSlop={touchSlop(ICON)}
        style={collapsedStyle}
        onPress={() => {
          search('');
          onSearchBarExpand?.();
        }}
      >
        <Icon name="search" size={ICON} color="white" />
      </Touchable>
    );
  }

  const close = () => {
    Keyboard.dismiss();
    dispatch(closed);
    onSearchBarCollapse?.();
  };
  return (
    <View style={styles.bar}>
      <View style={styles.holder}>
        <TextInput
          autoFocus
          accessibilityLabel="acc-txtinput-searchbar"
          accessibilityHint={hint}
          keyboardType={Platform.OS === 'ios' ? 'web-search' : 'default'}
          returnKeyType="search"
          autoCapitalize="none"
          autoCorrect={false}
          clearButtonMode="always"
          maxLength={25}
          placeholder={hint}
          placeholderTextColor="#aaa"
          underlineColorAndroid="transparent"
          style={styles.field}
          onChangeText={search}
        />
      </View>
      <Touchable style={styles.cancel} hitSlop={touchSlop(54, 34)} onPress={close}>
        <Text style={styles.cancelText}>取消</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: width - 15,
    marginLeft: 15,
    zIndex: 12,
    backgroundColor: colors.dark.card,
  },
  holder: { flex: 1, height: 30 },
  field: {
    ...fieldFocus,
    height: 30,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 3,
    fontSize: 13,
    color: 'black',
    backgroundColor: 'white',
  },
  cancel: { paddingHorizontal: 15, paddingVertical: 10 },
  cancelText: { fontSize: 12, color: 'white' },
});
