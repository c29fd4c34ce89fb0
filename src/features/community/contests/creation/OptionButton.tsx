/*
 * Draws one choice of a group, either a plain label or an amount with a ticket picture beside it.
 * The parent holds the selection and passes it in. For a fee the ticket is only a picture, so the
 * spoken label adds the unit: 10 is read as "10点券", while other labels are read as shown.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';

type Props = {
  label: string | number;
  /** The label is an amount of tickets. */
  isFee?: boolean;
  isSelected: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** A radio button, sized so that three fit in a row. */
export function OptionButton({ label, isFee, isSelected, disabled, onPress }: Props) {
  const plain = disabled ? colors.disabled : colors.light.text;
  // Selection is tested first, so the disabled colour applies to unselected options only.
  const color = isSelected ? colors.onAction : plain;
  return (
    <Touchable
      role="radio"
      aria-label={isFee ? `${label}点券` : undefined}
      aria-checked={isSelected}
      disabled={disabled}
      style={[styles.button, isSelected && styles.selected, disabled && styles.disabled]}
      onPress={onPress}
    >
      <Text style={[text.body, isSelected && fonts.semibold, { color }]}>{label}</Text>
      {isFee ? (
        <Image
          source={icons.ticket}
          resizeMode="contain"
          tintColor={isSelected ? colors.onAction : colors.ticket}
          style={styles.ticket}
        />
      ) : null}
    </Touchable>
  );
}

/**
 * Three bases of 30% take 90% of the row and leave 10% for the gaps; `flexGrow` then shares out
 * what remains.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexBasis: '30%',
    height: TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    borderWidth: 1,
    borderColor: colors.light.line,
    borderRadius: radius.m,
  },
  selected: { borderColor: colors.action, backgroundColor: colors.action },
  disabled: { borderColor: colors.light.ground, backgroundColor: colors.light.ground },
  ticket: { width: 14, height: 14 },
});
