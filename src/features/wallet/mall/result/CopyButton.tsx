import { StyleSheet, Text } from 'react-native';
import { useDispatch } from 'react-redux';
import { copyToClipboard } from '@/foundation/appUtils';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { Touchable } from '@/ui/kit/buttons/Touchable';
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
  const dispatch = useDispatch();
  return (
    <Touchable
      accessibilityHint="点击复制"
      style={isPlain ? styles.plain : styles.button}
      onPress={() => copyToClipboard(copies, toast => dispatch(toggleErrorInfo(toast)))}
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
