import { type Ref, useImperativeHandle, useState } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextStyle,
  View,
} from 'react-native';
import { phoneDigits } from '@/foundation/helpers';
import { announce } from '@/platform/announce';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fieldFocus, space } from '@/ui/kit/theme';
import { mallColors, viewModelStyles } from '../look';

export type SingleFieldInputHandle = {
  /** Also marks an invalid field until it is focused again. */
  validate: () => boolean;
  getCurrentValue: () => string;
};

type Props = {
  defaultValue?: string;
  validate: (text: string) => boolean;
  descriptionWhenValid: string;
  descriptionWhenInvalid: string;
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
  ref?: Ref<SingleFieldInputHandle>;
};

/** A phone number input with a caption under it, for a coloured background. */
export function SingleFieldInput({ ref, defaultValue = '', validate, ...props }: Props) {
  const [text, setText] = useState(defaultValue);
  const [isValid, setIsValid] = useState(true);
  const change = (typed: string) => {
    const digits = phoneDigits(typed);
    if (digits.length <= 11) setText(digits);
  };
  useImperativeHandle(ref, () => ({
    getCurrentValue: () => text,
    validate: () => {
      const result = validate(text);
      setIsValid(result);
      if (!result) announce(props.descriptionWhenInvalid);
      return result;
    },
  }));

  return (
    <View style={styles.column}>
      <TextInput
        aria-label={props.accessibilityLabel ?? 'acc-txtinput-1'}
        accessibilityHint={props.descriptionWhenValid}
        value={text}
        keyboardType="phone-pad"
        returnKeyType="done"
        clearButtonMode="while-editing"
        autoCorrect={false}
        underlineColorAndroid="transparent"
        style={[fieldFocus, props.style, !isValid && styles.invalid]}
        onChangeText={change}
        onFocus={() => setIsValid(true)}
      />
      <View aria-live="polite" style={viewModelStyles.row}>
        {isValid ? null : <Image source={icons.warn} resizeMode="contain" style={styles.warn} />}
        <Text style={[viewModelStyles.text, styles.description]}>
          {isValid ? props.descriptionWhenValid : props.descriptionWhenInvalid}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: space.s },
  invalid: { borderWidth: 2, borderColor: mallColors.invalid },
  warn: { width: 15, height: 15, marginRight: space.xs, tintColor: colors.onAction },
  description: { fontWeight: 'bold', color: colors.onAction },
});
