import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { typedText } from '@/foundation/textWidth';
import { searchIcon } from '@/ui/icons/marks';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fieldFocus, fonts, space } from '@/ui/kit/theme';

type Props = {
  isEditing: boolean;
  onEditingChange: (isEditing: boolean) => void;
  /** Called with the text as it was typed, even if it is empty. */
  submitSearch: (text: string) => void;
};

export const SEARCH_BAR_HEIGHT = 52;
const HINT = '搜索用户名/昵称';

export function UserSearchInput({ isEditing, onEditingChange, submitSearch }: Props) {
  const field = useRef<TextInput>(null);
  const [searchString, setSearchString] = useState('');
  const submit = () => {
    onEditingChange(false);
    field.current?.blur();
    submitSearch(typedText(searchString));
  };
  return (
    <View style={[styles.bar, isEditing && styles.editing]}>
      <Touchable aria-label="搜索" style={styles.magnifier} onPress={submit}>
        {searchIcon()}
      </Touchable>
      <TextInput
        ref={field}
        aria-label={HINT}
        placeholder={HINT}
        placeholderTextColor={colors.light.quiet}
        returnKeyType="search"
        autoCorrect={false}
        autoCapitalize="none"
        clearButtonMode="while-editing"
        value={searchString}
        style={styles.field}
        onChangeText={setSearchString}
        onFocus={() => onEditingChange(true)}
        onBlur={() => onEditingChange(false)}
        onSubmitEditing={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: SEARCH_BAR_HEIGHT,
    flexDirection: 'row',
    paddingHorizontal: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  editing: { borderBottomColor: 'transparent' },
  magnifier: { width: 48, marginRight: space.s, alignItems: 'center', justifyContent: 'center' },
  field: {
    ...fonts.regular,
    ...fieldFocus,
    flex: 1,
    padding: 0,
    fontSize: 14,
    color: colors.light.text,
  },
});
