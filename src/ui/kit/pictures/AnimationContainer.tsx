/*
 * Fills its parent with an animation that starts by itself and repeats unless `loop` is exactly
 * `false`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { height, width } from '@/foundation/constants';
import { VectorAnimation } from '@/platform/VectorAnimation';

type Props = {
  source?: object;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  animationStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** An animation over the whole screen, with the children on top. */
export function AnimationContainer({ source, loop, style, animationStyle, children }: Props) {
  // Without a source the children are left out too.
  if (!source) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer, style]}>
      <VectorAnimation
        source={source}
        loop={loop !== false}
        autoPlay
        isCropped
        style={[styles.animation, animationStyle]}
      />
      {children}
    </View>
  );
}

/**
 * The layer follows its parent, while the animation has the fixed size from the constants, so a
 * smaller `style` on the layer doesn't scale it. `animationStyle` can override that size.
 */
const styles = StyleSheet.create({
  layer: { zIndex: 1 },
  animation: { position: 'absolute', width, height },
});
