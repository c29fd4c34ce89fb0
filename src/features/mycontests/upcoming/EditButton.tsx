/*
 * Draws an icon button whose touch area is a `TOUCH_TARGET` square whatever the icon's `size`, so
 * a smaller icon is no harder to hit.
 */
import { StyleSheet } from 'react-native';
import { createIcon } from '@/ui/icons/contests';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { TOUCH_TARGET } from '@/ui/kit/theme';

type Props = { onPress: () => void; color?: string; size?: number };

export const EditButton = ({ onPress, color, size = 22 }: Props) => (
  <Touchable aria-label="调整阵容" style={styles.button} onPress={onPress}>
    {createIcon(color, size, size)}
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
