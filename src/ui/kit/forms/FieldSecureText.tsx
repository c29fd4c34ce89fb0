import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { icons } from '../registries/icons';
import { colors, fieldFocus, touchSlop } from '../theme';

type FieldSecureTextHandle = { blur(): void };

type Props = {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  defaultValue?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  accessibilityLabel?: string;
  ref?: Ref<FieldSecureTextHandle>;
};

const EYE = 20;

/** A password field with a button that shows or hides the text. */
export function FieldSecureText({ ref, style, textStyle, ...field }: Props) {
  const [isShown, setIsShown] = useState(false);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ blur: () => input.current?.blur() }), []);

  return (
    <View style={[styles.row, style]}>
      <TextInput
        placeholderTextColor={colors.dark.quiet}
        {...field}
        ref={input}
        secureTextEntry={!isShown}
        returnKeyType="next"
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="while-editing"
        underlineColorAndroid="transparent"
        style={[styles.field, textStyle]}
      />
      <Touchable
        aria-label={isShown ? '隐藏密码' : '显示密码'}
        hitSlop={touchSlop(EYE)}
        onPress={() => setIsShown(!isShown)}
      >
        <Image
          source={isShown ? icons.Auth['eye-open'] : icons.Auth.eye}
          resizeMode="contain"
          style={styles.eye}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 270,
    height: 40,
    borderBottomWidth: 1,
    borderBottomColor: colors.good,
  },
  field: { ...fieldFocus, flex: 1, minWidth: 0, marginRight: 8 },
  eye: { width: EYE, height: EYE, marginRight: 5 },
});
