import { memo, type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { isDeepEqual } from '../isDeepEqual';
import { StartTime } from '../text/StartTime';
import { colors } from '../theme';
import { RadioCheckedButton } from './RadioCheckedButton';

export type RadioButtonItem<Value = unknown> = {
  /** A negative key renders an empty cell. */
  key: number;
  value?: Value;
  textLabel?: string;
  disabled?: boolean;
  /** Shown under the button. */
  earliestStartTime?: string | number;
  getIcon?: (isActive: boolean) => ReactNode;
  buttonStyle?: StyleProp<ViewStyle>;
  inactiveBtnStyle?: StyleProp<ViewStyle>;
  activeBtnStyle?: StyleProp<ViewStyle>;
  disabledBtnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
};

type Props<Value> = {
  items: readonly RadioButtonItem<Value>[];
  initIndex?: number;
  /** The initially active value. It takes precedence over `initIndex`. */
  targetValue?: Value;
  /** Keeps `targetValue` active, whichever button is pressed. */
  ignoreLocalActiveValue?: boolean;
  onPressHandler?: (item: RadioButtonItem<Value>, index: number, wasActive: boolean) => void;
  containerWidth?: DimensionValue;
  itemWidth?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  /** Puts the icon before the label. */
  imageShowAhead?: boolean;
  showRadioButton?: boolean;
  radioCheckButtonStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
};

const isGiven = (value: unknown) => value !== undefined && value !== null;

/** An uncontrolled group of radio buttons. Remount it with a new key to reset it. */
export const RadioButtonGroup = memo(function RadioButtonGroup<Value>(props: Props<Value>) {
  const { items, ignoreLocalActiveValue, onPressHandler } = props;
  const [activeIndex, setActiveIndex] = useState(props.initIndex ?? 0);
  const [activeValue, setActiveValue] = useState(props.targetValue);

  const renderItem = (item: RadioButtonItem<Value>, index: number) => {
    const cell = [styles.cell, { width: props.itemWidth }, props.buttonContainerStyle];
    if (item.key < 0) return <View key={`empty ${index}`} style={cell} />;
    const isActive =
      isGiven(activeValue) && isGiven(item.value)
        ? isDeepEqual(activeValue, item.value)
        : index === activeIndex;
    const press = () => {
      setActiveIndex(index);
      if (!ignoreLocalActiveValue) setActiveValue(item.value);
      onPressHandler?.(item, index, isActive);
    };
    return (
      <View key={item.key} style={cell}>
        <Choice {...props} item={item} isActive={isActive} onPress={press} />
        {item.earliestStartTime ? (
          <StartTime
            time={item.earliestStartTime}
            style={[item.textStyle, !isActive && [styles.inactiveLabel, item.inactiveTextStyle]]}
          />
        ) : null}
      </View>
    );
  };

  return (
    <View role="radiogroup" style={[styles.group, { width: props.containerWidth }, props.style]}>
      {items.map(renderItem)}
    </View>
  );
}) as <Value>(props: Props<Value>) => ReactNode;

type ChoiceProps = Pick<
  Props<unknown>,
  'imageShowAhead' | 'showRadioButton' | 'radioCheckButtonStyle' | 'iconContainerStyle'
> & { item: RadioButtonItem; isActive: boolean; onPress: () => void };

function Choice({ item, isActive, onPress, ...look }: ChoiceProps) {
  const { disabled = false, getIcon } = item;
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      disabled={disabled}
      style={[
        styles.button,
        look.imageShowAhead && styles.reversed,
        item.buttonStyle,
        isActive ? item.activeBtnStyle : [styles.inactive, item.inactiveBtnStyle],
        disabled && [styles.disabled, item.disabledBtnStyle],
      ]}
      onPress={onPress}
    >
      {look.showRadioButton ? (
        <RadioCheckedButton checked={isActive} style={look.radioCheckButtonStyle} />
      ) : null}
      <Text
        numberOfLines={1}
        style={[
          styles.label,
          item.textStyle,
          !isActive && [styles.inactiveLabel, item.inactiveTextStyle],
          disabled && [styles.disabledLabel, item.disabledTextStyle],
        ]}
      >
        {item.textLabel}
      </Text>
      {getIcon ? (
        <View style={[styles.icon, look.iconContainerStyle]}>{getIcon(isActive)}</View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start' },
  cell: { alignItems: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: colors.hues.radio,
    backgroundColor: 'white',
  },
  reversed: { flexDirection: 'row-reverse' },
  inactive: { borderColor: colors.lines.radio },
  disabled: { borderColor: colors.greys.disabled },
  label: { flexShrink: 1, fontSize: 12, letterSpacing: 2, color: colors.light.text },
  inactiveLabel: { color: colors.greys.hint },
  disabledLabel: { color: colors.greys.disabled },
  icon: { marginLeft: 3, marginBottom: 3 },
});
