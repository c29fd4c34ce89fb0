import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';

export const FADE_MS = 300;

/** The style of an `Animated.View` that stays mounted and fades in and out. */
export function useFade(isShown: boolean, duration = FADE_MS) {
  const opacity = useRef(new Animated.Value(isShown ? 1 : 0)).current;
  const last = useRef(isShown);

  useEffect(() => {
    if (last.current === isShown) return;
    last.current = isShown;
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration,
      useNativeDriver: true,
    });
    fade.start();
    return () => fade.stop();
  }, [isShown, duration, opacity]);

  return { opacity };
}
