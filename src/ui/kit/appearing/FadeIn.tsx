/*
 * Keeps one animated opacity in a ref across renders, and an effect runs it from 0 to 1.
 */
import { useEffect, useRef } from 'react';
import { Animated, type ViewProps } from 'react-native';

/** A view that fades in once, on mount. */
export function FadeIn({ duration, style, ...rest }: ViewProps & { duration: number }) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration,
      useNativeDriver: true,
    });
    fade.start();
    // Runs on unmount, and before a changed `duration` starts a new animation from the current
    // opacity.
    return () => fade.stop();
  }, [opacity, duration]);
  return <Animated.View {...rest} style={[style, { opacity }]} />;
}
