import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';

/** An animated value that moves to `target` whenever that changes. */
export function useGlide(target: number, duration: number) {
  const value = useRef(new Animated.Value(target)).current;
  useEffect(() => {
    const glide = Animated.timing(value, { toValue: target, duration, useNativeDriver: false });
    glide.start();
    return () => glide.stop();
  }, [target, duration, value]);
  return value;
}
