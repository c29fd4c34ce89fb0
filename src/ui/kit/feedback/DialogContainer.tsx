import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { colors, touchSlop } from '../theme';
import { Backdrop } from './Backdrop';

type Props = {
  children?: ReactNode;
  onClose?: () => void;
  showCloseButton?: boolean;
  /** The dimmed layer. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The centred box. */
  contentStyle?: StyleProp<ViewStyle>;
};

const CROSS = 25;

/** A dimmed layer with a centred box. A tap outside the box calls `onClose`. */
export function DialogContainer(props: Props) {
  const { onClose, showCloseButton } = props;
  return (
    <View
      style={[styles.layer, props.containerStyle]}
      accessibilityViewIsModal
      onAccessibilityEscape={onClose}
    >
      <Backdrop hasCloseButton={showCloseButton} onPress={onClose} />
      <View style={props.contentStyle}>
        {props.children}
        {showCloseButton ? (
          <Touchable
            aria-label="关闭"
            hitSlop={touchSlop(CROSS)}
            style={styles.cross}
            onPress={onClose}
          >
            <Icon name="plus" size={20} color={colors.onAction} style={styles.turned} />
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    width,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,.1)',
  },
  cross: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: CROSS,
    height: CROSS,
    alignItems: 'center',
    justifyContent: 'center',
  },
  turned: { transform: [{ rotate: '-45deg' }] },
});
