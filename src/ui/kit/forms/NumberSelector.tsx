import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { colors, fieldFocus, fonts } from '../theme';
import { hs, ws } from '../units';

export type NumberSelectorHandle = { increment(): void; decrement(): void; clear(): void };

type Props = {
  min?: number;
  max?: number;
  defaultValue?: number;
  unitLabel?: string;
  activeColor?: string;
  disabledColor?: string;
  bumperMargin?: number;
  onChange?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  maxLabelStyle?: StyleProp<TextStyle>;
  ref?: Ref<NumberSelectorHandle>;
};

/** The default `max`, which means no limit. */
const NO_MAX = 2 ** 31 - 1;

/** An integer field between a minus and a plus button. */
export const NumberSelector = memo(function NumberSelector(props: Props) {
  const { min = 0, max = NO_MAX, defaultValue = 0, onChange, bumperMargin = 10 } = props;
  const { activeColor = colors.hues.azure, disabledColor = colors.unchecked } = props;
  const [value, setValue] = useState(defaultValue);
  const [text, setText] = useState(String(defaultValue));
  // A ref, so that two quick taps both count even if no render happens between them.
  const current = useRef(defaultValue);

  const accept = (next: number, shown: string) => {
    current.current = next;
    setValue(next);
    setText(shown);
    onChange?.(next);
  };
  const set = (next: number) => {
    if (Number.isFinite(next) && next >= min && next <= max) accept(next, String(next));
  };
  const type = (typed: string) => (typed ? set(Number.parseInt(typed, 10)) : accept(0, ''));
  const increment = () => set(current.current + 1);
  const decrement = () => set(current.current - 1);
  useImperativeHandle(props.ref, () => ({ increment, decrement, clear: () => set(0) }));

  const bumper = (name: 'minus-circle' | 'plus-circle', isDisabled: boolean) => (
    <Touchable
      aria-label={name === 'plus-circle' ? '增加' : '减少'}
      disabled={isDisabled}
      style={[
        styles.bumper,
        name === 'plus-circle' ? { marginLeft: bumperMargin } : { marginRight: bumperMargin },
      ]}
      onPress={name === 'plus-circle' ? increment : decrement}
    >
      <Icon name={name} size={ICON} color={isDisabled ? disabledColor : activeColor} />
    </Touchable>
  );

  return (
    <View style={[styles.row, props.style]}>
      {bumper('minus-circle', value <= min)}
      <TextInput
        accessibilityLabel="acc-txt-number-selector"
        accessibilityHint="数量"
        keyboardType="phone-pad"
        returnKeyType="next"
        underlineColorAndroid="transparent"
        maxLength={Math.max(String(max).length, 7)}
        value={text}
        style={styles.field}
        onChangeText={type}
        onBlur={() => current.current === 0 && setText('0')}
      />
      {max === NO_MAX ? null : (
        <Text style={[styles.max, props.maxLabelStyle]}>{`${props.unitLabel ?? ''}/ ${max}`}</Text>
      )}
      {bumper('plus-circle', value >= max)}
    </View>
  );
});

const ICON = ws(IsAndroid ? 41 : 50);
const HEIGHT = hs(70);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bumper: {
    width: hs(90),
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    paddingVertical: 4,
  },
  field: {
    ...fieldFocus,
    ...fonts.numberBold,
    width: ws(100),
    height: HEIGHT,
    padding: 0,
    marginHorizontal: 2,
    borderRadius: 3,
    textAlign: 'center',
    fontSize: 22,
    letterSpacing: 1.1,
    color: colors.light.text,
    backgroundColor: colors.grounds.field,
  },
  max: { fontSize: 12, paddingLeft: 5 },
});
