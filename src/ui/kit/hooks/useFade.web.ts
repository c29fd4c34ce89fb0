import type { ViewStyle } from 'react-native';

export const FADE_MS = 300;

/** A CSS transition, because `Animated` would render the layer again on every frame. */
export const useFade = (isShown: boolean, duration = FADE_MS) =>
  ({
    opacity: isShown ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: `${duration}ms`,
  }) as ViewStyle;
