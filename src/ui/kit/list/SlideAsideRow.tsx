import type { ReactNode } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { colors, text } from '../theme';
import { useSlideAside } from './useSlideAside';

type Props = {
  /** The text of the button behind the row, such as "删除". */
  actionTitle: string;
  onAction: () => void;
  /** How far the row opens. */
  distance?: number;
  /** When this turns true, or at mount, the row slides aside and back to show that it can. */
  showsHint?: boolean;
  /** The style of the sliding part. Its background must be opaque; the default is white. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const ACTION_WIDTH = 100;

/**
 * A list row that slides to the left and uncovers a button on a red strip. It closes when it or the
 * button is pressed, and when another row begins to slide.
 */
export function SlideAsideRow(props: Props) {
  const { actionTitle, onAction, distance = 150, showsHint = false, style, children } = props;
  const { x, isOpen, open, close, panHandlers } = useSlideAside(distance, showsHint);

  const act = () => {
    if (!isOpen) return open();
    close();
    onAction();
  };

  return (
    <View style={[styles.row, scrollsOnlyVertically]} {...panHandlers}>
      <View style={[styles.strip, { width: distance }]} pointerEvents={isOpen ? 'auto' : 'none'}>
        {/* A keyboard or a screen reader reaches the button of a closed row, which opens it.
            VoiceOver would otherwise tap what lies over it. */}
        <Touchable style={styles.action} onPress={act} onAccessibilityTap={act}>
          <Text numberOfLines={1} style={styles.title}>
            {actionTitle}
          </Text>
        </Touchable>
      </View>
      <Animated.View style={[styles.front, style, { transform: [{ translateX: x }] }]}>
        {children}
        {isOpen ? (
          <Pressable
            role="button"
            aria-label="收起"
            style={StyleSheet.absoluteFill}
            onPress={close}
          />
        ) : null}
      </Animated.View>
    </View>
  );
}

/** A browser would otherwise take a sideways drag for scrolling and cancel the gesture. */
const scrollsOnlyVertically: object = Platform.OS === 'web' ? { touchAction: 'pan-y' } : {};

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  strip: {
    position: 'absolute',
    top: 0,
    right: 0,
    // Keeps the red from showing between rows whose height is not a whole number of pixels.
    bottom: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    backgroundColor: colors.bad,
  },
  action: { width: ACTION_WIDTH, alignItems: 'center', justifyContent: 'center' },
  title: { ...text.body, color: colors.onAction },
  front: { backgroundColor: colors.light.card },
});
