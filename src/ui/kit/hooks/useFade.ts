import { useEffect, useRef } from 'react';
import { Animated, Platform } from 'react-native';

export const FADE_MS = 300;

/** The opacity of a layer that stays mounted and fades in and out. */
export function useFade(isShown: boolean, duration = FADE_MS) {
  const opacity = useRef(new Animated.Value(isShown ? 1 : 0)).current;
  const last = useRef(isShown);

  useEffect(() => {
    if (last.current === isShown) return;
    last.current = isShown;
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [isShown, duration, opacity]);

  return opacity;
}
