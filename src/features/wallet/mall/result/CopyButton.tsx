import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useCopy } from '@/ui/kit/hooks/useCopy';
import { colors, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { mallColors } from '../look';
import { resultStyles } from './resultStyles';

type Props = {
  label: string;
  copies?: string;
  /** Looks like a line of text, not like a button. */
  isPlain?: boolean;
};

export function CopyButton({ label, copies, isPlain }: Props) {
  const copy = useCopy();
  return (
    <Touchable
      accessibilityHint="点击复制"
      style={isPlain ? styles.plain : styles.button}
      onPress={() => copy(copies)}
    >
      <Text style={[resultStyles.label, !isPlain && styles.label]}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  plain: { paddingVertical: space.xs },
  button: {
    minHeight: TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderRadius: 4,
    backgroundColor: mallColors.action,
  },
  label: { color: colors.onAction },
});
