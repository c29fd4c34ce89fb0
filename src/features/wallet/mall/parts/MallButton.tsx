import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/ui/kit/buttons/Button';
import { colors } from '@/ui/kit/theme';
import { mallColors } from '../look';

type Props = Pick<ButtonProps, 'onPress' | 'disabled'> & { label: string; isOutlined?: boolean };

export function MallButton({ label, isOutlined, ...button }: Props) {
  return (
    <Button
      {...button}
      style={isOutlined ? styles.outlined : styles.filled}
      textStyle={isOutlined && styles.outlinedLabel}
    >
      {label}
    </Button>
  );
}

const styles = StyleSheet.create({
  filled: { backgroundColor: mallColors.action },
  outlined: { backgroundColor: colors.light.card, borderWidth: 1, borderColor: mallColors.action },
  outlinedLabel: { color: mallColors.action },
});
